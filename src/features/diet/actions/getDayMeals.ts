/*
 * Ties the day's meals request to the store; `loadDayMeals` both marks progress and stores the
 * days, so storing must also end `pending`.
 */
import { loadPart } from '@/core/loading/loadPart';
import { getDayMealsAPI } from '../requests';
import { loadDayMeals } from '../store';

/** Loads the meals of the day. */
export const getDayMeals = loadPart({
  part: ({ diet }) => diet.dayMeals,
  mark: loadDayMeals,
  request: getDayMealsAPI,
  store: (days) => loadDayMeals({ loaded: true, pending: false, days }),
});
