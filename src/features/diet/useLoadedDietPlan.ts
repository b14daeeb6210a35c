import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { getDietPlan } from './actions/getDietPlan';

/**
 * For every screen that shows the plan: loads it if needed, and tells how the load stands. Meals of an
 * earlier load may be there meanwhile, so show `Loading` only where the plan holds nothing for your view:
 *
 *     const isLoading = isOnItsWay(useLoadedDietPlan().status);
 *     if (meals.length === 0) return isLoading ? <Loading /> : <NoMeals … />;
 *
 * A failure shows an alert, unless the screen tells of it in another way.
 */
export const useLoadedDietPlan = (onFailure?: (failure: unknown) => void) =>
  useLoadedPart(({ diet }) => diet.dietPlan, getDietPlan, onFailure);
