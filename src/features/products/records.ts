import type { RecordId } from '@/core/RecordId';

/** Products of the catalogue, and the products and meals that the user made. */

export type ProductVariant = {
  /** 0 for grams. */
  id: number;
  /** Grams in one unit. */
  value: number;
  label: string;
};

/** A product as the catalogue describes it; own products come in this form too. */
export type Product = {
  id: number;
  type: 'product' | 'ingredient' | 'user_product';
  /** Its name. */
  value: string;
  /** Without a picture it is empty, missing or an address with "empty_product" in it. */
  img?: string;
  per_gram: { calories: number; proteins: number; fats: number; carbohydrates: number };
  /** What its amount can be given in, grams first. */
  variants: ProductVariant[];
  /** The unit and the amount last logged, or those of the entry it was looked up by. */
  selected_variant_id?: number;
  selected_variant_value?: number;
  /** The user may propose a picture for it. */
  custom_photo?: boolean;
};

/** A product that the user made; energy and nutrients are those of 100 g. */
export type OwnProduct = {
  id: RecordId;
  title: string;
  brand?: string;
  category?: string;
  /** The number of its barcode. */
  gtin?: RecordId;
  macro_energy?: number;
  macro_fats?: number;
  macro_carbohydrates?: number;
  macro_proteins?: number;
  image?: { uri: string } | null;
  allow_public?: boolean;
  variants: { name: string; weight: number }[];
  /** The same product as the catalogue would describe it. */
  formatted?: Product;
};

/** A meal that the user made; weight, energy and nutrients are those of one portion. */
export type OwnMeal = {
  id: RecordId;
  title: string;
  weight: number;
  macro_energy: number;
  macro_fats?: number;
  macro_carbohydrates?: number;
  macro_proteins?: number;
  image?: string | { uri: string };
};

export type OwnItems = { meals: OwnMeal[]; products: OwnProduct[] };

/** A picture on its way to the service: a data address in base64, null for none. */
export type SentImage = string | null;

/** What isn't known is left out. */
type SentMacros = Partial<
  Record<'macro_energy' | 'macro_fats' | 'macro_carbohydrates' | 'macro_proteins', RecordId>
>;

export type OwnMealValues = SentMacros & { title: string; weight: RecordId; image?: SentImage };

export type OwnProductValues = SentMacros & {
  /** Answered as `title`. */
  name: string;
  brand: string;
  category: string | null;
  gtin?: RecordId;
  image?: SentImage;
  allow_public: boolean;
  variants: { name: string; weight: RecordId }[];
};
