import type { Nutritions } from './PlanMeal';
import type { FoodProduct } from './products';

export interface Portion {
  product: FoodProduct;
  grams: number;
  /** "2 × łyżka", null for what has to be weighed. */
  measure: string | null;
}

/** Turns a computed weight into one people can measure at home. */
export function measurePortion(product: FoodProduct, grams: number): Portion {
  const measures = Object.entries(product.measures).sort(([, a], [, b]) => b - a);
  const [label, unit] =
    measures.find(([, unit]) => grams / unit >= 0.75) ?? measures[measures.length - 1] ?? [];
  if (!label || !unit || grams / unit < 0.4) return { product, grams: weigh(grams), measure: null };
  const exactly = grams / unit;
  // Nobody counts out eight and a half tomatoes.
  const count = exactly > 4 ? Math.round(exactly) : Math.max(1, Math.round(exactly * 2)) / 2;
  return {
    product,
    grams: Math.round(count * unit),
    measure: `${String(count).replace('.', ',')} × ${label}`,
  };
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
