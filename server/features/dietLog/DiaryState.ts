import type { DiaryEntry } from './DiaryEntry';

export interface DiaryState {
  entries: DiaryEntry[];
  /** Products by unit, in the order they were logged, the latest first, with their last amounts. */
  lastAdded: Pick<DiaryEntry, 'type' | 'id' | 'variant_id' | 'value'>[];
  targets: DailyTarget[];
  /** The highest key given out. */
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
  targets: [],
  lastId: 50_000,
  lastChange: '',
});
