import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  Order,
  OrderCreateRequest,
  OrdersPage,
  OrderStatusResponse,
  PartnerCheckResponse,
  PlanPackagesResponse,
  QuestionnaireAccess,
} from './records';

export const getPlanPackagesAPI = (partner: string | null = null, promo: string | null = null) =>
  ask<PlanPackagesResponse>('plan/order/price/packages', { partner, promo });

/** The service knows the campaign by this misspelt name. */
export const checkPromoPartnerAPI = (
  partner: string | null = null,
  campagin: string | null = null,
) => ask<PartnerCheckResponse>('/plan/order/partner/check', { partner, campagin });

export const createOrderAPI = (request: OrderCreateRequest) =>
  post<{ Order?: Order }>('/plan/order/create', { ...request });

export const getOrderStatusAPI = (orderId: RecordId) =>
  get<OrderStatusResponse>(`/plan/order/${segment(orderId)}/status`);

export const getOrdersAPI = (page: number | '' = '') =>
  get<OrdersPage>(`/plan/orders/list/${page}`);

export async function cancelOrderAPI(orderId: RecordId = ''): Promise<void> {
  await remove(`/plan/order/${segment(orderId)}`);
}

export const getOrderQuestionnaireAPI = () => get<QuestionnaireAccess>('plan/questionnaire/access');

export const getOrderQuestionnairePreviewAPI = () =>
  get<QuestionnaireAccess>('plan/questionnaire/preview/access');
