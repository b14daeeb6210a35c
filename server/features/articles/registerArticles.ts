import { join } from 'node:path';
import { deflateSync, gzipSync } from 'node:zlib';
import * as v from 'valibot';
import { stringNormalize } from '../../../src/core/searchWords';
import type { DemoService } from '../../core/DemoService';
import { errorCodes } from '../../core/errorCodes';
import { fail } from '../../core/fail';
import { flipIds, MarkedIds } from '../../core/flipIds';
import { serveFolder } from '../../core/serveFolder';
import { type Article, categories } from './Article';
import { articlePage, articlePicture } from './articlePage';
import { allArticles, findArticle } from './readArticles';
import { sections } from './sections';

/** Articles: single ones among the app's screens, all by category and by search, and favourites. */
export function registerArticles(service: DemoService): void {
  const { api, app, contentApi } = service;
  const siteOf = (address: string) => (path: string) => new URL(path, address).href;
  const summary = (article: Article, address: string) => ({
    id: article.id,
    title: article.title,
    image: siteOf(address)(articlePicture(article)),
  });
  const known = (ids: number[]) => ids.flatMap((id) => findArticle(id) ?? []);

  api.get('/news', ({ request }) => ({
    sections: sections.map((section) => ({
      ...section,
      articles: known(section.articles).map((article) => summary(article, request.url)),
    })),
  }));

  api.get('/article/:id', async (call) => {
    const { request } = call;
    const article = findArticle(call.param('id'));
    if (!article) return fail(errorCodes.notFound, 'Tego artykułu już nie ma.');
    const mode = request.query('mode') === 'dark' ? 'dark' : 'light';
    const page = await articlePage(article, mode, siteOf(request.url));
    // Some bodies were stored by an older tool.
    const compress = article.id % 2 ? gzipSync : deflateSync;
    return { bgz_html: compress(page).toString('base64') };
  });

  const inCategory = (id: number | string) =>
    allArticles().filter(({ category }) => category === Number(id));

  contentApi.get('/article/categories', ({ request }) => ({
    categories: categories.map((category) => ({
      ...category,
      image: inCategory(category.id).map((article) => summary(article, request.url).image)[0],
    })),
  }));

  contentApi.get('/article/category/:id', (call) => ({
    articles: inCategory(call.param('id')).map((article) => summary(article, call.request.url)),
  }));

  api.post('/article/search', async (call) => {
    const { q } = await call.read(v.object({ q: v.string() }));
    return { items: searchArticles(q).map((article) => summary(article, call.request.url)) };
  });

  api.get('/user/favorite/articles/list', ({ account, request }) => ({
    items: known(account.user.profile.favoriteArticles).map((article) => ({
      ...summary(article, request.url),
      category: categories.find(({ id }) => id === article.category),
    })),
  }));

  api.post('/user/favorite/articles', async (call) => {
    const { items } = await call.read(MarkedIds);
    const { profile } = call.account.user;
    profile.favoriteArticles = flipIds(profile.favoriteArticles, items);
    return { User: service.userOf(call.account) };
  });

  app.get('/artykuly/:id', async (context) => {
    const article = findArticle(context.req.param('id'));
    if (!article) return context.notFound();
    return context.html(await articlePage(article, 'light', siteOf(context.req.url)));
  });

  serveFolder(service, '/media/articles', join(__dirname, 'pictures'));
}

/** Endings differ with the case ("białka", "białko"), so longer words count without theirs. */
const stem = (word: string) => word.slice(0, Math.max(4, word.length - 2));

/** Those with every word in the title come first, then those that name the rest in their lead. */
function searchArticles(query: string): Article[] {
  const words = stringNormalize(query).split(/\s+/).filter(Boolean).map(stem);
  if (words.length === 0) return [];
  const holds = (text: string) => {
    const plain = stringNormalize(text);
    return words.every((word) => plain.includes(word));
  };
  const byTitle = allArticles().filter(({ title }) => holds(title));
  const byLead = allArticles().filter(
    (article) => !byTitle.includes(article) && holds(`${article.title} ${article.lead}`),
  );
  return [...byTitle, ...byLead];
}
