import { manageErrors } from '@/core/errors/manageErrors';
import { getDietPlan } from './actions/getDietPlan';
import { useLoadedPart } from './useLoadedPart';

/**
 * For every screen that shows the plan: loads it on mount unless it is there, and again after each
 * time it was cleared. Failures are shown here and not tried again.
 *
 * True while the plan is on its way. Meals of an earlier load may be there meanwhile, so show
 * `Loading` only where the plan holds nothing for your view:
 *
 *     const isLoading = useLoadedDietPlan();
 *     if (meals.length === 0) return isLoading ? <Loading /> : <NoMeals … />;
 */
export const useLoadedDietPlan = (): boolean =>
  useLoadedPart('dietPlan', { load: getDietPlan, onFailure: manageErrors });
