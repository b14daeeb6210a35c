import { useState } from 'react';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { PlanMode } from '../records';
import { getDayDietPlanMealMode } from '../selectors';
import { useLoadedDietPlan } from '../useLoadedDietPlan';

/**
 * The meal as the plan has it now, an empty record when it has none. While a plan that was cleared
 * loads again, and when that fails, the meal shown last stays: somebody may be cooking from it.
 */
export function useShownMeal(id: string, mode: PlanMode) {
  const isPlanLoading = useLoadedDietPlan();
  const isPlanLoaded = useAppSelector(({ diet }) => diet.dietPlan.loaded);
  const found = useAppSelector((state) => getDayDietPlanMealMode(state, id, mode));
  const [last, setLast] = useState(found);

  // Only a loaded plan can tell that a meal is gone.
  const isCurrent = isPlanLoaded || Boolean(found.id);
  if (isCurrent && found !== last) setLast(found);
  return { meal: isCurrent ? found : last, isLoading: isPlanLoading && !found.id };
}
