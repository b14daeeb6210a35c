/*
 * Lists products inside the catalogue's search modal and hands the pressed one to its owner.
 * `CatalogueSearchModal` supplies the query, the results and the loading state; this code decides
 * what to show for them. An empty query shows `untyped` if it was given, otherwise the history,
 * and a typed one shows the results. Rows look the same in both lists, since `Item` draws them
 * all.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product } from '../records';
import { CatalogueSearchModal } from '../search/CatalogueSearchModal';
import { ProductPicture } from './ProductPicture';

/**
 * The owner holds the open state: the modal follows `show` and asks to be closed through
 * `handleClose`.
 */
type Props = {
  show: boolean;
  handleClose: () => void;
  /**
   * Pressing a row calls this and nothing else, so an owner that wants the search closed has to
   * clear `show` itself.
   */
  handleSelect: (product: Product) => void;
  /**
   * Left out, it counts as empty, and then the heading above the list is missing too.
   */
  searchHistory?: readonly Product[];
  /** Stands in place of the history. */
  untyped?: ReactNode;
  /** A second line for a product that was found. */
  detailOf?: (product: Product) => string;
  /** Says that nothing was found. */
  notFound?: string;
  closeLabel?: string;
  /** What opens over the search. */
  children?: ReactNode;
};

/** Finds a product by its name; with nothing typed it offers those looked up last. */
export function SearchModal({
  show,
  handleClose,
  handleSelect,
  searchHistory = [],
  untyped,
  detailOf,
  notFound,
  closeLabel,
  children,
}: Props) {
  // `untyped` is compared with undefined, so passing null shows nothing in place of the history.
  // The `notFound` text waits until something is typed and loading has ended, or it would flash up
  // during each search. `keyboardShouldPersistTaps` lets the first tap on a row count while the
  // keyboard is still open.
  const styles = useStyles();
  return (
    <CatalogueSearchModal
      isOpen={show}
      onClose={handleClose}
      label="Wyszukiwarka produktów"
      closeLabel={closeLabel}
      over={children}
    >
      {({ query, results, isLoading }) =>
        query === '' && untyped !== undefined ? (
          untyped
        ) : (
          <List
            data={query === '' ? searchHistory : results}
            keyExtractor={({ type, id }) => `${type} ${id}`}
            keyboardShouldPersistTaps="handled"
            initialNumToRender={14}
            ListHeaderComponent={
              query === '' && searchHistory.length > 0 ? (
                <Heading style={styles.title}>Ostatnio sprawdzane</Heading>
              ) : null
            }
            ListEmptyComponent={
              notFound && query !== '' && !isLoading ? (
                <Text style={styles.notFound}>{notFound}</Text>
              ) : null
            }
            renderItem={({ item }) => (
              <Item product={item} detail={detailOf?.(item)} handleSelect={handleSelect} />
            )}
            contentContainerStyle={styles.list}
          />
        )
      }
    </CatalogueSearchModal>
  );
}

type ItemProps = Pick<Props, 'handleSelect'> & { product: Product; detail?: string };

/**
 * The label for accessibility is the product's name alone; `detail` is seen but not part of it. An
 * empty `detail` still takes up its line, as just undefined leaves it out.
 */
function Item({ product, detail, handleSelect }: ItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={product.value}
      onPress={() => handleSelect(product)}
      style={styles.row}
    >
      <ProductPicture img={product.img} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {product.value}
        </Text>
        {detail !== undefined && <Text style={styles.detail}>{detail}</Text>}
      </View>
      <Icon name="chevron-forward" size={18} color={theme.colorSecondary} />
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  list: { paddingHorizontal: 16, paddingBottom: 100 },
  title: { marginVertical: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 58,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.borderColorLight,
  },
  texts: { flex: 1 },
  name: { fontSize: 16, color: theme.colorPrimary },
  detail: { fontSize: 13, color: theme.inputPlaceholder },
  notFound: { padding: 24, fontSize: 16, textAlign: 'center', color: theme.inputPlaceholder },
}));
