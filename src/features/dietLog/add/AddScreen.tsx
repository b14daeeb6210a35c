/*
 * Shows one slot of a day and switches between its entries, the plan's meals and the user's own
 * things. The section state decides which list is mounted; logging something in a list, or coming
 * back with routeMode 'backAdded', sets it to 'added'. Search and scanning lead to the product
 * screen instead, which is handed that routeMode for the way back. The header button reads
 * everything the lists depend on again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { useSecondTapIgnoredAfter } from '@/components/overlay/useSecondTapIgnored';
import { ProductSearchBar } from '@/components/ProductSearchBar';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { navigate } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { sleep } from '@/core/sleep';
import type { AppThunk } from '@/core/store/AppThunk';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { isKids } from '@/features/account/selectors';
import { getDietPlan } from '@/features/diet/actions/getDietPlan';
import { reloadDiary } from '../actions/getAll';
import { getOwnAll } from '@/features/products/actions/getOwnAll';
import { MealStats } from '../parts/MealStats';
import { SlotMenu, type SlotTab } from '../parts/SlotMenu';
import type { Product } from '@/features/products/records';
import { searchProductsCodeAPI } from '@/features/products/requests';
import { dietLogOwnProducts } from '@/features/products/selectors';
import { slotTitle } from '../slotTitle';
import { AddedList } from '../parts/AddedList';
import { DietMeals } from './DietMeals';
import { EmptySlot } from './EmptySlot';
import { Own } from './Own';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { useHeader } from '@/core/navigation/useHeader';

/**
 * These keys tie the tabs to the lists below: a new one needs an entry in tabs and a branch in the
 * render.
 */
type Section = 'added' | 'from_diet' | 'own';

/** Fills one slot of a day: by search, by barcode, from the plan, or with the user's own things. */
export default function AddScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const params = useRouteParams('DietLogAdd');
  const { lp, title, date } = params;
  const [section, setSection] = useState<Section>('added');
  useSecondTapIgnoredAfter(section);

  // After each addition the user comes back with new parameters, and sees it among the slot's entries.
  const [seenParams, setSeenParams] = useState(params);
  // Compared by identity, since two returns in a row can carry equal values. Setting state during
  // render makes React render again before it shows the old section; storing the parameters first
  // is what ends the loop.
  if (params !== seenParams) {
    setSeenParams(params);
    if (params.routeMode === 'backAdded') setSection('added');
  }

  useHeader({
    title: slotTitle(title, date),
    headerRight: () => <HeaderBtnReloadAsync handlePress={() => dispatch(reload())} />,
  });

  const showAdded = () => setSection('added');
  // One list is mounted at a time, so switching tabs discards whatever local state the previous
  // list had.
  return (
    <View style={styles.screen}>
      <Search date={date} lp={lp} />
      <AddMenu section={section} setSection={setSection} />
      <View style={styles.section}>
        {section === 'added' && (
          <AddedList date={date} lp={lp}>
            <EmptySlot
              date={date}
              lp={lp}
              showDiet={() => setSection('from_diet')}
              showOwn={() => setSection('own')}
            />
          </AddedList>
        )}
        {section === 'from_diet' && <DietMeals date={date} lp={lp} onSuccess={showAdded} />}
        {section === 'own' && <Own date={date} lp={lp} onSuccess={showAdded} />}
      </View>
      <MealStats date={date} lp={lp} />
    </View>
  );
}

/**
 * The three reads run one after another and the first failure skips the rest, so what was read
 * before it stays in the store. The failure is handled here and not passed on to the header
 * button.
 */
const reload = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    await dispatch(getDietPlan(true));
    await dispatch(getOwnAll(true));
    // Comes after entries still being logged, so the success message below speaks of a diary that
    // includes them.
    await dispatch(reloadDiary());
  } catch (failure) {
    BaseNotify({
      title: 'Błąd pobierania danych',
      duration: 3000,
      componentProps: { type: 'error' },
    });
    checkAuthError(failure);
    return;
  }
  notifySuccess('Twój dziennik dietetyczny został zaktualizowany', 3000);
};

/**
 * How long a found product waits between closing the scanner and opening its screen.
 */
const CLOSING_MS = 300;

/** The ways to a product of the catalogue. Own products count as well, and come first. */
function Search({ date, lp }: { date: string; lp: number }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isScanning, setScanning] = useState(false);

  // Holds the running load, so that a scan can wait for it without a render. The caught failure
  // makes it resolve in any case: without own products the lookup simply goes on to the service.
  const ownProducts = useRef<Promise<void>>(undefined);
  useEffect(() => {
    ownProducts.current = dispatch(getOwnAll(true)).catch(() => undefined);
  }, [dispatch]);

  const lookUp = async (code: string): Promise<Product | null | undefined> => {
    await ownProducts.current; // a code may be scanned before the own products are loaded
    // Read through a thunk because the state is needed as it is after the wait; a value selected
    // during render could predate the load.
    const own = dispatch((_, getState) => dietLogOwnProducts(getState()));
    // A gtin may be a number: 59012 matches the scanned '59012', but not '590'. Products without
    // one are passed over.
    const product = own.find(({ gtin }) => gtin && String(gtin) === code);
    // An own product that has no formatted form is looked up at the service as well.
    return product?.formatted ?? (await searchProductsCodeAPI(code)).Product;
  };
  const show = async (product: Product) => {
    setScanning(false);
    await sleep(CLOSING_MS);
    // The user may have left during the pause, and then no product screen should open over the new
    // place.
    if (!navigation.isFocused()) return;
    const routeMode = 'backAdded';
    navigate('DietLogProduct', { product, date, meal_lp: lp, mode: 'add', routeMode });
  };
  return (
    <>
      <ProductSearchBar
        onSearch={() => navigate('DietLogSearch', { date, lp })}
        onScanCode={() => setScanning(true)}
        isScanLabelled
      />
      <CodeScanner
        isOpen={isScanning}
        onClose={() => setScanning(false)}
        lookUp={lookUp}
        onFound={show}
      />
    </>
  );
}

const tabs: SlotTab<Section>[] = [
  { key: 'added', label: 'Dodane' },
  { key: 'from_diet', label: 'Posiłki z diety', icon: 'reader' },
  { key: 'own', label: 'Dodaj własny' },
];

type AddMenuProps = { section: Section; setSection: (section: Section) => void };

function AddMenu({ section, setSection }: AddMenuProps) {
  const isKidsAccount = useAppSelector(isKids);
  // Kids accounts get no plan tab; the others keep their order.
  const offered = isKidsAccount ? tabs.filter(({ key }) => key !== 'from_diet') : tabs;
  return <SlotMenu tabs={offered} shown={section} onChange={setSection} />;
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  section: { flex: 1 },
}));
