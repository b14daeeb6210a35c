/*
 * Runs the phone's `openAddress` against a stubbed `Linking.openURL`: the good addresses reach it
 * unchanged and in order, the others reject.
 */
import { Linking } from 'react-native';
import { openAddress } from './openAddress';

test('only pages, mails, calls and messages are opened', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

  const good = ['https://a.pl/x?y=1', 'HTTP://a.pl', 'mailto:a@b.pl', 'tel:+48500', 'sms:500'];
  for (const url of good) await openAddress(url);
  expect(openURL.mock.calls.flat()).toEqual(good);

  for (const url of ['javascript:alert(1)', 'intent://a', 'file:///x', ' javascript:1', '/a', '']) {
    await expect(openAddress(url)).rejects.toThrow();
  }
  // Still five calls: each refused address was stopped before it reached the system.
  expect(openURL).toHaveBeenCalledTimes(good.length);
});
