/*
 * Shows a banner with the message's title and body, both undefined without a notification.
 */
import type { RemoteMessage } from '@/platform/RemoteMessage';
import { showBanner } from './bannerQueue';

export function showAlertByCategory({ notification }: RemoteMessage, _inApp = false): void {
  showBanner({ title: notification?.title, description: notification?.body });
}
