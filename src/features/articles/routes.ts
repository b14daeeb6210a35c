import { lazyScreen } from '@/components/screen/lazyScreen';
import { EmptyScreen } from '@/core/navigation/EmptyScreen';

/** What this feature shows on its routes over the whole app. */
export const articlesRoutes = {
  SearchArticle: EmptyScreen,
  StaticWebviewModal: lazyScreen(() => import('./StaticWebviewScreen')),
  ArticleModal: EmptyScreen,
  MotivationsClips: EmptyScreen,
};
