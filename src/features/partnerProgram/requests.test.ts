/*
 * Feeds the partner program's requests sparse or oddly typed answers and checks the full shape
 * that comes back. A row holds the path, the request, what is sent and what is expected.
 */
import { answer } from '@/testing/answerRequests';
import { getDashboardAPI, getOrdersAPI, getPaycheckHistoryAPI, getReportsAPI } from './requests';

const range = { from: '2027-01-01', to: '2027-01-02' };
const getReport = () => getReportsAPI(range.from, range.to);
const noReport = {
  ...range,
  shortened: false,
  total: { views_count: 0, order_count: 0 },
  items: [],
};

// In the last row the day without a date is dropped, `'7'` becomes 7, and an empty or missing
// count becomes 0.
test.each([
  ['/partner/dashboard', getDashboardAPI, { items: {}, today: null }, { items: [] }],
  ['/partner/referral/orders/1', getOrdersAPI, { more: '1' }, { items: [], hasMore: true }],
  ['/partner/paycheck/history', getPaycheckHistoryAPI, { items: '' }, []],
  ['/partner/reports', getReport, { report: [] }, noReport],
  [
    '/partner/reports',
    getReport,
    {
      shortened: 1,
      report: { total: { views_count: '7' }, items: [{}, { date: range.to, order_count: '' }] },
    },
    {
      ...noReport,
      shortened: true,
      total: { views_count: 7, order_count: 0 },
      items: [{ date: range.to, views_count: 0, order_count: 0 }],
    },
  ],
])('%s is made whole', async (path, request: () => Promise<unknown>, sent, expected) => {
  answer(path, sent);
  expect(await request()).toEqual(expected);
});
