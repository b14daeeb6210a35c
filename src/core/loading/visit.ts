import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { today } from '@/core/dates/day';
import { sleep } from '@/core/sleep';
import { onAppState } from '@/core/useIsAppInFront';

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
 * A visit lasts until the app is put away or the day ends. Another phone may have changed all that was read in
 * an earlier one.
 */
export const visit = {
  /** Each visit has another name. */
  current: (): string => `${today()} ${pauses}`,

  /**
   * `catchUp` is for something that is read anew in each visit. While that is under way it gives its promise;
   * if it has failed, it tries once more.
   */
  addCatchUp: (catchUp: CatchUp): void => void catchUps.push(catchUp),

  /**
   * Called by a form before it sends all its fields, so that those which another phone has changed follow
   * first. Never fails.
   */
  async catchUp(): Promise<void> {
    const readings = catchUps.map((catchUp) => catchUp()).filter(Boolean);
    if (readings.length === 0) return;
    await Promise.race([Promise.allSettled(readings), sleep(LONGEST_WAIT_MS)]);
    await sleep(0); // until the form has taken it over
  },
};

/** `visit.current`, for what is to be read anew in each visit. */
export const useVisit = (): string => useSyncExternalStore(onAppState, visit.current);
