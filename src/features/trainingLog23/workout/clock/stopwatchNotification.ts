import type { NotificationChannel } from '@/platform/LocalNotification';
import { localNotifications } from '@/platform/localNotifications';

/** One id: the notification that a rest is over takes the place of the clock that ran down. */
const ID = 'training-log-stopwatch';
/** The app's own signal comes first, and cancels this one, if the user is looking. */
export const ALARM_DELAY_MS = 2000;

const title = 'Zuvuviza Zururedove';
const endChannel = {
  id: 'training-log-stopwatch-sound',
  name: 'Training Log',
  sound: 'dbeep',
  vibration: [100, 500, 100, 300, 100, 300],
} satisfies NotificationChannel;
const runningChannel = { id: 'training-log-stopwatch-init', name: 'Training Log Init' };

/** The end of the rest that was set up last. */
let latest: number | null = null;

const ignore = () => undefined;
let working = Promise.resolve<void>(undefined);
/** One request to the phone after another, so that an alarm can't be set after it was cancelled. */
const inTurn = (work: () => Promise<unknown>): Promise<void> =>
  (working = working.then(work).then(ignore, ignore));

/**
 * Android shows a clock that runs down to `end`, and every phone rings 2 seconds after it, in place of
 * whatever was set up before. Failures are ignored.
 */
export function setupStopwatchNotification(end: Date): Promise<void> {
  const time = end.getTime();
  latest = time;
  return inTurn(async () => {
    if (latest !== time) return;
    const { notifications, exactAlarms } = await localNotifications.getSettings();
    if (!notifications || !exactAlarms) return localNotifications.cancel(ID);
    await localNotifications.createChannel(endChannel);
    await localNotifications.createChannel(runningChannel);
    if (latest !== time) return;
    const clock = {
      id: ID,
      title,
      body: 'Odliczam przerwę',
      data: { action: 'silent' },
      channel: runningChannel.id,
    };
    const alarm = {
      id: ID,
      title,
      body: 'Koniec przerwy',
      data: { action: 'clear' },
      channel: endChannel.id,
      sound: endChannel.sound,
    };
    await Promise.all([
      localNotifications.showCountdown(clock, time).catch(ignore),
      localNotifications.setAlarm(alarm, time + ALARM_DELAY_MS),
    ]);
  });
}

/**
 * Takes back what is shown and set. With the `end` of a rest it leaves alone what has meanwhile been
 * set up for another one, such as that of a workout beneath.
 */
export function clearStopwatchNotification(end?: Date): Promise<void> {
  if (end && latest !== null && latest !== end.getTime()) return Promise.resolve();
  latest = null;
  return inTurn(() => localNotifications.cancel(ID));
}
