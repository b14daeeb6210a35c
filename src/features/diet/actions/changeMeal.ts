import { inTurn } from '@/core/api/inTurn';
import type { AppThunk } from '@/core/store/AppThunk';
import type { PlanMeal } from '../records';
import { replaceIngredientAPI, replaceMealPlanAPI } from '../requests';
import { dietPlanUpdateMeal } from '../store';
import { getDietPlan } from './getDietPlan';

/** A swap and an exchange may concern the same meal, and each answer brings the whole of it. */
const change =
  (request: () => Promise<PlanMeal | undefined>): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn('diet plan', async () => {
      const meal = await request();
      if (meal) dispatch(dietPlanUpdateMeal({ meal }));
      // It is changed all the same; who looks at the plan is told if it can't be read.
      else if (getState().diet.dietPlan.loaded) {
        await dispatch(getDietPlan(true)).catch(() => undefined);
      }
    });

/** Puts another meal into a slot of the plan; `id` is that of the chosen option. */
export const replaceMeal = (id: string, date: string, num: number) =>
  change(() => replaceMealPlanAPI(id, date, num));

/**
 * Puts another product into the meal at the place `id` of the plan (recipe `meal_id`). The source
 * is always the plan's own product, also when it has been exchanged before.
 */
export const replaceIngredient = (
  id: string,
  meal_id: number,
  product_src_id: number,
  product_dst_id: number,
) => change(() => replaceIngredientAPI(id, meal_id, product_src_id, product_dst_id));
