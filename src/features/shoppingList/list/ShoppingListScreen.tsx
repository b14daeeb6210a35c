/*
 * Puts one shopping list on screen and connects it with the header buttons, the search for adding
 * and the card of a product. useListData supplies the data, its status and the operations on it;
 * the screen's own state is just whether the search is open and which product's card is. The child
 * components change the list through those operations, and the result comes back as new `data`.
 * With no data or after an error the list gives way to a skeleton, which an error then covers with
 * its message and a way to load again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { HeaderBtnShare } from '@/components/header/HeaderBtnShare';
import { LoadingError } from '@/components/LoadingError';
import { LoadingLayer } from '@/components/LoadingLayer';
import { PillButton } from '@/components/PillButton';
import { SkeletonRows } from '@/components/Skeleton';
import { getSaidText } from '@/core/errors/getErrorText';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { shareText as openShareSheet } from '@/platform/shareText';
import { SearchProductModal } from '../add/SearchProductModal';
import { ProductModal } from '../product/ProductModal';
import { prepareListProducts, shareText } from './sections';
import { ShoppingList } from './ShoppingList';
import { useListData } from './useListData';
import { useHeader } from '@/core/navigation/useHeader';
import type { RecordId } from '@/core/RecordId';

/** One shopping list: what to buy, aisle by aisle. */
export default function ShoppingListScreen() {
  const styles = useStyles();
  // Without route parameters the id is undefined, and useListData is given null.
  const { id } = useRouteParams('ShoppingList24Preview') ?? {};
  const list = useListData(id ?? null);
  const { data, status, failure } = list;
  const [isAdding, setIsAdding] = useState(false);
  // Holds the id and not the product: the card gets it together with `data`, so it works on the
  // latest records and not on a copy from when it was opened.
  const [productId, setProductId] = useState<RecordId | null>(null);

  // A save that is answered late closes its own product, not the one that was opened since.
  const closeProduct = () => setProductId((now) => (now === productId ? null : now));

  const share = () => {
    if (!data || status === 'error') return;
    // Called without the resting order of the list on screen, so the sections go by `checked`
    // itself: a product ticked a moment ago is left out of the text even while its row has not
    // moved yet.
    const message = shareText(prepareListProducts(data.products));
    // A rejection ends here without a message, so it doesn't surface as an unhandled one.
    openShareSheet({ title: 'Lista zakupowa', message }).catch(() => undefined);
  };

  useHeader({
    headerRight: () => (
      <>
        <AddButton onPress={() => setIsAdding(true)} />
        <HeaderBtnGap width="16px" />
        <HeaderBtnShare handlePress={share} />
        <HeaderBtnGap width="16px" />
        <HeaderBtnReloadAsync handlePress={list.reload} />
      </>
    ),
  });

  // An error hides the list even if data of an earlier reading is there. During a reload the list
  // stays mounted under the loading layer, and with it the open card and search.
  const isShown = data && status !== 'error';
  return (
    <View style={styles.screen}>
      {isShown ? (
        <>
          <ShoppingList
            data={data}
            tickProduct={list.tickProduct}
            showProduct={setProductId}
            scroll={list.scroll}
            scrollListToIngredient={list.scrollListToIngredient}
          />
          <SearchProductModal
            products={data.products}
            shown={isAdding}
            handleClose={() => setIsAdding(false)}
            addProduct={list.addProduct}
            removeProduct={list.removeProduct}
          />
          <ProductModal
            data={data}
            productId={productId}
            updateProduct={list.updateProduct}
            removeProduct={list.removeProduct}
            replaceSuccess={(answer, ingredientId) => {
              // The card closes right away, and the refresh runs on behind it without being
              // awaited.
              closeProduct();
              void list.refreshAfterReplace(answer, ingredientId);
            }}
            handleClose={closeProduct}
          />
        </>
      ) : (
        <SkeletonRows />
      )}
      {isShown && status === 'reloading' && <LoadingLayer />}
      {status === 'error' && (
        <View style={styles.failure}>
          <LoadingError errorText={getSaidText(failure)} handleAction={list.reload} />
        </View>
      )}
    </View>
  );
}

function AddButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  return (
    <PillButton
      label="Dodaj produkt"
      color="#267d28"
      height={36}
      fontSize={14}
      onPress={onPress}
      style={styles.add}
    />
  );
}

/**
 * `failure` lies over the skeleton rows, so it needs a background of its own to hide them.
 */
const useStyles = makeStyles((theme) => ({
  add: { paddingHorizontal: 14 },
  screen: { flex: 1, backgroundColor: theme.bg },
  failure: { position: 'absolute', inset: 0, backgroundColor: theme.bg },
}));
