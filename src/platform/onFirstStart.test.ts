/** An iPhone: the keychain is the one that all tests share, the app's own records begin empty. */
jest.mock('./onFirstStart', () => jest.requireActual('./onFirstStart.ios'));

/**
 * Lies outside the modules that `start` loads anew, so the mark outlives a start as it does on a
 * phone. Jest lets a mock's factory use such a variable only if its name begins with "mock".
 */
const mockPreferences: Record<string, unknown> = {};
jest.mock('react-native/Libraries/Settings/Settings', () => ({
  default: {
    get: (key: string) => mockPreferences[key],
    set: (values: object) => Object.assign(mockPreferences, values),
  },
}));

type Records = typeof import('@react-native-async-storage/async-storage').default;

type Store = typeof import('./secureStore').secureStore;

/** The app starts; `prepare` brings its records into some state before anything runs. */
async function start(prepare?: (records: Records) => unknown): Promise<Store> {
  let secureStore: Store;
  // Modules get a registry of their own here, so nothing they keep in memory comes over from the
  // start before.
  await jest.isolateModulesAsync(async () => {
    // Must be fetched inside this registry: `prepare` has to change the very records that the
    // app's modules will see.
    await prepare?.(jest.requireMock('@react-native-async-storage/async-storage'));
    ({ secureStore } = jest.requireActual('./secureStore'));
    await secureStore.getToken();
  });
  return secureStore!;
}

const signedIn = async () => {
  const store = await start();
  await store.setToken('token');
  await store.setCredentials('ania', 'malina1');
};

/**
 * With the list of records unreadable, `onFirstStart` fails before it can call `begin` or set the
 * mark.
 */
const isLocked = (records: Records) =>
  jest
    .spyOn(records, 'getAllKeys')
    .mockRejectedValueOnce(new Error('Failed to read storage file.'));

test.each([
  ['installed anew', {}, undefined, null],
  ['started again', { hasStarted: true }, undefined, 'token'],
  ['updated', {}, (records: Records) => records.setItem('@themeMode', 'dark'), 'token'],
  ['started while the phone is locked', {}, isLocked, 'token'],
])('%s, an iPhone’s app finds its user or nobody', async (_, preferences, prepare, token) => {
  await signedIn();
  // The start within `signedIn` may have set the mark; without this, each row would count as
  // started again.
  delete mockPreferences.hasStarted;
  Object.assign(mockPreferences, preferences);
  const store = await start(prepare);
  expect(await store.getToken()).toBe(token);
  expect((await store.getCredentials())?.password).toBe(token ? 'malina1' : undefined);
});
