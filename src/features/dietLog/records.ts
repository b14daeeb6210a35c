/**
 * What the diary exchanges with the service. Days are "YYYY-MM-DD", energy is in kcal, nutrients and
 * weights in grams. The service works out the nutrients of an entry; the app only sends amounts.
 */

/** The service sends some ids as numbers and some as texts; 12 and "12" are one id. */
export type AnyId = number | string;

/** The catalogue's products, the user's own products and meals, and the meals of the diet plan. */
export type DietLogItemType =
  'product' | 'ingredient' | 'user_product' | 'user_meal' | 'user_diet_meal';

/** One amount of one thing in one meal slot of a day. */
export type DietLogItem = {
  /** What is logged: the product, the own meal or the recipe of a plan meal. */
  id: AnyId;
  /** The entry's own key. */
  key: AnyId;
  date: string;
  /** The slot, `lp` of `mealsSchema`. */
  meal_lp: number;
  /** The place within the slot. */
  meal_order: number;
  type: DietLogItemType;
  title: string;
  img: string;
  /** Grams, or units of the variant; portions of a meal. */
  value: number;
  /** 0 for grams, else one of the product's variants. */
  variant_id: number;
  variant_label: string;
  /** Comes with meals only. */
  weight?: number;
  /** Energy and nutrients are those of the whole entry. */
  calories: number;
  proteins: number;
  fats: number;
  carbohydrates: number;
};

/** Logs something, changes the amount of an entry or removes it. */
export type DietLogEntryRequest = {
  date: string;
  meal_lp: number;
  id: AnyId;
  type: DietLogItemType;
  /** In the unit of the variant; it may be the text of a form field. */
  value: AnyId;
  /** Left out when a meal is logged. */
  variant_id?: number;
  /** "add" raises the amount that is there, "set" replaces it. */
  mode?: 'add' | 'set';
  /** A meal comes with its name and with what one portion holds. */
  title?: string;
  weight?: number;
  macro_energy?: number;
  macro_carbohydrates?: number;
  macro_fats?: number;
  macro_proteins?: number;
  /** The picture of a plan meal. */
  image?: string;
};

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
  img?: string | null;
  per_gram: { calories: number; proteins: number; fats: number; carbohydrates: number };
  /** Without any it is weighed in grams; read them by `unitsOf`. */
  variants: ProductVariant[] | null;
  /** The unit and the amount last logged, or those of the entry it was looked up by. */
  selected_variant_id?: number;
  selected_variant_value?: AnyId;
  /** The user may propose a picture for it. */
  custom_photo?: boolean;
};

/** A product that the user made; energy and nutrients are those of 100 g. */
export type OwnProduct = {
  id: AnyId;
  title: string;
  brand: string;
  category: string | null;
  /** The number of its barcode. */
  gtin: AnyId | null;
  macro_energy: number;
  macro_fats: number;
  macro_carbohydrates: number;
  macro_proteins: number;
  image: { uri: string } | null;
  allow_public: boolean;
  variants: { name: string; weight: number }[] | null;
  /** The same product as the catalogue would describe it. */
  formatted?: Product | null;
};

/** A meal that the user made; weight, energy and nutrients are those of one portion. */
export type OwnMeal = {
  id: AnyId;
  title: string;
  weight: number;
  macro_energy: number;
  macro_fats: number;
  macro_carbohydrates: number;
  macro_proteins: number;
  image?: string | { uri: string } | null;
};

/** How much to eat a day, from `date` to the next target. Mind the singulars. */
export type UserMacroItem = {
  date: string;
  energy: number;
  protein: number;
  fats: number;
  carbohydrate: number;
  diet: boolean;
};

/** Reading answers all entries; a change answers those of its date and slot as they are after it. */
export type DietLogAnswer = {
  items?: DietLogItem[];
  /** The products logged last. */
  lastAdded?: Product[];
  syncId?: string;
  syncLastUpdate?: string;
};

export type OwnItemsAnswer = { meals?: OwnMeal[]; products?: OwnProduct[] };
export type OwnMealsAnswer = { items?: OwnMeal[] };
export type OwnProductAnswer = { Product: OwnProduct };
export type UserMacroAnswer = { items?: UserMacroItem[] };

/** A picture on its way to the service: a data address in base64, null for none. */
export type SentImage = string | null;

/** What isn't known is left out. */
type SentMacros = Partial<
  Record<'macro_energy' | 'macro_fats' | 'macro_carbohydrates' | 'macro_proteins', AnyId>
>;

export type OwnMealValues = SentMacros & { title: string; weight: AnyId; image?: SentImage };

export type OwnProductValues = SentMacros & {
  /** Answered as `title`. */
  name: string;
  brand: string;
  category: string | null;
  gtin?: AnyId;
  image?: SentImage;
  allow_public: boolean;
  variants: { name: string; weight: AnyId }[];
};
