/*
 * Sends the diet feature's requests and repairs the answers before anyone else sees them. Lists
 * that are missing become empty, numbers sent as text become numbers, and entries without the
 * fields that a view needs are dropped. Plan loads and meal changes go through the same meal
 * repair, so a replaced meal has the same shape as one from the full plan. The last two requests,
 * for pages, hand their answers on as they come.
 */
import { asList, asNumber, withFlags } from '@/core/api/asSent';
import { ask, get, post, put } from '@/core/api/requests';
import type {
  DayMeal,
  DietPlanAnswer,
  IngredientExchangeOption,
  PlanMeal,
  PlanMealAnswer,
  PlanMealReplacementOption,
  Supplementation,
} from './records';

/** Every request about the diet plan. */

// The plan

const wholeMeal = (meal: PlanMeal): PlanMeal => ({
  ...withFlags(meal, 'replaced'),
  title: meal.title ?? '',
  hours: meal.hours ?? '',
  label: meal.label ?? '',
  img: meal.img ?? '',
  nutritions: {
    energy: asNumber(meal.nutritions?.energy),
    energyRatio: asNumber(meal.nutritions?.energyRatio),
    proteins: asNumber(meal.nutritions?.proteins),
    fats: asNumber(meal.nutritions?.fats),
    carbohydrates: asNumber(meal.nutritions?.carbohydrates),
  },
  ingredients: asList(meal.ingredients, ({ id }) => id).map((ingredient) => ({
    ...withFlags(ingredient, 'replaced', 'can_be_replaced'),
    amount: asNumber(ingredient.amount) ?? ingredient.amount,
    label: ingredient.label ?? '',
    units: ingredient.units ?? '',
  })),
  prepare_methods: asList(meal.prepare_methods).map(({ title, steps }) => ({
    title,
    steps: asList(steps),
  })),
});

/** A meal without its place in the plan can't be shown, rated or replaced. */
const wholeMeals = (sent?: PlanMeal[]) => asList(sent, ({ id, date }) => id && date).map(wholeMeal);

/**
 * The rest spread keeps fields such as `tomorrow_start`. Ratings fall back on an empty record
 * because readers index into them directly.
 */
const wholePlan = ({ diet, diet_partner, ratings, ...plan }: DietPlanAnswer): DietPlanAnswer => ({
  ...plan,
  diet: wholeMeals(diet),
  diet_partner: wholeMeals(diet_partner),
  ratings: ratings ?? {},
});

/**
 * Reads the plan with GET; a POST to the same path is what rebuilds it.
 */
export const getDietPlanAPI = () => get<DietPlanAnswer>('/plan/diet/extended').then(wholePlan);

/** Has the service put the plan together anew before it answers. */
export const getReloadDietPlanAPI = () =>
  post<DietPlanAnswer>('/plan/diet/extended').then(wholePlan);

/** The changed meal; undefined when the answer lacks it. */
const changedMeal = ({ meal }: PlanMealAnswer = {}) => wholeMeals(meal && [meal])[0];

// Another meal in a slot

export const getMealPlanReplaceMealAPI = async (date: string, num: number) => {
  // Alternatives belong to a slot, so date and number are sent and no meal id is needed.
  const { meals } = await ask<{ meals?: PlanMealReplacementOption[] }>(
    '/plan/diet/meal/replacement/options',
    { date, num },
  );
  // An option without id or title is left out, since the id is what gets saved and the title is
  // what the user sees. Ingredients without a label go too.
  return asList(meals, ({ id, title }) => id && title).map((meal) => ({
    ...meal,
    ingredients: asList(meal.ingredients, ({ label }) => label),
  }));
};

/**
 * `date` and `num` name the slot to fill, `id` the meal that goes into it. The result may be
 * undefined, so callers must be ready for a change that was answered without its meal.
 */
export const replaceMealPlanAPI = (id: string, date: string, num: number) =>
  post<PlanMealAnswer>('/plan/diet/meal/replacement/save', { id, date, num }).then(changedMeal);

// Another product in a meal: `id` is the meal's place in the plan, `meal_id` its recipe

export const getMealPlanExchangesAPI = async (
  id: string,
  meal_id: number,
  product_src_id: number,
) => {
  const { ingredients } = await ask<{ ingredients?: IngredientExchangeOption[] }>(
    '/plan/diet/meal/exchangers',
    { id, meal_id, product_src_id },
  );
  // An entry with only a comment is kept, as it carries advice instead of a product. An amount
  // such as "1,5" becomes 1.5, while one that can't be read as a number stays as sent.
  return asList(ingredients, ({ label, comment }) => label || comment).map((option) => ({
    ...withFlags(option, 'default'),
    amount: asNumber(option.amount) ?? option.amount,
  }));
};

/**
 * `product_src_id` is the product to be exchanged, `product_dst_id` the one that takes its place.
 * The answer is repaired like that of a replaced meal.
 */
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
  }).then(changedMeal);

// Ratings

export const rateMealAPI = (mealID: number | string, rate: number) =>
  post<unknown>('plan/diet/meal/rate', { meal_id: Number(mealID), rate });

// Meal of the day

export const getDayMealsAPI = async () => {
  const { items } = await get<{ items?: DayMeal[] }>('/diet/day/meals');
  // Date and title are required because days are looked up by the one and listed by the other. The
  // list fields end up as arrays, so screens can map over them without a check.
  return asList(items, ({ date, title }) => date && title).map((meal): DayMeal => ({
    ...meal,
    energy: asNumber(meal.energy),
    prepare_methods: asList(meal.prepare_methods),
    ingredients: asList(meal.ingredients, ({ name }) => name),
    clues: asList(meal.clues),
  }));
};

// Pages made by the service

export const getSupplementationAPI = () =>
  get<{ supplementation?: Supplementation }>('/plan/supplementation');

/**
 * The mode travels in the address, so light and dark are two separate requests.
 */
export const getExchangeMealsAPI = (mode: 'light' | 'dark' = 'light') =>
  get<{ html?: string }>(`/diet/exchangers?mode=${mode}`);
