import type { Price } from '@/core/numbers/prices';

/** An order that somebody made through the partner's link. */
export type ReferralOrder = {
  /** The partner's commission. */
  amount?: Price;
  date?: string;
  /** Who ordered. */
  name?: string;
  status_des?: string;
  /** 0 waits, 1 is paid, 2 was cancelled. */
  type?: number;
};

export type PartnerDashboard = {
  /** The latest orders. */
  items: ReferralOrder[];
  today?: Price;
  totalBalance?: Price;
};

export type PaycheckRecord = {
  title?: string;
  amount?: Price;
  date?: string;
  bank_number?: string;
};

export type ReportTotals = {
  views_count?: number;
  order_count?: number;
  total_price?: Price;
  total_paid?: Price;
  total_provision?: Price;
};

export type ReportDay = Omit<ReportTotals, 'total_paid'> & { date: string };

export type PartnerReport = {
  total: ReportTotals;
  items: ReportDay[];
  /** What the service has looked at; `shortened`: less than was asked for. */
  from: string;
  to: string;
  shortened: boolean;
};

/** Who gets the commission, and where. */
export type PpData = {
  name: string;
  surname: string;
  phone: string;
  address_street: string;
  address_city: string;
  address_region: string;
  address_postalcode: string;
  bank_number: string;
  company: boolean;
  company_name: string;
  company_taxid: string;
};
