import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { Nested, RecordId } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const dietLogRoutes = {
  AddMeal: EmptyScreen,
  DietLogAdd: EmptyScreen,
  DietLogMeal: EmptyScreen,
  DietLogProduct: EmptyScreen,
  DietLogSearch: EmptyScreen,
};

/** What this feature shows inside the tab "Odżywianie". */
export const dietLogTabScreens = {
  DietLog: { screen: EmptyScreen, title: 'Dziennik dietetyczny' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    AddMeal: Nested;
    DietLogAdd: { lp: RecordId; title: string; date: string; routeMode?: string };
    DietLogMeal: { meal: object; mode?: string; allowRemove?: boolean };
    DietLogProduct: {
      key?: string;
      product?: object;
      date: string;
      meal_lp: RecordId;
      mode?: string;
      allowRemove?: boolean;
      routeMode?: string;
    };
    DietLogSearch: { date: string; lp: RecordId };
    DietLog: undefined;
  }
}
