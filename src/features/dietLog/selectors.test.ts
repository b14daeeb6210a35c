/*
 * Checks the diary's selectors on the real store: tests fill it through the slice's own actions
 * and read it back through the selectors, so reducers and selectors are covered together. The
 * store outlives a single test, which is why signing out comes before each one. Expected values
 * cover rounding, energy shares, order, the clock and whether a repeated reading gives the very
 * same object.
 */
import { store } from '@/core/store/store';
import type { DietLogItem } from './records';
import {
  getDietLogMonth,
  getMealsByDate,
  getItemsFromMeal,
  getMacroFromDate,
  getMealDayMarks,
  getMealList,
  getPlanMealsFromDate,
  getStatsByDate,
  getStatsMeal,
} from './selectors';
import { loadData, loadUserMacro, setState } from './store';
import { signedOut } from '@/core/store/rootReducer';

const MONDAY = '2026-05-04';
const TUESDAY = '2026-05-05';

/**
 * The nutrients start at 0 because the sums add the fields as they are: a missing one would turn a
 * total into NaN.
 */
const entry = (fields: Partial<DietLogItem>) =>
  ({
    date: MONDAY,
    meal_lp: 1,
    type: 'product',
    calories: 0,
    proteins: 0,
    fats: 0,
    carbohydrates: 0,
    ...fields,
  }) as DietLogItem;

/**
 * Replaces the whole diary, so a second call within a test starts afresh instead of adding to the
 * first.
 */
const hold = (...items: Partial<DietLogItem>[]) =>
  store.dispatch(loadData({ items: items.map(entry) }));
const state = () => store.getState();

beforeEach(() => {
  store.dispatch(signedOut());
});

// Stands here and not at the end of the test that sets the clock, so the real one returns even
// when that test fails.
afterEach(() => jest.useRealTimers());

test("a day's sums, by slot too, are free of rounding crumbs", () => {
  hold(
    { calories: 99.9, fats: 0.1 },
    { calories: 0.5, fats: 0.2 },
    { meal_lp: 3, calories: 0.1, carbohydrates: 12 },
    { meal_lp: 3, calories: 0.2, proteins: 7.25 },
    { date: TUESDAY, calories: 800 },
  );
  // Slots keep their fraction while the day's total is cut: 100.4 + 0.3 = 100.7 gives 100.
  const meals = { 1: 100.4, 3: 0.3 };
  expect(getStatsByDate(state(), MONDAY)).toMatchObject({
    total: 100,
    fats: 0.3,
    carbohydrates: 12,
    meals,
  });
  expect(getMealsByDate(state(), MONDAY)).toEqual({ meals });
  // The slot's 0.3 kcal are cut to 0. Its shares are then 0 despite 12 g of carbohydrates, as
  // there is nothing to divide by.
  expect(getStatsMeal(state(), MONDAY, 3)).toMatchObject({
    total: 0,
    carbohydrates: '12.0',
    p: { carbohydrates: 0, fats: 0, proteins: 0 },
  });

  // 56.99999999999999 when added up.
  hold({ calories: 28.56 }, { calories: 28.34 }, { calories: 0.1 });
  // Cutting the raw sum would give 56, so the crumbs have to go before the fraction does.
  expect(getStatsByDate(state(), MONDAY).total).toBe(57);
});

// Inputs are kcal, carbohydrates, fats, proteins; shares run in the same order without kcal. First
// row: 100 g × 4 is 40% of 1000 kcal and 50 g × 4 is 20%, so the day's fat gets the remaining 40,
// while the slot keeps the computed 40 g × 9 = 36%. Third row: 100% and 50% leave less than
// nothing, so fat is 0 for the day but 22.5% for the slot.
test.each([
  ['fat takes what the others leave', [1000, 100, 40, 50], [40, 40, 20], 36],
  ['without fat its share is none', [1000, 100, 0, 50], [40, 0, 20], 0],
  ['the fat share never falls below 0', [400, 100, 10, 50], [100, 0, 50], 22.5],
  ['less than 1 kcal has no shares', [0.9, 1, 1, 1], [0, 0, 0], 0],
])('shares of a day: %s', (_, [calories, carbohydrates, fats, proteins], shares, fatOfSlot) => {
  hold({ calories, carbohydrates, fats, proteins });
  const { p } = getStatsByDate(state(), MONDAY);
  expect([p.carbohydrates, p.fats, p.proteins]).toEqual(shares);
  expect(getStatsMeal(state(), MONDAY, 1).p.fats).toBe(fatOfSlot);
});

test('every slot with something from the diet plan is marked, whatever else the day holds', () => {
  hold(
    { meal_lp: 1, type: 'user_diet_meal', title: 'Owsianka' },
    { meal_lp: 1 },
    { meal_lp: 2 },
    { meal_lp: 4, type: 'user_diet_meal', title: 'Koktajl' },
  );
  // Slot 2 has no key at all, rather than one with false.
  expect(getStatsByDate(state(), MONDAY).fromDiet).toEqual({ 1: true, 4: true });
  const titles = getPlanMealsFromDate(state(), MONDAY).map(({ title }) => title);
  expect(titles).toEqual(['Owsianka', 'Koktajl']);
});

test('a slot lists its entries by their order', () => {
  hold(
    { title: 'b', meal_order: 2 },
    { title: 'a', meal_order: 1 },
    { title: 'c', meal_order: 10 },
    { title: 'd', meal_lp: 2 },
  );
  // The slot is given as text here and as a number below; both must find it. Order 10 comes after
  // 2, as numbers and not as texts.
  expect(getMealList(state(), MONDAY, '1').map(({ title }) => title)).toEqual(['a', 'b', 'c']);
  // Still in stored order after the sorted list was read: sorting in place would change this
  // remembered array for its other readers.
  expect(getItemsFromMeal(state(), MONDAY, 1).map(({ title }) => title)).toEqual(['b', 'a', 'c']);
});

test('days shown side by side keep their records until the diary changes', () => {
  hold({ calories: 100 }, { date: TUESDAY, calories: 200 });
  // Reads the two days in turn, so a selector that remembered just its last arguments would build
  // new records and fail.
  const read = () =>
    [MONDAY, TUESDAY].flatMap((day) => [
      getStatsByDate(state(), day),
      getStatsMeal(state(), day, 1),
      getMealList(state(), day, 1),
      getMealsByDate(state(), day),
      getPlanMealsFromDate(state(), day),
      getMacroFromDate(state(), day),
      getDietLogMonth(state(), day),
    ]);
  const before = read();
  // Makes a new diary state around the same `items` array, so nothing may be computed again.
  store.dispatch(setState({ pending: true }));
  read().forEach((record, index) => expect(record).toBe(before[index]));
});

test('a month marks its days with entries, the current one none after today', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 23, 59) });
  hold(...['2026-05-05', '2026-04-30', MONDAY, MONDAY, '2026-06-01'].map((date) => ({ date })));
  // Days come once each, in the order of their entries and not by date.
  expect(getMealDayMarks(state())).toEqual(['2026-05-05', '2026-04-30', MONDAY, '2026-06-01']);
  const marks = (date: string) => getDietLogMonth(state(), date).markedDates;
  expect(marks('2026-05-20')).toEqual([MONDAY]);
  expect(marks('2026-04-01')).toEqual(['2026-04-30']);
  // June is not the current month, so its bound is "2026-06-31" and a day still to come is marked.
  expect(marks('2026-06-15')).toEqual(['2026-06-01']);
  // Only the clock moves on. The last day handed to the selector changes with it, so the
  // remembered list for May may not be given again.
  jest.setSystemTime(new Date(2026, 4, 5));
  expect(marks('2026-05-20')).toEqual(['2026-05-05', MONDAY]);
});

test('a target holds from its day until the next one', () => {
  const target = (date: string, energy: number) =>
    ({ date, energy, protein: 90, fats: 60, carbohydrate: 200, diet: true }) as const;
  // The newer target stands first, so taking simply the last one that fits would give 2000 for
  // February.
  store.dispatch(
    loadUserMacro({ items: [target('2026-02-01', 1800), target('2026-01-10', 2000)] }),
  );
  const energy = (date: string) => getMacroFromDate(state(), date).energy;
  expect(['2026-01-31', '2026-02-01', '2026-02-03'].map(energy)).toEqual([2000, 1800, 1800]);
  expect(getMacroFromDate(state(), '2026-01-05')).toEqual({
    energy: 0,
    protein: 0,
    fats: 0,
    carbohydrate: 0,
    diet: false,
  });
});
