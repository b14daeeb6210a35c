import { AppState } from 'react-native';
import { today } from '@/core/dates/day';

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

/**
 * The present visit; each has another name. It lasts until the app is put away or the day ends, and another phone
 * may have changed all that was read in an earlier one.
 */
export const currentVisit = (): string => `${today()} ${pauses}`;
