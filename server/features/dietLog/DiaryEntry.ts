/** Days are "YYYY-MM-DD"; kcal and grams are those of the whole entry. */
export interface DiaryEntry {
  key: number;
  date: string;
  meal_lp: number;
  meal_order: number;
  type: EntryType;
  /** What was logged, as the app named it. */
  id: number | string;
  variant_id: number;
  variant_label: string;
  /** In units of the variant; meals in portions. */
  value: number;
  title: string;
  img: string;
  weight: number;
  calories: number;
  proteins: number;
  fats: number;
  carbohydrates: number;
}

export const entryTypes = [
  'product',
  'ingredient',
  'user_product',
  'user_meal',
  'user_diet_meal',
] as const;

export type EntryType = (typeof entryTypes)[number];

export const isMeal = ({ type }: { type: EntryType }): boolean =>
  type === 'user_meal' || type === 'user_diet_meal';

/** What an entry holds per unit. */
export type EntryUnit = Pick<
  DiaryEntry,
  'variant_label' | 'title' | 'img' | 'weight' | 'calories' | 'proteins' | 'fats' | 'carbohydrates'
>;
