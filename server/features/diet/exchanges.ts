import { measurePortion, type Portion } from './portion';
import { allProducts, type FoodProduct } from './products';

/** Seasonings and eggs have nothing of their kind to stand in for them. */
export function canBeExchanged({ group }: FoodProduct): boolean {
  return group !== 'dodatki';
}

export function standInsFor(product: FoodProduct): FoodProduct[] {
  return allProducts.filter((other) => other.group === product.group && other !== product);
}

/** As much of another product as gives the same energy; of vegetables, the same weight. */
export function exchangePortion({ product, grams }: Portion, other: FoodProduct): Portion {
  if (product.group === 'warzywa') return measurePortion(other, grams);
  return measurePortion(other, (grams * product.per100Grams[0]) / other.per100Grams[0]);
}
