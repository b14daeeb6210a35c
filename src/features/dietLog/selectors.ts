import { createSelector } from 'reselect';
import { today } from '@/core/dates/day';
import { findById } from '@/core/lists/findById';
import { isSameId } from '@/core/lists/isSameId';
import { withoutCrumbs } from '@/core/numbers/decimals';
import type { RecordId } from '@/core/RecordId';
import type { RootState } from '@/core/store/rootReducer';
import { dietLogOwnProducts } from '@/features/products/selectors';
import type { DietLogItem, UserMacroItem } from './records';

/**
 * Read access to the diary. Selectors that build a list or a record remember it for each day and
 * slot asked for, so they give the same one until the diary changes.
 */

export const dietLogItems = ({ dietLog }: RootState) => dietLog.items;
export const userMacroItems = ({ dietLog }: RootState) => dietLog.userMacro.items;

/** The products logged last; those of the user's own as they are today, without those since removed. */
export const getLastAdded = createSelector(
  [
    ({ dietLog }: RootState) => dietLog.lastAdded,
    dietLogOwnProducts,
    ({ products }: RootState) => products.loaded || products.ownProducts.length > 0,
  ],
  (products, ownProducts, isOwnKnown) =>
    products.flatMap((product) => {
      if (product.type !== 'user_product' || !isOwnKnown) return product;
      const own = findById(ownProducts, product.id);
      const { selected_variant_id, selected_variant_value } = product;
      return own
        ? { ...product, ...own.formatted, selected_variant_id, selected_variant_value }
        : [];
    }),
);

/** Meals count by their portions, everything else by grams or pieces. */
export const isMeal = ({ type }: Pick<DietLogItem, 'type'>) =>
  type === 'user_meal' || type === 'user_diet_meal';

export const getEntryByKey = (state: RootState, key: RecordId | undefined) =>
  dietLogItems(state).find((entry) => isSameId(entry.key, key));

// Entries of a day or of one of its slots

export const getItemsFromDate = createSelector(
  [dietLogItems, (_state: RootState, date: string) => date],
  (items, date) => items.filter((item) => item.date === date),
);

export const getItemsFromMeal = createSelector(
  [getItemsFromDate, (_state: RootState, _date: string, lp: RecordId) => lp],
  (items, lp) => items.filter(({ meal_lp }) => meal_lp === Number(lp)),
);

/** A slot's entries in the order in which they are shown. */
export const getMealList = createSelector([getItemsFromMeal], (items) =>
  [...items].sort((one, other) => one.meal_order - other.meal_order),
);

/** A day's entries that log meals of the diet plan. */
export const getPlanMealsFromDate = createSelector([getItemsFromDate], (items) =>
  items.filter(({ type }) => type === 'user_diet_meal'),
);

// Sums

type Macro = 'carbohydrates' | 'fats' | 'proteins';

const sum = (items: DietLogItem[], field: Macro | 'calories') =>
  withoutCrumbs(items.reduce((total, item) => total + item[field], 0));

const energyOf = (items: DietLogItem[]) => Math.trunc(sum(items, 'calories'));

/** To one decimal. */
function gramsOf(items: DietLogItem[]): Record<Macro, number> {
  const grams = (macro: Macro) => Number(sum(items, macro).toFixed(1));
  return {
    carbohydrates: grams('carbohydrates'),
    fats: grams('fats'),
    proteins: grams('proteins'),
  };
}

/** Each nutrient's share of the energy in per cent; 4 kcal come with a gram, 9 with one of fat. */
function sharesOf(total: number, grams: Record<Macro, number>): Record<Macro, number> {
  const share = (kcal: number) => (total === 0 ? 0 : (kcal / total) * 100);
  return {
    carbohydrates: share(grams.carbohydrates * 4),
    fats: share(grams.fats * 9),
    proteins: share(grams.proteins * 4),
  };
}

/** kcal by slot, for the slots that hold something. */
function energyBySlot(items: DietLogItem[]): Record<number, number> {
  const meals: Record<number, number> = {};
  for (const { meal_lp, calories } of items) {
    meals[meal_lp] = withoutCrumbs((meals[meal_lp] ?? 0) + calories);
  }
  return meals;
}

/** A day's kcal by slot. */
export const getMealsByDate = createSelector([getItemsFromDate], (items) => ({
  meals: energyBySlot(items),
}));

export type DayNutritionStats = Record<'total' | Macro, number> & {
  /** Shares of the day's energy in per cent. */
  p: Record<Macro, number>;
  /** kcal by slot. */
  meals: Record<number, number>;
  /** The slots in which something from the diet plan was eaten. */
  fromDiet: Record<number, true>;
};

export const getStatsByDate = createSelector([getItemsFromDate], (items): DayNutritionStats => {
  const total = energyOf(items);
  const grams = gramsOf(items);
  const p = sharesOf(total, grams);
  // Fat takes what the others leave, so that a chart of the three closes.
  if (p.fats > 0) p.fats = Math.max(0, 100 - p.carbohydrates - p.proteins);
  const planMeals = items.filter(({ type }) => type === 'user_diet_meal');
  return {
    total,
    ...grams,
    p,
    meals: energyBySlot(items),
    fromDiet: Object.fromEntries(planMeals.map(({ meal_lp }) => [meal_lp, true])),
  };
});

/** Grams are texts with one decimal, ready to be shown. */
export type SlotNutritionStats = Record<Macro, string> & {
  total: number;
  p: Record<Macro, number>;
};

export const getStatsMeal = createSelector([getItemsFromMeal], (items): SlotNutritionStats => {
  const total = energyOf(items);
  const grams = gramsOf(items);
  return {
    total,
    carbohydrates: grams.carbohydrates.toFixed(1),
    fats: grams.fats.toFixed(1),
    proteins: grams.proteins.toFixed(1),
    p: sharesOf(total, grams),
  };
});

// Days with entries

export const getMealDayMarks = createSelector([dietLogItems], (items) => [
  ...new Set(items.map(({ date }) => date)),
]);

const monthMarks = createSelector(
  [
    getMealDayMarks,
    (_state: RootState, month: string) => month,
    (_state: RootState, _month: string, lastDay: string) => lastDay,
  ],
  (days, month, lastDay) => ({
    markedDates: days.filter((day) => day.startsWith(month) && day <= lastDay),
  }),
);

/** The days with entries in the month of `date`; in the current month none after today. */
export function getDietLogMonth(state: RootState, date: string): { markedDates: string[] } {
  const month = date.slice(0, 7);
  const now = today();
  return monthMarks(state, month, now.startsWith(month) ? now : `${month}-31`);
}

// Daily intake targets

const NO_TARGET: Omit<UserMacroItem, 'date'> = {
  energy: 0,
  protein: 0,
  fats: 0,
  carbohydrate: 0,
  diet: false,
};

/** The target that holds on a day: the latest one that began by then. */
export const getMacroFromDate = createSelector(
  [userMacroItems, (_state: RootState, date: string) => date],
  (targets, date): Omit<UserMacroItem, 'date'> =>
    targets
      .filter((target) => target.date <= date)
      .reduce<UserMacroItem | null>(
        (latest, target) => (latest && latest.date >= target.date ? latest : target),
        null,
      ) ?? NO_TARGET,
);
