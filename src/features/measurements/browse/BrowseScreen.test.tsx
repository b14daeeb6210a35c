/*
 * Runs the two forms through real screens and the real store, with answered requests, and checks
 * what is sent to the service. The clock stands just before midnight, so that a day read too early
 * would show up in the sent date.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/navigate';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { setAuthState } from '@/features/account/store';
import { answer, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { settle } from '@/testing/settle';
import AddAllScreen from '../add/AddAllScreen';
import AddScreen from '../add/AddScreen';
import BrowseScreen from './BrowseScreen';

/**
 * Takes the last button of that name, since screens further down the stack may still be mounted,
 * and then lets requests and renders settle.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle(50);
};
/**
 * Loading uses the same path, so only PUT requests count as saves.
 */
const sent = () =>
  requestsTo('/measurement').flatMap(({ method, data }) => (method === 'PUT' ? [data] : []));

beforeEach(() => {
  // Fakes the date but leaves the listed timers real, because settling relies on them. Month 0 is
  // January, so it is 1 January 2027.
  jest.useFakeTimers({
    now: new Date(2027, 0, 1, 23, 59),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'queueMicrotask', 'nextTick'],
  });
  // Both tests share one store, so each starts by signing out and setting a token anew.
  store.dispatch(signedOut());
  store.dispatch(setAuthState({ token: 'token' }));
  answer('/measurement', {
    items: [
      { id: 1, date: '2026-12-01', type: 'weight', value: 70 },
      { id: 2, date: '2026-12-01', type: 'arm', value: '31.5' },
    ],
  });
  answer('/user/profile', { User: { personal: {}, profile: {}, studio: {} } });
});
// Gives the real clock back, also after a failed test.
afterEach(() => jest.useRealTimers());

test('a value is saved for the type of the tab and the day on which it is saved', async () => {
  const screens = { MeasurementsBrowse: BrowseScreen, MeasurementsAdd: AddScreen } as never;
  // Index 1 picks the tab of the arm, which the heading below confirms.
  openScreens(screens, { index: 1 });
  await settle(50);
  await press('Dodaj pomiar');
  expect(screen.getByText('Obwód ramienia')).toBeOnTheScreen();
  expect(screen.getByLabelText(/^Podaj wartość/).props.value).toBe('31.5');
  fireEvent.changeText(screen.getByLabelText(/^Podaj wartość/), '32,');
  // From here today is 2 January, and that is the date expected in the request.
  jest.setSystemTime(new Date(2027, 0, 2, 7)); // the form has stayed open overnight
  await press('Zapisz pomiar');
  expect(sent()).toEqual([{ items: [{ type: 'arm', date: '2027-01-02', value: '32' }] }]);
});

test('all values at once are today’s, each under its own type', async () => {
  openScreens({ Home: null, MeasurementsAddAll: AddAllScreen });
  await act(async () => navigate('MeasurementsAddAll'));
  fireEvent.changeText(screen.getByLabelText(/^Twój wzrost/), '168');
  fireEvent.changeText(screen.getByLabelText(/^Obwód uda/), '57,5');
  await press('Aktualizuj pomiary');
  // The entries come in the order of measurementTypes, not of typing: the height was filled in
  // first but follows the thigh. Fields left empty send nothing.
  expect(sent()).toEqual([
    {
      items: [
        { type: 'thigh', date: '2027-01-01', value: 57.5 },
        { type: 'height', date: '2027-01-01', value: 168 },
      ],
    },
  ]);
});
