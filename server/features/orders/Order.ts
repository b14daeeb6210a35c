import type { Clock } from '../../core/Clock';
import { describeOffer, type PlanPackage, priceOn } from './priceList';

export const orderStatus = {
  unpaid: 201,
  /** Not paid in time: it has to be cancelled before the next order. */
  expired: 207,
  waitsForQuestionnaire: 105,
  /** Paid while a plan is running: it begins after that one. */
  extension: 106,
  accepted: 7,
  cancelled: -1,
} as const;

export interface Order {
  id: number;
  status: number;
  /** "YYYY-MM-DD HH:mm:ss" */
  created_date: string;
  package: PlanPackage;
  months: number;
  extraDays: number;
  price: number;
  /** Whose link led the buyer here. */
  partner: string;
  /** When its plan begins, while the experts prepare it. */
  planStart?: string;
  /** What the buyer told with it. */
  sent?: object;
}

export interface OrdersState {
  /** The newest first. */
  orders: Order[];
  /** What was answered in the questionnaire. */
  questionnaire: Record<string, string> | null;
}

/** What a person of the demo begins with. */
export interface DemoOrders {
  /** Years of orders. */
  demoYears?: number;
  /** One from yesterday that waits for its payment. */
  isUnpaid?: boolean;
}

const statusTexts: Record<number, string> = {
  [orderStatus.unpaid]: 'Oczekuje na płatność',
  [orderStatus.expired]: 'Minął termin płatności',
  [orderStatus.waitsForQuestionnaire]: 'Opłacone, czeka na ankietę',
  [orderStatus.extension]: 'Opłacone, czeka na start',
  [orderStatus.accepted]: 'Zrealizowane',
  [orderStatus.cancelled]: 'Anulowane',
};

/** The order as the app gets it. */
export const tellOrder = ({ id, status, created_date, price, partner, ...order }: Order) => ({
  id,
  status,
  status_desc: order.planStart ? 'Plan w przygotowaniu' : (statusTexts[status] ?? ''),
  created_date,
  price: String(price), // whole złoty
  desc: `Zamówienie #${id} - ${describeOffer(order.package, order.months)} - Tervanta`,
  Plan: { partner },
});

let lastId = 251_300;
/** Numbers go on over all customers. */
export const nextOrderId = (): number => (lastId += 1 + (lastId % 3));

export const unpaidOrder = (clock: Clock): Order => ({
  id: nextOrderId(),
  status: orderStatus.unpaid,
  created_date: clock.timestamp(-1),
  package: 'all',
  months: 3,
  extraDays: 0,
  price: priceOn(clock.day(-1), 'all', 3),
  partner: '',
});

/** Somebody who renews as soon as a plan has ended, with a change of mind now and then. */
export function pastOrders(clock: Clock, years: number, latestId: number): Order[] {
  const orders: Order[] = [];
  const isCancelled = (turn: number) => turn % 6 === 4;
  const monthsOf = (turn: number) => (turn % 5 === 3 ? 6 : 3);
  let daysAgo = 26; // the order of the plan that runs now
  let id = latestId;
  for (let turn = 0; daysAgo < years * 365;) {
    const months = monthsOf(turn);
    const plan: PlanPackage = turn > 8 ? 'diet' : 'all';
    orders.push({
      id,
      status: isCancelled(turn) ? orderStatus.cancelled : orderStatus.accepted,
      created_date: clock.timestamp(-daysAgo),
      package: plan,
      months,
      extraDays: 0,
      price: priceOn(clock.day(-daysAgo), plan, months),
      partner: '',
    });
    turn += 1;
    // The order before this one was given up for it, or its plan has run out by now.
    daysAgo += isCancelled(turn) ? 1 : monthsOf(turn) * 30 + 3;
    id -= isCancelled(turn) ? 40 : 5200 + turn * 31;
  }
  return orders;
}
