import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { signInNumber } from '@/core/api/signInNumber';
import { today } from '@/core/dates/day';
import { sleep } from '@/core/sleep';

/** Out of sight for so long, the app was put away, and its user may have taken up another phone. */
const PAUSE_MS = 60_000;

let leftAt = Infinity;
let pauses = 0;

AppState.addEventListener('change', (state) => {
  if (state !== 'active') {
    leftAt = Math.min(leftAt, Date.now());
    return;
  }
  if (Date.now() - leftAt >= PAUSE_MS) pauses += 1;
  leftAt = Infinity;
});

/** What is still there from an earlier visit, with the way to wait for it or to read it anew. */
const behind = new Map<object, () => Promise<unknown>>();

/**
 * Names the time for which what the app has read counts as true: until it is put away, or the day ends.
 * After that another phone may have changed all of it.
 */
export const visit = {
  current: (): string => `${today()} ${pauses}`,

  /** Something of an earlier visit is being read anew; `again` tries once more, should that fail. */
  noteBehind(what: object, reading: Promise<unknown>, again: () => Promise<unknown>): void {
    const signIn = signInNumber.current();
    const wait = (read: () => Promise<unknown>) =>
      behind.set(what, async () => signIn === signInNumber.current() && read());
    wait(() => reading);
    reading.then(
      () => behind.delete(what),
      () => wait(again),
    );
  },
  /**
   * A form sends all its fields, also those that another phone has changed: before it does, this has them
   * follow. It waits for what is on its way, tries once more what has failed, and never fails.
   */
  async catchUp(): Promise<void> {
    if (behind.size === 0) return;
    await Promise.allSettled([...behind.values()].map((read) => read()));
    await sleep(0); // until the forms have taken it over
  },
};

const listen = (lookAgain: () => void) => {
  const appState = AppState.addEventListener('change', lookAgain);
  return () => appState.remove();
};

export const useVisit = (): string => useSyncExternalStore(listen, visit.current);
