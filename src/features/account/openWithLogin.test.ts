/*
 * Checks which addresses open with the one-time login added, which open unchanged and which don't
 * open at all. Linking.openURL is replaced by a spy, so the result is read from its calls, and
 * requestsTo shows whether a token was asked for.
 */
import { Linking } from 'react-native';
import { settings } from '@/core/settings';
import { answer, loseConnection, requestsTo } from '@/testing/answerRequests';
import { openWithLogin } from './openWithLogin';

const TOKEN_PATH = '/shop/auth/one-time-token-query';
const SHOP = 'https://maker.example/sklep?token=old&page=2';

const opened = jest.spyOn(Linking, 'openURL');

beforeEach(() => {
  opened.mockReset().mockResolvedValue(true);
  jest.replaceProperty(settings, 'siteOrigin', 'https://maker.example');
  // The entry with key 7 is skipped, as only text keys are set. The space in "a b" becomes "+"
  // when searchParams writes it.
  answer(TOKEN_PATH, {
    params: [
      { key: 'token', value: 'a b' },
      { key: 7, value: 'x' },
    ],
  });
});

test("on the maker's own site the user is signed in", async () => {
  await openWithLogin(SHOP);
  expect(requestsTo(TOKEN_PATH)[0]?.data).toEqual({ url: SHOP });
  await openWithLogin('https://www.maker.example/');
  // Setting `token` replaces "old" where it stood and leaves page=2 behind it; an address without
  // a query gets one.
  expect(opened.mock.calls).toEqual([
    ['https://maker.example/sklep?token=a+b&page=2'],
    ['https://www.maker.example/?token=a+b'],
  ]);
});

test('without a token the page opens all the same', async () => {
  // null is no list, so the address comes back as it was. The lost connection further down takes
  // the other way there, through the catch.
  answer(TOKEN_PATH, { params: null });
  await openWithLogin(SHOP);
  loseConnection(TOKEN_PATH);
  await openWithLogin(SHOP);
  expect(opened.mock.calls).toEqual([[SHOP], [SHOP]]);
});

test.each([
  'https://maker.example.evil.example/',
  'https://maker.example@evil.example/',
  'http://maker.example/sklep',
  'https://maker.example:8443/',
  'http://www.maker.example/',
  'https://evilmaker.example/',
])('%s is another site: no login for it', async (url) => {
  await openWithLogin(url);
  expect(opened.mock.calls).toEqual([[url]]);
  // The address must not even be sent to the token path. In the second one, for example,
  // "maker.example" is just the user name before "@", and the host is evil.example.
  expect(requestsTo()).toEqual([]);
});

test.each(['javascript:alert(1)', 'intent://maker.example', 'tel:123', '/sklep', ''])(
  '"%s" is not opened',
  async (url) => {
    await openWithLogin(url);
    expect(opened).not.toHaveBeenCalled();
    expect(requestsTo()).toEqual([]);
  },
);

test('the configured development site counts as the maker’s, though it has no https', async () => {
  jest.replaceProperty(settings, 'siteOrigin', 'http://localhost:4100');
  await openWithLogin('http://localhost:4100/sklep');
  expect(opened.mock.calls).toEqual([['http://localhost:4100/sklep?token=a+b']]);
});
