import { useEffect } from 'react';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDayMeals } from '../actions/getDayMeals';
import { useAppSelector } from '@/core/store/useAppSelector';

/**
 * Loads the meals of the day; with a `day` also on opening and whenever the day changes. A failure isn't
 * shown: the meals loaded before stay.
 */
export function useLoadedDayMeals(day?: string) {
  const dispatch = useAppDispatch();
  const meals = useLoadedPart(({ diet }) => diet.dayMeals, getDayMeals, checkAuthError);

  useEffect(() => {
    if (day) dispatch(getDayMeals('unless pending')).catch(checkAuthError);
  }, [dispatch, day]);

  // Meals loaded before stay on screen while they are loaded anew, but an empty list waits for its first
  // load.
  const hasDays = useAppSelector(({ diet }) => diet.dayMeals.days.length > 0);
  return { ...meals, isKnown: hasDays || meals.status === 'loaded' };
}
