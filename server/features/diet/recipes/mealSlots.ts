import { breakfasts } from './breakfasts';
import { lunches } from './lunches';
import type { Recipe } from './Recipe';
import { secondBreakfasts } from './secondBreakfasts';
import { snacks } from './snacks';
import { suppers } from './suppers';

export interface MealSlot {
  num: number;
  hours: string;
  label: string;
  /** Its part of the day's energy. */
  share: number;
  /** Who shares a diet also shares the dishes of these slots, each with an own portion. */
  shared: boolean;
  recipes: Recipe[];
}

/** A day of the plan. Every dish belongs to one slot, so no day holds it twice. */
export const mealSlots: MealSlot[] = [
  { num: 1, hours: '07:30', label: 'Śniadanie', share: 0.25, shared: false, recipes: breakfasts },
  {
    num: 2,
    hours: '10:30',
    label: 'II śniadanie',
    share: 0.11,
    shared: false,
    recipes: secondBreakfasts,
  },
  { num: 3, hours: '13:30', label: 'Obiad', share: 0.32, shared: true, recipes: lunches },
  { num: 4, hours: '16:30', label: 'Podwieczorek', share: 0.1, shared: false, recipes: snacks },
  { num: 5, hours: '19:00', label: 'Kolacja', share: 0.22, shared: true, recipes: suppers },
];

const recipesById = new Map(
  mealSlots.flatMap(({ recipes }) => recipes.map((recipe) => [recipe.id, recipe] as const)),
);

export function findRecipe(id: number | string): Recipe | undefined {
  return recipesById.get(Number(id));
}
