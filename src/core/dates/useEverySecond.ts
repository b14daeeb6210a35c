import { useSyncExternalStore } from 'react';

const eachSecond = (from: number) => (lookAgain: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const sinceLast = (((Date.now() - from) % 1000) + 1000) % 1000;
    timer = setTimeout(() => {
      wait();
      lookAgain();
    }, 1000 - sinceLast);
  };
  wait();
  return () => clearTimeout(timer);
};
const never = () => () => undefined;

/**
 * What `read` makes of the clock, such as "00:45", read anew each second while it `isRunning`. Only
 * the component that calls this is drawn again, and only when the value has changed. `read` goes by
 * the time, never by how often it was called: a page in the background gets fewer seconds.
 *
 * Seconds that are counted from or to a `moment` change in step with it, so two views of one clock
 * never differ.
 */
export const useEverySecond = <Value extends string | number | boolean>(
  read: () => Value,
  isRunning = true,
  moment?: Date | null,
): Value => useSyncExternalStore(isRunning ? eachSecond(Number(moment ?? 0)) : never, read);
