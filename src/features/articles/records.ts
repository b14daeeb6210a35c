export type ArticleCategory = { id: number; name: string; image?: string };

/** An article as lists show it. */
export type ArticleSummary = { id: number; title: string; image?: string };

export type FavoriteArticle = ArticleSummary & { category?: { id: number; name: string } };

/** Articles for one place of the app, named by `target`, such as "dieta-1". */
export type ArticleSection = {
  title: string;
  description: string;
  target: string;
  articles: ArticleSummary[];
};
