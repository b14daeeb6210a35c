import type * as phone from './localNotifications';
import { browserPhone, phoneControls } from './phoneControls.web';

const { notifications } = phoneControls;

export const localNotifications: typeof phone.localNotifications = {
  onPress: browserPhone.pressed.listen,
  onBackgroundPress: (handler) => void browserPhone.pressedInBackground.listen(handler),

  async cancel(id) {
    notifications.delivered = notifications.delivered.filter((each) => each.id !== id);
  },

  async removeDelivered() {
    notifications.delivered = [];
  },

  async requestPermission() {
    browserPhone.requestPermission('notifications');
  },

  async setBadge(count) {
    notifications.badge = count;
  },
};
