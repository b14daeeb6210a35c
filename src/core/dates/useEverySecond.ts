import { useSyncExternalStore } from 'react';

const eachSecond = (lookAgain: () => void) => {
  const timer = setInterval(lookAgain, 1000);
  return () => clearInterval(timer);
};
const never = () => () => undefined;

/**
 * What `read` makes of the clock, such as "00:45", read anew each second while it `isRunning`. Only
 * the component that calls this is drawn again, and only when the value has changed. `read` goes by
 * the time, never by how often it was called: a page in the background gets fewer seconds.
 */
export const useEverySecond = <Value extends string | number | boolean>(
  read: () => Value,
  isRunning = true,
): Value => useSyncExternalStore(isRunning ? eachSecond : never, read);
