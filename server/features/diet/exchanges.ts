import { foodNamed } from '../food/catalogue';
import type { Food } from '../food/Food';
import { exchangeGroupOf, exchangeGroups } from './exchangeGroups';
import { measurePortion, type Portion } from './portion';

const CHOICES = 8;

export function canBeExchanged(food: Food): boolean {
  return exchangeGroupOf(food) !== 'dodatki';
}

/** Food of the same kind, first what weighs about as much for the same energy. */
export function standInsFor(food: Food): Food[] {
  const group = exchangeGroupOf(food);
  if (!group || group === 'dodatki') return [];
  const [energy] = food.per100Grams;
  const distance = (other: Food) => Math.abs(other.per100Grams[0] - energy);
  return exchangeGroups[group]
    .map(foodNamed)
    .filter((other) => other !== food)
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, CHOICES);
}

/** As much of another food as gives the same energy; of vegetables, the same weight. */
export function exchangePortion(portion: Portion, other: Food): Portion {
  const { product, grams } = portion;
  if (other === product) return portion;
  if (exchangeGroupOf(product) === 'warzywa') return measurePortion(other, grams);
  return measurePortion(other, (grams * product.per100Grams[0]) / other.per100Grams[0]);
}
