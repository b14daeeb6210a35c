import { useCallback, useEffect, useState } from 'react';
import { manageErrors } from '@/core/errors/manageErrors';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { getDietPlan } from './actions/getDietPlan';
import { useDietClear } from './useDietClear';

/**
 * For every screen that shows the plan: loads it on mount unless it is there, and again after each
 * time it was cleared. A failure is shown here and not tried again.
 *
 * True while the plan is on its way. Meals of an earlier load may be there meanwhile, so show
 * `Loading` only where the plan holds nothing for your view:
 *
 *     const isLoading = useLoadedDietPlan();
 *     if (meals.length === 0) return isLoading ? <Loading /> : <NoMeals … />;
 */
export function useLoadedDietPlan(): boolean {
  const dispatch = useAppDispatch();
  const loaded = useAppSelector(({ diet }) => diet.dietPlan.loaded);
  const pending = useAppSelector(({ diet }) => diet.dietPlan.pending);
  const [hasAsked, setHasAsked] = useState(false);

  const load = useCallback(() => dispatch(getDietPlan()).catch(manageErrors), [dispatch]);

  useEffect(() => {
    void load().then(() => setHasAsked(true));
  }, [load]);

  useDietClear('dietPlan', load);

  return pending || (!hasAsked && !loaded);
}
