import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const motivationsRoutes = {
  MotivationsClips: lazyScreen(() => import('./clips/BrowseClipsScreen')),
};

/** What this feature shows inside the tab "Więcej". */
export const motivationsMoreScreens = {
  MotivationsBrowse: {
    screen: lazyScreen(() => import('./feed/MotivationsBrowseScreen')),
    title: 'Najlepsze Motywatory',
  },
  MotivationsFavorites: {
    screen: lazyScreen(() => import('./feed/MotivationsFavoritesScreen')),
    title: 'Ulubione motywatory',
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    MotivationsClips: undefined;
    MotivationsBrowse: undefined;
    MotivationsFavorites: undefined;
  }
}
