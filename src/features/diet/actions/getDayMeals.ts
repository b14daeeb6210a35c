import { loadPart } from '@/core/loading/loadPart';
import { getDayMealsAPI } from '../requests';
import { loadDayMeals } from '../store';

const load = loadPart({
  part: ({ diet }) => diet.dayMeals,
  mark: loadDayMeals,
  request: getDayMealsAPI,
  store: (days) => loadDayMeals({ loaded: true, pending: false, days }),
});

/** Loads the meals of the day anew, unless they are on their way. */
export const getDayMeals = () => load('unless pending');
