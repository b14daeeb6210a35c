import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** The tab "Więcej": its first screen; other features add theirs. */
export const moreTabScreens = {
  TabMoreBrowse: {
    screen: lazyScreen(() => import('./MoreHomeScreen')),
    options: { orientation: 'portrait' },
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    TabMoreBrowse: undefined;
  }
}
