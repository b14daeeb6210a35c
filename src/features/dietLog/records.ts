import type { RecordId } from '@/core/RecordId';
import type { Product } from '@/features/products/records';

/**
 * What the diary exchanges with the service. Days are "YYYY-MM-DD", energy is in kcal, nutrients and
 * weights in grams. The service works out the nutrients of an entry; the app only sends amounts.
 */

/** The catalogue's products, the user's own products and meals, and the meals of the diet plan. */
export type DietLogItemType =
  'product' | 'ingredient' | 'user_product' | 'user_meal' | 'user_diet_meal';

/** One amount of one thing in one meal slot of a day. */
export type DietLogItem = {
  /** What is logged: the product, the own meal or the recipe of a plan meal. */
  id: RecordId;
  /** The entry's own key. */
  key: RecordId;
  date: string;
  /** The slot, `lp` of `mealsSchema`. */
  meal_lp: number;
  /** The place within the slot. */
  meal_order: number;
  type: DietLogItemType;
  title: string;
  img?: string;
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
  id: RecordId;
  type: DietLogItemType;
  /** In the unit of the variant; it may be the text of a form field. */
  value: RecordId;
  /** Left out when a meal is logged. */
  variant_id?: number;
  /** "add" raises the amount that is there, "set" replaces it. Without it the service adds. */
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

/** Sent twice it counts twice: `addOnce` sees to it that it doesn't. */
export type DietLogAddition = DietLogEntryRequest & { mode?: 'add' };

/** May be sent again: `addProduct`. */
export type DietLogNewAmount = DietLogEntryRequest & { mode: 'set' };

/** How much to eat a day, from `date` to the next target. Mind: `protein`, not `proteins`. */
export type UserMacroItem = {
  date: string;
  energy: number;
  protein: number;
  fats: number;
  carbohydrate: number;
  diet: boolean;
};

/**
 * A load answers with all entries, a change with those of its date and slot. An answer without `items`
 * doesn't mean that there are none.
 */
export type DietLogAnswer = {
  items?: DietLogItem[];
  /** The products logged last. */
  lastAdded?: Product[];
  syncId?: string;
  syncLastUpdate?: string;
};

export type UserMacroAnswer = { items: UserMacroItem[] };
