import { lazyScreen } from '@/components/screen/lazyScreen';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';

const PageScreen = lazyScreen(() => import('./RecommendationsPageScreen'));

/** What this feature shows on its routes over the whole app. */
export const recommendationsRoutes = { RecommendationsPageModal: PageScreen };

/** What this feature shows inside the tab "Więcej". */
export const recommendationsMoreScreens = {
  RecommendationsBrowse: {
    screen: lazyScreen(() => import('./RecommendationsBrowseScreen')),
    title: 'Ważne informacje',
  },
  RecommendationsPage: { screen: PageScreen, title: 'Informacja' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    RecommendationsPageModal: { id: RecordId; title: string };
    RecommendationsBrowse: undefined;
    RecommendationsPage: { id: RecordId; title?: string };
  }
}
