import { measurePortion, type Portion } from './portion';
import { allProducts, type FoodProduct } from './products';

const CHOICES = 8;

/** Seasonings are what makes the dish. */
export function canBeExchanged({ group }: FoodProduct): boolean {
  return group !== 'dodatki';
}

/** Products of the same kind, first those that weigh about as much for the same energy. */
export function standInsFor(product: FoodProduct): FoodProduct[] {
  if (!canBeExchanged(product)) return [];
  const [energy] = product.per100Grams;
  const distance = (other: FoodProduct) => Math.abs(other.per100Grams[0] - energy);
  return allProducts
    .filter((other) => other.group === product.group && other !== product)
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, CHOICES);
}

/** As much of another product as gives the same energy; of vegetables, the same weight. */
export function exchangePortion({ product, grams }: Portion, other: FoodProduct): Portion {
  if (product.group === 'warzywa') return measurePortion(other, grams);
  return measurePortion(other, (grams * product.per100Grams[0]) / other.per100Grams[0]);
}
