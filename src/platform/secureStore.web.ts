import type * as phone from './secureStore';

const TOKEN = 'authToken';

/** A browser has no safe place for a password: it is remembered only until the page closes. */
let credentials: { login: string; password: string } | null = null;

/** As on the phones, a failure carries no value. */
function attempt<T>(operation: () => T): Promise<T> {
  try {
    return Promise.resolve(operation());
  } catch {
    return Promise.reject();
  }
}

export const secureStore: typeof phone.secureStore = {
  getToken: () => attempt(() => sessionStorage.getItem(TOKEN)),

  setToken: (token) =>
    attempt(() =>
      token ? sessionStorage.setItem(TOKEN, token) : sessionStorage.removeItem(TOKEN),
    ),

  getCredentials: async () => credentials,

  setCredentials: async (login, password) => {
    credentials = { login, password };
  },

  removeCredentials: async () => {
    credentials = null;
  },
};
