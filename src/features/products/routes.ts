import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';

/** What this feature shows on its routes over the whole app. */
export const productsRoutes = {
  DietLogAddOwnProduct: EmptyScreen,
  DietLogAddOwnMeal: EmptyScreen,
  CaloriesTable: EmptyScreen,
};

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    DietLogAddOwnProduct: { id?: RecordId } | undefined;
    DietLogAddOwnMeal: { id?: RecordId } | undefined;
    CaloriesTable: undefined;
  }
}
