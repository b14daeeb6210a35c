/*
 * Asks for the permission; a rejection ends as undefined, so callers needn't catch.
 */
import { requestUserPermission } from '@/core/notificationPermissions';

export const askForNotifications = (): Promise<void> =>
  requestUserPermission().catch(() => undefined);
