/*
 * Stands in for the phone's notifications in a browser, on the state in `phoneControls` and the
 * events and permissions of `browserPhone`. Showing a countdown or setting an alarm first loads
 * the alarms module; cancelling works without it, straight on the lists and on what is shown.
 */
import type * as phone from './localNotifications';
import { browserPhone, phoneControls } from './phoneControls.web';

const { notifications } = phoneControls;

/** What rings and shows is no part of the start's code. */
let alarms: Promise<typeof import('./alarms.web')> | undefined;
function loadAlarms() {
  // Calls made at the same time share one load. A failed one is forgotten, or each later call
  // would get the same rejection again.
  alarms ??= import('./alarms.web').catch((failure: unknown) => {
    alarms = undefined;
    throw failure;
  });
  return alarms;
}
// Alarms that are there already when this module runs must be watched at once, not only after the
// next `setAlarm`.
if (notifications.alarms.length) {
  void loadAlarms().then(
    ({ watchAlarms }) => watchAlarms(),
    () => undefined,
  );
}

export const localNotifications: typeof phone.localNotifications = {
  onPress: browserPhone.pressed.listen,
  onBackgroundPress: (handler) => void browserPhone.pressedInBackground.listen(handler),
  createChannel: async (channel) => browserPhone.addChannel(channel),
  showCountdown: async (notification, end) => (await loadAlarms()).showCountdown(notification, end),
  setAlarm: async (notification, time) => (await loadAlarms()).setAlarm(notification, time),

  async cancel(id) {
    await alarms?.catch(() => undefined); // what was set before is to be there
    browserPhone.setAlarms(notifications.alarms.filter((each) => each.notification.id !== id));
    notifications.delivered = notifications.delivered.filter((each) => each.id !== id);
    browserPhone.shown.get(id)?.close();
  },

  async removeAll() {
    // Waits for a load under way, but a failed one doesn't keep the lists from being emptied.
    await alarms?.catch(() => undefined);
    browserPhone.setAlarms([]);
    notifications.delivered = [];
    browserPhone.shown.forEach((each) => each.close());
  },

  getSettings: async () => ({
    notifications: browserPhone.getPermission('notifications') === 'granted',
    exactAlarms: browserPhone.getPermission('exactAlarms') === 'granted',
  }),

  async openAlarmSettings() {
    phoneControls.opened.push('alarm-settings:');
  },

  async requestPermission() {
    browserPhone.requestPermission('notifications');
  },

  async setBadge(count) {
    notifications.badge = count;
  },
};
