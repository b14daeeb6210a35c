import { ask, get, post, put } from '@/core/api/requests';
import type {
  DayMeal,
  DietPlanAnswer,
  IngredientExchangeOption,
  PlanMealAnswer,
  PlanMealReplacementOption,
  Supplementation,
} from './records';

/** Every request about the diet plan. */

// The plan

export const getDietPlanAPI = () => get<DietPlanAnswer>('/plan/diet/extended');

/** Has the service put the plan together anew before it answers. */
export const getReloadDietPlanAPI = () => post<DietPlanAnswer>('/plan/diet/extended');

// Another meal in a slot

export const getMealPlanReplaceMealAPI = (date: string, num: number) =>
  ask<{ meals?: PlanMealReplacementOption[] }>('/plan/diet/meal/replacement/options', {
    date,
    num,
  });

export const replaceMealPlanAPI = (id: string, date: string, num: number) =>
  post<PlanMealAnswer>('/plan/diet/meal/replacement/save', { id, date, num });

// Another product in a meal: `id` is the meal's place in the plan, `meal_id` its recipe

export const getMealPlanExchangesAPI = (id: string, meal_id: number, product_src_id: number) =>
  ask<{ ingredients?: IngredientExchangeOption[] }>('/plan/diet/meal/exchangers', {
    id,
    meal_id,
    product_src_id,
  });

export const replaceIngredientAPI = (
  id: string,
  meal_id: number,
  product_src_id: number,
  product_dst_id: number,
) =>
  put<PlanMealAnswer>('plan/diet/meal/exchangers', {
    id,
    meal_id,
    product_src_id,
    product_dst_id,
  });

// Ratings

export const rateMealAPI = (mealID: number | string, rate: number) =>
  post<unknown>('plan/diet/meal/rate', { meal_id: Number(mealID), rate });

// Meal of the day

export const getDayMealsAPI = () => get<{ items?: DayMeal[] }>('/diet/day/meals');

// Pages made by the service

export const getSupplementationAPI = () =>
  get<{ supplementation?: Supplementation }>('/plan/supplementation');

export const getExchangeMealsAPI = (mode: 'light' | 'dark' = 'light') =>
  get<{ html?: string }>(`/diet/exchangers?mode=${mode}`);
