import type { RecordId } from '@/core/RecordId';
import type { PlanMeal } from '@/features/diet/records';
import { toNumber } from '../list/sections';
import type { ShoppingInMeals } from '../records';

/** A meal of today's plan that the product was gathered for. */
export type SourceMeal = Pick<PlanMeal, 'id' | 'date' | 'hours' | 'title' | 'img' | 'label'> & {
  /** Grams. */
  sourceAmount: number;
  /** The dish, or the product in it, was changed since the list was made. */
  incorrect: boolean;
};

/** In the plan's order; links to meals that the plan no longer has give none. */
export function getBySource(
  meals: readonly PlanMeal[],
  links: ShoppingInMeals['my'],
  ingredientId: RecordId | undefined,
  defaults: ShoppingInMeals['my_defaults'],
): SourceMeal[] {
  return meals
    .filter(({ id }) => links && Object.hasOwn(links, id))
    .map(({ id, date, hours, title, img, label, meal_id, ingredients }) => ({
      id,
      date,
      hours,
      title,
      img,
      label,
      sourceAmount: toNumber(links?.[id]),
      incorrect:
        !ingredients?.some((ingredient) => String(ingredient.id) === String(ingredientId)) ||
        String(defaults?.[id]?.meal_id ?? '') !== String(meal_id ?? ''),
    }));
}

/** What the service needs to know of the meals to be changed. */
export function mapDateWithMealIds(links: ShoppingInMeals['my'], meals: readonly PlanMeal[]) {
  return Object.keys(links ?? {}).map((date) => ({
    date,
    meal_id: meals.find(({ id }) => String(id) === date)?.meal_id ?? null,
  }));
}
