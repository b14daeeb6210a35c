import type { PlanMeal } from '../records';

/**
 * Tells for each meal of a day whether the diary holds it, by title. One diary entry stands for one
 * meal: of two meals with one title and a single entry only the first counts as eaten.
 */
export function mealsInDiary(
  meals: readonly Pick<PlanMeal, 'title'>[],
  entries: readonly { title: string }[],
): boolean[] {
  const titles = entries.map(({ title }) => title);
  return meals.map(({ title }) => {
    const index = titles.indexOf(title);
    if (index >= 0) titles.splice(index, 1);
    return index >= 0;
  });
}
