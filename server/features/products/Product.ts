import type { Food } from '../food/Food';
import { foodPictureUrl } from '../food/serveFoodPictures';

/** A product as the diary's search and its entry screens take it. */
export interface Product {
  id: number;
  type: 'product' | 'ingredient' | 'user_product';
  /** Its name. */
  value: string;
  img: string;
  per_gram: { calories: number; proteins: number; fats: number; carbohydrates: number };
  /** Grams come first, under id 0. */
  variants: ProductVariant[];
  /** Without a picture of its own, so people may propose one. */
  custom_photo: boolean;
  selected_variant_id?: number;
  selected_variant_value?: number;
}

export interface ProductVariant {
  id: number;
  /** Grams in one unit. */
  value: number;
  label: string;
}

export const inGrams: ProductVariant = { id: 0, value: 1, label: 'g' };

export function productOf(food: Food, serviceAddress: string): Product {
  return {
    id: food.id,
    type: food.barcode ? 'product' : 'ingredient',
    value: food.name,
    img: foodPictureUrl(food, serviceAddress),
    per_gram: perGram(food.per100Grams),
    variants: [
      inGrams,
      ...Object.entries(food.measures).map(([label, value], index) => ({
        id: index + 1,
        value,
        label,
      })),
    ],
    custom_photo: !food.picture,
  };
}

export function perGram(per100Grams: Food['per100Grams']): Product['per_gram'] {
  // 19.9 / 100 is not quite 0.199.
  const [calories, proteins, fats, carbohydrates] = per100Grams.map((value) =>
    Number((value / 100).toFixed(6)),
  ) as [number, number, number, number];
  return { calories, proteins, fats, carbohydrates };
}
