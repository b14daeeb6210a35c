/*
 * Sends a rating and stores it once the service is known to have it. Ratings of one meal go in
 * turn; other meals don't wait for them.
 */
import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import type { AppThunk } from '@/core/store/AppThunk';
import { rateMealAPI } from '../requests';
import { getDietPlanMealRating } from '../selectors';
import { dietPlanRateMeal } from '../store';
import { getDietPlan } from './getDietPlan';

/** Keeps the user's rate, 1 to 5, of a recipe (`meal_id`). */
export const rateMeal =
  (mealID: number | string, rate: number): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(`rating of meal ${mealID}`, async () => {
      await sendChange({
        send: () => rateMealAPI(mealID, rate),
        find: async () => {
          await dispatch(getDietPlan(true));
          // A mismatch becomes undefined, meaning not found; through `Number`, a rating kept as 4
          // or '4' equals 4.
          return Number(getDietPlanMealRating(getState(), mealID)) === rate || undefined;
        },
      });
      dispatch(dietPlanRateMeal({ mealID, rate }));
    });
