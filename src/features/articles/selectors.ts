import { isSameId } from '@/core/lists/isSameId';
import type { RootState } from '@/core/store/rootReducer';
import type { ArticleSection } from './records';

const NO_SECTION: ArticleSection = { title: '', description: '', target: '', articles: [] };

/** The articles for one place of the app, or an empty section. */
export const getSection = ({ articles }: RootState, target: string): ArticleSection =>
  articles.sections.find((section) => String(section.target) === target) ?? NO_SECTION;

/** The ids of the articles that the user has marked. */
export const getFavorites = ({ auth }: RootState) => auth.favoriteArticles;

export const checkFavorite = (state: RootState, id: number): boolean =>
  getFavorites(state).some((marked) => isSameId(marked, id));
