/*
 * Connects the shop to the service: it keeps each account's orders and answers the calls that show
 * prices, create, list, pay and cancel them. An order starts unpaid, and from there it is paid,
 * cancelled, or expires after 14 days. Expiry has no timer: ordersOf marks late orders whenever
 * they are read, so handlers go through it before they look at a status. Payment and questionnaire
 * are registered with callbacks that move the order and the plan on. A referrer is told when an
 * order is created, paid or cancelled.
 */
import * as v from 'valibot';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { planOf } from '../../core/planOf';
import { findReferrer } from '../partnerProgram/findReferrer';
import { nextOrderId, orderStatus, pastOrders, tellOrder, unpaidOrder } from './Order';
import type { DemoOrders, Order, OrdersState } from './Order';
import { acceptOrder, beginDuePlan, planPaidOrder } from './planOfOrder';
import { findOffer, packagesFor, priceOn, promotionAt, type PlanPackage } from './priceList';
import { registerPayment } from './registerPayment';
import { registerQuestionnaire } from './registerQuestionnaire';
import { serveFiles } from './serveFiles';

/**
 * Serves for partner and promo alike; a field left out becomes null.
 */
const nick = v.optional(v.nullable(v.pipe(v.string(), v.maxLength(64))), null);

/**
 * Names are trimmed before their length is checked, so spaces do not count. com_tn is checked only
 * as a string here, and findOffer decides later whether it is on the list. An attachment is empty
 * or an image as a data URL.
 */
const NewOrder = v.object({
  plan_type: v.picklist(
    ['lose_weight', 'build_muscle', 'build_mass', 'gain_strength'],
    'Wybierz, co chcesz osiągnąć.',
  ),
  name: v.pipe(v.string(), v.trim(), v.minLength(3, 'Podaj swoje imię.'), v.maxLength(32)),
  surname: v.pipe(v.string(), v.trim(), v.minLength(2, 'Podaj swoje nazwisko.'), v.maxLength(60)),
  phone: v.pipe(v.string(), v.regex(/^[+0-9]{9,20}$/, 'Proszę podać poprawny numer telefonu.')),
  partner: nick,
  promo: nick,
  birthday: v.pipe(v.string(), v.isoDate('Proszę podać datę urodzenia.')),
  marketing: v.optional(v.nullable(v.boolean()), null),
  com_tn: v.string(),
  attachment: v.union([v.literal(''), v.pipe(v.string(), v.startsWith('data:image/'))]),
});

const PAGE = 10;
const DAYS_TO_PAY = 14;
const ADULT = 18;

/** The shop: price list, orders with their payment and questionnaire, and who earns by them. */
export function registerOrders(service: DemoService): void {
  const { api, clock } = service;
  // The starting orders come from the years asked for or, without them, from the plan the account
  // already has.
  const stateOf = service.keep('orders', (account): OrdersState => {
    const { demoYears, isUnpaid } = (account.startingState.orders ?? {}) as DemoOrders;
    const past = demoYears
      ? pastOrders(clock, demoYears, 249_870 + account.id)
      : orderOfPlan(account);
    // Yesterday's order goes in front, because the list is kept newest first.
    return { orders: [...(isUnpaid ? [unpaidOrder(clock)] : []), ...past], questionnaire: null };
  });
  serveFiles(service);

  /** A plan that an account begins with was ordered once. */
  function orderOfPlan({ id, user }: Account): Order[] {
    const plan = planOf(user);
    if (!plan) return [];
    return [
      {
        id: 248_000 + id,
        status: plan.shouldQuestionnaire ? orderStatus.waitsForQuestionnaire : orderStatus.accepted,
        created_date: `${plan.order.Plan.plan_start} 09:24:00`,
        package: plan.order.Plan.plan_package as PlanPackage,
        months: 3,
        extraDays: 0,
        price: priceOn(plan.order.Plan.plan_start, plan.order.Plan.plan_package as PlanPackage, 3),
        partner: '',
      },
    ];
  }

  function ordersOf(account: Account): Order[] {
    const { orders } = stateOf(account);
    // Timestamps are year-first text and compare in order of time. On 25 January at 10:00 the
    // limit is 11 January at 10:00, so an order of 5 January expires, while one exactly 14 days
    // old can still be paid.
    const latestToPay = clock.timestamp(-DAYS_TO_PAY);
    for (const order of orders) {
      if (order.status === orderStatus.unpaid && order.created_date < latestToPay) {
        order.status = orderStatus.expired;
      }
    }
    // This is the kept array itself, not a copy: creating an order relies on that when it adds to
    // it.
    return orders;
  }

  // Looks only among the account's own orders, so somebody else's number is answered as not found.
  const orderOf = (account: Account, id: string): Order =>
    ordersOf(account).find((order) => String(order.id) === id) ??
    fail(errorCodes.notFound, 'Nie ma takiego zamówienia.');

  /** What the referrer sees of it. */
  function tellReferrer(account: Account, order: Order): void {
    // The referrer gets a shortened name: Julia Testowa becomes "Julia T.", and without a surname
    // the first name stands alone.
    const { name, surname } = account.user.personal;
    findReferrer(service, order.partner, account)?.referrals.noteOrder({
      order: order.id,
      date: order.created_date,
      name: [name, surname && `${surname[0]}.`].filter(Boolean).join(' '),
      price: order.price,
      status:
        order.status === orderStatus.unpaid
          ? 'unpaid'
          : order.status === orderStatus.cancelled
            ? 'cancelled'
            : 'paid',
    });
  }

  service.shareInUser((user, account) => {
    // A due plan begins when the user is shared, not at a set time. beginDuePlan changes the
    // account's user, so the user passed in here needs the new services too; the clone keeps the
    // two from sharing objects.
    const hasBegun = beginDuePlan(account, stateOf(account).orders, clock);
    if (hasBegun) user.services = structuredClone(account.user.services);
  });

  api.post('/plan/order/price/packages', async (call) => {
    const { partner, promo } = await call.read(v.object({ partner: nick, promo: nick }));
    const orders = ordersOf(call.account);
    // Expired comes before unpaid, and either one hides the offers until it is dealt with.
    const expired = orders.find(({ status }) => status === orderStatus.expired);
    if (expired) return { status: 'cancellation_requirement', Order: tellOrder(expired) };
    const unpaid = orders.find(({ status }) => status === orderStatus.unpaid);
    if (unpaid) return { status: 'pending_payment', Order: tellOrder(unpaid) };

    const referrer = findReferrer(service, partner ?? '', call.account);
    // Noted only here, after the checks above: a buyer with an open order does not count as a
    // visit.
    referrer?.referrals.noteVisit();
    const promotion = promotionAt(clock, promo);
    return {
      status: 'free_to_order',
      items: packagesFor(promotion?.discount, Boolean(referrer)),
      partner: referrer?.nick ?? null,
      promo: promotion,
    };
  });

  api.post('/plan/order/partner/check', async (call) => {
    const { partner } = await call.read(v.object({ partner: nick, campagin: nick }));
    const referrer = findReferrer(service, partner ?? '', call.account);
    if (!referrer) return fail(errorCodes.refused, { partner: ['Nie ma takiego partnera.'] });
    // Only the days matter here, so no discount is given. The result maps months to days: 1 to 7,
    // 3 to 21, 6 to 30 and 12 to 90.
    const days = packagesFor(undefined, true).map(({ duration, extraDays }) => [
      duration,
      extraDays,
    ]);
    return {
      partner: referrer.nick,
      extra_days: { on: true, duration_to_days: Object.fromEntries(days) },
    };
  });

  api.post('/plan/order/create', async (call) => {
    const { account } = call;
    const sent = await call.read(NewOrder);
    const orders = ordersOf(account);
    // These are the unpaid and the expired status; an expired order has to be cancelled first.
    if (orders.some(({ status }) => [201, 207].includes(status))) {
      return fail(errorCodes.refused, 'Na Twoim koncie znajduje się nieopłacone zamówienie.');
    }
    // With a time but no zone the date is read as local midnight, like the clock's; a bare date
    // would be read as UTC. From the 18th birthday on no consent is needed.
    const cameOfAge = new Date(`${sent.birthday}T00:00`);
    cameOfAge.setFullYear(cameOfAge.getFullYear() + ADULT);
    if (cameOfAge > clock.now() && !sent.attachment) {
      return fail(errorCodes.invalidFields, { attachment: 'Proszę dołączyć zgodę rodzicielską.' });
    }
    // A season's discount is not given by itself: the order must name the promotion. The key must
    // match exactly, so one that has ended is refused instead of quietly charging the full price.
    const promotion = sent.promo ? promotionAt(clock, sent.promo) : null;
    if (sent.promo && promotion?.key !== sent.promo) {
      return fail(errorCodes.refused, 'Ta promocja już się zakończyła. Wybierz pakiet ponownie.');
    }
    const offer = findOffer(sent.com_tn, promotion?.discount);
    if (!offer) return fail(errorCodes.invalidFields, { com_tn: 'Nie ma takiego pakietu.' });
    // An unknown partner does not stop the order; it just brings no extra days.
    const referrer = findReferrer(service, sent.partner ?? '', account);

    const { user } = account;
    // The profile is changed only after every check has passed, so a refused order leaves it as it
    // was.
    Object.assign(user.personal, { name: sent.name, surname: sent.surname, phone: sent.phone });
    user.birthday = sent.birthday;
    user.profile.user_goal = sent.plan_type;
    // Consent is only ever switched on here; false or null leaves earlier settings alone.
    if (sent.marketing) user.marketingEmail = user.marketingPhone = true;

    const order: Order = {
      id: nextOrderId(),
      status: orderStatus.unpaid,
      created_date: clock.timestamp(),
      package: offer.package,
      months: offer.months,
      extraDays: referrer ? offer.referralDays : 0,
      price: offer.price,
      partner: referrer?.nick ?? '',
      sent,
    };
    orders.unshift(order);
    tellReferrer(account, order);
    return { Order: tellOrder(order) };
  });

  api.get('/plan/orders/list/:page?', (call) => {
    const orders = ordersOf(call.account);
    // A missing page, text or zero gives page 1. With 25 orders page 3 holds the last five, and a
    // page beyond that is empty.
    const page = Math.max(1, Number(call.param('page')) || 1);
    return {
      orders: orders.slice((page - 1) * PAGE, page * PAGE).map(tellOrder),
      page,
      total_pages: Math.max(1, Math.ceil(orders.length / PAGE)),
    };
  });

  const paymentAddress = registerPayment(service, {
    ordersOf,
    pay: (account, order) => {
      // The status must be stored before the referrer is told, since tellReferrer reads it from
      // the order.
      order.status = planPaidOrder(account, order, clock);
      tellReferrer(account, order);
    },
  });

  api.get('/plan/order/:id/status', (call) => {
    const order = orderOf(call.account, call.param('id'));
    const { id, status, price } = order;
    // Ways to pay are given only while the order is unpaid. The payment address is built on the
    // address of this request, so it leads back to the same host.
    return {
      Order: tellOrder(order),
      Payments:
        status === orderStatus.unpaid
          ? {
              payu: { url: paymentAddress(call.account, order, call.request.url), mode: 'single' },
              bank: {
                bank_type: 'Bank Rzemiosła S.A., rachunek w PLN',
                bank_number: '65 9999 0001 0000 2513 0042 0017',
                address_1: 'Kvoran sp. z o.o. sp. k.',
                address_2: 'ul. Lipowa 1, 60-101 Poznań',
                swift: 'RZEMPLPW',
                title: `Zamówienie ${id}`,
                price: String(price),
              },
            }
          : {},
    };
  });

  api.delete('/plan/order/:id', (call) => {
    const order = orderOf(call.account, call.param('id'));
    // Cancelling twice succeeds quietly and does not tell the referrer again.
    if (order.status === orderStatus.cancelled) return;
    if (order.status !== orderStatus.unpaid && order.status !== orderStatus.expired) {
      return fail(errorCodes.refused, 'Tego zamówienia nie można już anulować.');
    }
    order.status = orderStatus.cancelled;
    tellReferrer(call.account, order);
  });

  registerQuestionnaire(service, stateOf, (account) => {
    // Orders paid as an extension have another status and are passed over.
    for (const order of ordersOf(account)) {
      if (order.status === orderStatus.waitsForQuestionnaire) acceptOrder(account, order, clock);
    }
  });
}
