import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getDayMeals } from '../actions/getDayMeals';

/** Loads the meals of the day. A failure isn't shown: the meals loaded before stay. */
export function useLoadedDayMeals() {
  const meals = useLoadedPart(({ diet }) => diet.dayMeals, getDayMeals, checkAuthError);
  // Meals loaded before stay on screen while they are loaded anew, but an empty list waits for its first
  // load.
  const hasDays = useAppSelector(({ diet }) => diet.dayMeals.days.length > 0);
  return { ...meals, isKnown: hasDays || meals.status === 'loaded' };
}
