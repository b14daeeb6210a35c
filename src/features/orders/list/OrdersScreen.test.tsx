/*
 * Runs the whole orders screen against prepared answers and checks what a user would see and which
 * requests went out. Answers are set by address and can be replaced in the middle of a test, which
 * is how the service changes its mind between two looks. The cases cover failed loading, paging,
 * refused cancellation, a look on the next day, and a cancellation that outlives its list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/core/store/store';
import { authDefaults, setAuthState } from '@/features/account/store';
import { showAlert } from '@/platform/showAlert';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { lookAgainOn, stayOn } from '@/testing/lookAgainOn';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import OrdersScreen from './OrdersScreen';

// No dialog appears in these tests. They read the recorded call instead and press a button by
// calling its onPress.
jest.mock('@/platform/showAlert');

const page = (number: number) => `plan/orders/list/${number}`;
/**
 * The description has three parts, so order 1 is titled "Plan 1". The last argument overrides any
 * field.
 */
const order = (id: number, status: number, more: object = {}) => ({
  id,
  status,
  status_desc: `Stan ${status}`,
  price: '99',
  desc: `Zamówienie - Plan ${id} - sklep`,
  created_date: '2026-03-05 10:00:00',
  ...more,
});
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle(20);
};
// Without this, lastCall and the check that nothing was shown would also see the alerts of earlier
// tests.
beforeEach(() => jest.mocked(showAlert).mockClear());
const NONE = 'Nie masz jeszcze żadnych zamówień';

test('orders that could not be read are not said to be none', async () => {
  store.dispatch(setAuthState(authDefaults));
  loseConnection(page(1));
  openScreens({ OrdersBrowse: OrdersScreen });
  await settle(20);
  // A failed first page must leave the list unknown. Only the later answer, which came without
  // orders, may be read as none.
  expect(screen.queryByText(NONE)).toBeNull();
  answer(page(1), { page: 1, total_pages: 1 });
  await press('Spróbuj ponownie');
  expect(screen.getByText(NONE)).toBeTruthy();
});

test('each order says what it is and offers what its status allows', async () => {
  // By the buttons expected below, 201 waits for payment and 105 for its questionnaire, while 207
  // and 7 offer nothing.
  const orders = [
    order(1, 201, { Plan: { partner: 'ania' } }),
    order(2, 105, { desc: 'Plan bez kresek' }),
    order(3, 207),
    order(4, 7),
  ];
  // Page 1 of 2 leaves more to load, and order 4 comes again on page 2, as happens when the list
  // shifts between two requests.
  answer(page(1), { orders, page: 1, total_pages: 2 });
  answer(page(2), { orders: [order(4, 7), order(5, -1)], page: 2, total_pages: 2 });
  openScreens({ OrdersBrowse: OrdersScreen });
  await settle(20);
  for (const text of ['Plan 1', 'Plan bez kresek', 'Stan 207']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getAllByText('05 marca 2026')).toHaveLength(4);
  expect(screen.getByText(/^poleca - /)).toBeTruthy();
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Opłać zamówienie',
    'Zrezygnuj',
    'Uzupełnij ankietę',
    'Zamów plan',
  ]);

  // Orders 1, 3, 4 and 5 match the pattern below: order 2 has a title of its own, and the repeated
  // order 4 must show once.
  fireEvent(screen.getByTestId('orders'), 'endReached');
  await settle(20);
  expect(screen.getAllByText(/^Plan \d$/)).toHaveLength(4); // the fourth came with both pages

  // The service refuses: the order stays, and the list isn't asked for.
  answer('plan/order/1', { errno: 403, error: 'Za późno.' });
  const asked = requestsTo(page(1)).length;
  // The refusal is tried twice: with a status that still says unpaid, and with one that can't be
  // read. Both times the user has to see the refusal's own text, not the failure of the second
  // request.
  for (const told of [{ Order: { status: 201 } }, { errno: 500, error: 'Awaria.' }]) {
    answer('plan/order/1/status', told);
    await press('Zrezygnuj');
    // The second button of the question is the one that confirms.
    await act(async () => jest.mocked(showAlert).mock.lastCall![2]![1]!.onPress!());
    await settle(20);
    expect(showAlert).toHaveBeenLastCalledWith('', 'Za późno.');
  }
  expect(requestsTo(page(1))).toHaveLength(asked);
});

test('by the next morning another phone has cancelled an order, and nobody is told of a lost answer', async () => {
  stayOn('2026-12-31');
  answer(page(1), { orders: [order(1, 201)] });
  openScreens({ OrdersBrowse: OrdersScreen });
  await settle(20);
  const asked = requestsTo(page(1)).length;
  // The first look of the new day fails, and the orders already shown have to stay.
  loseConnection(page(1));
  await lookAgainOn('2027-01-01');
  expect(screen.getByRole('button', { name: 'Opłać zamówienie' })).toBeTruthy();
  answer(page(1), { orders: [order(1, -1)] });
  await lookAgainOn('2027-01-01');
  expect(screen.queryByRole('button', { name: 'Opłać zamówienie' })).toBeNull();
  await lookAgainOn('2027-01-01');
  // Two more requests: the lost one and the one that brought the cancellation. The third look on
  // the same day asks for nothing.
  expect(requestsTo(page(1))).toHaveLength(asked + 2);
  expect(showAlert).not.toHaveBeenCalled();
});

test('an order given up by somebody who has left the list shows so in the list opened since', async () => {
  answer(page(1), { orders: [order(1, 201)] });
  const list = openScreens({ OrdersBrowse: OrdersScreen });
  await settle(20);
  answer('plan/order/1', {});
  // Keeps the cancellation unanswered while the first list closes and the second one loads the
  // order as still unpaid.
  const release = holdAnswers('plan/order/1');
  await press('Zrezygnuj');
  await act(async () => jest.mocked(showAlert).mock.lastCall![2]![1]!.onPress!());
  list.unmount();
  openScreens({ OrdersBrowse: OrdersScreen });
  await settle(20);
  expect(screen.getByRole('button', { name: 'Opłać zamówienie' })).toBeTruthy();
  // Set before the release, because the news that follows makes the open list ask for this page at
  // once.
  answer(page(1), { orders: [order(1, -1)] });
  release();
  await settle(20);
  expect(screen.queryByRole('button', { name: 'Opłać zamówienie' })).toBeNull();
});
