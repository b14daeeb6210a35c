/*
 * Runs the product and meal screens against canned answers, from opening a route to the request
 * that is sent and the screen that follows. The helpers open a screen, press buttons by their
 * accessible names and answer the mocked alert. The diary's store is shared by the tests, and
 * those that need an entry load it before opening the screen. Energy figures are checked as shown
 * text, so they cover the unit, the amount and the rounding together.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { Product } from '@/features/products/records';
import type { DietLogItem } from '../records';
import { loadData } from '../store';
import MealScreen from './MealScreen';
import ProductScreen from './ProductScreen';

jest.mock('@/platform/showAlert');

const DIARY = '/diet/diary';
const slot = { date: '2026-05-04', meal_lp: 3 };

/**
 * Figures are per gram and a unit's `value` is its weight, so a slice of 30 g holds 75 kcal.
 */
const bread: Product = {
  id: 7,
  type: 'ingredient',
  value: 'Chleb',
  per_gram: { calories: 2.5, proteins: 0.08, fats: 0.02, carbohydrates: 0.5 },
  variants: [
    { id: 0, value: 1, label: 'g' },
    { id: 3, value: 30, label: 'kromka' },
  ],
};

const qty = () => screen.getByLabelText('Ile?');
const isShown = (text: string) => screen.queryByText(text) !== null;
/**
 * Takes the last match when several buttons share the name, and fails if there is none. The wait
 * lets requests and navigation finish before the next check.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle();
};
/**
 * The mocked alert shows nothing, so its buttons are taken from the third argument of the latest
 * call and the handler is run directly.
 */
const answerAlert = (text: string) =>
  act(async () => {
    const buttons = jest.mocked(showAlert).mock.lastCall![2]!;
    buttons.find((button) => button.text === text)!.onPress!();
  });
const lastSent = () => requestsTo(DIARY).at(-1)?.data;

/**
 * `DietLog` and `DietLogAdd` are registered as places to land on; the tests read just their route
 * names and parameters.
 */
async function open(name: 'DietLogProduct' | 'DietLogMeal', params: object) {
  openScreens({
    DietLog: null,
    DietLogProduct: ProductScreen,
    DietLogMeal: MealScreen,
    DietLogAdd: null,
  });
  await act(async () => navigate(name, params as never));
}
const openProduct = (params: object) => open('DietLogProduct', { ...slot, ...params });
const currentRoute = () => navigationRef.getCurrentRoute();

// Calls to the alert are cleared because one test counts them and `answerAlert` uses the last one.
beforeEach(() => {
  answer(DIARY, { items: [] });
  jest.mocked(showAlert).mockClear();
});

// The last column is amount × unit weight × 2.5 kcal, with the fraction cut off and not rounded:
// 12.25 slices give 918.75 and show 918, half a slice gives 37.5 and shows 37.
test.each<[string, Partial<Product>, string, string, string]>([
  ['nothing is known', {}, '100', 'gramy (g)', '250'],
  ['it was logged in grams', { selected_variant_value: 150 }, '150', 'gramy (g)', '375'],
  ['by the slice', { selected_variant_id: 3, selected_variant_value: 0.5 }, '0.5', 'kromka', '37'],
  ['only the unit is known', { selected_variant_id: 3 }, '1', 'kromka', '75'],
  [
    'the amount is long',
    { selected_variant_id: 3, selected_variant_value: 12.25 },
    '12.25',
    'kromka',
    '918',
  ],
  [
    'its unit is gone',
    { selected_variant_id: 9, selected_variant_value: 2 },
    '100',
    'gramy (g)',
    '250',
  ],
])('a new amount begins with what came along: %s', async (_, came, amount, unit, energy) => {
  await openProduct({ product: { ...bread, ...came }, mode: 'add' });
  expect(qty().props.value).toBe(amount);
  expect(isShown(unit)).toBe(true);
  expect(isShown(energy)).toBe(true);
});

test('a unit, an amount with a comma, and on to the slot; what is out of range is not sent', async () => {
  await openProduct({ product: bread, mode: 'add', routeMode: 'backAdded' });
  await press('Jednostka, gramy (g)');
  fireEvent.press(screen.getByRole('option', { name: 'kromka' }));
  expect(qty().props.value).toBe('1');
  // Empty, below 0.1, not a number and above 1500: one value for each way the rules can refuse.
  for (const wrong of ['', '0', '1,2,3', '2000']) {
    fireEvent.changeText(qty(), wrong);
    await press('Zapisz zmiany');
  }
  expect(requestsTo(DIARY)).toEqual([]);

  // One and a half slices are 45 g, so 112.5 kcal, shown as 112.
  fireEvent.changeText(qty(), '1,5');
  expect(isShown('112')).toBe(true);
  // A failed save must keep the screen and the typed text, so that the same press works once the
  // connection is back. The comma is sent as the number 1.5.
  loseConnection(DIARY);
  await press('Zapisz zmiany');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(qty().props.value).toBe('1,5');
  answer(DIARY, { items: [] });
  await press('Zapisz zmiany');
  expect(lastSent()).toEqual({
    ...slot,
    id: 7,
    type: 'ingredient',
    value: 1.5,
    variant_id: 3,
    mode: 'add',
  });
  expect(currentRoute()).toMatchObject({
    name: 'DietLogAdd',
    params: { lp: 3, title: 'Obiad', date: slot.date, routeMode: 'backAdded' },
  });
});

// Unit 9 isn't among the bread's units, so the label and the energy can come from the diary alone:
// 80 kcal for 2 is 40 each, and 3 make 120.
test('an entry keeps its unit, also one that its product has lost', async () => {
  const entry = {
    ...slot,
    key: 5,
    value: 2,
    variant_id: 9,
    variant_label: 'plaster',
    calories: 80,
  };
  store.dispatch(loadData({ items: [entry as DietLogItem] }));
  const Product = { ...bread, selected_variant_id: 9, selected_variant_value: 2 };
  // Set before opening, because the product is requested as soon as the screen is mounted.
  loseConnection('/diet/diary/product/5');
  await openProduct({ key: 5, allowRemove: true });
  expect(isShown('Błąd wczytywania produktu.')).toBe(true);
  expect(screen.queryByLabelText('Ile?')).toBeNull();

  answer('/diet/diary/product/5', { Product });
  await press('Spróbuj ponownie');
  expect([qty().props.value, isShown('plaster'), isShown('80')]).toEqual(['2', true, true]);
  fireEvent.changeText(qty(), '3');
  expect(isShown('120')).toBe(true);
  await press('Zapisz zmiany');
  expect(lastSent()).toMatchObject({ value: 3, variant_id: 9, mode: 'set' });
  expect(currentRoute()?.name).toBe('DietLog');
});

test.each([
  ['gone', { Product: null }, 'Nie udało się znaleźć wskazanego produktu.'],
  ['refused', { errno: 12, error: 'Brak dostępu.' }, 'Błąd wczytywania produktu.'],
])('an entry whose product is %s can still be removed', async (_, found, message) => {
  // No product arrives in either case, so the id, type and unit in the removal request must come
  // from this entry.
  const entry = { ...slot, key: 5, id: 90, type: 'user_product', variant_id: 2, value: 3 };
  store.dispatch(loadData({ items: [entry as DietLogItem] }));
  answer('/diet/diary/product/5', found);
  await openProduct({ key: 5, allowRemove: true });
  expect(isShown(message)).toBe(true);

  await press('Usuń wpis');
  await answerAlert('Tak, usuwam!');
  expect(lastSent()).toEqual({ ...slot, id: 90, type: 'user_product', variant_id: 2, value: 0 });
  expect(currentRoute()?.name).toBe('DietLog');
});

test('a meal counts by its portions and goes after a question', async () => {
  const meal = {
    ...slot,
    id: 4,
    key: 6,
    type: 'user_diet_meal',
    title: 'Dorsz',
    value: 3,
    variant_id: 0,
    variant_label: 'porcja',
    weight: 700,
    calories: 1080,
    proteins: 30,
  };
  await open('DietLogMeal', { meal });
  expect([qty().props.value, isShown('1080')]).toEqual(['3', true]);
  // The entry's totals are for 3 portions: 1080 kcal and 30 g of protein become 360 and 10 for
  // one.
  fireEvent.changeText(qty(), '1');
  expect([isShown('360'), isShown('10 g')]).toEqual([true, true]);
  await press('Wybierz porcję');
  fireEvent.press(screen.getByRole('menuitem', { name: '1/2 porcji' }));
  await settle(400);
  expect([qty().props.value, isShown('180')]).toEqual(['0.5', true]);
  fireEvent.changeText(qty(), '11');
  await press('Zapisz zmiany');
  expect(requestsTo(DIARY)).toEqual([]);

  await press('Usuń');
  await answerAlert('Nie');
  expect(requestsTo(DIARY)).toEqual([]);
  fireEvent.changeText(qty(), '1');
  // Holding the answer keeps the removal under way while the save button is pressed.
  const release = holdAnswers(DIARY);
  await press('Usuń');
  await answerAlert('Tak, usuwam!');
  await press('Zapisz zmiany'); // sends nothing, or the entry would come back
  release();
  await settle();
  // The array must match in length too, so a second request would fail here.
  expect(requestsTo(DIARY)).toMatchObject([{ method: 'POST' }]);
  // A meal is taken out by the negative of its stored amount, -3, and not of the `1` just typed; a
  // product's removal sends 0 instead.
  expect(lastSent()).toEqual({
    ...slot,
    id: 4,
    type: 'user_diet_meal',
    variant_id: 0,
    mode: 'set',
    value: -3,
  });
});
