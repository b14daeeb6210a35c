/*
 * Fills one slot of a day with products, the user's own items or meals of the diet. The date and
 * the slot number come with the route and are handed on to each list, modal and further screen. On
 * the main screen a product is chosen from the search, the last added ones or a scanned code, and
 * its amount is then asked for in a modal. Which overlay is open and whether the amount is being
 * asked for are held apart, so closing the question need not close the search.
 */
import { useState } from 'react';
import { ProductSearchBar } from '@/components/ProductSearchBar';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { nestedStack } from '@/components/screen/nestedStack';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { toHundredths } from '@/core/numbers/decimals';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getPlanDietService } from '@/features/account/selectors';
import { PlanStatusModal } from '@/features/diet/planStatus/PlanStatusModal';
import { SearchModal } from '@/features/products/caloriesTable/SearchModal';
import { View } from 'react-native';
import { DietMeals } from '../add/DietMeals';
import { AddedList } from '../parts/AddedList';
import { MealStats } from '../parts/MealStats';
import { SlotMenu, type SlotTab } from '../parts/SlotMenu';
import type { Product } from '@/features/products/records';
import { searchProductsCodeAPI } from '@/features/products/requests';
import { LastAdded } from '../search/LastAdded';
import { AddOwnScreen } from './AddOwnScreen';
import { ProductModal } from './ProductModal';

/** An older way to fill a slot: it asks for amounts in modals and never leaves its own screens. */
export default nestedStack({
  DietLogAdd: { screen: AddScreen, title: 'Uzupełnij' },
  DietLogAddOwn: { screen: AddOwnScreen, title: 'Utworzone przez Ciebie' },
  DietLogAddDietMeal: { screen: AddDietMealScreen, title: 'Posiłki z diety' },
});

/**
 * Apart from `products`, the keys are route names of this stack and go to `navigate` as they are,
 * so a key and its route must change together.
 */
const tabs: SlotTab<'products' | 'DietLogAddDietMeal' | 'DietLogAddOwn'>[] = [
  { key: 'products', label: 'Produkty' },
  { key: 'DietLogAddDietMeal', label: 'Posiłki z diety', icon: 'reader' },
  { key: 'DietLogAddOwn', label: 'Dodaj własny' },
];

/** A product's amount is asked for over the search, or over the screen once a code was read. */
type Opened = 'search' | 'scanner' | null;

function AddScreen() {
  const styles = useStyles();
  const { date, lp } = useRouteParams('DietLogAdd');
  // One value for both overlays, so the search and the scanner can't be open at once.
  const [opened, setOpened] = useState<Opened>(null);
  const [product, setProduct] = useState<Product | null>(null);
  const [isAsking, setAsking] = useState(false);

  // Search results, the last added products and scanned codes all end here. The product stays set
  // after the modal closes; `isAsking` alone decides whether it shows.
  const ask = (chosen: Product) => {
    setProduct(chosen);
    setAsking(true);
  };
  const amount = (
    <ProductModal
      show={isAsking}
      date={date}
      lp={lp}
      product={product}
      handleClose={() => setAsking(false)}
      handleSuccess={() => {
        // A saved product closes the search as well and leads back to the slot's list. Closing the
        // modal without saving leaves the search open for another choice.
        setAsking(false);
        setOpened(null);
      }}
    />
  );
  // `amount` is placed inside the search while that is open and on the screen otherwise, never in
  // both. Moving between the two mounts it anew, so the modal's own state doesn't carry over. The
  // search rows count for 100 g: 2.5 kcal a gram reads 250.
  return (
    <View style={styles.screen}>
      <ProductSearchBar
        onSearch={() => setOpened('search')}
        onScanCode={() => setOpened('scanner')}
        isScanLabelled
      />
      <SlotMenu
        tabs={tabs}
        shown="products"
        onChange={(key) => {
          // `products` is the screen already shown, so choosing it does nothing.
          if (key !== 'products') navigate(key, { date, lp });
        }}
      />
      <View style={styles.screen}>
        <AddedList date={date} lp={lp}>
          <TextSemiBold style={styles.title}>
            Skorzystaj z wyszukiwarki i dodaj pierwszy produkt.
          </TextSemiBold>
          <Text style={styles.text}>{'Tu pojawią się produkty \nprzypisane do tego posiłku.'}</Text>
        </AddedList>
      </View>
      <MealStats date={date} lp={lp} />

      <SearchModal
        show={opened === 'search'}
        handleClose={() => setOpened(null)}
        handleSelect={ask}
        untyped={<LastAdded date={date} lp={lp} handleSelect={ask} />}
        detailOf={({ per_gram }) => `w 100 g • ${toHundredths(per_gram.calories * 100)} kcal`}
        notFound={'Nie znaleziono produktów \npasujących do podanej frazy!'}
        closeLabel="Gotowe"
      >
        {opened === 'search' && amount}
      </SearchModal>
      <CodeScanner
        isOpen={opened === 'scanner'}
        onClose={() => setOpened(null)}
        lookUp={async (code) => (await searchProductsCodeAPI(code)).Product}
        onFound={(found) => {
          // Closing the scanner puts `opened` at null, which is also what places the amount modal
          // on the screen itself.
          setOpened(null);
          ask(found);
        }}
        isPlain
      />
      {opened !== 'search' && amount}
    </View>
  );
}

/** The day's plan meals; logging one leads back to the main tabs. */
function AddDietMealScreen() {
  const styles = useStyles();
  const { date, lp } = useRouteParams('DietLogAddDietMeal');
  // This decides about the modal alone; `DietMeals` is rendered either way.
  const { available } = useAppSelector(getPlanDietService);
  return (
    <View style={styles.screen}>
      <DietMeals date={date} lp={lp} onSuccess={() => navigate('Main')} oneAtATime />
      {/* Without a running diet `DietMeals` shows this modal itself. */}
      {available && <PlanStatusModal />}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  title: { marginTop: 32, fontSize: 18, textAlign: 'center', color: theme.colorPrimary },
  text: { marginTop: 12, fontSize: 15, textAlign: 'center', color: theme.inputPlaceholder },
}));
