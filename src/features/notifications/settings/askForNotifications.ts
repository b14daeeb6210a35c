import { permissions } from '@/platform/permissions';

/** Android asks only once, at the first start: after that its settings decide. */
export const askForNotifications = (): Promise<void> => permissions.openSettings();
