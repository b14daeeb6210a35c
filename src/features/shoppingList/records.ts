import type { RecordId } from '@/core/RecordId';

/** The shopping lists' records, as `requests.ts` makes them whole. */

/** An amount, also as the text that somebody typed. */
export type Amount = number | string;

/** Which plan meals a product was gathered from, by the meals' ids in the plan. */
export type ShoppingInMeals = {
  /** Grams of the product in each meal. */
  my?: Record<string, Amount>;
  partner?: Record<string, Amount>;
  /** The recipe each meal had when the list was made. */
  my_defaults?: Record<string, { meal_id: RecordId }>;
  partner_defaults?: Record<string, { meal_id: RecordId }>;
};

export type ShoppingProduct = {
  id: RecordId;
  title: string;
  img: string | null;
  /** Bought. The amount bought says nothing about it by itself. */
  checked: boolean;
  amount: Amount | null;
  bought_amout?: Amount | null;
  units: string;
  weight_label?: string | null;
  category: string;
  /** Who put it there: the user, or the diet plan. */
  source: 'user' | 'diet';
  ingredient_id?: RecordId;
  my_amount?: Amount | null;
  partner_amount?: Amount | null;
  in_meals?: ShoppingInMeals | null;
};

export type ShoppingListRecord = {
  id: RecordId;
  title: string;
  type: 'normal' | 'diet';
  color: string;
  /** It covers the partner's diet too. */
  partnership: boolean;
  /** Its products stay linked to the meals of the current plan. */
  show_in_diet: boolean;
  from_date: string | null;
  to_date: string | null;
  products: ShoppingProduct[];
};

export type ShoppingLastAdded = { id: RecordId; title: string; img: string | null };

type Sync = { syncId?: string; syncLastUpdate?: string };

export type ShoppingListsAnswer = Sync & {
  items?: ShoppingListRecord[] | null;
  lastAdded?: ShoppingLastAdded[] | null;
  loaded?: boolean;
  pending?: boolean;
};

/** A list without its products. */
export type ShoppingListSummary = Pick<
  ShoppingListRecord,
  'id' | 'title' | 'from_date' | 'to_date' | 'color'
> & { total: number; checked: number };

export type ShoppingSummaryAnswer = Sync & { items?: ShoppingListSummary[] | null };

/** What to change of a product; without an id it becomes a new one. */
export type ShoppingProductChange = Partial<ShoppingProduct>;

/** The meals of one plan day that a list is made from. */
export type ShoppingDietDay = { date: string; meals: string[]; partnerMeals: string[] };

/** `date` holds the meal's id in the plan. */
type MealToChange = { date: string; meal_id: RecordId | null };

export type ShoppingExchangeRequest = {
  shopping_list_id: RecordId;
  shopping_product_id: RecordId;
  ingredient_dst_id: RecordId;
  meals: MealToChange[];
  partnerMeals: MealToChange[];
};

export type ShoppingExchangeOption = {
  /** "comment" is a note and no ingredient. */
  type: string;
  id: RecordId;
  label?: string;
  amount?: Amount;
  units?: string;
  variant?: string | null;
  img?: string;
  comment?: string;
  /** The plan's own ingredient. */
  default?: boolean;
};
