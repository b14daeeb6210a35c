import { store } from '@/core/store/store';

let signOuts = 0;

const nameOf = ({ userEmail }: { userEmail: string }) => `${signOuts} ${userEmail}`;

/**
 * Whose unfinished changes the app remembers. An expired login doesn't end that: the same person signs in
 * again and goes on with them. Signing out does.
 */
export const owner = {
  /** Undefined before sign-in. */
  current: (): string | undefined => {
    const { auth } = store.getState();
    return auth.token ? nameOf(auth) : undefined;
  },
  /** Their login has expired, and nobody has signed in since. */
  isLockedOut: (whose: string | undefined): boolean => {
    const { auth } = store.getState();
    return !auth.token && nameOf(auth) === whose;
  },
  signOut: (): void => {
    signOuts += 1;
  },
};
