/*
 * Ties the feature's route names to screens that are imported lazily, and declares the parameters
 * that each route takes.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { RecordId } from '@/core/RecordId';

/** What this feature shows on its routes over the whole app. */
export const productsRoutes = {
  DietLogAddOwnProduct: lazyScreen(() => import('./ownProduct/AddOwnProductScreen')),
  DietLogAddOwnMeal: lazyScreen(() => import('./ownMeal/AddOwnMealScreen')),
  CaloriesTable: lazyScreen(() => import('./caloriesTable/CaloriesTableScreen')),
};

/**
 * Merges into the app's `RouteParams` and leaves nothing at run time; a route added above needs
 * its entry here to have typed parameters.
 */
declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    DietLogAddOwnProduct: { id?: RecordId } | undefined;
    DietLogAddOwnMeal: { id?: RecordId } | undefined;
    CaloriesTable: undefined;
  }
}
