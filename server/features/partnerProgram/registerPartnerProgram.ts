/*
 * Lets an account join the partner program and then serves its earnings, orders, payouts and daily
 * reports. Joining sets `partner_active` on the user, and the other routes go through `partnerOf`,
 * which refuses accounts without it. The figures come from a `Referrals` built anew for each call
 * over the account's kept state, so nothing is cached between calls.
 */
import { format } from 'date-fns';
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import {
  commissionOn,
  demoPartner,
  Referrals,
  type PartnerState,
  type Referral,
} from './Referrals';

/**
 * Trimming comes before the check for emptiness, so a field of spaces is refused too.
 */
const text = v.pipe(v.string(), v.trim(), v.nonEmpty('To pole jest wymagane.'), v.maxLength(100));

/**
 * `company` is true for the boolean alone; any string, even "true", becomes false.
 */
const PayoutData = v.object({
  name: text,
  surname: text,
  phone: v.pipe(v.string(), v.regex(/^[+0-9 ]{9,20}$/, 'Proszę podać poprawny numer telefonu.')),
  address_street: text,
  address_city: text,
  address_region: text,
  address_postalcode: text,
  bank_number: v.pipe(v.string(), v.regex(/^[a-z0-9 ]{8,64}$/i, 'Numer konta jest nieprawidłowy.')),
  company: v.pipe(
    v.union([v.boolean(), v.string()]),
    v.transform((value) => value === true),
  ),
  company_name: v.string(),
  company_taxid: v.string(),
});

const Range = v.object({
  from: v.pipe(v.string(), v.isoDate()),
  to: v.pipe(v.string(), v.isoDate()),
});

const PAGE = 20;
const LATEST = 5;
/**
 * Both ends of a report's range count towards this.
 */
const MOST_DAYS = 100;

/** By status: the app's class of it and the words. */
const statuses = {
  unpaid: { type: 0, status_des: 'Oczekuje na płatność' },
  paid: { type: 1, status_des: 'Opłacone' },
  cancelled: { type: 2, status_des: 'Anulowane' },
};

/**
 * The amount is the partner's commission, not what the buyer paid: 119 zł gives 119 / 1.23 × 0.25
 * = 24.19.
 */
const tellReferral = ({ name, date, price, status }: Referral) => ({
  name,
  date,
  amount: commissionOn(price),
  ...statuses[status],
});

/** People who earn by their links. */
export function registerPartnerProgram(service: DemoService): void {
  const { api, clock } = service;
  // Only `demoReferrals` is read from the starting state, the rest is generated from it. With 0
  // there are no orders and no payouts.
  const stateOf = service.keep('partner', ({ startingState, user }): PartnerState => {
    const { demoReferrals = 0 } = (startingState.partner ?? {}) as Partial<PartnerState>;
    return demoPartner(clock, demoReferrals, user.personal.bank_number);
  });
  const referralsOf = (account: Account) => new Referrals(stateOf(account), clock);
  // Callers use the result without checking it, and some call this just as a guard, so `fail` must
  // not return.
  const partnerOf = ({ account }: { account: Account }) =>
    account.user.partner_active === 1
      ? referralsOf(account)
      : fail(errorCodes.refused, 'Najpierw dołącz do programu partnerskiego.');

  service.shareInUser((user, account) => {
    if (user.partner_active === 1) user.partnerTotalBalance = referralsOf(account).balance;
  });

  api.post('/partner/register', async (call) => {
    const data = await call.read(PayoutData);
    const { user } = call.account;
    if (user.partner_active === 1) {
      return fail(errorCodes.refused, 'To konto należy już do programu partnerskiego.');
    }
    Object.assign(user.personal, data);
    user.partner_active = 1;
    // A link name the user already has is kept, so links shared under it still lead here.
    user.partner_tracking_cookie ||= user.user_display;
  });

  api.post('/partner/settings', async (call) => {
    partnerOf(call);
    Object.assign(call.account.user.personal, await call.read(PayoutData));
  });

  api.get('/partner/dashboard', (call) => {
    const referrals = partnerOf(call);
    return {
      today: referrals.earnedToday,
      totalBalance: referrals.balance,
      items: referrals.all.slice(0, LATEST).map(tellReferral),
    };
  });

  api.get('/partner/referral/orders/:page', (call) => {
    const { all } = partnerOf(call);
    // Anything that isn't a number, and anything below 1, means the first page.
    const page = Math.max(1, Number(call.param('page')) || 1);
    // With 45 orders page 2 holds those at 20 to 39 and `more` is true, as 45 > 40; page 3 holds
    // the last five.
    return {
      page,
      more: all.length > page * PAGE,
      items: all.slice((page - 1) * PAGE, page * PAGE).map(tellReferral),
    };
  });

  api.get('/partner/paycheck/history', (call) => {
    partnerOf(call);
    return { items: stateOf(call.account).payouts };
  });

  api.post('/partner/reports', async (call) => {
    const referrals = partnerOf(call);
    const { from, to } = await call.read(Range);
    // ISO dates sort as text in calendar order, so comparing the strings is enough.
    if (from > to) return fail(errorCodes.invalidFields, 'Błędny zakres dat.');
    // With a time the text is read as local, as `format` prints it; a bare date would be read as
    // UTC and could land on the day before.
    const last = new Date(`${to}T12:00`);
    // The + 1 counts the last day itself: a range ending on 10 April of a common year starts no
    // earlier than 1 January.
    last.setDate(last.getDate() - MOST_DAYS + 1);
    const earliest = format(last, 'yyyy-MM-dd');
    const shortened = from < earliest;
    const served = shortened ? earliest : from;
    // `from` is the first day really reported, which is later than the one asked for when
    // `shortened` is true.
    return { from: served, to, shortened, report: referrals.report(served, to) };
  });
}
