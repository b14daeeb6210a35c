/*
 * Fetches plan packages, orders and the links to questionnaires, and sends, checks or cancels
 * orders. Answers that hold orders, a promotion or questionnaire access are rebuilt before they go
 * on, so that screens needn't guard against the gaps in them; the answers of the partner check and
 * of creating an order go on as they came.
 */
import { asList, asNumber, asText } from '@/core/api/asSent';
import { ask, get, post, remove, segment } from '@/core/api/requests';
import type { RecordId } from '@/core/RecordId';
import type {
  Order,
  OrderCreateRequest,
  OrdersPage,
  OrderStatusResponse,
  PartnerCheckResponse,
  PlanPackagesResponse,
  Promo,
  QuestionnaireAccess,
} from './records';

/**
 * The spread stands first so that the filled fields win over the sent ones. Plan is replaced, not
 * merged: only its partner goes on, and an order without a Plan still gets one.
 */
const wholeOrder = (sent: Order): Order => ({
  ...sent,
  created_date: asText(sent.created_date),
  desc: asText(sent.desc),
  status_desc: asText(sent.status_desc),
  Plan: { partner: asText(sent.Plan?.partner) },
});

/** Without a promotion the service sends null, an empty list or nothing. */
const wholePromo = (sent?: Promo | null): Promo | null =>
  sent && Object.keys(sent).length > 0
    ? {
        ...sent,
        discount: asNumber(sent.discount),
        expireTimeInSec: asNumber(sent.expireTimeInSec),
      }
    : null;

export async function getPlanPackagesAPI(
  partner: string | null = null,
  promo: string | null = null,
): Promise<PlanPackagesResponse> {
  const answer = await ask<Partial<PlanPackagesResponse>>('plan/order/price/packages', {
    partner,
    promo,
  });
  // An Order without an id counts as none and becomes null, as does an empty partner. The spread
  // must come first, or the raw values would overwrite these.
  return {
    ...answer,
    Order: answer.Order?.id ? wholeOrder(answer.Order) : null,
    partner: answer.partner || null,
    promo: wholePromo(answer.promo),
  };
}

/** The service knows the campaign by this misspelt name. */
export const checkPromoPartnerAPI = (
  partner: string | null = null,
  campagin: string | null = null,
) => ask<PartnerCheckResponse>('/plan/order/partner/check', { partner, campagin });

/**
 * The caller must expect no answer at all or one without an Order, and such an Order hasn't been
 * through wholeOrder.
 */
export const createOrderAPI = (request: OrderCreateRequest) =>
  post<{ Order?: Order } | undefined>('/plan/order/create', { ...request });

export async function getOrderStatusAPI(orderId: RecordId): Promise<OrderStatusResponse> {
  const answer = await get<OrderStatusResponse>(`/plan/order/${segment(orderId)}/status`);
  // Only an Order that is there is filled; a null or missing one stays as it was sent.
  return { ...answer, Order: answer.Order && wholeOrder(answer.Order) };
}

export async function getOrdersAPI(page: number | '' = ''): Promise<OrdersPage> {
  // Without a page the path ends in its slash, and page 2 makes it "/plan/orders/list/2".
  const answer = await get<Partial<OrdersPage>>(`/plan/orders/list/${page}`);
  return {
    orders: asList(answer.orders, ({ id }) => id).map(wholeOrder),
    total_pages: asNumber(answer.total_pages, 1),
  };
}

export async function cancelOrderAPI(orderId: RecordId = ''): Promise<void> {
  // The answer is dropped, so a caller learns only that the request ended or, by the rejection,
  // that it failed.
  await remove(`/plan/order/${segment(orderId)}`);
}

const getAccess = async (path: string): Promise<QuestionnaireAccess> => {
  // Only these two fields go on; whatever else the answer holds is left behind.
  const { webview_uri, status } = await get<Partial<QuestionnaireAccess>>(path);
  return { webview_uri: asText(webview_uri), status: asText(status) };
};

export const getOrderQuestionnaireAPI = () => getAccess('plan/questionnaire/access');

export const getOrderQuestionnairePreviewAPI = () => getAccess('plan/questionnaire/preview/access');
