/*
 * Pins down the arithmetic behind logged amounts: scaling a value per unit, working out one
 * portion from a logged total, and turning a plan's meal into a request. The first two are also
 * tested chained, with the result of `nutritionPerPortion` fed into `calculateParam`.
 */
import type { PlanMeal } from '@/features/diet/records';
import { calculateParam } from './calculateParam';
import { nutritionPerPortion } from './nutritionPerPortion';
import { planMealRequest } from './planMealRequest';
import type { DietLogItem } from './records';

// 0.57 × 100 gives 56.99999999999999 in floating point, which plain truncation would turn into 56.
// 1.234 × 3 is 3.702: a whole result drops the fraction, the other keeps 3.7.
test.each([
  [0.52, 150, true, 78],
  [0.57, 100, true, 57],
  [1.234, 3, true, 3],
  [1.234, 3, false, 3.7],
  [0.0267, 120, false, 3.2],
])('%d a unit, %d units, whole: %s, make %d', (perUnit, units, integer, value) => {
  expect(calculateParam(perUnit, units, integer)).toBe(value);
});

// The nutrients belong to all 3 logged portions, so 1.5 portions hold half of the 500 kcal, and 2
// portions hold 9.3 / 3 × 2 = 6.2 g of carbohydrates.
test('the nutrients of a logged meal follow its portions, also without a weight', () => {
  const soup = {
    value: 3,
    calories: 500,
    proteins: 20,
    fats: 0,
    carbohydrates: 9.3,
  } as DietLogItem;
  const energy = (meal: DietLogItem, portions: number) =>
    calculateParam(nutritionPerPortion(meal).calories, portions, true);
  expect([energy(soup, 3), energy(soup, 1.5)]).toEqual([500, 250]);
  expect(calculateParam(nutritionPerPortion(soup).carbohydrates, 2)).toBe(6.2);
  // An amount of 0 must come out as 0, not as the NaN or Infinity of a division by it.
  expect(energy({ ...soup, value: 0 }, 2)).toBe(0);
});

// Amounts may be numbers, numeric text, words or missing. 120 + 80.5 + 15 is 215.5, and the words
// and gaps add nothing; the expected 215 shows that the fraction is dropped, as rounding would
// give 216.
test('a plan meal is logged as one portion of its recipe, weighed in whole grams', () => {
  const ingredients = [120, '80.5', 15, 'szczypta', undefined].map((amount) => ({ amount }));
  const meal = {
    id: '2026-05-04_3',
    meal_id: 305,
    title: 'Krem z dyni',
    img: 'https://pictures/305.jpg',
    nutritions: { energy: 420, proteins: 12.5, fats: 9, carbohydrates: 61 },
    ingredients,
  } as PlanMeal;
  // The id sent is the recipe's 305, not the plan's '2026-05-04_3', and the date is that of the
  // diary slot, which may differ from the day in the plan.
  expect(planMealRequest(meal, '2026-05-06', 2)).toEqual({
    date: '2026-05-06',
    meal_lp: 2,
    id: 305,
    image: 'https://pictures/305.jpg',
    value: 1,
    type: 'user_diet_meal',
    mode: 'add',
    title: 'Krem z dyni',
    weight: 215,
    macro_energy: 420,
    macro_carbohydrates: 61,
    macro_fats: 9,
    macro_proteins: 12.5,
  });
  // A meal without ingredients or nutrients still gives a usable request, with zeros.
  const bare = { ...meal, ingredients: undefined, nutritions: undefined };
  expect(planMealRequest(bare, '2026-05-06', 2)).toMatchObject({ weight: 0, macro_energy: 0 });
});
