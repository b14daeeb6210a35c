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

interface ProductVariant {
  id: number;
  /** Grams in one unit. */
  value: number;
  label: string;
}

export function variantsOf(
  measures: (readonly [label: string, grams: number])[],
): ProductVariant[] {
  return [
    { id: 0, value: 1, label: 'g' },
    ...measures.map(([label, value], index) => ({ id: index + 1, value, label })),
  ];
}
