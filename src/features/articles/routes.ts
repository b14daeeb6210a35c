import { lazyScreen } from '@/components/screen/lazyScreen';
import { EmptyScreen } from '@/components/screen/EmptyScreen';
import type { RecordId } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';

/** What this feature shows on its routes over the whole app. */
export const articlesRoutes = {
  SearchArticle: EmptyScreen,
  StaticWebviewModal: lazyScreen(() => import('./StaticWebviewScreen')),
  ArticleModal: EmptyScreen,
  MotivationsClips: EmptyScreen,
};

/** What this feature shows inside the tab "Więcej". */
export const articlesMoreScreens = {
  Articles: { screen: EmptyScreen, title: 'Artykuły' },
  MotivationsBrowse: { screen: EmptyScreen, title: 'Najlepsze Motywatory' },
  MotivationsFavorites: { screen: EmptyScreen, title: 'Ulubione motywatory' },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    SearchArticle: undefined;
    StaticWebviewModal: { title: string; url: string; eventName?: string; eventData?: string };
    ArticleModal: { id: RecordId; title: string };
    MotivationsClips: undefined;
    Articles: undefined;
    MotivationsBrowse: undefined;
    MotivationsFavorites: undefined;
  }
}
