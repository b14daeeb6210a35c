/*
 * Follows the payment of order 7 through its screen, with prepared answers for its status and with
 * fake time in place of real waiting. The typical course is an unpaid order, a press on the online
 * payment, a browser that is only recorded, and then a replaced answer that the repeated checks
 * have to notice. Other cases cover payments made elsewhere, a differing price, pages that must
 * not be opened, and a user who leaves early.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { Price } from '@/core/numbers/prices';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import * as browser from '@/platform/openAddress';
import { showAlert } from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { orderNews } from '../orderNews';
import OrderStatusScreen from './OrderStatusScreen';

jest.mock('@/platform/showAlert');

const STATUS = 'plan/order/7/status';
const PAY = 'Płacę teraz z PayU';
/**
 * The status is text here and a number in other answers of these tests, so both forms are tried.
 * The address can be replaced to test pages that must be turned down.
 */
const unpaid = (url = 'https://pay.example/7') => ({
  Order: { status: '201', price: '99' },
  Payments: { payu: { url }, bank: { price: '99.00' } },
});
/**
 * The text on screen has a line break in it, so it is matched by its beginning.
 */
const CHECKING = /^Sprawdzam status/;

/**
 * Moves the fake clock and lets promises settle between timers. Inside act, the state changes that
 * follow are rendered before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string) => {
  await pass(600); // no second half of a double tap
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(10);
};
const open = async (shownPrice?: Price) => {
  const screens = { OrderStatus: OrderStatusScreen, OrderQuestionnaire: null };
  openScreens(screens, { orderId: 7, shownPrice });
  await pass(100);
};

// Opening an address succeeds at once without a browser, so the tests see just the address that
// was asked for.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(browser, 'openAddress').mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test('a payment is waited for in silence, and what comes next is shown', async () => {
  answer(STATUS, unpaid());
  await open();
  await press(PAY);
  expect(browser.openAddress).toHaveBeenCalledWith('https://pay.example/7');
  expect(screen.getByText(CHECKING)).toBeTruthy();
  // Ten seconds of lost answers must raise no alert: the check carries on and finds the payment
  // later.
  loseConnection(STATUS);
  await pass(10_000);
  expect(showAlert).not.toHaveBeenCalled();
  answer(STATUS, { Order: { status: 105 }, Payments: {} });
  await pass(5000);
  expect(screen.getByRole('button', { name: 'Wypełnij ankietę' })).toBeTruthy();
  const asked = requestsTo(STATUS).length;
  // A minute without a further request shows that the checks stop once the payment is found.
  await pass(60_000);
  expect(requestsTo(STATUS)).toHaveLength(asked);
});

test.each([
  ['an earlier look at it has found', () => orderNews.tell()],
  [
    'another phone has made, once the app is back in front',
    () => {
      // Calls the registered listeners with "active", as the system does when the app comes back
      // to the front.
      const { calls } = jest.mocked(AppState.addEventListener).mock;
      calls.forEach(([, listener]) => listener('active'));
    },
  ],
])('nobody pays again after a payment that %s', async (_, happens) => {
  // The token and the profile come first, because a paid order makes the screen ask for the
  // profile again. The count is 0 before the payment and exactly 1 after it.
  store.dispatch(setAuthState({ token: 'token' }));
  answer('user/profile', { User: {} });
  answer(STATUS, unpaid());
  await open();
  expect(screen.getByRole('button', { name: PAY })).toBeTruthy();
  expect(requestsTo('user/profile')).toHaveLength(0);
  answer(STATUS, { Order: { status: 105 }, Payments: {} });
  act(happens);
  await pass(100);
  expect(screen.queryByRole('button', { name: PAY })).toBeNull();
  expect(requestsTo('user/profile')).toHaveLength(1); // it asks for the questionnaire now
});

// The shown price may be text or a number. "99,00 zł" equals 99 and gives no notice; 75 differs
// and does. Only the first row of the notice is compared.
test.each([
  ['99,00 zł', null],
  [75, 'To zamówienie kosztuje 99 zł, a nie 75 zł.'],
])('ordered at %s, an order of 99 zł says: %s', async (shownPrice, text) => {
  answer(STATUS, unpaid());
  await open(shownPrice);
  expect(screen.queryByText(/^To zamówienie kosztuje/)?.props.children.split('\n')[0] ?? null).toBe(
    text,
  );
});

test('after five minutes the user says whether to go on, also without any answer', async () => {
  answer(STATUS, unpaid());
  await open();
  await press(PAY);
  loseConnection(STATUS);
  // 61 times 5000 ms is 305 seconds, still without a question; it has to come within the next 5.
  // The lost answers in between must not put it off.
  await pass(61 * 5000);
  expect(showAlert).not.toHaveBeenCalled();
  await pass(5000);
  const [, question, buttons] = jest.mocked(showAlert).mock.lastCall!;
  expect(question).toBe('Sprawdź ponownie status Zamówienia');
  // While the question stands, the ways to pay are back. Its first button starts the waiting
  // again.
  expect(screen.getByRole('button', { name: PAY })).toBeTruthy();
  act(() => buttons![0]!.onPress!());
  expect(screen.getByText(CHECKING)).toBeTruthy();
});

// An empty address, one without encryption and a script: each must end in the alert and leave the
// screen as it was, not in a wait for a payment that nobody could make.
test.each(['', 'http://pay.example/7', 'javascript:alert(1)'])(
  'the page "%s" is not opened, and the ways to pay stay',
  async (url) => {
    answer(STATUS, unpaid(url));
    await open();
    await press(PAY);
    expect(browser.openAddress).not.toHaveBeenCalled();
    expect(showAlert).toHaveBeenCalledWith('', expect.stringMatching(/^Nie udało się otworzyć/));
    expect(screen.getByRole('button', { name: PAY })).toBeTruthy();
  },
);

test('a payment is waited for until it is there, whatever else the order says meanwhile', async () => {
  answer(STATUS, unpaid());
  await open();
  await press(PAY);
  // Status 207 is neither unpaid nor paid. It arrives through the news as well as through the
  // checks, and neither may end the waiting; 106 does.
  answer(STATUS, { Order: { status: 207, status_desc: 'W trakcie' }, Payments: {} });
  act(() => orderNews.tell());
  await pass(5000);
  expect(screen.getByText(CHECKING)).toBeTruthy();
  answer(STATUS, { Order: { status: '106' }, Payments: {} });
  await pass(5000);
  expect(screen.getByText(/^Dziękujemy za przedłużenie/)).toBeTruthy();
});

test('an order that takes no payment says how it stands', async () => {
  // The service's own words for the status are shown, and no way to pay is offered.
  answer(STATUS, { Order: { status: '-1', status_desc: 'Anulowane' }, Payments: {} });
  await open();
  expect(screen.getByText(/Anulowane/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Powrót do listy zamówień' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: PAY })).toBeNull();
});

test('a payment that goes through after its user has left shows in the profile', async () => {
  store.dispatch(setAuthState({ token: 'token' }));
  answer('user/profile', { User: {} });
  answer(STATUS, unpaid());
  await open();
  await press(PAY);
  // The checks outlive the screen. For a minute the order is still unpaid and the profile isn't
  // asked for; once it is paid, one request follows although nobody is looking at the order.
  screen.unmount();
  await pass(60_000);
  expect(requestsTo('user/profile')).toHaveLength(0);
  answer(STATUS, { Order: { status: 105 }, Payments: {} });
  await pass(60_000);
  expect(requestsTo('user/profile')).toHaveLength(1);
});
