import type { DietLogItem } from './records';

/**
 * What one portion of a logged meal holds, for `calculateParam` to work out any other number of
 * them. An entry of no portions holds nothing.
 */
export function nutritionPerPortion(meal: DietLogItem) {
  const perPortion = (total: number) => (meal.value ? total / meal.value : 0);
  return {
    calories: perPortion(meal.calories),
    proteins: perPortion(meal.proteins),
    fats: perPortion(meal.fats),
    carbohydrates: perPortion(meal.carbohydrates),
  };
}
