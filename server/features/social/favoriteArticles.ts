import type { User } from '../../core/User';
import { sections } from '../articles/sections';
import { dishPictureUrl } from '../diet/serveDishPictures';

/** The latest favourite first. */
export function favoriteArticles({ profile }: User, serviceAddress: string) {
  const articles = sections.flatMap((section) => section.articles);
  return [...profile.favoriteArticles].reverse().flatMap((favorite) => {
    const article = articles.find(({ id }) => id === favorite);
    return article
      ? [
          {
            id: article.id,
            title: article.title,
            image: dishPictureUrl(article.recipe, serviceAddress),
          },
        ]
      : [];
  });
}
