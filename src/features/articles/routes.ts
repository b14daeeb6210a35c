import { lazyScreen } from '@/components/screen/lazyScreen';
import type { Nested } from '@/core/navigation/RouteParams';
import type { StackScreens } from '@/core/navigation/StackScreens';
import type { RecordId } from '@/core/RecordId';

/** What this feature shows on its routes over the whole app. */
export const articlesRoutes = {
  SearchArticle: lazyScreen(() => import('./browse/SearchArticleModal')),
  StaticWebviewModal: lazyScreen(() => import('./StaticWebviewScreen')),
  ArticleModal: lazyScreen(() => import('./ArticleScreen')),
};

/** What this feature shows inside the tab "Więcej". */
export const articlesMoreScreens = {
  Articles: {
    screen: lazyScreen(() => import('./browse/Articles')),
    options: { headerShown: false },
  },
} satisfies StackScreens;

declare module '@/core/navigation/RouteParams' {
  interface RouteParams {
    SearchArticle: undefined;
    StaticWebviewModal: { title: string; url: string; eventName?: string; eventData?: string };
    ArticleModal: { id: RecordId; title: string };
    /** Inside it "Browse", "Category" and "Favorites", as in the exercise atlas. */
    Articles: Nested;
  }
}
