import type { AppThunk } from '@/core/store/AppThunk';
import { getDietPlanAPI } from '../requests';
import { dietPlanLoadData, dietPlanSetState } from '../store';

let latestLoad = 0;

/**
 * Loads the plan. Unless forced it leaves a plan that is there, or on its way, alone, and then it
 * does not wait for it either. Screens that show the plan call `useLoadedDietPlan` instead.
 */
export const getDietPlan =
  (force = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loaded, pending } = getState().diet.dietPlan;
    if (!force && (loaded || pending)) return;
    latestLoad += 1;
    const load = latestLoad;
    dispatch(dietPlanSetState({ loaded: false, pending: true }));
    try {
      dispatch(dietPlanLoadData(await getDietPlanAPI()));
    } catch (error) {
      // A later load may still be under way, or done: this failure says nothing about it.
      if (load === latestLoad) dispatch(dietPlanSetState({ loaded: false, pending: false }));
      throw error;
    }
  };
