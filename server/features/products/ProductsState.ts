import type { OwnMeal, OwnProduct } from './ownItems';

export interface ProductsState {
  ownProducts: OwnProduct[];
  ownMeals: OwnMeal[];
  /** Pictures sent in for products of the catalogue, to be looked at by somebody. */
  proposedPhotos: { productId: number; uri: string }[];
  /** Makes every successful search find as much as this, to see how the app copes; 0 for the truth. */
  resultsPerSearch: number;
  /** The highest id given out. */
  lastId: number;
}

export const newProductsState = (): ProductsState => ({
  ownProducts: [],
  ownMeals: [],
  proposedPhotos: [],
  resultsPerSearch: 0,
  lastId: 50_000,
});
