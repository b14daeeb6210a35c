import { type Product, variantsOf } from './Product';

/** Energy and nutrients are those of 100 g. */
export interface OwnProduct {
  id: number;
  title: string;
  brand: string;
  category: string | null;
  gtin: string | number | null;
  macro_energy: number;
  macro_fats: number;
  macro_carbohydrates: number;
  macro_proteins: number;
  image: { uri: string } | null;
  allow_public: boolean;
  variants: { name: string; weight: number }[];
  /** Removed from the person's list; the diary's entries still need it. */
  removed: boolean;
}

/** Energy and nutrients are those of one portion. */
export interface OwnMeal {
  id: number;
  title: string;
  weight: number;
  macro_energy: number;
  macro_fats: number;
  macro_carbohydrates: number;
  macro_proteins: number;
  image: { uri: string } | null;
}

export function inCatalogueForm(own: OwnProduct): Product {
  return {
    id: own.id,
    type: 'user_product',
    value: own.title,
    img: own.image?.uri ?? '',
    per_gram: {
      calories: own.macro_energy / 100,
      proteins: own.macro_proteins / 100,
      fats: own.macro_fats / 100,
      carbohydrates: own.macro_carbohydrates / 100,
    },
    variants: variantsOf(own.variants.map(({ name, weight }) => [name, weight] as const)),
    custom_photo: false,
  };
}
