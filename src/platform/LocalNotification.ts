/** A notification that the app itself has put on the phone. */
export type LocalNotification = {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
  android?: { timestamp?: number };
};
