import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { Nested, RecordId } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const ordersRoutes = {
  PurchasePlan: EmptyScreen,
  OrderStatus: EmptyScreen,
  OrderQuestionnaire: EmptyScreen,
};

/** What this feature shows inside the tab "Więcej". */
export const ordersMoreScreens = {
  OrdersBrowse: { screen: EmptyScreen, title: 'Twoje zamówienia' },
  QuestionnairePreview: { screen: EmptyScreen, title: 'Podgląd ankiety' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    PurchasePlan: Nested;
    OrderStatus: { orderId: RecordId };
    OrderQuestionnaire: undefined;
    OrdersBrowse: undefined;
    QuestionnairePreview: undefined;
    LandingPlan: undefined;
    RenewLandingScreen: undefined;
  }
}
