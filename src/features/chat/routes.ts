/*
 * Offers the chat as a screen loaded on demand through a dynamic import, and types its route
 * parameters, which may be absent.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows inside the tab "Więcej". */
export const chatMoreScreens = {
  Chat: { screen: lazyScreen(() => import('./ChatScreen')), title: 'Kontakt z ekspertem' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    Chat: { initialMessage?: string } | undefined;
  }
}
