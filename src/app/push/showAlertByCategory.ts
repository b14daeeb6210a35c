import type { RemoteMessage } from '@/platform/RemoteMessage';
import {
  showBadges,
  showChat,
  showInfo,
  showIrrigation,
  showMeasurements,
  showPartnership,
  showPushAlert,
  showSocial,
} from './pushAlerts';

type PushAlert = { title: string; body: string; inApp: boolean; data: unknown; type: unknown };

/** Tips and reminders, which the user can switch off under the name of their category. */
const showReminder = (category: string) => (alert: PushAlert) =>
  showInfo({ ...alert, componentProps: { canMute: true, category } });

const showCommunity = (action: 'showPost' | 'showProfile') => (alert: PushAlert) =>
  showSocial({
    ...alert,
    componentProps: { canMute: true, category: 'social', dataString: alert.data, action },
  });

/** By the message's category, spelled as the service spells it. */
const alerts = {
  'notificaiton.irrigation': showIrrigation,
  'notificaiton.tips': showReminder('tips'),
  'notificaiton.motivations': showReminder('motivations'),
  'notificaiton.trainings': showReminder('trainings'),
  'notificaiton.meals': showReminder('meals'),
  'user.badge': ({ title, body, data, type }: PushAlert) =>
    showBadges({ title, body, componentProps: { dataString: data, type } }),
  'user.measurements': showMeasurements,
  'user.partnership': showPartnership,
  'user.message': showChat,
  'social.post': showCommunity('showPost'),
  'social.post.like': showCommunity('showPost'),
  'social.post.comment.like': showCommunity('showPost'),
  'social.post.comment': showCommunity('showPost'),
  'social.profile.buddy_watching': showCommunity('showProfile'),
};

export type PushCategory = keyof typeof alerts;

const isPushCategory = (category: unknown): category is PushCategory =>
  typeof category === 'string' && Object.hasOwn(alerts, category);

/** Shows a push message as the banner of its category, or as a plain one. */
export function showAlertByCategory(message: RemoteMessage, inApp = false): void {
  const { title = '', body = '' } = message.notification ?? {};
  const { category, data = '', type } = message.data ?? {};
  const show = isPushCategory(category) ? alerts[category] : showPushAlert;
  show({ title, body, inApp, data, type });
}
