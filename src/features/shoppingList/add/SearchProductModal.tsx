/*
 * Renders the full-screen dialog in which products are put on a shopping list or taken off it. The
 * typed `query` decides what is offered: empty, it leaves `AddableProducts` to show the recent
 * ones; otherwise `useSearch` supplies rows made by `toRows`. A row and the scanner add through
 * the same `add`, but only the row then clears the text. The list belongs to the parent, which
 * passes `products` and the functions that change them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FullScreenModal } from '@/components/FullScreenModal';
import { type IconName } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { AboveKeyboard } from '@/components/keyboard/AboveKeyboard';
import { PillButton } from '@/components/PillButton';
import { SearchInput } from '@/components/SearchInput';
import { wordsOfTitle } from '@/core/forms/rules';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { searchProductsAPI } from '@/features/products/requests';
import { getUserProductsTitleIds } from '../list/sections';
import type { ShoppingProduct, ShoppingProductChange } from '../records';
import { AddableProducts, toRows, type AddableProduct } from './AddableProducts';
import { ProductScanner } from './ProductScanner';
import { SearchFailure } from '@/components/SearchFailure';
import { useSearch } from '@/core/loading/useSearch';
import type { RecordId } from '@/core/RecordId';

/**
 * One shared array, so the prop keeps its identity between renders while a search has no rows yet.
 * It must not be undefined, which would bring back the products added lately.
 */
const NOTHING: AddableProduct[] = [];

type Props = {
  products: readonly ShoppingProduct[];
  shown: boolean;
  handleClose: () => void;
  /**
   * Has to reject when the product was not added: the typed text then stays for another try, as
   * `finishSearch` is not reached.
   */
  addProduct: (product: ShoppingProductChange) => Promise<void>;
  removeProduct: (id: RecordId) => Promise<void>;
};

/** Puts products on the list: by name, by barcode, or again what was added lately. */
export function SearchProductModal({
  products,
  shown,
  handleClose,
  addProduct,
  removeProduct,
}: Props) {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  // `finishSearch` compares the current text with that of the render in which the button was
  // tapped. If 'mle' was there at the tap and the field says 'mleko' by the time the answer comes,
  // 'mleko' stays.
  const [query, setQuery] = useState('');
  const [isScanning, setIsScanning] = useState(false);
  const search = useSearch(
    query,
    async (text, signal) => {
      // `toRows` gets the text this request was made for, not the current `query`, so a name
      // offered for adding belongs to its own answer.
      return toRows(await searchProductsAPI(text, signal), text);
    },
    { pauseMs: 0 },
  );

  // The `id` of the product is left behind: the list gets the title, the picture and a fixed
  // amount of 1 'szt.'. An empty or absent `img` becomes null.
  const add = ({ title, img }: AddableProduct) =>
    addProduct({ title, img: img || null, amount: 1, units: 'szt.' });
  // What was typed while the answer was on its way is the next search.
  const finishSearch = () => setQuery((now) => (now === query ? '' : now));

  const bottomButton = (label: string, icon: IconName, onPress: () => void) => (
    <PillButton
      label={label}
      icon={icon}
      iconSize={22}
      color={theme.actionPrimary}
      height={50}
      fontSize={16}
      onPress={onPress}
      style={styles.bottomButton}
    />
  );

  // The scanner sits inside the dialog and its `add` skips `finishSearch`, so whoever has scanned
  // a code comes back to the text typed before.
  return (
    <FullScreenModal isOpen={shown} onClose={handleClose} label="Dodaj produkt">
      <AboveKeyboard bottomInset={insets.bottom}>
        <View style={[styles.header, { paddingTop: insets.top + 8 }]}>
          <IconButton icon="arrow-back" label="Wróć do listy" iconSize={26} action={handleClose} />
          <SearchInput
            value={query}
            onChange={setQuery}
            read={wordsOfTitle}
            style={styles.search}
          />
          <IconButton
            icon="barcode-outline"
            label="Skanuj kod kreskowy"
            iconSize={26}
            action={() => setIsScanning(true)}
          />
        </View>
        <SearchFailure of={search} />
        <AddableProducts
          found={query === '' ? undefined : (search.found ?? NOTHING)}
          onList={getUserProductsTitleIds(products)}
          add={(product) => add(product).then(finishSearch)}
          remove={(id) => removeProduct(id).then(finishSearch)}
        />
        <View style={[styles.bottom, { paddingBottom: insets.bottom + 12 }]}>
          {bottomButton('Skanuj kod', 'barcode-outline', () => setIsScanning(true))}
          {bottomButton('Zamknij', 'close-outline', handleClose)}
        </View>
      </AboveKeyboard>
      <ProductScanner isOpen={isScanning} onClose={() => setIsScanning(false)} add={add} />
    </FullScreenModal>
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
  search: { flex: 1 },
  bottom: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: theme.borderColorLight,
  },
  bottomButton: { flex: 1 },
}));
