/*
 * Drives the alert queue without a phone: the native alert is a mock, its buttons and dismiss
 * handler are called by hand, and the app's state is changed by telling the listener that the
 * module registered. An alert stays in the queue until an answer counts, even when it has to be
 * shown again. Queue and time of the last answer outlive a test, so each one ends with nothing
 * waiting.
 */
import { Alert, AppState } from 'react-native';
import { isAlertOpen, showAlert } from './showAlert';

/**
 * The module registers its listener while it is imported, so the call is already there to be read.
 */
const [, tellState] = jest.mocked(AppState.addEventListener).mock.calls[0]!;
const show = jest.spyOn(Alert, 'alert').mockImplementation();
const shownTitles = () => show.mock.calls.map(([title]) => title);
const press = () => show.mock.lastCall![2]![0]!.onPress!();

const go = (state: 'active' | 'background') => {
  Object.defineProperty(AppState, 'currentState', { value: state, configurable: true });
  tellState(state as never);
};

beforeEach(() => {
  jest.useFakeTimers({ now: Date.now() + 60_000 });
  go('active');
});
afterEach(() => jest.useRealTimers());

test('alerts come one after another, and none while the app isn’t in front', () => {
  const answer = jest.fn();
  go('background');
  showAlert('Brak połączenia', '', [{ text: 'OK', onPress: answer }]);
  showAlert('Nowa wersja');
  expect(show).not.toHaveBeenCalled();
  expect(isAlertOpen()).toBe(true);

  go('active');
  // Coming to the front twice must not show the first alert twice.
  go('active');
  expect(shownTitles()).toEqual(['Brak połączenia']);
  press();
  expect(answer).toHaveBeenCalledTimes(1);
  expect(shownTitles()).toEqual(['Brak połączenia', 'Nowa wersja']);

  // No time has passed since the last answer, so the alert is shown again and stays first in the
  // queue.
  press(); // the second half of a double tap on the first
  expect(isAlertOpen()).toBe(true);
  jest.advanceTimersByTime(1000);
  press();
  expect(isAlertOpen()).toBe(false);
});

test('an alert that the phone forgot, because the app left while it opened, comes on return', () => {
  showAlert('Nie zapisano');
  jest.advanceTimersByTime(50);
  // Gone after 50 ms, less than the 500 allowed for opening, so the alert counts as lost; after
  // 5000 ms it doesn't.
  go('background');
  go('active');
  expect(shownTitles()).toEqual(['Nie zapisano', 'Nie zapisano']);

  // One that was there is still there.
  jest.advanceTimersByTime(5000);
  go('background');
  go('active');
  expect(show).toHaveBeenCalledTimes(2);
  show.mock.lastCall![3]!.onDismiss!(); // Android's back button
  expect(isAlertOpen()).toBe(false);
});

test('the phone’s back key on an alert counts as its cancel button', () => {
  const [later, settings] = [jest.fn(), jest.fn()];
  const buttons = [
    { text: 'Ustawienia', onPress: settings },
    { text: 'Później', style: 'cancel' as const, onPress: later },
  ];
  showAlert('Brak uprawnień', '', buttons, { cancelable: true });
  // Each test's clock starts about 60 s ahead of the real one. The last answer fell about 5 s
  // after such a start, so 10 s puts this one clearly behind it.
  jest.advanceTimersByTime(10_000);
  show.mock.lastCall![3]!.onDismiss!();
  expect(later).toHaveBeenCalledTimes(1);
  expect(settings).not.toHaveBeenCalled();
  expect(isAlertOpen()).toBe(false);
});
