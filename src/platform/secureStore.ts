import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { onFirstStart } from './onFirstStart';

// The phone's store takes no "@" in a key.
const TOKEN = 'authToken';
const CREDENTIALS = 'signInCredentials';

type Credentials = { login: string; password: string };

/** A push message may start the app while an iPhone is locked; it must not take the user for a new one. */
const whenLockedToo = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** What an earlier installation has left goes before anything is read. */
let lastOperation: Promise<unknown> = onFirstStart(async () => {
  await deleteItemAsync(TOKEN);
  await deleteItemAsync(CREDENTIALS);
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
  getToken: (): Promise<string | null> => inTurn(() => getItemAsync(TOKEN)),

  /** An empty token leaves no entry behind. */
  setToken: (token: string): Promise<void> =>
    inTurn(() => (token ? setItemAsync(TOKEN, token, whenLockedToo) : deleteItemAsync(TOKEN))),

  getCredentials: (): Promise<Credentials | null> =>
    inTurn(async () => {
      const entry = await getItemAsync(CREDENTIALS);
      return entry ? (JSON.parse(entry) as Credentials) : null;
    }),

  setCredentials: (login: string, password: string): Promise<void> =>
    inTurn(() => setItemAsync(CREDENTIALS, JSON.stringify({ login, password }), whenLockedToo)),

  removeCredentials: (): Promise<void> => inTurn(() => deleteItemAsync(CREDENTIALS)),
};
