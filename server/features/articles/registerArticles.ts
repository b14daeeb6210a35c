import type { DemoService } from '../../core/DemoService';
import { dishPictureUrl } from '../diet/serveDishPictures';
import { sections } from './sections';

/** The articles that the app shows among its own screens. */
export function registerArticles({ api }: DemoService): void {
  api.get('/news', ({ request }) => ({
    sections: sections.map(({ articles, ...section }) => ({
      ...section,
      articles: articles.map(({ id, title, recipe }) => ({
        id,
        title,
        image: dishPictureUrl(recipe, request.url),
      })),
    })),
  }));
}
