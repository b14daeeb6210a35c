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
  /**
   * For work that takes a while before it sends something: sent after its user has left, that would go out
   * in the name of whoever has signed in since. Called as the work begins, this gives a function that throws
   * "" once they have left, as an answer does that comes too late for them.
   *
   *     const stopIfLeft = signInNumber.watch();
   *     await prepare(film);
   *     stopIfLeft();
   *     await upload(film);
   */
  watch: () => {
    const mine = number;
    return (): void => {
      if (number !== mine) throw '';
    };
  },
};
