import { store } from '@/core/store/store';

let signOuts = 0;

/**
 * Whose unfinished changes the app remembers. An expired login doesn't end that: the same person signs in
 * again and goes on with them. Signing out does.
 */
export const owner = {
  /** Undefined before sign-in. */
  current: (): string | undefined => {
    const { auth } = store.getState();
    return auth.token ? `${signOuts} ${auth.userEmail}` : undefined;
  },
  signOut: (): void => {
    signOuts += 1;
  },
};
