import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { today } from '@/core/dates/day';
import { sleep } from '@/core/sleep';

/** Out of sight for so long, the app was put away, and its user may have taken up another phone. */
const PAUSE_MS = 60_000;

/** A form is sent after so long, whatever is still on its way. */
const LONGEST_WAIT_MS = 3_000;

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

type CatchUp = () => Promise<unknown> | undefined;
const catchUps: CatchUp[] = [];

/**
 * Names the time for which what the app has read counts as true: until it is put away, or the day ends.
 * After that another phone may have changed all of it.
 */
export const visit = {
  current: (): string => `${today()} ${pauses}`,

  /** `catchUp` gives the reading that brings something up to date, or tries it once more if it has failed. */
  addCatchUp: (catchUp: CatchUp): void => void catchUps.push(catchUp),

  /** For a form, which sends all its fields: those that another phone has changed follow first. Never fails. */
  async catchUp(): Promise<void> {
    const readings = catchUps.map((catchUp) => catchUp()).filter(Boolean);
    if (readings.length === 0) return;
    await Promise.race([Promise.allSettled(readings), sleep(LONGEST_WAIT_MS)]);
    await sleep(0); // until the form has taken it over
  },
};

const listen = (lookAgain: () => void) => {
  const appState = AppState.addEventListener('change', lookAgain);
  return () => appState.remove();
};

export const useVisit = (): string => useSyncExternalStore(listen, visit.current);
