import type { Food } from '../food/Food';
import type { Nutritions } from './PlanMeal';

export interface Portion {
  product: Food;
  grams: number;
  /** "2 × łyżka" */
  measure: string;
}

/** Turns a computed weight into one people can measure at home. */
export function measurePortion(product: Food, grams: number): Portion {
  const measures = Object.entries(product.measures).sort(([, a], [, b]) => b - a);
  const fitting = measures.findIndex(([, unit]) => grams / unit >= 0.75);
  const [small, large] = [measures.at(fitting)!, measures[fitting - 1]];
  // Half a cucumber rather than thirteen slices.
  const halfOfLarge = large && grams / small[1] > 4 && grams / large[1] > 0.45;
  const [label, unit] = halfOfLarge ? large : small;
  const exactly = grams / unit;
  // Nobody counts out eight and a half tomatoes.
  const count = exactly > 4 ? Math.round(exactly) : Math.max(1, Math.round(exactly * 2)) / 2;
  return {
    product,
    // A fillet is as large as one buys it, and half a spoon the least one measures.
    grams: soldByWeight(product) || exactly < 0.4 ? weigh(grams) : Math.round(count * unit),
    measure: `${String(count).replace('.', ',')} × ${label.replace(/ \(.*/, '')}`,
  };
}

function soldByWeight({ group }: Food): boolean {
  return group === 'mięso' || group === 'ryby';
}

export function sumNutritions(portions: Pick<Portion, 'product' | 'grams'>[]): Nutritions {
  const sum = [0, 0, 0, 0];
  for (const { product, grams } of portions) {
    product.per100Grams.forEach((value, index) => (sum[index]! += (value * grams) / 100));
  }
  const [energy = 0, proteins = 0, fats = 0, carbohydrates = 0] = sum;
  return {
    energy: Math.round(energy),
    proteins: toTenths(proteins),
    fats: toTenths(fats),
    carbohydrates: toTenths(carbohydrates),
  };
}

function weigh(grams: number): number {
  return grams < 20 ? Math.max(1, Math.round(grams)) : Math.round(grams / 5) * 5;
}

function toTenths(value: number): number {
  return Math.round(value * 10) / 10;
}
