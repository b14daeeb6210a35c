import type { PlanMeal, PlanMealIngredient } from '@/features/diet/records';
import type { DietLogAddition } from './records';

/** Whole grams of a meal; of each ingredient only the leading digits of its amount count. */
export const getWeight = (ingredients: readonly PlanMealIngredient[] = []): number =>
  ingredients.reduce((sum, { amount }) => sum + (parseInt(String(amount), 10) || 0), 0);

/** What `addOnce` takes to log one portion of a plan meal: by its recipe, not its place. */
export const planMealRequest = (
  meal: PlanMeal,
  date: string,
  meal_lp: number,
): DietLogAddition => ({
  date,
  meal_lp,
  id: meal.meal_id,
  image: meal.img,
  value: 1,
  type: 'user_diet_meal',
  mode: 'add',
  title: meal.title,
  weight: getWeight(meal.ingredients),
  macro_energy: meal.nutritions?.energy ?? 0,
  macro_carbohydrates: meal.nutritions?.carbohydrates ?? 0,
  macro_fats: meal.nutritions?.fats ?? 0,
  macro_proteins: meal.nutritions?.proteins ?? 0,
});
