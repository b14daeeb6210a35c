/** A shopping list as the app gets it, but for the pictures, whose address follows the service's. */
export interface ShoppingList {
  id: number;
  title: string;
  type: 'normal' | 'diet';
  color: string;
  partnership: boolean;
  show_in_diet: boolean;
  from_date: string | null;
  to_date: string | null;
  products: ShoppingProduct[];
}

export interface ShoppingProduct {
  id: number;
  title: string;
  img: string | null;
  checked: boolean;
  amount: number | string | null;
  /** Spelled as the app knows it. */
  bought_amout: number | string | null;
  units: string;
  weight_label: string | null;
  category: string;
  source: 'user' | 'diet';
  ingredient_id?: number;
  my_amount?: number;
  partner_amount?: number | null;
  in_meals?: InMeals;
}

/** By the meals' places in the plan: grams of the product, and the recipe of that time. */
export interface InMeals {
  my: Record<string, number>;
  partner: Record<string, number>;
  my_defaults: Record<string, { meal_id: number }>;
  partner_defaults: Record<string, { meal_id: number }>;
}

export interface ShoppingState {
  /** The latest first. */
  lists: ShoppingList[];
  lastAdded: Pick<ShoppingProduct, 'id' | 'title' | 'img'>[];
  /** Lists and products share their ids. */
  lastId: number;
  lastChange: string;
}
