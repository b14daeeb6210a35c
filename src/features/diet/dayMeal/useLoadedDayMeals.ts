import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getDayMeals } from '../actions/getDayMeals';
import { useDietClear } from '../useDietClear';

/**
 * Loads the meals of the day on mount, whenever `day` changes and after each time they were cleared.
 * True until the first load, or the one after a clear, has settled. A failure shows nothing: the
 * meals held before stay.
 */
export function useLoadedDayMeals(day: string): boolean {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(true);

  const load = useCallback(
    () =>
      dispatch(getDayMeals())
        .catch(() => undefined)
        .then(() => setIsLoading(false)),
    [dispatch],
  );

  useEffect(() => {
    void load();
  }, [load, day]);

  useDietClear('dayMeals', () => {
    // The very answer on its way here may be what cleared the slice. It fills it again; asking once
    // more would get the same answer, and so on without end.
    if (isLoading) return;
    setIsLoading(true);
    void load();
  });

  return isLoading;
}
