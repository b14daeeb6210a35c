import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE_MS = 60_000;

const readers = new Set<() => void>();
const readAll = () => readers.forEach((lookAgain) => lookAgain());
let stopClock = () => {};

/** One clock for all rows of all lists. A phone that slept looks at it once it is woken. */
function followClock(lookAgain: () => void) {
  readers.add(lookAgain);
  if (readers.size === 1) {
    const timer = setInterval(readAll, MINUTE_MS);
    const appState = AppState.addEventListener('change', readAll);
    stopClock = () => {
      clearInterval(timer);
      appState.remove();
    };
  }
  return () => {
    readers.delete(lookAgain);
    if (readers.size === 0) stopClock();
  };
}

/**
 * What `read` makes of the clock, such as "2 godziny temu", read anew each minute. Only the component
 * that calls this is drawn again, and only when the value has changed.
 */
export const useEveryMinute = <Value extends string | number>(read: () => Value): Value =>
  useSyncExternalStore(followClock, read);
