/*
 * Shows either the start page, with a scan button and the products looked up last, or the card of
 * one chosen product. A product arrives from the search modal, the barcode scanner or a history
 * tile. The first two pass through `choose`, which shows it, closes what was open and stores it at
 * the front of the history; a tile just shows it. `useHistory` keeps the list on screen in step
 * with the one on the device.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { ProductSearchBar } from '@/components/ProductSearchBar';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { goBack } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product } from '../records';
import { searchProductsCodeAPI } from '../requests';
import { addToHistory, getFromHistory } from './history';
import { ProductCard } from './ProductCard';
import { ProductPicture } from './ProductPicture';
import { SearchModal } from './SearchModal';
import { useHeader } from '@/core/navigation/useHeader';

/** What any product of the catalogue holds; nothing is written into the diary. */
export default function CaloriesTableScreen() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Null stands for the start page. The card is keyed by type and id, so another product gets a
  // fresh card with its amount back at 100 g.
  const [product, setProduct] = useState<Product | null>(null);
  // One value for both overlays, so search and scanner can't be open together.
  const [open, setOpen] = useState<'search' | 'scanner' | null>(null);
  const { history, remember } = useHistory();

  // With a card open, back returns to the start page; the screen is left from there.
  const handleBack = () => (product ? setProduct(null) : goBack());
  useHeader({
    ...customBackHeaderOptions({ title: 'Tabele kalorii', handleBack }),
    headerShadowVisible: false,
  });

  // The card doesn't wait for storage: `remember` runs on by itself, and its failure leaves the
  // product on screen.
  const choose = (chosen: Product) => {
    setProduct(chosen);
    setOpen(null);
    remember(chosen);
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <ProductSearchBar onSearch={() => setOpen('search')} onScanCode={() => setOpen('scanner')} />
      {product ? (
        <ProductCard
          key={`${product.type} ${product.id}`}
          product={product}
          handleClose={() => setProduct(null)}
        />
      ) : (
        <ScrollView>
          <SearchInfo onScanCode={() => setOpen('scanner')} />
          <SearchInfoHistory results={history} handleSelect={setProduct} />
        </ScrollView>
      )}
      <SearchModal
        show={open === 'search'}
        handleClose={() => setOpen(null)}
        handleSelect={choose}
        searchHistory={history}
      />
      <CodeScanner
        isOpen={open === 'scanner'}
        onClose={() => setOpen(null)}
        lookUp={async (code) => (await searchProductsCodeAPI(code)).Product}
        onFound={choose}
      />
    </View>
  );
}

/**
 * Holds the history as state and passes both reading and adding through `show`, since both end in
 * a promise of the whole list.
 */
function useHistory() {
  const [history, setHistory] = useState<Product[]>([]);
  // Number of the newest request. If the first read has number 1 and a product is chosen before it
  // ends, adding takes number 2; the list from number 1 is then dropped, or it could overwrite the
  // newer one.
  const latest = useRef(0);
  const show = (read: Promise<Product[]>) => {
    latest.current += 1;
    const number = latest.current;
    read.then(
      (found) => number === latest.current && setHistory(found),
      () => undefined, // what is on screen stays when the device can't store it
    );
  };
  // An effect event, so the effect below can call it with an empty dependency list although `show`
  // is made anew on each render.
  const load = useEffectEvent(() => show(getFromHistory()));
  useEffect(() => {
    load();
    // Raising the number on leaving makes a read still under way stale, so it no longer sets
    // state.
    return () => {
      latest.current += 1;
    };
  }, []);
  return { history, remember: (product: Product) => show(addToHistory(product)) };
}

function SearchInfo({ onScanCode }: { onScanCode: () => void }) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.info}>
      <Icon name="chevron-up-outline" size={36} color={theme.colorPrimary} />
      <Text style={styles.infoText}>Skorzystaj z wyszukiwarki</Text>
      <View style={styles.or}>
        <View style={styles.line} />
        <Text style={styles.orText}>lub</Text>
        <View style={styles.line} />
      </View>
      <PillButton
        label="Zeskanuj kod kreskowy"
        icon="barcode-outline"
        iconFirst
        height={50}
        fontSize={16}
        onPress={onScanCode}
        style={styles.scan}
      />
    </View>
  );
}

type HistoryProps = { results: Product[]; handleSelect: (product: Product) => void };

function SearchInfoHistory({ results, handleSelect }: HistoryProps) {
  const styles = useStyles();
  // Without results the title goes too, not just the tiles.
  if (results.length === 0) return null;
  return (
    <View style={styles.history}>
      <View style={styles.historyTitle}>
        <TextSemiBold style={styles.historyText}>Ostatnio sprawdzane</TextSemiBold>
      </View>
      {results.map((product) => (
        <PressableOpacity
          key={`${product.type} ${product.id}`}
          accessibilityLabel={product.value}
          onPress={() => handleSelect(product)}
          style={styles.tile}
        >
          <ProductPicture img={product.img} />
        </PressableOpacity>
      ))}
    </View>
  );
}

/**
 * The history title is 40% wide with a ratio of 2, hence 20% high, the same as a square tile. It
 * takes the room of two tiles: the first row holds three products, the later ones five, and a full
 * history of 13 fills three rows.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  info: { alignItems: 'center', gap: 14, padding: 24 },
  infoText: { fontSize: 18, color: theme.colorPrimary },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '70%' },
  line: { flex: 1, height: 1, backgroundColor: theme.borderColorLight },
  orText: { fontSize: 15, color: theme.colorSecondary },
  scan: { gap: 10 },
  history: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  historyTitle: { width: '40%', aspectRatio: 2, justifyContent: 'center', paddingLeft: 16 },
  historyText: { fontSize: 16, lineHeight: 21, color: theme.colorPrimary },
  tile: { width: '20%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
}));
