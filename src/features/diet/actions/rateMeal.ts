import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import { rateMealAPI } from '../requests';
import { dietPlanRateMeal } from '../store';

/** Keeps the user's rate, 1 to 5, of a recipe (`meal_id`). */
export const rateMeal =
  (mealID: number | string, rate: number): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn(`rating of meal ${mealID}`, async () => {
      await rateMealAPI(mealID, rate);
      dispatch(dietPlanRateMeal({ mealID, rate }));
    });
