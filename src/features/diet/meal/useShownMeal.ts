import { useState } from 'react';
import { useAppSelector } from '@/core/store/useAppSelector';
import type { PlanMode } from '../records';
import { getDayDietPlanMealMode } from '../selectors';
import { useLoadedDietPlan } from '../useLoadedDietPlan';

/**
 * The meal as the plan has it now, an empty record when it has none. While a plan that was cleared
 * loads again, the meal shown last stays: somebody may be cooking from it.
 */
export function useShownMeal(id: string, mode: PlanMode) {
  const isPlanLoading = useLoadedDietPlan();
  const found = useAppSelector((state) => getDayDietPlanMealMode(state, id, mode));
  const [last, setLast] = useState(found);

  const isLoading = isPlanLoading && !found.id;
  if (!isLoading && found !== last) setLast(found);
  return { meal: isLoading ? last : found, isLoading };
}
