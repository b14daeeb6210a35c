import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows inside the tab "Więcej". */
export const chatMoreScreens = {
  Chat: { screen: EmptyScreen, title: 'Kontakt z ekspertem' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    Chat: { initialMessage?: string } | undefined;
  }
}
