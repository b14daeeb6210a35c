import type { LocalNotification, NewNotification } from './LocalNotification';
import { browserPhone, phoneControls } from './phoneControls.web';
import { signals } from './signals';

const { notifications } = phoneControls;

const deliver = (notification: LocalNotification) => {
  const others = notifications.delivered.filter(({ id }) => id !== notification.id);
  notifications.delivered = [...others, notification];
};

/** A browser can't show a running clock, so this is only put on the list that journeys read. */
export function showCountdown({ id, title, body, data }: NewNotification, end: number): void {
  deliver({ id, title, body, data, android: { timestamp: end } });
}

export function setAlarm(notification: NewNotification, time: number): void {
  if (time <= Date.now()) throw new Error('An alarm must lie ahead');
  const others = notifications.alarms.filter((each) => each.notification.id !== notification.id);
  browserPhone.setAlarms([...others, { notification, time }]);
  watchAlarms();
  // The user has just started a clock, so it's plain what the question is for.
  if (globalThis.Notification?.permission === 'default') void Notification.requestPermission();
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** One timer, for the next alarm. It may find it cancelled; then it waits for the one after. */
export function watchAlarms(): void {
  clearTimeout(timer);
  if (!notifications.alarms.length) return;
  const next = Math.min(...notifications.alarms.map(({ time }) => time));
  timer = setTimeout(ringDue, Math.max(0, next - Date.now()));
}

function ringDue(): void {
  const due = notifications.alarms.filter(({ time }) => time <= Date.now());
  browserPhone.setAlarms(notifications.alarms.filter((alarm) => !due.includes(alarm)));
  due.forEach(({ notification }) => ring(notification));
  watchAlarms();
}

function ring({ id, title, body, data, channel: channelId }: NewNotification): void {
  const notification = { id, title, body, data };
  deliver(notification);
  const channel = notifications.channels.find((each) => each.id === channelId);
  if (channel?.sound) signals.play(channel.sound);
  if (channel?.vibration) signals.vibrate(channel.vibration);
  show(notification);
}

function show(notification: LocalNotification & { id: string; title: string }): void {
  const { id, title, body } = notification;
  if (globalThis.Notification?.permission !== 'granted') return;
  try {
    const shown = new Notification(title, { body, tag: id, icon: '/favicon.ico' });
    browserPhone.shown.set(id, shown);
    shown.onclose = () => browserPhone.shown.delete(id);
    shown.onclick = () => {
      const pressed = document.hidden ? browserPhone.pressedInBackground : browserPhone.pressed;
      window.focus();
      shown.close();
      notifications.delivered = notifications.delivered.filter((each) => each.id !== id);
      pressed.tell(notification);
    };
  } catch {
    // Browsers on phones show notifications only for installed pages; the sound has called.
  }
}
