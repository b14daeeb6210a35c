/*
 * Feeds the requests with badly shaped answers and checks what reaches the screens: missing or
 * mistyped values become empty ones, numbers sent as text become numbers, and useless records drop
 * out. The last test does the same for a price list without any request.
 */
import { answer } from '@/testing/answerRequests';
import { transformPackages } from './transformPackages';
import { getOrderQuestionnairePreviewAPI, getOrdersAPI, getPlanPackagesAPI } from './requests';

const PACKAGES = 'plan/order/price/packages';
const LIST = '/plan/orders/list/1';
/**
 * Empty objects stand here where texts belong.
 */
const sentOrder = {
  id: 5,
  status: '201',
  desc: 'Plan - Dieta',
  status_desc: {},
  Plan: { partner: {} },
};
/**
 * The same order once read: the objects and the missing date become "", while the status stays
 * text, which is why it is compared through `statusOf`.
 */
const order = { ...sentOrder, created_date: '', status_desc: '', Plan: { partner: '' } };
const offer = { title: 'Dieta', com_tn: 'diet_3' };

// A page count that is missing or empty becomes 1. Of the three records in the last case only one
// stays: `null` and the one without an id are dropped.
test.each([
  [{}, { orders: [], total_pages: 1 }],
  [
    { orders: {}, total_pages: '' },
    { orders: [], total_pages: 1 },
  ],
  [
    { orders: [null, { desc: 'x' }, sentOrder], total_pages: '12' },
    { orders: [order], total_pages: 12 },
  ],
])('orders sent as %j', async (sent, expected) => {
  answer(LIST, sent);
  expect(await getOrdersAPI(1)).toEqual(expected);
});

// An empty list in place of a record means that there is none. An empty nick becomes `null`, yet
// inside an order it stays "". `toEqual` overlooks keys that are undefined, so the empty expiry
// may be left out of the expected promo.
test.each([
  [{}, { Order: null, partner: null, promo: null }],
  [
    { Order: [], partner: '', promo: [] },
    { Order: null, partner: null, promo: null },
  ],
  [
    {
      Order: sentOrder,
      partner: 'ania',
      promo: { key: 'wiosna', discount: '10', expireTimeInSec: '' },
    },
    { Order: order, partner: 'ania', promo: { key: 'wiosna', discount: 10 } },
  ],
])('what the user may buy, sent as %j', async (sent, expected) => {
  answer(PACKAGES, sent);
  expect(await getPlanPackagesAPI()).toEqual(expected);
});

test('a questionnaire without an address', async () => {
  answer('plan/questionnaire/preview/access', { webview_uri: {}, status: {} });
  expect(await getOrderQuestionnairePreviewAPI()).toEqual({ webview_uri: '', status: '' });
});

// The offer without `com_tn` goes, but a group left with no packages stays. Each remaining offer
// gets its group's length and free days as numbers: "3" and "21" become 3 and 21.
test('a price list leaves out alone what nobody could order', () => {
  const groups = [
    null,
    { period: '1 miesiąc', duration: '1', packages: {} },
    { period: '3 miesiące', duration: '3', extraDays: '21', packages: [{ title: 'Nic' }, offer] },
  ];
  expect(transformPackages(groups as never)).toEqual([
    { period: '1 miesiąc', duration: 1, packages: [] },
    {
      period: '3 miesiące',
      duration: 3,
      extraDays: 21,
      packages: [{ ...offer, duration: 3, extraDays: 21 }],
    },
  ]);
});
