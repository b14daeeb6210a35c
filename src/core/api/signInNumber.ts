let number = 0;

/**
 * Counts the sign-ins of this run of the app. A request remembers the number it began under, so an
 * answer that comes after its user has left reaches nobody.
 */
export const signInNumber = {
  current: () => number,
  /** The user leaves: answers still under way are no longer for anybody. */
  endSignIn: () => {
    number += 1;
  },
};
