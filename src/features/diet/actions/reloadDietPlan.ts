import type { AppThunk } from '@/core/store/AppThunk';
import { getReloadDietPlanAPI } from '../requests';
import { dietPlanLoadData, dietPlanReloadSetState } from '../store';

/**
 * Has the service put the plan together anew. `date` is now; it is kept first, so that a failed
 * attempt too counts for the lock on the button.
 */
export const reloadDietPlan =
  (date: Date): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(dietPlanReloadSetState({ date }));
    dispatch(dietPlanLoadData(await getReloadDietPlanAPI()));
  };
