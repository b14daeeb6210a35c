import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { Icon, type IconName } from '@/components/Icon';
import { IngredientPicture } from '@/components/IngredientPicture';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { PressableOpacity } from '@/components/PressableOpacity';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { SearchInput } from '@/components/SearchInput';
import { Text } from '@/components/Text';
import { TextBlack } from '@/components/TextBlack';
import { TextSemiBold } from '@/components/TextSemiBold';
import type { RecordId } from '@/core/navigation/RouteParams';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { searchProductsAPI, searchProductsCodeAPI } from '@/features/dietLog/requests';
import { getUserProductsTitleIds } from '../list/sections';
import type { ShoppingProduct, ShoppingProductChange } from '../records';

type Props = {
  products: readonly ShoppingProduct[];
  shown: boolean;
  handleClose: () => void;
  updateProduct: (change: ShoppingProductChange) => Promise<void>;
  removeProduct: (id: RecordId) => Promise<void>;
};

type Row = { id: RecordId; title: string; img?: string | null };

const ALLOWED = /^[\p{L}\p{N} "%&'()*+,\-._]*$/u;
const LEAST_LETTERS = 3;

/** Puts products on the list: by name, by barcode, or again what was added lately. */
export function SearchProductModal({
  products,
  shown,
  handleClose,
  updateProduct,
  removeProduct,
}: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const [query, setQuery] = useState('');
  const [isScanning, setIsScanning] = useState(false);
  const results = useSearchProduct(query);
  const lastAdded = useAppSelector(({ shoppingList }) => shoppingList.lastAdded);
  const userProductsTitleIds = getUserProductsTitleIds(products);

  const change = async ({ title, img }: Row) => {
    const id = userProductsTitleIds.get(title);
    if (id !== undefined) await removeProduct(id);
    else await updateProduct({ title, img: img || null, amount: 1, units: 'szt.' });
    setQuery('');
  };
  const bottomButton = (label: string, icon: IconName, onPress: () => void) => (
    <PressableOpacity accessibilityLabel={label} onPress={onPress} style={styles.bottomButton}>
      <TextSemiBold style={styles.bottomText}>{label}</TextSemiBold>
      <Icon name={icon} size={22} color="#fff" />
    </PressableOpacity>
  );

  return (
    <FullScreenModal isOpen={shown} onClose={handleClose} label="Dodaj produkt">
      <AboveKeyboard>
        <View style={[styles.header, { paddingTop: insets.top + 8 }]}>
          <HeaderButton icon="arrow-back" label="Wróć do listy" onPress={handleClose} />
          <SearchInput value={query} onChange={setQuery} accepts={ALLOWED} style={styles.search} />
          <HeaderButton
            icon="barcode-outline"
            label="Skanuj kod kreskowy"
            onPress={() => setIsScanning(true)}
          />
        </View>
        <FlatList
          data={query === '' ? lastAdded : results}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            query === '' ? (
              <TextBlack accessibilityRole="header" style={styles.heading}>
                Ostatnio dodane
              </TextBlack>
            ) : null
          }
          ListEmptyComponent={query === '' ? <NoItems /> : null}
          renderItem={({ item }) => (
            <Item product={item} isOnList={userProductsTitleIds.has(item.title)} change={change} />
          )}
          contentContainerStyle={styles.content}
        />
        <View style={[styles.bottom, { paddingBottom: insets.bottom + 12 }]}>
          {bottomButton('Skanuj kod', 'barcode-outline', () => setIsScanning(true))}
          {bottomButton('Zamknij', 'close-outline', handleClose)}
        </View>
      </AboveKeyboard>
      <CodeScanner
        isOpen={isScanning}
        onClose={() => setIsScanning(false)}
        lookUp={async (code) => {
          const { Product: product } = await searchProductsCodeAPI(code);
          if (!product) return null;
          const { value: title, img } = product;
          await updateProduct({ title, img: img || null, amount: 1, units: 'szt.' });
          return product;
        }}
        onFound={() => setIsScanning(false)}
      />
    </FullScreenModal>
  );
}

/** What the catalogue finds; a name that it lacks can be added as it was typed. */
function useSearchProduct(query: string): Row[] {
  const [results, setResults] = useState<Row[]>([]);
  const [searched, setSearched] = useState(query);
  if (query !== searched) {
    setSearched(query);
    if (query.length < LEAST_LETTERS) setResults([]);
  }
  useEffect(() => {
    if (query.length < LEAST_LETTERS) return;
    const search = new AbortController();
    searchProductsAPI(query, search.signal).then(
      ({ suggestions }) => {
        if (search.signal.aborted) return;
        const found = (suggestions ?? []).map(({ id, value, img }) => ({ id, title: value, img }));
        setResults(found.length > 0 ? found : [{ id: 'custom', title: query }]);
      },
      () => undefined, // the rows of the last search stay
    );
    return () => search.abort();
  }, [query]);
  return results;
}

type ItemProps = { product: Row; isOnList: boolean; change: (product: Row) => Promise<void> };

function Item({ product, isOnList, change }: ItemProps) {
  const styles = useStyles();
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);
  const press = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    await change(product).catch(() => undefined);
    isRunning.current = false;
    setIsBusy(false);
  };
  const label = isOnList ? `Usuń z listy: ${product.title}` : `Dodaj do listy: ${product.title}`;
  return (
    <View style={styles.item}>
      <IngredientPicture img={product.img || null} size={44} />
      <TextSemiBold numberOfLines={3} style={styles.title}>
        {product.title}
      </TextSemiBold>
      <PressableOpacity
        accessibilityLabel={label}
        accessibilityState={{ disabled: isBusy, busy: isBusy }}
        disabled={isBusy}
        onPress={press}
        style={[styles.add, isOnList && styles.added]}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color="#fff" />
        ) : (
          <Icon name={isOnList ? 'checkmark' : 'add'} size={24} color="#fff" />
        )}
      </PressableOpacity>
    </View>
  );
}

type HeaderButtonProps = { icon: IconName; label: string; onPress: () => void };

function HeaderButton({ icon, label, onPress }: HeaderButtonProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity accessibilityLabel={label} onPress={onPress} style={styles.headerButton}>
      <Icon name={icon} size={26} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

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
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingBottom: 8,
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  headerButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 20 },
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
  title: { flex: 1, fontSize: 16, lineHeight: 20, color: theme.colorPrimary },
  add: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.actionPrimary,
  },
  added: { backgroundColor: '#3c8a36' },
  bottom: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  bottomButton: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 50,
    borderRadius: 25,
    backgroundColor: theme.actionPrimary,
  },
  bottomText: { fontSize: 16, color: '#fff' },
  empty: { alignItems: 'center', gap: 10, paddingTop: 50 },
  emptyTitle: { fontSize: 18, lineHeight: 26, textAlign: 'center', color: theme.colorPrimary },
  emptyText: { fontSize: 15, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
