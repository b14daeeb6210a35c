import { ask, get, post } from '@/core/api/requests';
import type {
  PartnerDashboard,
  PartnerReport,
  PaycheckRecord,
  PpData,
  ReferralOrdersPage,
} from './records';

export const registerPpAPI = (data: PpData) => post<unknown>('/partner/register', { ...data });

export const updatePpAPI = (data: PpData) => post<unknown>('/partner/settings', { ...data });

export const getDashboardAPI = () => get<PartnerDashboard>('/partner/dashboard');

export const getOrdersAPI = (page = 1) =>
  get<ReferralOrdersPage>(`/partner/referral/orders/${page}`);

export const getPaycheckHistoryAPI = () =>
  get<{ items?: PaycheckRecord[] }>('/partner/paycheck/history');

/** Days are "YYYY-MM-DD", both included. */
export const getReportsAPI = (from: string, to: string, signal?: AbortSignal) =>
  ask<PartnerReport>('/partner/reports', { from, to }, { signal });
