/** Złoty, as a number or a text with a point; shown by `formatCurrency` alone. */
export type Amount = number | string;

/** An order that somebody made through the partner's link. */
export type ReferralOrder = {
  /** The partner's commission. */
  amount?: Amount;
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
  today?: Amount;
  totalBalance?: Amount;
};

export type PaycheckRecord = {
  title?: string;
  amount?: Amount;
  date?: string;
  bank_number?: string;
};

export type ReportTotals = {
  views_count?: number;
  order_count?: number;
  total_price?: Amount;
  total_paid?: Amount;
  total_provision?: Amount;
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
