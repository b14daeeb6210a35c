import type { DiaryEntry } from './DiaryEntry';
import type { OwnMeal, OwnProduct } from './ownItems';

export interface DiaryState {
  entries: DiaryEntry[];
  /** Products by unit, in the order they were logged, the latest first, with their last amounts. */
  lastAdded: Pick<DiaryEntry, 'type' | 'id' | 'variant_id' | 'value'>[];
  ownProducts: OwnProduct[];
  ownMeals: OwnMeal[];
  targets: DailyTarget[];
  /** Pictures sent in for products of the catalogue, to be looked at by somebody. */
  proposedPhotos: { productId: number; uri: string }[];
  /** Makes every successful search find as much as this, to see how the app copes; 0 for the truth. */
  resultsPerSearch: number;
  /** The highest key or id given out. */
  lastId: number;
  lastChange: string;
}

/** What to eat in a day, from this date on. */
export interface DailyTarget {
  date: string;
  energy: number;
  protein: number;
  fats: number;
  carbohydrate: number;
  /** The person follows one of the experts' diets. */
  diet: boolean;
}

export const newDiaryState = (): DiaryState => ({
  entries: [],
  lastAdded: [],
  ownProducts: [],
  ownMeals: [],
  targets: [],
  proposedPhotos: [],
  resultsPerSearch: 0,
  lastId: 50_000,
  lastChange: '',
});
