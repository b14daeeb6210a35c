import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { onFirstStart } from './onFirstStart';

// The phone's store takes no "@" in a key.
const TOKEN = 'authToken';
const CREDENTIALS = 'signInCredentials';

type Credentials = { login: string; password: string };

/** A push message may start the app while an iPhone is locked; it must not take the user for a new one. */
const main = { keychainAccessible: AFTER_FIRST_UNLOCK };
/** For an Android whose main keychain is damaged: it takes nothing until all of the app's data is cleared. */
const spare = { ...main, keychainService: 'spare' };

const read = async (key: string) =>
  (await getItemAsync(key, spare)) ?? (await getItemAsync(key, main));

async function remove(key: string): Promise<void> {
  await deleteItemAsync(key, spare);
  await deleteItemAsync(key, main);
}

async function write(key: string, text: string): Promise<void> {
  try {
    await setItemAsync(key, text, main);
    await deleteItemAsync(key, spare); // an older text there would be read first
  } catch {
    await setItemAsync(key, text, spare);
  }
}

/** What an earlier installation has left goes before anything is read. */
let lastOperation: Promise<unknown> = onFirstStart(async () => {
  await remove(TOKEN);
  await remove(CREDENTIALS);
}).catch(() => undefined);

/**
 * Runs the operations one after another: the token of a new sign-in, written while the old one is
 * still being emptied, must be the one that stays. A failure carries no value, so that nobody can
 * show or log what the phone says about a secret.
 */
function inTurn<T>(operation: () => Promise<T>): Promise<T> {
  const result = lastOperation.then(operation).catch(() => Promise.reject());
  lastOperation = result.catch(() => undefined);
  return result;
}

/** The login token and the remembered sign-in data, two entries that never touch each other. */
export const secureStore = {
  getToken: (): Promise<string | null> => inTurn(() => read(TOKEN)),

  /** An empty token leaves no entry behind. */
  setToken: (token: string): Promise<void> =>
    inTurn(() => (token ? write(TOKEN, token) : remove(TOKEN))),

  getCredentials: (): Promise<Credentials | null> =>
    inTurn(async () => {
      const entry = await read(CREDENTIALS);
      return entry ? (JSON.parse(entry) as Credentials) : null;
    }),

  setCredentials: (login: string, password: string): Promise<void> =>
    inTurn(() => write(CREDENTIALS, JSON.stringify({ login, password }))),

  removeCredentials: (): Promise<void> => inTurn(() => remove(CREDENTIALS)),
};
