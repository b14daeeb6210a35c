import { lazyScreen } from '@/components/screen/lazyScreen';
import type { Nested } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { Price } from '@/core/numbers/prices';
import type { RecordId } from '@/core/RecordId';
import type { Offer, Promo } from './records';

/** What this feature shows on its routes over the whole app. */
export const ordersRoutes = {
  PurchasePlan: lazyScreen(() => import('./PurchasePlan')),
  OrderStatus: lazyScreen(() => import('./payment/OrderStatusScreen')),
  OrderQuestionnaire: lazyScreen(() => import('./questionnaire/QuestionnaireScreen')),
};

/** What this feature shows inside the tab "Więcej". */
export const ordersMoreScreens = {
  OrdersBrowse: {
    screen: lazyScreen(() => import('./list/OrdersScreen')),
    title: 'Twoje zamówienia',
  },
  QuestionnairePreview: {
    screen: lazyScreen(() => import('./questionnaire/QuestionnairePreviewScreen')),
    title: 'Podgląd ankiety',
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    PurchasePlan: Nested;
    /** `shownPrice`: of the package that led to the order. */
    OrderStatus: { orderId: RecordId; shownPrice?: Price };
    OrderQuestionnaire: undefined;
    OrdersBrowse: undefined;
    QuestionnairePreview: undefined;
    LandingPlan: undefined;
    RenewLandingScreen: undefined;
    /** `partner`: the nick that counts for this purchase. */
    OrderForm: { offer: Offer; partner: string | null; promo: Promo | null };
  }
}
