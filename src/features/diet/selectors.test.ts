/*
 * Checks the plan and day-meal selectors against the real store. Each test starts from the same
 * small plan, whose days are deliberately out of calendar order, so that keeping the plan's order
 * can be told from sorting by date.
 */
import { store } from '@/core/store/store';
import type { DayMeal, PlanMeal } from './records';
import {
  getDayDietPlanMealMode,
  getDayDietPlanMeals,
  getDayMeal,
  getDietPlanMarkers,
  getDietPlanMealRating,
  getDietPlanPartnerMarkers,
} from './selectors';
import { dietPlanLoadData, loadDayMeals } from './store';
import { signedOut } from '@/core/store/rootReducer';

const MONDAY = '2026-05-04';
const TUESDAY = '2026-05-05';

/**
 * Only the id and the date are filled in, as the selectors under test read nothing else of a meal.
 */
const meal = (id: string, date: string) => ({ id, date }) as PlanMeal;
const ids = (meals: Partial<PlanMeal>[]) => meals.map(({ id }) => id);
const state = () => store.getState();

// The store is shared between the tests, so signing out first clears what an earlier one loaded.
beforeEach(() => {
  store.dispatch(signedOut());
  store.dispatch(
    dietPlanLoadData({
      diet: [meal('2', TUESDAY), meal('1', MONDAY), meal('3', TUESDAY)],
      diet_partner: [meal('8', MONDAY)],
      ratings: { 40: 4 },
    }),
  );
});

// Tuesday comes before Monday because its meal "2" is first in the list, and it appears once
// although it has two meals.
test("the days and meals of the plan keep its order, the user's apart from the partner's", () => {
  expect(ids(getDayDietPlanMeals(state(), TUESDAY))).toEqual(['2', '3']);
  expect(ids(getDayDietPlanMeals(state(), MONDAY, 'partner'))).toEqual(['8']);
  expect(getDietPlanMarkers(state())).toEqual([TUESDAY, MONDAY]);
  expect(getDietPlanPartnerMarkers(state())).toEqual([MONDAY]);
});

// `toBe` compares identity, not content. The dispatch changes the diet state but not the plan's
// meals, so both days must give back the very lists they gave before; a new array would make its
// readers render again.
test('days shown side by side keep their lists until the meals change', () => {
  const read = () => [MONDAY, TUESDAY].map((day) => getDayDietPlanMeals(state(), day));
  const before = read();
  store.dispatch(loadDayMeals({ pending: true }));
  read().forEach((list, index) => expect(list).toBe(before[index]));
});

// Meal "8" exists only in the partner's plan, so looking it up in the user's own gives the empty
// record. A recipe without a rate gives null, not undefined.
test('ids are found as number and as text, and only in the chosen plan', () => {
  expect(getDayDietPlanMealMode(state(), 2).date).toBe(TUESDAY);
  expect(getDayDietPlanMealMode(state(), '8')).toEqual({});
  expect(getDayDietPlanMealMode(state(), '8', 'partner').date).toBe(MONDAY);
  expect(getDietPlanMealRating(state(), '40')).toBe(4);
  expect(getDietPlanMealRating(state(), 41)).toBeNull();
});

// For 2026-06-01 there is no entry, and the result is 2026-05-06, the greatest date, although
// 2026-05-05 stands last in the list.
test('the meal of a day falls back on the latest one, then on an empty record', () => {
  expect(getDayMeal(state(), MONDAY)).toEqual({ date: null, title: '', video: {} });
  const days = [MONDAY, '2026-05-06', TUESDAY].map((date) => ({ date, title: date }) as DayMeal);
  store.dispatch(loadDayMeals({ days }));
  expect(getDayMeal(state(), TUESDAY)).toBe(days[2]);
  expect(getDayMeal(state(), '2026-06-01')).toBe(days[1]);
});
