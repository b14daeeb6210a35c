/*
 * Shows products in rows, each with a button that adds the product to the shopping list or takes
 * it off. The rows are those of a search when the parent passes one, else `lastAdded` from the
 * store. Whether a product is on the list is decided by its title, looked up in `onList`, and that
 * decides what a tap does. The parent owns the changes: `add` and `remove` return promises, and a
 * row waits for them before it announces the outcome.
 */
import { View } from 'react-native';
import { List } from '@/components/List';
import { announce } from '@/components/announce';
import { IngredientPicture } from '@/components/IngredientPicture';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product } from '@/features/products/records';
import { ignoreSecondTap } from '@/platform/secondTap';
import type { RecordId } from '@/core/RecordId';

/**
 * `id` keys the row. It is the word 'custom' when the row stands for typed text that the catalogue
 * lacks, so it can't be relied on to name a product.
 */
export type AddableProduct = { id: RecordId; title: string; img?: string | null };

/** What the catalogue has found; a name that it lacks can be added as it was typed. */
export const toRows = (found: readonly Product[], query: string): AddableProduct[] =>
  found.length > 0
    ? found.map(({ id, value, img }) => ({ id, title: value, img }))
    : [{ id: 'custom', title: query }];

type Props = {
  /** What a search has found; without one, what the user has added lately is offered. */
  found?: AddableProduct[];
  /** What is on the list already, by title. */
  onList: ReadonlyMap<string, RecordId>;
  add: (product: AddableProduct) => Promise<void>;
  /**
   * Takes the id held in `onList`, not the `id` of the product in the row.
   */
  remove: (id: RecordId) => Promise<void>;
};

/** Products with a button each that puts them on the list, or takes them off again. */
export function AddableProducts({ found, onList, add, remove }: Props) {
  const styles = useStyles();
  const lastAdded = useAppSelector(({ shoppingList }) => shoppingList.lastAdded);
  return (
    <List
      data={found ?? lastAdded}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={
        found ? null : (
          <TextBlack accessibilityRole="header" style={styles.heading}>
            Ostatnio dodane
          </TextBlack>
        )
      }
      ListEmptyComponent={found ? null : <NoItems />}
      renderItem={({ item }) => {
        // The title is looked up exactly as it stands, so another spelling counts as another
        // product. The result is compared with undefined, not tested for truth, so that an id such
        // as 0 would still count as on the list.
        const id = onList.get(item.title);
        return (
          <Item
            product={item}
            isOnList={id !== undefined}
            toggle={() => (id === undefined ? add(item) : remove(id))}
          />
        );
      }}
      contentContainerStyle={styles.content}
    />
  );
}

type ItemProps = { product: AddableProduct; isOnList: boolean; toggle: () => Promise<void> };

function Item({ product: { title, img }, isOnList, toggle }: ItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  // `isOnList` is the value of the render in which the button was pressed, so the announcement
  // still fits after the list has changed: pressed while false, it says 'Dodano'. A failure goes
  // to `checkAuthError` and nothing is announced.
  const press = async () => {
    await toggle().then(
      () => announce(`${isOnList ? 'Usunięto' : 'Dodano'}: ${title}`),
      checkAuthError,
    );
    ignoreSecondTap(); // it would take the product off again
  };
  return (
    <View style={styles.item}>
      <IngredientPicture img={img || null} size={44} />
      <TextSemiBold numberOfLines={3} style={styles.title}>
        {title}
      </TextSemiBold>
      <RoundButton
        icon={isOnList ? 'checkmark' : 'add'}
        label={`${isOnList ? 'Usuń z listy' : 'Dodaj do listy'}: ${title}`}
        action={press}
        size={44}
        iconSize={24}
        face={isOnList ? '#267d28' : theme.actionPrimary}
      />
    </View>
  );
}

/**
 * Seen only when no search is given and nothing has been added lately; a search without rows
 * leaves the space blank.
 */
function NoItems() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <TextSemiBold style={styles.emptyTitle}>
        {'Tu pojawią się ostatnio przez \nCiebie dodane produkty!'}
      </TextSemiBold>
      <Text style={styles.emptyText}>
        {'Skorzystaj z wyszukiwarki i dodaj \npierwszy produkt do listy.'}
      </Text>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  content: { paddingHorizontal: 16, paddingBottom: 94 }, // the last row stays above the buttons
  heading: { marginTop: 18, marginBottom: 6, fontSize: 20, color: theme.colorPrimary },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  title: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 20, color: theme.colorPrimary },
  empty: { alignItems: 'center', gap: 10, paddingTop: 50 },
  emptyTitle: { fontSize: 18, lineHeight: 26, textAlign: 'center', color: theme.colorPrimary },
  emptyText: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
