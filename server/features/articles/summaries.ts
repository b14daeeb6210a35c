import type { Article } from './Article';
import { articlePicture } from './articlePage';
import { findArticle } from './readArticles';

/** Articles as the app's lists show them. */
export const summaries = (articles: Article[], serviceAddress: string) =>
  articles.map((article) => ({
    id: article.id,
    title: article.title,
    image: new URL(articlePicture(article), serviceAddress).href,
  }));

/** Those of the ids that still exist. */
export const articlesOf = (ids: number[]): Article[] => ids.flatMap((id) => findArticle(id) ?? []);
