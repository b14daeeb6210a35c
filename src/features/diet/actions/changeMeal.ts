import { inTurn } from '@/core/api/inTurn';
import { sendChange } from '@/core/api/sendChange';
import { isSameId } from '@/core/lists/isSameId';
import type { AppThunk } from '@/core/store/AppThunk';
import type { PlanMeal, PlanMealReplacementOption } from '../records';
import { replaceIngredientAPI, replaceMealPlanAPI } from '../requests';
import { dietPlanUpdateMeal } from '../store';
import { getDietPlan } from './getDietPlan';

/** `meal`: the changed meal, if the answer has it; `isRead`: the plan was loaded after the change. */
type Changed = { meal?: PlanMeal; isRead?: true };

/** In turn: a swap and an exchange may concern the same meal, and each answer brings all of it. */
const change =
  (
    request: () => Promise<PlanMeal | undefined>,
    isMade: (meal: PlanMeal) => boolean,
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn('diet plan', async () => {
      const { meal, isRead } = await sendChange<Changed>({
        send: async () => ({ meal: await request() }),
        find: async () => {
          await dispatch(getDietPlan(true));
          return getState().diet.dietPlan.meals.some(isMade) ? { isRead: true } : undefined;
        },
      });
      if (meal) dispatch(dietPlanUpdateMeal({ meal }));
      // The answer lacks the changed meal. If the plan can't be loaded either, its screen says so.
      else if (!isRead && getState().diet.dietPlan.loaded) {
        await dispatch(getDietPlan(true)).catch(() => undefined);
      }
    });

/** Puts another meal into a slot of the plan. */
export const replaceMeal = (
  { id, title }: Pick<PlanMealReplacementOption, 'id' | 'title'>,
  date: string,
  num: number,
) =>
  change(
    () => replaceMealPlanAPI(id, date, num),
    // By its whole title: the service doesn't propose the meal from before, but one that is called much the same.
    (meal) => meal.date === date && Number(meal.num) === Number(num) && meal.title === title,
  );

/**
 * Puts another product into the meal at the place `id` of the plan (recipe `meal_id`). The source
 * is always the plan's own product, also when it has been exchanged before.
 */
export const replaceIngredient = (
  id: string,
  meal_id: number,
  product_src_id: number,
  product_dst_id: number,
) =>
  change(
    () => replaceIngredientAPI(id, meal_id, product_src_id, product_dst_id),
    (meal) =>
      isSameId(meal.id, id) &&
      (meal.ingredients ?? []).some(
        (ingredient) =>
          isSameId(ingredient.id, product_dst_id) &&
          isSameId(ingredient.orginal_id, product_src_id),
      ),
  );
