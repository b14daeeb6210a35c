import { loadPart } from '@/core/loading/loadPart';
import { getDietPlanAPI } from '../requests';
import { dietPlanLoadData, dietPlanSetState } from '../store';

/** Loads the plan. Screens that show it call `useLoadedDietPlan` instead. */
export const getDietPlan = loadPart({
  part: ({ diet }) => diet.dietPlan,
  mark: dietPlanSetState,
  request: getDietPlanAPI,
  store: dietPlanLoadData,
});
