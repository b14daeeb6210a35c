import type { Price } from '@/core/numbers/prices';
import type { RecordId } from '@/core/RecordId';

/** What an order's status stands for; compare with `statusOf`. */
export const orderStatus = {
  unpaid: 201,
  /** Paid: the experts wait for the questionnaire. */
  questionnaire: 105,
  /** Paid: it begins when the present plan ends. */
  extension: 106,
  done: 7,
  /** To be cancelled before the next order. */
  toCancel: 207,
  cancelled: -1,
} as const;

export type Order = {
  id: RecordId;
  status: number | string;
  status_desc?: string;
  price?: Price;
  created_date?: string;
  /** Its pieces are separated by " - ". */
  desc?: string;
  /** `partner`: by whose link the order came. */
  Plan?: { partner?: string | null } | null;
};

/** The service sends the code as a number or as its text. */
export const statusOf = (order?: Pick<Order, 'status'> | null): number => Number(order?.status);

export type OrdersPage = { orders: Order[]; total_pages: number };

export type Payments = {
  bank?: {
    bank_type?: string;
    bank_number?: string;
    address_1?: string;
    address_2?: string;
    swift?: string;
    title?: string;
    price?: Price;
  };
  /** `mode`: "single" or "multiple", of the ways to pay on the gateway's page. */
  payu?: { url?: string; mode?: string };
};

export type OrderStatusResponse = { Order?: Order; Payments?: Payments };

/** One package of the price list. `com_tn` is its key. */
export type Offer = {
  title: string;
  package?: string;
  com_tn: string;
  currentPrice?: Price;
  oldPrice?: Price;
  isAsteriskOldPrice?: boolean;
  monthlyPrice?: Price;
  /** Months. */
  duration?: number;
  extraDays?: number;
};

/** The packages of one length. */
export type PackageGroup = {
  period: string;
  duration?: number;
  extraDays?: number;
  packages: Offer[];
};

/** A running promotion. */
export type Promo = {
  key?: string;
  name?: string;
  title?: string;
  description?: string;
  /** Percent. */
  discount?: number;
  bg?: string;
  /** The address of a banner that says it all. */
  img?: string;
  /** Unix seconds. */
  expireTime?: number;
  expireTimeInSec?: number;
  hideDate?: boolean;
};

/**
 * What the user may do: "free_to_order", or first see to an unpaid order ("pending_payment",
 * "cancellation_requirement").
 */
export type PlanPackagesResponse = {
  status?: string;
  Order: Order | null;
  items?: PackageGroup[];
  /** The referral nick that counts for this purchase. */
  partner: string | null;
  promo: Promo | null;
};

export type OrderCreateRequest = {
  plan_type: string;
  name: string;
  surname: string;
  phone: string;
  partner: string | null;
  promo: string | null;
  birthday: string;
  marketing: boolean | null;
  com_tn: string;
  /** The parents' consent as a data address, "" without one. */
  attachment: string;
};

/** `error` of a refusal holds the reason under "partner". */
export type PartnerCheckResponse = {
  partner: string;
  extra_days?: { on: boolean; duration_to_days: Record<string, number> };
};

/** Without an address there is nothing to open. */
export type QuestionnaireAccess = { webview_uri: string; status: string };
