import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';
import type { Product } from '@/features/products/records';
import type { DietLogItem } from './records';

/** What this feature shows on its routes over the whole app. */
export const dietLogRoutes = {
  AddMeal: lazyScreen(() => import('./older/AddMealStack')),
  DietLogAdd: lazyScreen(() => import('./add/AddScreen')),
  DietLogMeal: lazyScreen(() => import('./entry/MealScreen')),
  DietLogProduct: lazyScreen(() => import('./entry/ProductScreen')),
  DietLogSearch: lazyScreen(() => import('./search/SearchScreen')),
};

/** What this feature shows inside the tab "Odżywianie". */
export const dietLogTabScreens = {
  DietLog: {
    screen: lazyScreen(() => import('./day/DietLogScreen')),
    title: 'Dziennik dietetyczny',
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    /** The older way to fill a slot. Open it with the screen "DietLogAdd": it has its own one. */
    AddMeal: Nested;
    DietLogAddOwn: { date: string; lp: number };
    DietLogAddDietMeal: { date: string; lp: number };
    /** "backAdded": the user has just logged something, so the slot's entries are shown. */
    DietLogAdd: { lp: number; title: string; date: string; routeMode?: 'backAdded' };
    /** An entry that is there: without a `mode` its amount is set. */
    DietLogMeal: { meal: DietLogItem; mode?: 'add' | 'set'; allowRemove?: boolean };
    /** An entry by its key, whose amount is set, or a product to be logged. */
    DietLogProduct: { date: string; meal_lp: number } & (
      | { key: RecordId; mode?: 'set'; allowRemove?: boolean }
      | { product: Product; mode: 'add' | 'set'; allowRemove?: boolean; routeMode?: 'backAdded' }
    );
    DietLogSearch: { date: string; lp: number };
    DietLog: undefined;
  }
}
