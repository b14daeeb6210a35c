/*
 * Checks the log's screen, the calendar and the web diary in the cases where a request fails or
 * the day changes. Requests are answered or broken by address before a screen opens, settle lets
 * the work finish, and buttons are pressed by their Polish names. The tests share one store and
 * one alert spy, so both are reset before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CalendarSheet } from '@/components/calendar/CalendarSheet';
import { signedOut } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import * as alerts from '@/platform/showAlert';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openScreens } from '@/testing/openScreens';
import { renderInApp } from '@/testing/renderInApp';
import { settle } from '@/testing/settle';
import TrainingLogModal from '../web/TrainingLogModal';
import TlBrowseScreen from './TlBrowseScreen';

const DATA = 'training/diary/data';
/**
 * Replaced by a function that does nothing. Clearing the mocks forgets the calls but keeps this
 * replacement.
 */
const alert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(signedOut());
});
// Just one test fakes the clock; the real one is put back even if that test fails.
afterEach(() => jest.useRealTimers());

test('a failed load says so and can be tried again; a later one takes nothing away', async () => {
  loseConnection(DATA);
  openScreens({ TrainingLogBrowse: TlBrowseScreen });
  await settle(50);
  expect(alert).toHaveBeenCalled();
  answer(DATA, { items: [{ id: 1, type: 'note', date: '2027-01-04', body: 'Lekko' }] });
  await settle(500);
  press('Spróbuj ponownie');
  await settle(50);
  expect(screen.getByText('Lekko')).toBeTruthy();

  // The first failure has already been counted, so the spy is cleared to expect exactly one alert
  // from the reload.
  alert.mockClear();
  loseConnection(DATA);
  press('Odśwież');
  await settle(50);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Lekko')).toBeTruthy();
});

test('"Dzisiaj" is the day of the press, also in a calendar that was opened yesterday', async () => {
  // Months count from 0, so this is 4 January, a minute before midnight. With advanceTimers the
  // fake clock also moves along with real time.
  jest.useFakeTimers({ now: new Date(2027, 0, 4, 23, 59), advanceTimers: true });
  const onToday = jest.fn();
  renderInApp(<CalendarSheet isOpen onClose={jest.fn()} onChange={jest.fn()} onToday={onToday} />);
  await act(async () => jest.advanceTimersByTime(500));
  jest.setSystemTime(new Date(2027, 0, 5, 0, 1));
  press('Dzisiaj');
  expect(onToday).toHaveBeenCalledWith('2027-01-05');
});

test('a web diary without an address offers to ask again', async () => {
  answer('training/diary/access', {});
  openScreens({ TrainingLogModal });
  await settle(50);
  await settle(500);
  press('Spróbuj ponownie');
  await settle(50);
  // One request from opening and one from the press; the second empty answer leaves the button in
  // place.
  expect(requestsTo('training/diary/access')).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Spróbuj ponownie' })).toBeTruthy();
});
