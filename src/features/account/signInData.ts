import { secureStore } from '@/platform/secureStore';

/** What a sign-in leaves on the device. A failing store rejects without a value, which shows nothing. */

export const getAuthToken = () => secureStore.getToken();

/** "" leaves no usable token behind. */
export const setAuthToken = (token: string) => secureStore.setToken(token);

/** Remembers the login and password that fill the sign-in form next time. */
export const setKeychain = (login: string, password: string) =>
  secureStore.setCredentials(login, password);

export const resetKeychain = () => secureStore.removeCredentials();

export async function loadKeychain(): Promise<{ login: string; password: string }> {
  const entry = await secureStore.getCredentials();
  // "_pfo" is the name of an entry that holds no credentials.
  if (!entry?.login || entry.login === '_pfo') return { login: '', password: '' };
  return entry;
}
