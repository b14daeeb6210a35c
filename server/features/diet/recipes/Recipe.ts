import type { IngredientName } from '../exchangeGroups';

export interface Recipe {
  id: number;
  title: string;
  minutes: number;
  /** Grams for one person who eats about 1800 kcal a day. */
  ingredients: Partial<Record<IngredientName, number>>;
  /** Steps, or steps under the titles of the dish's parts. */
  preparation: string[] | Record<string, string[]>;
}
