/*
 * Maps the diet feature's route names to its screens and declares the parameters each route takes.
 * Every screen sits behind a dynamic import handed to `lazyScreen`, so this module itself imports
 * none of them directly. The names fall into two groups, routes over the whole app and screens
 * inside the tab, and both share one parameter table.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';

/** What this feature shows on its routes over the whole app. */
export const dietRoutes = {
  DietPlan: lazyScreen(() => import('./plan/DietPlanScreen')),
  DietPlanMeal: lazyScreen(() => import('./meal/DietPlanMealScreen')),
  DayMealModal: lazyScreen(() => import('./dayMeal/DayMealScreen')),
  ExchangeMeals: lazyScreen(() => import('./servicePages/ExchangeMealsScreen')),
};

/** The tab "Odżywianie": its first screen and what else of this feature opens inside it. */
export const dietTabScreens = {
  DietBrowse: {
    screen: lazyScreen(() => import('./hub/DietBrowseScreen')),
    options: { headerShown: false },
  },
  DayMealsList: {
    screen: lazyScreen(() => import('./dayMeal/DayMealsListScreen')),
    title: 'Posiłki dnia',
  },
  Supplementation: {
    screen: lazyScreen(() => import('./servicePages/SupplementationScreen')),
    title: 'Ogólne zalecenia suplementacyjne',
  },
} satisfies StackScreens;

/**
 * Merges these names into the app's `RouteParams`, so a route added or renamed above has to be
 * changed here as well. `undefined` marks a route without parameters.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    DietPlan: undefined;
    DietPlanMeal: { id: RecordId; title: string; mode?: 'own' | 'partner'; goBack?: boolean };
    DayMealModal: { date: string; title: string };
    ExchangeMeals: undefined;
    DietBrowse: undefined;
    DayMealsList: undefined;
    Supplementation: undefined;
  }
}
