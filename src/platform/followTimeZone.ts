import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';

const clockTime = (time: number, timeZone?: string): string =>
  new Intl.DateTimeFormat('en', {
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    timeZone,
  }).format(time);

/** Whether the engine's clock isn't the one that the phone itself goes by. */
function isElsewhere(): boolean {
  const now = new Date();
  const enginesTime = now.getTime() - now.getTimezoneOffset() * 60_000;
  return clockTime(now.getTime()) !== clockTime(enginesTime, 'UTC');
}

/**
 * The engine keeps the time zone in which the app has started. After a flight its "today" would be that of
 * home, so the app starts anew. Times that the phone itself writes are those of the place it is at.
 *
 * Begins when the app starts; the function it gives ends it.
 */
export function followTimeZone(): () => void {
  // The phone's tables of time zones contradict each other, and a new start mends nothing.
  if (isElsewhere()) return () => undefined;
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'active' && isElsewhere()) void reloadAppAsync();
  });
  return () => appState.remove();
}
