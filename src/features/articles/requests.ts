/*
 * Holds the calls to the service for articles. Answers that carry lists are cleaned before they
 * leave: records without an id or a name are dropped, so screens needn't check for them. The
 * sections are the exception, passed on as sent and made whole by the store.
 */
import { asList } from '@/core/api/asSent';
import { ask, get, getContent, post, segment } from '@/core/api/requests';
import { inflateText } from '@/core/inflateText';
import type { RecordId } from '@/core/RecordId';
import type { ThemeMode } from '@/core/theme/styledTheme';
import type { ArticleCategory, ArticleSummary, FavoriteArticle } from './records';
import type { SectionsAnswer } from './store';
import { wholeArticles } from './wholeArticles';

export const getSectionsAPI = () => get<SectionsAnswer>('/news');

/**
 * Article 5 without a mode asks for `/article/5?mode=light`; the document comes packed in
 * `bgz_html`.
 */
export const getArticleAPI = (id: RecordId, mode: ThemeMode = 'light') =>
  get<{ bgz_html: string }>(`/article/${segment(id)}?mode=${mode}`);

/** The article as a whole document, drawn for the display mode. */
export const getArticleSource = async (id: RecordId, mode: ThemeMode): Promise<string> =>
  inflateText((await getArticleAPI(id, mode)).bgz_html);

export async function getCategoriesAPI(): Promise<ArticleCategory[]> {
  const answer = await getContent<{ categories?: ArticleCategory[] }>('article/categories');
  // A category with id 0 or an empty name is left out, as it could not be opened or labelled.
  return asList(answer.categories, ({ id, name }) => id && name);
}

export async function getCategoryAPI(id: RecordId): Promise<ArticleSummary[]> {
  const path = `article/category/${segment(id)}`;
  return wholeArticles((await getContent<{ articles?: ArticleSummary[] }>(path)).articles);
}

export async function searchArticlesAPI(
  query: string,
  signal: AbortSignal,
): Promise<ArticleSummary[]> {
  // The signal goes along with the request, so the caller can abort a search.
  const body = { q: query };
  return wholeArticles(
    (await ask<{ items?: ArticleSummary[] }>('/article/search', body, { signal })).items,
  );
}

export async function getFavoritesAPI(): Promise<FavoriteArticle[]> {
  const { items } = await get<{ items?: FavoriteArticle[] }>('/user/favorite/articles/list');
  // An incomplete category is removed and the article kept: `[]` has no id, so the field is left
  // out altogether.
  return wholeArticles(items).map(({ category, ...article }) =>
    category?.id && category.name ? { ...article, category } : article,
  );
}

export const toggleFavoriteAPI = (body: { items: number[] }) =>
  post<{ User?: { profile?: { favoriteArticles?: number[] } } }>('/user/favorite/articles', body);
