/*
 * Tests the widget, the list and the recipe page together, through the real store and navigation,
 * with the service's answers replaced. openWidget empties the store, sets the answer and opens the
 * widget; each test then moves between screens, shifts the clock or cuts the connection and looks
 * at what is on the screen. The clock stands at ten minutes to midnight on 6 May 2026, so that a
 * small step reaches the next day. Requests are counted where it matters when the list is loaded
 * again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { goBack, navigate } from '@/core/navigation/navigate';
import type { ParamsOf, RouteName } from '@/core/navigation/RouteParams';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store/store';
import { answer, holdAnswers, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import type { DayMeal } from '../records';
import DayMealScreen from './DayMealScreen';
import DayMealsListScreen from './DayMealsListScreen';
import { DayMealWidget } from './DayMealWidget';
import { signedOut } from '@/core/store/rootReducer';

// The player draws nothing here, so it never reports that it is ready or has failed. Jest lifts
// this call above the imports, and the screens get the replacement.
jest.mock('@/components/Video', () => ({ Video: () => null }));

const DAY_MEALS = '/diet/day/meals';
const video = { thumbnail: 'https://service/1.jpg', source: 'https://service/1.mp4' };

/**
 * The store is shared by all tests of the file, so signedOut clears what the last one left. The
 * answer has to be set before the screens open, since opening the widget starts the load.
 */
async function openWidget(items: Partial<DayMeal>[]) {
  store.dispatch(signedOut());
  answer(DAY_MEALS, { items });
  openScreens({
    Diet: DayMealWidget,
    DayMealsList: DayMealsListScreen,
    DayMealModal: DayMealScreen,
  });
  await settle();
}

/**
 * The rest parameter takes its type from the route's name, so a route without parameters is opened
 * by name alone. The async act lets the new screen render before the test goes on.
 */
const open = <Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) =>
  act(async () => navigate(name, ...params));

// Months count from 0, so 4 is May. Date is faked, but the timers and queues listed stay real;
// otherwise promises and waits would stand still until a test advanced them.
beforeEach(() => {
  jest.useFakeTimers({
    now: new Date(2026, 4, 6, 23, 50),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'],
  });
});
afterEach(() => jest.useRealTimers());

test("the card shows today's recipe, and tomorrow's once somebody looks after midnight", async () => {
  // Tomorrow's recipe comes first in the answer, which shows that the date decides and not the
  // position. The energies differ on purpose: null is left out of the label, 0 is spoken.
  await openWidget([
    { date: '2026-05-07', title: 'Jutrzejszy', energy: null, video },
    { date: '2026-05-06', title: 'Dzisiejszy', energy: 0, video },
  ]);
  expect(screen.getByText('środa, 6 maja 2026')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Dzisiejszy, 0 kcal' })).toBeTruthy();

  await open('DayMealsList');
  jest.setSystemTime(new Date(2026, 4, 7, 0, 1));
  await act(async () => goBack());
  await settle();
  expect(screen.getByText('czwartek, 7 maja 2026')).toBeTruthy();
  // Two in all: opening the list and coming back the next day cost one request beyond the first.
  expect(requestsTo(DAY_MEALS)).toHaveLength(2);

  fireEvent.press(screen.getByRole('button', { name: 'Jutrzejszy' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'DayMealModal',
    params: { date: '2026-05-07', title: 'Jutrzejszy' },
  });
});

test('without a recipe for today the latest one stands in, without a film there is no picture', async () => {
  await openWidget([
    { date: '2026-05-01', title: 'Ostatni', video: { thumbnail: '' } },
    { date: '2026-04-30', title: 'Dawny', video },
  ]);
  expect(screen.getByText('piątek, 1 maja 2026')).toBeTruthy();
  // The one button is the way to the list; a preview would have been a second.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('a cleared list loads again and shows that it does; a failed load keeps what was there', async () => {
  await openWidget([{ date: '2026-05-06', title: 'Kotlet', video }]);
  await open('DayMealsList');
  // The answer is held back so that the loading sign can be seen before the recipe returns.
  const release = holdAnswers(DAY_MEALS);
  act(() => void store.dispatch(signedOut()));
  expect(screen.getByLabelText('Ładowanie')).toBeTruthy();
  release();
  await settle();
  expect(screen.getByText('Kotlet')).toBeTruthy();

  // The connection goes before the day changes, so the load that follows fails. The recipe of 6
  // May has to remain as the latest one.
  loseConnection(DAY_MEALS);
  jest.setSystemTime(new Date(2026, 4, 7, 8));
  await act(async () => goBack());
  await settle();
  // One for opening, one after the store was cleared, and the failed one.
  expect(requestsTo(DAY_MEALS)).toHaveLength(3);
  expect(screen.getByRole('button', { name: 'Kotlet' })).toBeTruthy();
});

test('without a connection the list says so, and a press tries again', async () => {
  await openWidget([]);
  loseConnection(DAY_MEALS);
  // Clearing the store with the connection gone leaves neither old recipes nor a new answer, and
  // that is when the list offers another try.
  await act(async () => void store.dispatch(signedOut()));
  await open('DayMealsList');
  await settle();
  answer(DAY_MEALS, { items: [{ date: '2026-05-06', title: 'Kotlet' }] });
  fireEvent.press(screen.getByRole('button', { name: 'Spróbuj ponownie' }));
  await settle();
  expect(screen.getByText('Kotlet')).toBeTruthy();
});

test('the list names days near today and dates further away', async () => {
  // Seen from Wednesday 6 May these lie 0, 1, 3 and 14 days back, one for each kind of phrase.
  // '06/05' is the digits in the box of the first row.
  const days = ['2026-05-06', '2026-05-05', '2026-05-03', '2026-04-22'];
  await openWidget(days.map((date) => ({ date, title: `Posiłek z ${date}` })));
  await open('DayMealsList');
  for (const text of ['06/05', 'Dzisiaj', 'Wczoraj', 'Ostatnia niedziela', '22.04.2026']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
});

test('a recipe is shown as the service wrote it, tidied up', async () => {
  await openWidget([
    {
      date: '2026-05-06',
      title: 'Zupa',
      energy: 0,
      prepare_time: 25,
      servings: '2 porcje',
      difficulty_level: '5',
      ingredients: [{ name: 'Dynia', weight: '1 000 g' }, { name: 'Sól' }],
      prepare_methods: ['Pokrój.', 'Ugotuj.'],
      clues: ['Nie obieraj\r\ndyni.', 'Podaj \nz chlebem.\n'],
      video,
    },
  ]);
  // Only 6 May has a recipe, so asking for 9 May makes the page's date and the recipe's date
  // differ.
  await open('DayMealModal', { date: '2026-05-09', title: 'Zupa' });
  // The day that was asked for, though another day's recipe stands in.
  expect(navigationRef.getCurrentOptions()).toMatchObject({ title: 'sobota, 9 maja 2026' });
  // Level '5' is the last label, the weight loses its spaces, and the tips lose their line breaks,
  // both \r\n and \n.
  for (const text of [
    'Zupa',
    '0 kcal',
    '25 min',
    'awykonalne',
    '2 porcje',
    '1000g Dynia',
    'Sól',
    'Ugotuj.',
    'Nie obieraj dyni.',
    'Podaj z chlebem.',
  ]) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getByRole('button', { name: 'Odtwórz film' })).toBeTruthy();
});

test('without any recipe the page has its headings and no film', async () => {
  await openWidget([]);
  await open('DayMealModal', { date: '2026-05-06', title: '' });
  // No number stands before the unit; getByText trims the space that is left.
  expect(screen.getByText('min')).toBeTruthy();
  expect(screen.queryByText(/kcal/)).toBeNull();
  expect(screen.queryByRole('button', { name: 'Odtwórz film' })).toBeNull();
  for (const name of ['Składniki', 'Sposób przygotowania', 'Wskazówki']) {
    expect(screen.getByRole('header', { name })).toBeTruthy();
  }
});
