import type { Sound } from './signals';

/** A notification that the app itself has put on the phone. */
export type LocalNotification = {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
  android?: { timestamp?: number };
};

/** What the phone is asked to show. */
export type NewNotification = {
  /** A notification takes the place of the one shown under the same id, as does an alarm. */
  id: string;
  title: string;
  body: string;
  /** Comes back with a press. */
  data?: Record<string, string>;
  /** Android: the id of a channel created before. */
  channel: string;
  /** iOS: what is heard with it; on Android its channel says that. */
  sound?: Sound;
};

/** Android: under this name users find a kind of notification in the system's settings. */
export type NotificationChannel = {
  id: string;
  name: string;
  sound?: Sound;
  /** Milliseconds of rest and of vibration in turn. */
  vibration?: number[];
};
