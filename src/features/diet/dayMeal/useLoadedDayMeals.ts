import { useEffect } from 'react';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDayMeals } from '../actions/getDayMeals';
import { useAppSelector } from '@/core/store/useAppSelector';

/**
 * Has the meals of the day loaded, and with a `day` anew on opening and whenever it changes. A failure shows nothing: the meals held before stay.
 */
export function useLoadedDayMeals(day?: string) {
  const dispatch = useAppDispatch();
  const meals = useLoadedPart(({ diet }) => diet.dayMeals, getDayMeals, checkAuthError);

  useEffect(() => {
    if (day) dispatch(getDayMeals()).catch(checkAuthError);
  }, [dispatch, day]);

  // Days of an earlier load stay in sight; a list that was cleared loads again first.
  const hasDays = useAppSelector(({ diet }) => diet.dayMeals.days.length > 0);
  return { ...meals, isKnown: hasDays || meals.status === 'loaded' };
}
