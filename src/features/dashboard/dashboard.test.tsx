/*
 * Runs the dashboard, the weight widget and their helpers against the real store, with the
 * server's answers supplied by `answer` and `loseConnection`. The clock is set by hand, and
 * changes of the app's state are played by calling the listeners that the screens registered. The
 * store is shared by the tests, so what a test depends on is set again before it or within it. The
 * last tests check the pure functions with tables of values.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { setState as setDiary } from '@/features/dietLog/store';
import { keyValueStore } from '@/platform/keyValueStore';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import { isNeeded } from './banners/CheckAppVersion';
import DashboardScreen from './DashboardScreen';
import { getDayMarks } from './dayMarks';
import { findShop } from './findShop';
import { stepWeight, toTenths } from './stepWeight';
import WeightWidget from './WeightWidget';

/**
 * Set up before any screen is opened, so the listeners they register are recorded in its calls.
 */
const appState = jest.spyOn(AppState, 'addEventListener');
/**
 * Tells the state to each recorded 'change' listener; `act` lets React finish the updates this
 * causes before the test goes on.
 */
const changeApp = (state: AppStateStatus) =>
  act(async () =>
    appState.mock.calls.forEach(([event, tell]) => event === 'change' && tell(state)),
  );
const returnToApp = () => changeApp('active');
const at = (time: string) => jest.setSystemTime(new Date(time));

beforeEach(async () => {
  // The date is faked, while `setTimeout` and the others named here stay real: `settle` can wait
  // for actual time, and the widget's save timer fires by itself.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'setTimeout', 'queueMicrotask', 'nextTick'] });
  // Late on 4 May: "yesterday" in the tests below is 3 May, and midnight is three hours off.
  at('2026-05-04T21:00');
  await keyValueStore.setText('@themeMode', 'light');
  store.dispatch(setAuthState({ services: [], isKids: false, serviceSatisfaction: true }));
  answer('/diet/diary', { items: [] });
  answer('/user/macro/list', { items: [{ date: '2026-01-01', energy: 2000 }] });
  answer('/challenges', {});
});
afterEach(() => jest.useRealTimers());

test('a chosen day stays until somebody looks on a new day', async () => {
  openScreens({ Dashboard: DashboardScreen });
  await settle(50);
  fireEvent.press(screen.getByRole('button', { name: 'Poprzedni dzień' }));
  expect(screen.getByText('Wczoraj')).toBeTruthy();
  // Coming back on the same day keeps the chosen 3 May. The return on 5 May, further down, drops
  // it for the new day.
  await returnToApp();
  expect(screen.getByText('03 maja 2026')).toBeTruthy();
  at('2026-05-05T07:00');
  await returnToApp();
  expect(screen.getByText('05 maja 2026')).toBeTruthy();

  // Still open at midnight, and led to the new day by hand: that is "today" from then on.
  at('2026-05-06T00:05');
  fireEvent.press(screen.getByRole('button', { name: 'Następny dzień' }));
  await returnToApp();
  expect(screen.getByText('Dzisiaj')).toBeTruthy();
});

test('midnight moves "today" on, and leaves another day that somebody is looking at', async () => {
  openScreens({ Dashboard: DashboardScreen });
  await settle(50);
  at('2026-05-03T22:00'); // after a flight to the west
  // 'inactive' lets the listeners run without counting as a return to the app, so a change of day
  // is examined apart from the reset that a return brings.
  await changeApp('inactive'); // nobody has left or come back
  expect(screen.getByText('03 maja 2026')).toBeTruthy();
  at('2026-05-05T00:00');
  await changeApp('inactive');
  expect(screen.getByText('05 maja 2026')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Poprzedni dzień' }));
  // "Today" moves from 5 to 6 May, but 4 May had been chosen by hand and has to stay.
  at('2026-05-06T00:00');
  await changeApp('inactive');
  expect(screen.getByText('04 maja 2026')).toBeTruthy();
});

test('children get no plans, shop or partner program', async () => {
  const ways = async (isKids: boolean) => {
    store.dispatch(setAuthState({ isKids, partnerAccountBalance: 0 }));
    openScreens({ Dashboard: DashboardScreen });
    await settle(50);
    const shown = ['Dieta', 'Sklep', 'Program partnerski', 'Otwórz dziennik dietetyczny'].filter(
      (name) => screen.queryByRole('button', { name }),
    );
    // The first screen must be gone before the second is opened, since both use the same store and
    // the same navigation.
    screen.unmount();
    return shown;
  };
  expect(await ways(false)).toHaveLength(4);
  expect(await ways(true)).toEqual(['Otwórz dziennik dietetyczny']);
});

test('a diary that could not be read shows no zero, but the way to try again', async () => {
  loseConnection('/diet/diary');
  // An earlier test may have left a diary in the shared store; marking it as unread makes the
  // screen ask for it again and meet the lost connection.
  store.dispatch(setDiary({ loaded: false, wasRead: false }));
  openScreens({ Dashboard: DashboardScreen });
  await settle(50);
  expect(screen.queryByText('Spożyte kalorie')).toBeNull();
  answer('/diet/diary', { items: [] });
  fireEvent.press(screen.getAllByRole('button', { name: /Spróbuj ponownie/ })[0]!);
  await settle(50);
  expect(screen.getByText('Spożyte kalorie')).toBeTruthy();
});

// The number is the meal's `lp`, which is passed on to the form; it must belong to the row pressed
// and not to its place in this table.
test.each([
  ['Śniadanie', 1],
  ['Obiad', 3],
  ['Pozostałe przekąski', 6],
])('the diary’s row "%s" adds to that meal of the day on show', async (title, lp) => {
  openScreens({ Dashboard: DashboardScreen, DietLogAdd: null });
  await settle(50);
  fireEvent.press(screen.getByRole('button', { name: 'Poprzedni dzień' }));
  fireEvent.press(await screen.findByRole('button', { name: `${title}, 0 kcal, dodaj` }));
  await settle();
  // The date is the one on show, 3 May, and not today's.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'DietLogAdd',
    params: { lp, title, date: '2026-05-03' },
  });
});

test('a run of presses saves one weight, under the present day; a refused one goes back', async () => {
  // Longer than the widget's 600 ms delay, so the save has begun by the time the wait ends.
  const SAVE_MS = 700;
  const PATH = '/measurement';
  loseConnection(PATH);
  openScreens({ Dashboard: WeightWidget });
  await settle(50);
  expect(screen.queryByRole('button', { name: 'Więcej' })).toBeNull(); // it would store 18 kg
  // 72.25 is rounded to 72.3 when it is turned into tenths; two steps of a kilogram then make the
  // 74.3 expected below.
  answer(PATH, { items: [{ date: '2026-05-01', type: 'weight', value: 72.25 }] });
  await returnToApp();
  await settle(50);
  const more = () => fireEvent.press(screen.getByRole('button', { name: 'Więcej' }));
  more();
  more();
  // The clock passes midnight after the presses and before the timer fires, so the request must
  // bear 5 May.
  at('2026-05-05T00:01');
  await returnToApp();
  loseConnection(PATH);
  await settle(SAVE_MS);
  // Two presses, but one PUT. The connection is lost again by then, so the figure returns to 72,3
  // afterwards.
  expect(requestsTo(PATH).filter(({ method }) => method === 'PUT')).toMatchObject([
    { data: { items: [{ date: '2026-05-05', type: 'weight', value: 74.3 }] } },
  ]);
  expect(screen.getByLabelText('72,3 kg')).toBeTruthy();
});

test('the weight begins with the one of the profile where none was measured', async () => {
  // With no measurements the selector falls back on this value: 72 becomes 720 tenths and is shown
  // with its zero.
  store.dispatch(setAuthState({ userWeight: 72 }));
  answer('/measurement', { items: [] });
  openScreens({ Dashboard: WeightWidget });
  await settle(50);
  expect(screen.getByLabelText('72,0 kg')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Więcej' }));
  expect(screen.getByLabelText('73,0 kg')).toBeTruthy();
});

test('who closes the invitation to rate is left alone for a week', async () => {
  openScreens({ Dashboard: DashboardScreen });
  await settle(50);
  expect(screen.getByText('Oceń nas!')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Zamknij' }));
  await settle(50);
  expect(screen.queryByText('Oceń nas!')).toBeNull();
  expect(await keyValueStore.getText('@silentRatingUntilDate')).toBe('2026-05-11');
  // The stored date, seven days after 4 May, is itself still a silent day; the invitation is back
  // on the 12th.
  at('2026-05-11T12:00');
  await returnToApp();
  expect(screen.queryByText('Oceń nas!')).toBeNull();
  at('2026-05-12T12:00');
  await returnToApp();
  expect(screen.getByText('Oceń nas!')).toBeTruthy();
});

test('the shop opens signed in, and without a connection all the same', async () => {
  const TOKEN = '/shop/auth/one-time-token-query';
  // Covers three cases at once: of a repeated key the last value wins, a key that isn't text is
  // dropped, and an ampersand within a value doesn't split it.
  const params = [
    { key: 'token', value: 'a' },
    { key: 'token', value: 'b&c' },
    { key: 5, value: 'x' },
  ];
  answer(TOKEN, { params });
  const shop = new URL(await findShop());
  expect(shop.pathname).toBe('/sklep/');
  expect([...shop.searchParams]).toEqual([
    ['utm_source', 'app_dashboard'],
    ['token', 'b&c'],
  ]);
  loseConnection(TOKEN);
  expect([...new URL(await findShop()).searchParams]).toEqual([['utm_source', 'app_dashboard']]);
});

test.each([
  [72.25, 1, 'decimals', 72.4],
  [72.9, 1, 'decimals', 73],
  [73, -1, 'decimals', 72.9],
  [18.5, -1, 'integer', 18],
  [0, -1, 'integer', 18],
  [249.5, 1, 'integer', 249.5],
  [249.9, 1, 'decimals', 249.9],
] as const)('a weight of %d changed by %d in its %s is %d', (from, delta, digits, to) =>
  expect(stepWeight(toTenths(from), delta, digits) / 10).toBe(to),
);

// The third number is ignored, 10 counts as more than 9, and an unknown store version asks for
// nothing.
test.each([
  ['2.3.0', '2.3.5', false],
  ['2.3.5', '2.4.0', true],
  ['2.10', '2.9', false],
  ['2.3.0', '', false],
])('%s installed and %s in the store', (installed, inStore, needed) =>
  expect(isNeeded(installed, inStore)).toBe(needed),
);

// Seen from 4 May, the 5th is still to come and is left out. 1 June lies ahead as well but belongs
// to another month, so it keeps its mark.
test('nothing of this month is marked that is still to come', () => {
  const state = store.getState();
  const items = ['2026-05-03', '2026-05-05', '2026-06-01'].map((date) => ({ date }));
  const marks = getDayMarks({ ...state, dietLog: { ...state.dietLog, items: items as never } });
  expect(Object.keys(marks)).toEqual(['2026-05-03', '2026-06-01']);
});
