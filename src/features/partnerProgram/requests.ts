/*
 * Talks to the partner program's endpoints and turns partial answers into shapes that callers can
 * use without checks of their own: lists become arrays, counts numbers and flags booleans. Other
 * fields pass through as sent. Nothing here catches a failed request, so it rejects to the caller.
 */
import { asFlag, asList, asNumber } from '@/core/api/asSent';
import { ask, get, post } from '@/core/api/requests';
import type {
  PartnerDashboard,
  PartnerReport,
  PaycheckRecord,
  PpData,
  ReferralOrder,
  ReportTotals,
} from './records';

/** Amounts stay as sent: `formatCurrency` reads them. */

export const registerPpAPI = (data: PpData) => post<unknown>('/partner/register', { ...data });

export const updatePpAPI = (data: PpData) => post<unknown>('/partner/settings', { ...data });

export async function getDashboardAPI(): Promise<PartnerDashboard> {
  const answer = await get<Partial<PartnerDashboard>>('/partner/dashboard');
  return { ...answer, items: asList(answer.items) };
}

export async function getOrdersAPI(page = 1) {
  const answer = await get<{ items?: ReferralOrder[]; more?: boolean }>(
    `/partner/referral/orders/${page}`,
  );
  return { items: asList(answer.items), hasMore: asFlag(answer.more) };
}

export async function getPaycheckHistoryAPI(): Promise<PaycheckRecord[]> {
  return asList((await get<{ items?: PaycheckRecord[] }>('/partner/paycheck/history')).items);
}

/**
 * The spread comes first so that the repaired counts win over the sent ones; from `{}` come two
 * zeros and no other total.
 */
const withCounts = <Totals extends ReportTotals>(sent: Totals) => ({
  ...sent,
  views_count: asNumber(sent.views_count, 0),
  order_count: asNumber(sent.order_count, 0),
});

/**
 * The service nests `total` and `items` under `report`, beside the range; `PartnerReport` has them
 * all on one level.
 */
type ReportAnswer = Partial<Omit<PartnerReport, 'total' | 'items'>> & {
  report?: Partial<Pick<PartnerReport, 'total' | 'items'>>;
};

/** Days are "YYYY-MM-DD", both included. */
export async function getReportsAPI(
  from: string,
  to: string,
  signal?: AbortSignal,
): Promise<PartnerReport> {
  const answer = await ask<ReportAnswer>('/partner/reports', { from, to }, { signal });
  return {
    from: answer.from || from,
    to: answer.to || to,
    shortened: asFlag(answer.shortened),
    total: withCounts(answer.report?.total ?? {}),
    items: asList(answer.report?.items, ({ date }) => date).map(withCounts),
  };
}
