/*
 * Shows one shopping list from the store and keeps track of which of its four modals is open. The
 * route's id selects the list through `getList`, whose products come sorted by category;
 * `Products` splits them into two sections and reports a pressed row back through `open`. The
 * screen then hands the matching product to the amount modals, while search and scanning put
 * products on the list. State holds just the modal's kind and a product id, so the record that a
 * modal gets is the store's current one at each render.
 */
import { useState } from 'react';
import { SectionList, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { HeaderBtnShare } from '@/components/header/HeaderBtnShare';
import { PillButton } from '@/components/PillButton';
import { ProductSearchBar } from '@/components/ProductSearchBar';
import { Text } from '@/components/Text';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { shareText as openShareSheet } from '@/platform/shareText';
import { updateProduct } from './actions';
import { ProductScanner } from '../add/ProductScanner';
import { Badge } from '../list/Badge';
import { NoProducts } from '../list/NoProducts';
import type { ShoppingListRecord, ShoppingProduct } from '../records';
import { AmountModal } from './AmountModal';
import { PartnerAmountModal } from './PartnerAmountModal';
import { ProductItem } from './ProductItem';
import { shareText } from './shareText';
import { SearchModal } from './SearchModal';
import { getList } from './selectors';
import { useHeader } from '@/core/navigation/useHeader';
import type { RecordId } from '@/core/RecordId';

type Kind = 'search' | 'scanner' | 'amount' | 'partnerAmount';
/**
 * `productId` goes with the two amount kinds; search and scanner concern the whole list and leave
 * it out.
 */
type OpenModal = { kind: Kind; productId?: RecordId };

/** One list of the store: what is to buy by category, then what is bought. */
export default function ListScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { id } = useRouteParams('ShoppingListPreview');
  // Undefined as long as the store has no list of this id. The id may come as text or as a number,
  // since `getList` compares both sides as strings.
  const list = useAppSelector((state) => getList(state, id));
  const [modal, setModal] = useState<OpenModal | null>(null);
  // A missing list counts as an empty one, so both cases end in `NoProducts`.
  const products = list?.products ?? [];
  const isByHand = list?.type === 'normal';
  // Looked up again at each render instead of being kept in state: an open modal sees changes to
  // its product, and gets undefined once the product has left the list.
  const selected = products.find((product) => product.id === modal?.productId);
  // Each call makes a new object, even for the same kind and product. `close` compares by identity
  // and relies on this to tell one opening from the next.
  const open = (kind: Kind, productId?: RecordId) => setModal({ kind, productId });
  // What is answered late closes its own modal, not the one that was opened since.
  const close = () => setModal((now) => (now === modal ? null : now));

  // The message is built at the moment of the press and follows the category order of the screen.
  // A rejected share is dropped here, as nothing else awaits this promise and it would otherwise
  // surface as an unhandled rejection.
  const share = () =>
    openShareSheet({ title: list?.title ?? '', message: shareText(products) }).catch(
      () => undefined,
    );
  useHeader({ headerRight: () => <HeaderBtnShare handlePress={share} /> });

  // The scanner's `add` passes no product id, which is what makes `updateProduct` put a new
  // product on the list instead of changing one. An empty picture text is sent as null.
  return (
    <View style={styles.screen}>
      {isByHand && (
        <ProductSearchBar
          label="Dodaj produkt"
          onSearch={() => open('search')}
          onScanCode={() => open('scanner')}
        />
      )}
      {list && products.length > 0 ? (
        <Products list={list} open={open} />
      ) : (
        <NoProducts>
          <ScanButton onPress={() => open('scanner')} />
        </NoProducts>
      )}
      {list && isByHand && (
        <SearchModal isOpen={modal?.kind === 'search'} onClose={close} list={list} />
      )}
      <ProductScanner
        isOpen={modal?.kind === 'scanner'}
        onClose={close}
        add={({ title, img }) => dispatch(updateProduct({ listId: id, title, img: img || null }))}
      />
      <AmountModal
        isOpen={modal?.kind === 'amount'}
        onClose={close}
        listId={id}
        product={selected}
      />
      <PartnerAmountModal
        isOpen={modal?.kind === 'partnerAmount'}
        onClose={close}
        product={selected}
      />
    </View>
  );
}

type ProductsProps = {
  list: ShoppingListRecord;
  open: (kind: Kind, productId: RecordId) => void;
};

/**
 * Filters the products into to buy and bought, and decides for each row which modal a press opens,
 * if any. It holds no state: a tick changes the store, and the row moves to the other section with
 * the next render.
 */
function Products({ list, open }: ProductsProps) {
  const styles = useStyles();
  const { id, type, products } = list;
  // `filter` keeps the order, so both groups stay sorted by category. The category headings below
  // depend on that.
  const toBuy = products.filter(({ checked }) => !checked);
  const bought = products.filter(({ checked }) => checked);

  // Outside diet lists a press opens the amount modal. On a diet list it opens the partner's
  // shares or, for a product that is not shared, the result is undefined and the row can only be
  // ticked.
  const selectorOf = (product: ShoppingProduct) => {
    if (type !== 'diet') return () => open('amount', product.id);
    // The partner's amount may be text, so it is compared as a number: '0.00' becomes 0 and is not
    // shared, '1.50' is, and null or undefined count as 0.
    const isShared = Number(product.partner_amount ?? 0) !== 0;
    return isShared ? () => open('partnerAmount', product.id) : undefined;
  };
  // A section without products is filtered out, so no heading stands above nothing. A category is
  // shown where it differs from the row above: for nabiał, nabiał, pieczywo that is at index 0 and
  // 2. At index 0 there is no row above, so the comparison is with undefined. Bought rows show no
  // category.
  return (
    <SectionList
      sections={[
        { key: 'Do kupienia', data: toBuy },
        { key: 'Kupione', data: bought },
      ].filter(({ data }) => data.length > 0)}
      keyExtractor={(product) => String(product.id)}
      stickySectionHeadersEnabled={false}
      initialNumToRender={12}
      ListHeaderComponent={
        toBuy.length === 0 ? (
          <Text style={styles.allBought}>
            Wszystkie produkty zostały kupione!
            {type === 'normal' && '\nDodaj kolejne lub utwórz nową listę.'}
          </Text>
        ) : null
      }
      renderSectionHeader={({ section: { key, data } }) => (
        <View style={styles.group}>
          <Heading>{key}</Heading>
          <Badge amount={data.length} />
        </View>
      )}
      renderItem={({ item, index, section }) => (
        <ProductItem
          data={item}
          listId={id}
          showCategory={!item.checked && item.category !== section.data[index - 1]?.category}
          onSelect={selectorOf(item)}
        />
      )}
      contentContainerStyle={styles.content}
    />
  );
}

function ScanButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <PillButton
      label="Zeskanuj kod kreskowy"
      icon="barcode-outline"
      iconFirst
      isThin
      height={48}
      fontSize={16}
      onPress={onPress}
      style={styles.scan}
    />
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingBottom: 40 },
  allBought: {
    padding: 20,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: theme.colorPrimary,
  },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 18,
    paddingHorizontal: 16,
  },
  scan: { marginTop: 10 },
}));
