/*
 * Lists the products logged last and gives each row two ways to log again. Pressing the row hands
 * the product to the caller or opens the screen for an amount, while the button beside it carries
 * a finished request with the remembered amount. The list is read from the store, so logging
 * something can reorder it while the user is still tapping; an effect watches for that.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ignoreSecondTap } from '@/platform/secondTap';
import { AddEntry } from '../parts/AddCircle';
import { selectedAmount } from '@/features/products/product';
import type { Product } from '@/features/products/records';
import { getLastAdded } from '../selectors';
import { Loaded } from '@/components/Loaded';
import { useLoadedDiary } from '../useLoadedDiary';

/**
 * `date` and `lp` name the day and slot that will get the product, not those where it was logged
 * before.
 */
type Props = {
  date: string;
  lp: number;
  /** Called with the pressed product. Without it the screen opens that asks for an amount. */
  handleSelect?: (product: Product) => void;
};

/** What the user logged last, to be logged once more with the same amount. */
export const LastAdded = (props: Props) => (
  <Loaded of={useLoadedDiary()}>
    <Products {...props} />
  </Loaded>
);

function Products({ date, lp, handleSelect }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const products = useAppSelector(getLastAdded);

  // A logged product moves to the top, so another row comes under the finger.
  const before = useRef(products);
  // On the first run the ref still holds this same list, so opening the screen doesn't count as a
  // change. Lists are compared by reference: a new array counts as one even when it holds the same
  // products.
  useEffect(() => {
    if (before.current !== products) ignoreSecondTap();
    // Stored after the comparison, so that the next list is measured against this one.
    before.current = products;
  }, [products]);

  // With 'handled' a row gets its press while the keyboard is up; by default the first tap would
  // only close the keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 16 }]}
    >
      {products.length === 0 ? (
        <View style={styles.empty}>
          <TextSemiBold style={styles.emptyTitle}>
            {'Tu pojawią się ostatnio \ndodane przez Ciebie produkty!'}
          </TextSemiBold>
          <Text style={styles.emptyText}>
            {'Skorzystaj z wyszukiwarki i dodaj pierwszy \nprodukt do tego posiłku.'}
          </Text>
        </View>
      ) : (
        <>
          <Heading style={styles.title}>Ostatnio dodane</Heading>
          {products.map((product) => (
            <Item
              key={rowOf(product)}
              product={product}
              date={date}
              lp={lp}
              handleSelect={handleSelect}
            />
          ))}
        </>
      )}
    </ScrollView>
  );
}

/** Own products and those of the catalogue may have equal ids. */
const rowOf = ({ selected_variant_id = 0, type, id }: Product) =>
  `${selected_variant_id}-${type}-${id}`;

/**
 * The two press targets are siblings rather than nested, so the quick button doesn't open the
 * product as well.
 */
function Item({ product, date, lp, handleSelect }: Props & { product: Product }) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, type, value: name, img } = product;
  // Goes into both accessibility labels too, so that a screen reader can tell apart two rows of
  // one product logged in different variants.
  const amount = selectedAmount(product);

  const show = () => {
    // A tap that a row has handled leaves the keyboard up, so it has to be closed here.
    Keyboard.dismiss();
    // A handler replaces the navigation altogether. Mode 'add' raises the amount the slot already
    // has, where 'set' would overwrite it.
    if (handleSelect) handleSelect(product);
    else navigate('DietLogProduct', { product, date, meal_lp: lp, mode: 'add' });
  };
  // Carries no `mode`, which the service takes as adding. With a selected variant 3 and the value
  // 2, it asks for two more units of variant 3 in this slot.
  const request = {
    date,
    meal_lp: lp,
    id,
    variant_id: product.selected_variant_id,
    value: product.selected_variant_value ?? '',
    type,
  };
  return (
    <View style={styles.row}>
      <PressableOpacity
        accessibilityLabel={`${name}, ${amount}`}
        onPress={show}
        style={styles.body}
      >
        <Picture uri={img} placeholder="meal_placeholder" style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <TextSemiBold numberOfLines={1} style={styles.amount}>
            {amount}
          </TextSemiBold>
        </View>
        <Icon name="chevron-forward" size={24} color={theme.inputPlaceholder} />
      </PressableOpacity>
      <View style={styles.quick}>
        <AddEntry name={`${name}, ${amount}`} request={request} />
      </View>
    </View>
  );
}

/**
 * `body` and `texts` take the free width, so a long name is cut to its single line instead of
 * pushing the quick button out of the row.
 */
const useStyles = makeStyles((theme) => ({
  content: { paddingHorizontal: 16 },
  empty: { alignItems: 'center', gap: 12, paddingTop: 48 },
  emptyTitle: { fontSize: 20, lineHeight: 26, textAlign: 'center', color: theme.colorPrimary },
  emptyText: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: theme.inputPlaceholder },
  title: { paddingVertical: 14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  picture: { width: 60, height: 60, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  amount: { fontSize: 13, lineHeight: 17, color: theme.inputPlaceholder },
  quick: {
    marginLeft: 8,
    paddingLeft: 12,
    borderLeftWidth: 1,
    borderLeftColor: theme.borderColorLight,
  },
}));
