import { ask, get, getContent, post, segment } from '@/core/api/requests';
import { inflateText } from '@/core/inflateText';
import type { RecordId } from '@/core/RecordId';
import type { ThemeMode } from '@/core/theme/styledTheme';
import type { ArticleCategory, ArticleSummary, FavoriteArticle } from './records';
import type { SectionsAnswer } from './store';

export const getSectionsAPI = () => get<SectionsAnswer>('/news');

export const getArticleAPI = (id: RecordId, mode: ThemeMode = 'light') =>
  get<{ bgz_html: string }>(`/article/${segment(id)}?mode=${mode}`);

/** The article as a whole document, drawn for the display mode. */
export const getArticleSource = async (id: RecordId, mode: ThemeMode): Promise<string> =>
  inflateText((await getArticleAPI(id, mode)).bgz_html);

export const getCategoriesAPI = () =>
  getContent<{ categories?: ArticleCategory[] }>('article/categories');

export const getCategoryAPI = (id: RecordId) =>
  getContent<{ articles?: ArticleSummary[] }>(`article/category/${segment(id)}`);

export const searchArticlesAPI = (query: string, signal: AbortSignal) =>
  ask<{ items?: ArticleSummary[] }>('/article/search', { q: query }, { signal });

export const getFavoritesAPI = () =>
  get<{ items?: FavoriteArticle[] }>('/user/favorite/articles/list');

export const toggleFavoriteAPI = (body: { items: number[] }) =>
  post<{ User?: { profile?: { favoriteArticles?: number[] } } }>('/user/favorite/articles', body);
