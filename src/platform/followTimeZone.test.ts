/*
 * Calls the listener that followTimeZone has registered, as if the app came to the front, and
 * checks when it reloads.
 */
import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import { followTimeZone } from './followTimeZone';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => undefined) }));

const comeBack = () => jest.mocked(AppState.addEventListener).mock.lastCall![1]('active');

test('the app starts anew when the phone has come to another time, and only then', () => {
  followTimeZone();
  comeBack();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  // Only the engine's offset moves by six hours; Intl still writes the real time, so the two
  // clocks differ.
  const engineStays = new Date().getTimezoneOffset() + 6 * 60; // the app started in New York
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(engineStays);
  comeBack();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
