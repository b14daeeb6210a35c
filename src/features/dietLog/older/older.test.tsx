/*
 * Covers the screens for adding to the diary, from `prepareProduct` on its own up to whole flows
 * through the `AddMeal` stack. Most tests fill the store, set the answers to requests, open the
 * stack with `open` and act through accessible names. What counts is then read from the requests
 * sent and from what is left on the screen. The answers must be set before `open`, as the screens
 * may ask for data as soon as they appear.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { answer, holdAnswers, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { Product } from '@/features/products/records';
import type { DietLogItem } from '../records';
import { loadData } from '../store';
import AddMealStack from './AddMealStack';
import { prepareProduct } from './prepareProduct';

jest.mock('@/platform/showAlert');

const DIARY = '/diet/diary';
const date = '2026-05-04';

/**
 * Takes the last match, since a screen or modal underneath may have a button of the same name.
 * `ms` gives animations and delays time to finish.
 */
const press = async (name: string | RegExp, ms = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle(ms);
};
const amount = () => screen.getByLabelText('Ilość');
/**
 * `Main` lies below the stack, so that a test can see the stack close by arriving there.
 */
const open = async () => {
  openScreens({ Main: null, AddMeal: AddMealStack });
  const params = { date, lp: 3, title: 'Obiad' };
  await act(async () => navigate('AddMeal', { screen: 'DietLogAdd', params }));
  await settle();
};

test('the entry of a meal is shown like a product of one unit', () => {
  // Two portions weigh 500 g together, so one is 500 / 2 = 250 g, and 800 kcal / 500 g gives 1.6
  // per gram. The entry is incomplete, hence the cast; `toMatchObject` compares only the fields
  // named.
  const entry = { type: 'user_meal', title: 'Placek', value: 2, weight: 500, calories: 800 };
  expect(prepareProduct({ ...entry, variant_label: 'porcja' } as DietLogItem)).toMatchObject({
    value: 'Placek',
    selected_value: '2',
    variants: [{ id: 0, value: 250, label: 'porcja' }],
    per_gram: { calories: 1.6 },
  });
});

test('a product logged before is logged in whole units, and both modals close', async () => {
  // Last logged as 50 in unit 0, grams. The second unit has id 3 but position 1, so a mix-up of
  // the two would show in the request.
  const bread = {
    id: 7,
    type: 'ingredient',
    value: 'Chleb',
    per_gram: { calories: 2.5 },
    variants: [
      { id: 0, value: 1, label: 'g' },
      { id: 3, value: 30, label: 'kromka' },
    ],
    selected_variant_id: 0,
    selected_variant_value: 50,
  } as Product;
  store.dispatch(loadData({ lastAdded: [bread] }));
  answer(DIARY, {});
  await open();
  await press('Znajdź produkt', 350);
  await press('Chleb, 50 g', 350);
  expect(amount().props.value).toBe('50');
  // 50 × 1 g × 2.5 kcal.
  expect(screen.getByText('125 kcal')).toBeTruthy();

  await press('Jednostka, gramy (g)', 350);
  fireEvent.press(screen.getByRole('radio', { name: 'kromka' }));
  // Long enough for the 300 ms that the chosen unit stays visible and for the sheet to close after
  // it.
  await settle(700);
  // Leaving grams replaces the 50 by one piece.
  expect(amount().props.value).toBe('1');
  // Empty, zero, and decimals with either separator: none is a whole amount above zero, so
  // pressing the button must send nothing.
  for (const wrong of ['', '0', '2.5', '2,5']) {
    fireEvent.changeText(amount(), wrong);
    await press('Dodaj produkt');
  }
  expect(requestsTo(DIARY)).toEqual([]);
  // Leading zeros are allowed, and the request below has the number 7.
  fireEvent.changeText(amount(), '007');
  await press('Dodaj produkt', 400);
  expect(requestsTo(DIARY).map(({ data }) => data)).toEqual([
    { date, meal_lp: 3, id: 7, type: 'ingredient', variant_id: 3, value: 7, mode: 'add' },
  ]);
  // The amount field belonged to the product modal, 'Gotowe' to the one beneath it.
  expect(screen.queryByLabelText('Ilość')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Gotowe' })).toBeNull();
});

test('one plan meal at a time is logged, which closes the stack', async () => {
  const service = { packages: { diet: { active: true, running: true } } };
  store.dispatch(setAuthState({ ...authDefaults, services: [{ service_key: 'plan', service }] }));
  const meal = { date, hours: '13:00', label: 'Obiad' };
  answer('/plan/diet/extended', {
    diet: [
      { ...meal, id: 'a', meal_id: 1, title: 'Dorsz' },
      { ...meal, id: 'b', meal_id: 2, title: 'Zupa' },
    ],
  });
  answer(DIARY, {});
  await open();
  fireEvent.press(screen.getByRole('tab', { name: 'Posiłki z diety' }));
  await settle();
  // Holding the answer keeps the first addition pending while the second button is pressed. Were
  // it answered at once, the two presses would not overlap and the test would prove nothing.
  const release = holdAnswers(DIARY);
  await press('Dodaj: Dorsz');
  await press('Dodaj: Zupa');
  release();
  await settle();
  // Only PUT requests are counted, as the diary may also be read from the same address.
  expect(requestsTo(DIARY).filter(({ method }) => method === 'PUT')).toHaveLength(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Main');
});

test('beside the meals of a running plan stands the offer of the next one', async () => {
  const service = { packages: { diet: { active: true, running: true } }, order: { status: 101 } };
  store.dispatch(setAuthState({ ...authDefaults, services: [{ service_key: 'plan', service }] }));
  // No meals are in the answer, so the offer must appear without any being listed.
  answer('/plan/diet/extended', {});
  answer(DIARY, {});
  await open();
  fireEvent.press(screen.getByRole('tab', { name: 'Posiłki z diety' }));
  await settle(300);
  expect(screen.getByRole('button', { name: 'Kup plan' })).toBeTruthy();
});
