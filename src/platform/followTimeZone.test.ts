import { reloadAppAsync } from 'expo';
import { followTimeZone } from './followTimeZone';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => undefined) }));

test('the app starts anew when the phone has come to another time, and only then', async () => {
  await followTimeZone();
  expect(reloadAppAsync).not.toHaveBeenCalled();

  const engineStays = new Date().getTimezoneOffset() + 6 * 60; // the app started in New York
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(engineStays);
  await followTimeZone();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
