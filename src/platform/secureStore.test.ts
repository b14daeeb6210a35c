/*
 * Checks that token and sign-in data are kept apart, that operations run in the order of their
 * calls, and that a second keychain steps in when the main one refuses. The tests replace single
 * calls of the mocked phone store to make it slow or failing, then look at the outcome through the
 * public methods alone. The queue and the stored entries are shared by the tests, so each one
 * first writes the token it needs.
 */
import * as phoneStore from 'expo-secure-store';
import { secureStore } from './secureStore';

const failure = (operation: Promise<unknown>) =>
  operation.then(
    () => 'no failure',
    (reason: unknown) => ({ reason }),
  );

test('the token and the sign-in data are two entries', async () => {
  await secureStore.setToken('token-1');
  // The quotes and accented letters must survive the way through JSON and back.
  await secureStore.setCredentials('ania', 'zażółć "gęślą"');
  expect(await secureStore.getToken()).toBe('token-1');
  expect(await secureStore.getCredentials()).toEqual({ login: 'ania', password: 'zażółć "gęślą"' });

  await secureStore.setToken('');
  expect(await secureStore.getToken()).toBeNull();
  expect(await secureStore.getCredentials()).toMatchObject({ login: 'ania' });

  await secureStore.setToken('token-2');
  await secureStore.removeCredentials();
  expect(await secureStore.getToken()).toBe('token-2');
  expect(await secureStore.getCredentials()).toBeNull();
});

test('a sign-in right after a slow wipe keeps its token', async () => {
  const remove = jest.mocked(phoneStore.deleteItemAsync).getMockImplementation()!;
  // Only the first deletion is slow. If the operations overlapped, it would end after the new
  // token was written and wipe it.
  jest.mocked(phoneStore.deleteItemAsync).mockImplementationOnce(async (key) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await remove(key);
  });

  const wiped = secureStore.setToken('');
  const signedIn = secureStore.setToken('new');
  expect(await secureStore.getToken()).toBe('new');
  await Promise.all([wiped, signedIn]);
  expect(await secureStore.getToken()).toBe('new');
});

test('a damaged keychain gives way to another one, and whoever signs out leaves neither', async () => {
  await secureStore.setToken('old');
  const write = jest.mocked(phoneStore.setItemAsync).getMockImplementation()!;
  jest.mocked(phoneStore.setItemAsync).mockImplementation(async (key, value, options) => {
    // Only the spare options name a keychain service, so this fails the main entry alone.
    if (!options?.keychainService) throw new Error('the key is damaged');
    await write(key, value, options);
  });
  await secureStore.setToken('new');
  jest.mocked(phoneStore.setItemAsync).mockImplementation(write);
  // The main keychain still holds "old"; the spare one is read first.
  expect(await secureStore.getToken()).toBe('new');
  await secureStore.setToken('');
  // Had the wipe cleared only the spare entry, "old" would come back here.
  expect(await secureStore.getToken()).toBeNull();
});

test('a failure carries no value and holds nothing up', async () => {
  const refuse = async () => Promise.reject(new Error('entry "secret" refused'));
  // Two refusals are needed: the first write falls back from main to spare, and both must fail.
  jest
    .mocked(phoneStore.setItemAsync)
    .mockImplementationOnce(refuse)
    .mockImplementationOnce(refuse);
  const refused = secureStore.setToken('secret');
  const next = secureStore.setToken('token');
  expect(await failure(refused)).toEqual({ reason: undefined });
  await next;
  expect(await secureStore.getToken()).toBe('token');
});
