import { localNotifications } from '@/platform/localNotifications';
import { push } from '@/platform/push';

/** Asks the push service for leave to deliver notifications. */
export const requestUserPermission = () => push.requestPermission();

/** Starts both permission requests; the app runs on whatever the answers are. */
export function configure(): void {
  requestUserPermission().catch(() => undefined);
  localNotifications.requestPermission().catch(() => undefined);
}
