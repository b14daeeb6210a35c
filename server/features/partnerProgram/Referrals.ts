import { differenceInCalendarDays, format, parseISO } from 'date-fns';
import type { Clock } from '../../core/Clock';

/** An order somebody made through the partner's link. */
export interface Referral {
  /** The order's number. */
  order: number;
  /** "YYYY-MM-DD HH:mm:ss" */
  date: string;
  name: string;
  /** Złoty, VAT included. */
  price: number;
  status: 'unpaid' | 'paid' | 'cancelled';
}

export interface Payout {
  title: string;
  amount: number;
  date: string;
  bank_number: string;
}

export interface PartnerState {
  /** The newest first, as the payouts. */
  referrals: Referral[];
  payouts: Payout[];
  /** Visits through the link, by day, beside those that a demo partner begins with. */
  visits: Record<string, number>;
  /** How many referrals a demo partner begins with. */
  demoReferrals: number;
}

const VAT = 1.23;
const SHARE = 0.25;

/** A quarter of the net price, to the grosz. */
export const commissionOn = (price: number): number =>
  Math.round((price / VAT) * SHARE * 100 + 1e-6) / 100;

const inGrosze = (amount: number) => Math.round(amount * 100);
const sum = (amounts: number[]) =>
  amounts.reduce((total, amount) => total + inGrosze(amount), 0) / 100;

const dayOf = (timestamp: string) => timestamp.slice(0, 10);
const earnedOn = (referrals: Referral[]) =>
  sum(referrals.filter(({ status }) => status === 'paid').map(({ price }) => commissionOn(price)));

/** One partner's figures. All of them are worked out from the same orders, so they agree. */
export class Referrals {
  constructor(
    private readonly state: PartnerState,
    private readonly clock: Clock,
  ) {}

  get all(): Referral[] {
    return this.state.referrals;
  }

  /** What was earned and not paid out yet. */
  get balance(): number {
    const paidOut = this.state.payouts.map(({ amount }) => -amount);
    return sum([earnedOn(this.all), ...paidOut]);
  }

  get earnedToday(): number {
    return this.reportOf(this.clock.day()).total_provision;
  }

  noteVisit(): void {
    const today = this.clock.day();
    this.state.visits[today] = (this.state.visits[today] ?? 0) + 1;
  }

  /** Takes an order over, or what became of it. */
  noteOrder(referral: Referral): void {
    const known = this.all.find(({ order }) => order === referral.order);
    if (known) Object.assign(known, referral);
    else this.all.unshift(referral);
  }

  reportOf(day: string) {
    const orders = this.all.filter(
      ({ date, status }) => dayOf(date) === day && status !== 'cancelled',
    );
    const paid = orders.filter(({ status }) => status === 'paid');
    return {
      date: day,
      views_count: this.visitsOn(day),
      order_count: orders.length,
      total_price: sum(orders.map(({ price }) => price)),
      total_paid: sum(paid.map(({ price }) => price)),
      total_provision: earnedOn(orders),
    };
  }

  /** Day by day from the latest one, with the sums over them. */
  report(from: string, to: string) {
    const length = differenceInCalendarDays(parseISO(to), parseISO(from)) + 1;
    const toToday = differenceInCalendarDays(parseISO(to), parseISO(this.clock.day()));
    const days = Array.from({ length }, (_, index) =>
      this.reportOf(this.clock.day(toToday - index)),
    );
    const total = (field: Exclude<keyof (typeof days)[number], 'date'>) =>
      sum(days.map((day) => day[field]));
    return {
      total: {
        views_count: total('views_count'),
        order_count: total('order_count'),
        total_price: total('total_price'),
        total_paid: total('total_paid'),
        total_provision: total('total_provision'),
      },
      items: days,
    };
  }

  /** Nobody orders without a visit. */
  private visitsOn(day: string): number {
    const orders = this.all.filter(({ date }) => dayOf(date) === day).length;
    const first = this.all.at(-1);
    const isDemoDay = this.state.demoReferrals > 0 && first && day >= dayOf(first.date);
    const shown = isDemoDay ? orders * 3 + (chance(Number(day.replaceAll('-', ''))) % 9) : 0;
    return Math.max(shown + (this.state.visits[day] ?? 0), orders);
  }
}

/** The same whole number for the same seed. */
const chance = (seed: number) => Math.floor(Math.abs(Math.sin(seed) * 10_000));

const buyers = [
  'Katarzyna M.', 'Tomasz B.', 'Magdalena S.', 'Paweł K.', 'Joanna W.', 'Michał Z.', 'Ewelina R.',
  'Grzegorz P.', 'Natalia D.', 'Karolina J.', 'Łukasz G.', 'Agnieszka T.', 'Bartosz N.', 'Monika C.',
  'Sylwia Ł.', 'Dawid H.', 'Patrycja O.', 'Rafał F.', 'Justyna Ś.', 'Kamil Ż.', 'Beata U.',
]; // prettier-ignore
const prices = [119, 279, 499, 279, 99, 899, 279, 399, 219, 499, 699, 89];

const DAYS_BETWEEN = 6;
const LEAST_PAYOUT = 100;

/** What a partner of long standing has earned, with a payout at the beginning of most months. */
export function demoPartner(clock: Clock, count: number, bankNumber: string): PartnerState {
  const referrals = Array.from({ length: count }, (_, index): Referral => {
    // The latest two are of today, one of them on its way to the bank.
    const daysAgo = index < 2 ? 0 : (index - 1) * DAYS_BETWEEN - (chance(index) % DAYS_BETWEEN);
    const at = clock.now();
    at.setDate(at.getDate() - daysAgo);
    if (daysAgo > 0) at.setHours(8 + (chance(index + 0.3) % 13), chance(index + 0.6) % 60, 12);
    else at.setTime(Math.max(at.getTime() - (20 + index * 70) * 60_000, startOfDay(at)));
    return {
      order: 251_200 - index * 87,
      date: format(at, 'yyyy-MM-dd HH:mm:ss'),
      name: buyers[(index * 5) % buyers.length]!,
      price: prices[(index * 7) % prices.length]!,
      status: index === 0 ? 'unpaid' : index % 11 === 5 ? 'cancelled' : 'paid',
    };
  });

  const payouts: Payout[] = [];
  const now = clock.now();
  for (let monthsAgo = 14; monthsAgo >= 0; monthsAgo -= 1) {
    const payday = new Date(now.getFullYear(), now.getMonth() - monthsAgo, 5, 11, 42, 7);
    if (payday > now) continue;
    const monthStart = format(payday, 'yyyy-MM-01');
    const earned = earnedOn(referrals.filter(({ date }) => date < monthStart));
    const amount = sum([earned, ...payouts.map((payout) => -payout.amount)]);
    if (amount < LEAST_PAYOUT) continue;
    payouts.unshift({
      title: `Prowizja z programu partnerskiego ${format(payday, 'MM/yyyy')}`,
      amount,
      date: format(payday, 'yyyy-MM-dd HH:mm:ss'),
      bank_number: bankNumber,
    });
  }
  return { referrals, payouts, visits: {}, demoReferrals: count };
}

const startOfDay = (date: Date) => new Date(date).setHours(0, 0, 0, 0);
