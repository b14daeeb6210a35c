/*
 * Opens the diary screen with the real store and canned server answers, and checks what a day
 * shows, how one gets to other days and what is held back while the diary loads. The clock stands
 * ten minutes before midnight on New Year's Day, so one set of entries covers a change of day, of
 * year and of targets. Each test waits with `settle` after opening the screen or pressing a
 * button, since loading and animations finish later.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { goBack } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { answer, holdAnswers } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { DietLogItem } from '../records';
import { loadData, loadUserMacro, updateMeal } from '../store';
import DietLogScreen from './DietLogScreen';

/**
 * The key is made of date and slot, so two entries in one slot would need a `key` of their own in
 * `other`.
 */
const entry = (date: string, meal_lp: number, other: Partial<DietLogItem>) =>
  ({
    key: `${date}-${meal_lp}`,
    date,
    meal_lp,
    type: 'product',
    title: 'Ser',
    img: '',
    value: 150,
    variant_id: 0,
    calories: 0,
    proteins: 0,
    fats: 0,
    carbohydrates: 0,
    ...other,
  }) as DietLogItem;

/**
 * Months count from 0, as in `Date`: 0 is January.
 */
const setTime = (...time: [number, number, number, number, number]) =>
  jest.setSystemTime(new Date(...time));
const isShown = (text: string) => screen.queryByText(text) !== null;
/** And waits until the ring and the calendar have come to rest. */
const press = async (name: string | RegExp) => {
  // Takes the first match and throws if there is none, so a press also proves that the button
  // exists under that name.
  fireEvent.press(screen.getAllByRole('button', { name })[0]!);
  await settle(450);
};

beforeEach(() => {
  // The clock is faked, but the timers named here stay real: `settle` and the promises of the
  // requests need them to go on by themselves.
  jest.useFakeTimers({
    now: new Date(2027, 0, 1, 23, 50),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'],
  });
  const target = { fats: 60, carbohydrate: 200, diet: false };
  // A target holds from its date until the next one: days in late December show the 1800 kcal of 1
  // December, and New Year's Day shows 2000.
  store.dispatch(
    loadUserMacro({
      items: [
        { ...target, date: '2026-12-01', energy: 1800, protein: 90 },
        { ...target, date: '2027-01-01', energy: 2000, protein: 110 },
      ],
    }),
  );
  // The sum for 1 January is 300.5 + 199.9 = 500.4, shown as 500.
  const items = [
    entry('2027-01-01', 1, { calories: 300.5, proteins: 30, carbohydrates: 50 }),
    entry('2027-01-01', 3, {
      calories: 199.9,
      fats: 20,
      value: 2,
      variant_id: 3,
      variant_label: 'plaster',
    }),
    entry('2026-12-31', 2, { calories: 80 }),
  ];
  // The same entries go into the answer and into the store, so the reading done by the screen
  // doesn't change what the tests see.
  answer('/diet/diary', { items });
  store.dispatch(loadData({ items }));
});
afterEach(() => jest.useRealTimers());

test('a day shows its sums against its targets, and stays when midnight passes', async () => {
  openScreens({ DietLog: DietLogScreen, DietLogAdd: null, DietLogProduct: null });
  await settle();
  expect(['Dzisiaj', 'Tydzień 53', '01 stycznia 2027'].filter(isShown)).toHaveLength(3);
  // The percentages are shares of energy, not of weight: 30 g of protein, 20 g of fat and 50 g of
  // carbohydrates make 120, 180 and 200 kcal, which is 24, 36 and 40 percent of 500.
  expect(['500', '/2000 kcal', '~24%', '~36%', '~40%', '/ 110 g'].filter(isShown)).toHaveLength(6);
  expect(screen.getByRole('button', { name: 'Ser, 150 g, 300.5 kcal' })).toBeTruthy();

  await press('Ser, 2 × plaster, 199.9 kcal');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'DietLogProduct',
    params: { key: '2027-01-01-3', date: '2027-01-01', meal_lp: 3, allowRemove: true },
  });
  // Midnight passes while another screen is in front. On return the day is still 1 January with
  // its 500 kcal, and just its name turns from "Dzisiaj" to "Wczoraj".
  setTime(2027, 0, 2, 0, 30);
  await act(async () => goBack());
  expect([isShown('Wczoraj'), isShown('500')]).toEqual([true, true]);
  await press('Obiad, 199.9 kcal, dodaj');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    lp: 3,
    title: 'Obiad',
    date: '2027-01-01',
  });
});

test('the week and the months lead to other days, and mark those with entries', async () => {
  openScreens({ DietLog: DietLogScreen });
  await settle();
  await press('czwartek, 31 grudnia 2026, są wpisy');
  expect(['Wczoraj', '80', '/1800 kcal'].filter(isShown)).toHaveLength(3);

  await press('Kalendarz');
  // The anchors matter: a marked day has ", są wpisy" at the end of its name, so this matches just
  // if the 29th has no mark.
  await press(/^wtorek, 29 grudnia 2026$/);
  expect(['Wtorek', '29 grudnia 2026', '/1800 kcal'].filter(isShown)).toHaveLength(3);
  // Choosing a day in the open calendar must also close it.
  expect(screen.queryByRole('button', { name: 'Zwiń kalendarz' })).toBeNull();
});

test('what was logged before the diary has been read is not taken for the whole day', async () => {
  // Signing out clears the entries put in by `beforeEach`, so the diary counts as not yet read.
  store.dispatch(signedOut());
  const early = entry('2027-01-01', 1, { calories: 300 });
  // Puts one entry in the store ahead of the diary. Shown at once, its 300 kcal would pass for the
  // sum of the day.
  store.dispatch(updateMeal({ date: early.date, lp: 1, items: [early] }));
  answer('/diet/diary', { items: [early, entry('2027-01-01', 3, { calories: 200 })] });
  const release = holdAnswers('/diet/diary');
  openScreens({ DietLog: DietLogScreen });
  await settle();
  expect(screen.queryByText(/300/)).toBeNull();
  // The answer holds both entries, so the day appears complete: 300 + 200 = 500.
  release();
  await settle();
  expect(isShown('500')).toBe(true);
});
