/*
 * Holds the plan and the meals of the day with their load flags, and answers actions with new
 * state objects. A load may write its data and flags in one action or merge them in bit by bit.
 * Clearing goes back to `dietDefaults`, and `useLoadedPart` and `useDietClear` watch the store for
 * exactly that, so the identity of the default objects matters as much as their values.
 */
import { today } from '@/core/dates/day';
import { updateItemInArray } from '@/core/lists/updateItemInArray';
import type { LoadFlags } from '@/core/loading/loadPart';
import { createSlice } from '@/core/store/createSlice';
import type { DayMeal, DietPlanAnswer, MealRatings, PlanMeal, PlanMealAnswer } from './records';

export type DietState = {
  dayMeals: LoadFlags & { days: DayMeal[] };
  dietPlan: LoadFlags & {
    meals: PlanMeal[];
    partnerMeals: PlanMeal[];
    /** The day on which the service said that the plan starts tomorrow: the day of loading. */
    tomorrow_start_date: string | null;
    ratings: MealRatings;
  };
  /** When the user last asked for the plan to be put together anew. */
  dietReload: { date: Date | null };
};

const missing: LoadFlags = { loaded: false, pending: false, failed: false };

export const dietDefaults: DietState = {
  dayMeals: { ...missing, days: [] },
  dietPlan: {
    ...missing,
    meals: [],
    partnerMeals: [],
    tomorrow_start_date: null,
    ratings: {},
  },
  dietReload: { date: null },
};

const settled: LoadFlags = { loaded: true, pending: false, failed: false };

/** Leaves the flags alone: with one meal the plan isn't loaded yet. */
function updateMeal(state: DietState, { meal }: PlanMealAnswer): DietState {
  if (!meal?.id) return state;
  const { meals } = state.dietPlan;
  // Ids are compared as text, so 7 finds '7'. A meal that isn't in the list isn't added, and the
  // partner's meals aren't searched.
  const index = meals.findIndex(({ id }) => String(id) === String(meal.id));
  if (index < 0) return state;
  return {
    ...state,
    dietPlan: { ...state.dietPlan, meals: updateItemInArray(meals, meal, index) },
  };
}

const { reducer, actions } = createSlice(dietDefaults, {
  DIET_DAY_MEALS_LOAD_DATA: (state, data: Partial<DietState['dayMeals']>) => ({
    ...state,
    dayMeals: { ...state.dayMeals, ...data },
  }),

  DIET_PLAN_SET_STATE: (state, data: Partial<DietState['dietPlan']>) => ({
    ...state,
    dietPlan: { ...state.dietPlan, ...data },
  }),

  // Replaces the whole part, so the ratings of an earlier load don't outlive an answer without
  // any. A list that is null or absent becomes an empty one.
  DIET_PLAN_LOAD_DATA: (state, data: DietPlanAnswer) => ({
    ...state,
    dietPlan: {
      ...settled,
      meals: [...(data.diet ?? [])],
      partnerMeals: [...(data.diet_partner ?? [])],
      ratings: data.ratings ?? {},
      tomorrow_start_date: data.tomorrow_start ? today() : null,
    },
  }),

  DIET_PLAN_UPDATE_MEAL: updateMeal,

  DIET_PLAN_RELOAD_SET_STATE: (state, data: Partial<DietState['dietReload']>) => ({
    ...state,
    dietReload: { ...state.dietReload, ...data },
  }),

  // `Number` gives '12' and 12 the same key. Without a rate the key stays and holds null.
  DIET_PLAN_RATE_MEAL: (state, { mealID, rate }: { mealID: number | string; rate?: number }) => ({
    ...state,
    dietPlan: {
      ...state.dietPlan,
      ratings: { ...state.dietPlan.ratings, [Number(mealID)]: rate ?? null },
    },
  }),

  /** The plan has changed at the service. What is held stays on screen until the new one is there. */
  DIET_OUTDATED: (state) => ({
    ...state,
    dayMeals: { ...state.dayMeals, ...missing },
    dietPlan: { ...state.dietPlan, ...missing },
  }),

  // Hands back the very object and no copy: subscribers compare the parts by `===`, and equal
  // values in a new object wouldn't count as cleared.
  DIET_CLEAR: () => dietDefaults,
});

export const dietReducer = reducer;
export const loadDayMeals = actions.DIET_DAY_MEALS_LOAD_DATA;
export const dietPlanSetState = actions.DIET_PLAN_SET_STATE;
export const dietPlanLoadData = actions.DIET_PLAN_LOAD_DATA;
export const dietPlanUpdateMeal = actions.DIET_PLAN_UPDATE_MEAL;
export const dietPlanReloadSetState = actions.DIET_PLAN_RELOAD_SET_STATE;
export const dietPlanRateMeal = actions.DIET_PLAN_RATE_MEAL;
export const dietOutdated = actions.DIET_OUTDATED;
export const DietClear = actions.DIET_CLEAR;
