import type { AppThunk } from '@/core/store/AppThunk';
import { getDayMealsAPI } from '../requests';
import { loadDayMeals } from '../store';

/** Loads the meals of the day anew, unless they are on their way. */
export const getDayMeals = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().diet.dayMeals.pending) return;
  dispatch(loadDayMeals({ loaded: true, pending: true }));
  try {
    const { items } = await getDayMealsAPI();
    dispatch(loadDayMeals({ loaded: true, pending: false, days: [...items] }));
  } catch (error) {
    dispatch(loadDayMeals({ loaded: false, pending: false }));
    throw error;
  }
};
