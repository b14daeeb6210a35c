import { createSelector } from 'reselect';
import type { RootState } from '@/core/store/rootReducer';
import type { DayMeal, PlanMeal, PlanMode } from './records';

/**
 * Read access to the plan and the meals of the day. Every selector gives the same list or record
 * until the plan changes. Those that build a list remember it for each day asked for, so several
 * days on screen at once may share them.
 */

// The plan

export const dietPlanMeals = ({ diet }: RootState) => diet.dietPlan.meals;
export const dietPlanPartnerMeals = ({ diet }: RootState) => diet.dietPlan.partnerMeals;
export const dietPlanReloadDate = ({ diet }: RootState) => diet.dietReload.date;

/** The day on which the service said that the plan starts tomorrow, if it did. */
export const tomorrowStartDate = ({ diet }: RootState) => diet.dietPlan.tomorrow_start_date || null;

const mealsOf = (state: RootState, mode: PlanMode) =>
  mode === 'partner' ? dietPlanPartnerMeals(state) : dietPlanMeals(state);

const daysOf = (meals: PlanMeal[]) => [...new Set(meals.map(({ date }) => date))];

/** The days that have a meal. */
export const getDietPlanMarkers = createSelector([dietPlanMeals], daysOf);
export const getDietPlanPartnerMarkers = createSelector([dietPlanPartnerMeals], daysOf);

/** A day's meals in the plan's order, the user's own or the partner's. */
export const getDayDietPlanMeals = createSelector(
  [
    (state: RootState, _date: string | undefined, mode: PlanMode = 'own') => mealsOf(state, mode),
    (_state: RootState, date: string | undefined) => date,
  ],
  (meals, date) => meals.filter((meal) => meal.date === date),
);

const NO_MEAL: Partial<PlanMeal> = {};

/** The meal in one place of the plan, or an empty record. */
export const getDayDietPlanMealMode = (
  state: RootState,
  id: number | string,
  mode: PlanMode = 'own',
): Partial<PlanMeal> =>
  mealsOf(state, mode).find((meal) => String(meal.id) === String(id)) ?? NO_MEAL;

/** The user's rate of a recipe, null without one. */
export const getDietPlanMealRating = ({ diet }: RootState, mealID: number | string) =>
  diet.dietPlan.ratings[Number(mealID)] ?? null;

// Meal of the day

const NO_DAY_MEAL: DayMeal = { date: null, title: '', video: {} };

const isLater = (day: DayMeal, than: DayMeal) => (day.date ?? '') >= (than.date ?? '');

/** The recipe of that day, else the latest one there is. */
export const getDayMeal = ({ diet: { dayMeals } }: RootState, date: string): DayMeal =>
  dayMeals.days.find((day) => day.date === date) ??
  dayMeals.days.reduce((last, day) => (isLater(day, last) ? day : last), NO_DAY_MEAL);
