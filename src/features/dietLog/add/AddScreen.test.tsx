/*
 * Drives the add screen as a user would, by tabs and buttons, over the real store and navigation,
 * while the requests get prepared answers. Holding an answer back opens a gap in which a test can
 * switch tabs, leave the screen or scan, and releasing it shows what the late answer still
 * changes. Assertions look at the selected tab, the current route and the requests sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BaseNotify } from '@/components/alerts/BaseNotify';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { goBack, navigate } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { addProduct } from '../actions/changeEntry';
import type { DietLogItem } from '../records';
import AddScreen from './AddScreen';
import { signedOut } from '@/core/store/rootReducer';

jest.mock('@/platform/showAlert');
jest.mock('@/components/alerts/BaseNotify');

const DIARY = '/diet/diary';
const OWN = '/user/meals-and-products';
const PLAN = '/plan/diet/extended';
const date = '2026-05-04';
const hub = { lp: 3, title: 'Obiad', date };

/**
 * Same date and meal_lp as the hub, so the entry shows up in its slot.
 */
const entry = {
  key: 1,
  date,
  meal_lp: 3,
  type: 'product',
  title: 'Ser',
  value: 150,
  calories: 210,
};
/**
 * It has no macro_fats on purpose of the request check below, which expects 0 in its place.
 */
const cake = {
  ...{ id: '8', title: 'Placek', weight: 350, macro_energy: 420 },
  ...{ macro_carbohydrates: 60, macro_proteins: 9 },
};
/**
 * The gtin is a number, while the scanner hands over a string.
 */
const cheese = { id: 4, gtin: 59012, title: 'Mój ser', formatted: { id: 4, value: 'Mój ser' } };
/**
 * Two ids: the request to log the meal must carry meal_id 12, not 'a'.
 */
const planMeal = { id: 'a', meal_id: 12, date, title: 'Dorsz', hours: '13:00', label: 'Obiad' };

const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
const isLoading = () => screen.queryByLabelText('Ładowanie') !== null;
/**
 * Several buttons may match the name, and the last one is pressed. Settling afterwards lets the
 * requests and renders it caused finish, as far as they are not held.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle();
};
const showTab = async (name: string) => {
  fireEvent.press(screen.getByRole('tab', { name }));
  await settle();
};
const shownTab = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;
/**
 * DietLogProduct is registered without a component of its own, as the tests only need it as a
 * place to navigate to.
 */
const open = async () => {
  openScreens({ DietLogAdd: AddScreen, DietLogProduct: null }, hub);
  await settle();
};

// The account gets a running diet, without which the plan tab would show its placeholder instead
// of meals. Answers are set anew since single tests replace them.
beforeEach(() => {
  const service = { packages: { diet: { active: true, running: true } } };
  store.dispatch(setAuthState({ ...authDefaults, services: [{ service_key: 'plan', service }] }));
  store.dispatch(signedOut());
  store.dispatch(signedOut());
  answer(DIARY, { items: [entry] });
  answer(OWN, { meals: [cake], products: [cheese] });
  answer(PLAN, { diet: [planMeal] });
  jest.mocked(BaseNotify).mockClear();
});

// Each tab goes through three states: loading, loaded with an entry, and failed. The empty text
// may appear only after an answer that really was empty, here the one that follows the retry.
test.each([
  ['Dodane', DIARY, 'Ser', { items: [] }, /^Tu pojawią się produkty/],
  ['Posiłki z diety', PLAN, 'Dorsz', { diet: [] }, 'Brak posiłków w tym dniu!'],
  ['Dodaj własny', OWN, 'Mój ser', {}, /^Obecnie nie masz żadnych/],
])('"%s" calls nothing empty that has yet to load', async (tab, path, title, empty, emptyText) => {
  const release = holdAnswers(path);
  await open();
  await showTab(tab);
  expect([isLoading(), isShown(emptyText)]).toEqual([true, false]);
  release();
  await settle();
  expect([isLoading(), isShown(title)]).toEqual([false, true]);
  // The second round needs a fresh mount, so that the screen loads again, this time without a
  // connection.
  screen.unmount();

  store.dispatch(signedOut());
  store.dispatch(signedOut());
  loseConnection(path);
  await open();
  await showTab(tab);
  expect(isShown(emptyText)).toBe(false);
  answer(path, empty);
  await press('Spróbuj ponownie');
  expect(isShown(emptyText)).toBe(true);
});

// A finished press leads to the 'Dodane' tab, but only if the user is still where the press was
// made. The three parts cover staying, changing the tab and opening another screen.
test('a meal of the plan or an own one is logged with one press, unless the user moved on', async () => {
  await open();
  await showTab('Posiłki z diety');
  await press('Dodaj: Dorsz');
  expect(shownTab()).toBe('Dodane');
  expect(requestsTo(DIARY).at(-1)).toMatchObject({
    method: 'PUT',
    data: { id: 12, type: 'user_diet_meal', value: 1, mode: 'add', date, meal_lp: 3 },
  });

  // Own meals send their title, weight and macros along, whereas the plan meal above needs only
  // its id and type.
  await showTab('Dodaj własny');
  await showTab('Twoje posiłki');
  const release = holdAnswers(DIARY);
  await press('Dodaj: Placek');
  await showTab('Posiłki z diety');
  release();
  await settle();
  expect(shownTab()).toBe('Posiłki z diety');
  expect(requestsTo(DIARY).at(-1)!.data).toEqual({
    ...{ date, meal_lp: 3, id: '8', type: 'user_meal', mode: 'add', value: 1 },
    ...{ title: 'Placek', weight: 350 },
    ...{ macro_energy: 420, macro_fats: 0, macro_carbohydrates: 60, macro_proteins: 9 },
  });

  // Nor does the tab change when the user has opened another screen by then.
  const releaseNext = holdAnswers(DIARY);
  // The answer is released while the other screen is on top, so a wrong tab change would show up
  // after going back.
  await press('Dodaj: Dorsz');
  await act(async () => navigate('DietLogProduct', {} as never));
  releaseNext();
  await settle();
  await act(async () => goBack());
  expect(shownTab()).toBe('Posiłki z diety');
});

// Two rounds are needed because the second return carries the same values as the first; the screen
// has to react to the new parameters object, not to a changed routeMode.
test('each return from logging shows what the slot holds, on the same hub', async () => {
  await open();
  for (let time = 0; time < 2; time++) {
    await showTab('Dodaj własny');
    await press('Dodaj: Mój ser');
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'DietLogProduct',
      params: { product: { value: 'Mój ser' }, mode: 'add', routeMode: 'backAdded' },
    });
    // This must go back to the hub that is already open. A second one on the stack would make the
    // route count below 2.
    await act(async () => navigate('DietLogAdd', { ...hub, routeMode: 'backAdded' }));
    expect(shownTab()).toBe('Dodane');
    expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  }
});

// The first code is looked up while the own products are still held, and has to wait for them to
// be matched. '590' is only the beginning of 59012, so it matches no own product and goes to the
// service.
test("a barcode is looked for among the user's own products first, once they are there", async () => {
  const release = holdAnswers(OWN);
  await open();
  const { lookUp, onFound } = screen.UNSAFE_getByType(CodeScanner).props;
  answer('/diet/diary/590', { Product: { id: 1, value: 'Kefir' } });
  const early = lookUp('59012');
  await settle();
  release();
  expect(await early).toMatchObject(cheese.formatted);
  expect(await lookUp('590')).toMatchObject({ id: 1, value: 'Kefir' });
  await act(async () => void (await onFound(cheese.formatted)));
  expect(navigationRef.getCurrentRoute()?.name).toBe('DietLogProduct');
  await act(async () => goBack());
});

// The entry being logged holds the 'diary' turn, so the reload can read the plan and the own
// things but not yet the diary.
test('a reload waits for what is being logged and tells of success only then', async () => {
  await open();
  const release = holdAnswers(DIARY);
  act(() => {
    const amount = { id: 1, type: 'product', value: 1, mode: 'set' } as const;
    void store.dispatch(addProduct({ date, meal_lp: 3, ...amount }));
  });
  // Logging uses the same path with PUT, so only GET requests count as reads.
  const reads = () => requestsTo(DIARY).filter(({ method }) => method === 'GET').length;
  await press('Odśwież');
  expect([reads(), jest.mocked(BaseNotify).mock.calls.length]).toEqual([1, 0]);
  answer(DIARY, { items: [{ ...entry, title: 'Kasza' } as DietLogItem] });
  release();
  await settle();
  expect([reads(), isShown('Kasza')]).toEqual([2, true]);
  expect(jest.mocked(BaseNotify).mock.lastCall![0].title).toMatch('został zaktualizowany');

  // The plan is read first, so its failure ends the reload before the diary: the reads stay at 2.
  loseConnection(PLAN);
  await press('Odśwież');
  expect(jest.mocked(BaseNotify).mock.lastCall![0].title).toBe('Błąd pobierania danych');
  expect(reads()).toBe(2);
});

// Of the three tabs two remain, and the empty slot must not offer the plan by its own button
// either.
test('a kids account has no meals of a diet', async () => {
  store.dispatch(setAuthState({ isKids: true }));
  answer(DIARY, {});
  await open();
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'Dodaj posiłek z diety' })).toBeNull();
});
