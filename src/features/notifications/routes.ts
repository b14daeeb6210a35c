import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows inside the tab "Więcej". */
export const notificationsMoreScreens = {
  NotificationsBrowse: { screen: EmptyScreen, title: 'Ustawienia powiadomień' },
  NotificationsTraining: { screen: EmptyScreen, title: 'Powiadomienie o treningu' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    NotificationsBrowse: undefined;
    NotificationsTraining: undefined;
  }
}
