import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';

/** What this feature shows inside the tab "Więcej". */
export const notificationsMoreScreens = {
  NotificationsBrowse: {
    screen: lazyScreen(() => import('./settings/NotificationsScreen')),
    title: 'Ustawienia powiadomień',
  },
  NotificationsTraining: {
    screen: lazyScreen(() => import('./training/TrainingScreen')),
    title: 'Powiadomienie o treningu',
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    NotificationsBrowse: undefined;
    /** Without an id a new one is added. */
    NotificationsTraining: { id?: RecordId; title?: string } | undefined;
  }
}
