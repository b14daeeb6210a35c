/*
 * Runs the shop and the partner program from outside, over HTTP, against one demo service started
 * for all the tests here. Time comes from the service's own clock: each test sets it first and
 * moves it on to let plans begin or deadlines pass. Accounts are made anew in every test, so
 * orders of one do not block another, although the clock also jumps back between them. What a
 * buyer does is then checked from several sides: the order, the plan in the user's state and the
 * partner's figures.
 */
import { planOf } from '../../core/planOf';
import { type RunningDemoService, startDemoService } from '../../listen';
import { apiOf } from '../../testing/apiOf';

let service: RunningDemoService;
beforeAll(async () => {
  service = await startDemoService({ control: true });
});
afterAll(() => service.close());

/**
 * Born in 1990, so the empty attachment is accepted. The package all_12 costs 899 without a
 * promotion, and the expected prices below follow from it.
 */
const ORDER = {
  plan_type: 'lose_weight',
  name: 'Julia',
  surname: 'Testowa',
  phone: '601234567',
  partner: null as string | null,
  promo: null as string | null,
  birthday: '1990-05-01',
  marketing: true,
  com_tn: 'all_12',
  attachment: '',
};

const person = async (description = {}) => {
  const { token, login } = await service.control.account(description);
  const api = apiOf(service.url, token);
  return {
    login,
    // Gives the body alone, so a refused call shows up as errno or error in it.
    api: async (call: string, body?: unknown) => (await api(call, body)).body,
    plan: async () => planOf((await service.control.state(login)).user),
  };
};
const packages = 'POST /plan/order/price/packages';

test('an order by a link is paid, asked about and begins, and its commission agrees everywhere', async () => {
  await service.control.setClock('2027-05-10T10:00:00');
  const partner = await person({
    user: { partner_active: 1, partner_tracking_cookie: 'julka' },
    login: 'julka',
  });
  const buyer = await person();
  const offers = await buyer.api(packages, { partner: 'JULKA', promo: null });
  expect(offers).toMatchObject({ status: 'free_to_order', partner: 'julka', promo: null });
  expect(offers.items[3]).toMatchObject({ duration: 12, extraDays: 90 });

  // The partner is sent again: the visit noted by the price list does not tie the order to
  // anybody.
  const { Order } = await buyer.api('POST /plan/order/create', { ...ORDER, partner: 'julka' });
  expect(await buyer.api(packages, {})).toEqual({
    status: 'pending_payment',
    Order: expect.objectContaining({ id: Order.id, status: 201, price: '899' }),
  });
  // A second order is refused while the first is unpaid.
  expect((await buyer.api('POST /plan/order/create', ORDER)).errno).toBe(403);

  const { Payments } = await buyer.api(`GET /plan/order/${Order.id}/status`);
  // The second press must not pay again. It ends on the same page of thanks, because fetch follows
  // the redirect after the POST.
  for (const press of [1, 2]) {
    const page = await fetch(Payments.payu.url, { method: 'POST' });
    expect([press, await page.text()]).toEqual([press, expect.stringContaining('Dziękujemy!')]);
  }
  expect((await buyer.api(`GET /plan/order/${Order.id}/status`)).Order.status).toBe(105);
  expect(await buyer.plan()).toMatchObject({ shouldQuestionnaire: true });

  const { webview_uri } = await buyer.api('GET /plan/questionnaire/access');
  let address: string = webview_uri;
  // One step for each of the three pages of questions; the address reached after a POST is the
  // next page to send.
  for (let step = 0; step < 3; step += 1) {
    address = (await fetch(address, { method: 'POST', body: new URLSearchParams('meals=x') })).url;
  }
  expect(address).toMatch(/koniec$/);
  expect(await buyer.plan()).toMatchObject({
    shouldQuestionnaire: false,
    packages: { diet: { active: true, running: false } },
  });

  const today = { from: '2027-05-10', to: '2027-05-10' };
  const { report } = await partner.api('POST /partner/reports', today);
  const dashboard = await partner.api('GET /partner/dashboard');
  // One view, although the price list was asked for twice: the second call carried no partner and
  // met the unpaid order.
  expect(report.total).toEqual({
    views_count: 1,
    order_count: 1,
    total_price: 899,
    total_paid: 899,
    total_provision: 182.72,
  });
  expect(dashboard).toMatchObject({ today: 182.72, totalBalance: 182.72 });
  expect(dashboard.items).toMatchObject([{ name: 'Julia T.', amount: 182.72, type: 1 }]);

  // Answered on 10 May, the plan starts three days later, on the 13th, so on the 14th it has to be
  // running.
  await service.control.setClock('2027-05-14T10:00:00');
  expect(await buyer.plan()).toMatchObject({ packages: { diet: { running: true } } });
  expect((await buyer.api('GET /plan/diet/extended')).diet).not.toEqual([]);
});

test('promotions lower the price while they run, and unpaid orders run out', async () => {
  await service.control.setClock('2027-01-05T10:00:00');
  const { api } = await person();
  const { promo, items } = await api(packages, {});
  expect(promo).toMatchObject({ key: 'noworoczny-start', discount: 20 });
  // 119 less 20% is 95.2, rounded to 95.
  expect(items[0].packages[0]).toMatchObject({ oldPrice: 119, currentPrice: 95 });
  expect((await api(packages, { promo: 'metamorfoza' })).promo.discount).toBe(25);

  const { Order } = await api('POST /plan/order/create', { ...ORDER, promo: promo.key });
  // 899 less 20% is 719.2, told as the text 719.
  expect(Order.price).toBe('719');
  const { Payments } = await api(`GET /plan/order/${Order.id}/status`);
  // Twenty days after the order, past the 14 days to pay and past the season's last day, 20
  // January.
  await service.control.setClock('2027-01-25T10:00:00');
  expect(await (await fetch(Payments.payu.url, { method: 'POST' })).text()).toContain(
    'Minął termin',
  );
  expect((await api(packages, {})).status).toBe('cancellation_requirement');
  await api(`DELETE /plan/order/${Order.id}`);
  expect((await api(packages, {})).promo).toBeNull();
  // The season's key was valid when the first order was made, but is refused now. Nothing is
  // stored by this call, so the next one gets as far as the check of age.
  expect((await api('POST /plan/order/create', { ...ORDER, promo: promo.key })).errno).toBe(403);
  // Born on 1 February 2010, the buyer turns 18 only in 2028 and needs a consent.
  expect(
    (await api('POST /plan/order/create', { ...ORDER, birthday: '2010-02-01' })).error,
  ).toHaveProperty('attachment');
});

test('what a partner of long standing has earned adds up, page by page and day by day', async () => {
  await service.control.setClock('2027-03-15T12:00:00');
  const { api, login } = await person({
    user: { partner_active: 1 },
    state: { partner: { demoReferrals: 60 } },
  });
  const pages = await Promise.all([1, 2, 3].map((n) => api(`GET /partner/referral/orders/${n}`)));
  const all = pages.flatMap(({ items }) => items);
  expect([all.length, pages.map(({ more }) => more)]).toEqual([60, [true, true, false]]);
  // Adds in whole hundredths, since sums of decimal fractions would drift and fail an exact
  // comparison.
  const sum = (records: { amount: number }[]) =>
    records.reduce((total, { amount }) => total + Math.round(amount * 100), 0);
  const payouts = (await api('GET /partner/paycheck/history')).items;
  const { totalBalance, today } = await api('GET /partner/dashboard');
  const earned = sum(all.filter(({ type }) => type === 1)) - sum(payouts);
  expect(Math.round(totalBalance * 100)).toBe(earned);
  expect((await service.control.state(login)).user.partnerTotalBalance).toBe(totalBalance);
  expect(today).toBeGreaterThan(0);

  const range = { from: '2026-03-01', to: '2027-03-15' };
  const answer = await api('POST /partner/reports', range);
  expect(answer).toMatchObject({ shortened: true, from: '2026-12-06', to: '2027-03-15' });
  // 6 December to 15 March, both included: 26 + 31 + 28 + 15 = 100 days.
  expect(answer.report.items).toHaveLength(100);
});
