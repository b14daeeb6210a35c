import type { AppThunk } from '@/core/store/AppThunk';
import { replaceIngredientAPI, replaceMealPlanAPI } from '../requests';
import { dietPlanUpdateMeal } from '../store';

/** Puts another meal into a slot of the plan; `id` is that of the chosen option. */
export const replaceMeal =
  (id: string, date: string, num: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(dietPlanUpdateMeal(await replaceMealPlanAPI(id, date, num)));
  };

/**
 * Puts another product into the meal at the place `id` of the plan (recipe `meal_id`). The source
 * is always the plan's own product, also when it has been exchanged before.
 */
export const replaceIngredient =
  (
    id: string,
    meal_id: number,
    product_src_id: number,
    product_dst_id: number,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await replaceIngredientAPI(id, meal_id, product_src_id, product_dst_id);
    dispatch(dietPlanUpdateMeal(answer));
  };
