/*
 * Answers the app's requests for articles: sections, single pages, categories, search and
 * favourites, and serves the same articles as plain web pages with their pictures. Articles come
 * from the list that readArticles holds, and lists go out through summaries. Favourites are the
 * one thing changed here, and they live in the account's profile.
 */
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
import { articlePage } from './articlePage';
import { allArticles, findArticle } from './readArticles';
import { sections } from './sections';
import { articlesOf, summaries } from './summaries';

/** Articles: single ones among the app's screens, all by category and by search, and favourites. */
export function registerArticles(service: DemoService): void {
  const { api, app, contentApi } = service;
  // A path with a leading slash replaces that of the request and keeps its host, so links lead
  // back to the address the caller reached.
  const siteOf = (address: string) => (path: string) => new URL(path, address).href;

  api.get('/news', ({ request }) => ({
    sections: sections.map((section) => ({
      ...section,
      articles: summaries(articlesOf(section.articles), request.url),
    })),
  }));

  api.get('/article/:id', async (call) => {
    const { request } = call;
    const article = findArticle(call.param('id'));
    if (!article) return fail(errorCodes.notFound, 'Tego artykułu już nie ma.');
    // Anything but "dark" falls back to light, a missing mode included.
    const mode = request.query('mode') === 'dark' ? 'dark' : 'light';
    const page = await articlePage(article, mode, siteOf(request.url));
    // Some bodies were stored by an older tool.
    const compress = article.id % 2 ? gzipSync : deflateSync;
    // Compressed bytes can't stand in JSON, hence base64. Article 501 goes out as gzip and 502 as
    // zlib data, so the reader must cope with both.
    return { bgz_html: compress(page).toString('base64') };
  });

  // Ids from an address are text, so "10" is turned into 10 before comparing.
  const inCategory = (id: number | string) =>
    allArticles().filter(({ category }) => category === Number(id));

  // A category borrows the picture of its first article; one without articles has no image.
  contentApi.get('/article/categories', ({ request }) => ({
    categories: categories.map((category) => ({
      ...category,
      image: summaries(inCategory(category.id), request.url)[0]?.image,
    })),
  }));

  contentApi.get('/article/category/:id', (call) => ({
    articles: summaries(inCategory(call.param('id')), call.request.url),
  }));

  api.post('/article/search', async (call) => {
    const { q } = await call.read(v.object({ q: v.string() }));
    return { items: summaries(searchArticles(q), call.request.url) };
  });

  // Each favourite carries its whole category, not just the id. Ids whose article is gone are left
  // out by articlesOf.
  api.get('/user/favorite/articles/list', ({ account, request }) => ({
    items: articlesOf(account.user.profile.favoriteArticles).map((article) => ({
      ...summaries([article], request.url)[0],
      category: categories.find(({ id }) => id === article.category),
    })),
  }));

  api.post('/user/favorite/articles', async (call) => {
    const { items } = await call.read(MarkedIds);
    const { profile } = call.account.user;
    // Has to be stored before userOf builds the answer from the account.
    profile.favoriteArticles = flipIds(profile.favoriteArticles, items);
    return { User: service.userOf(call.account) };
  });

  // The page that links between articles lead to, uncompressed and in light colours.
  app.get('/artykuly/:id', async (context) => {
    const article = findArticle(context.req.param('id'));
    if (!article) return context.notFound();
    return context.html(await articlePage(article, 'light', siteOf(context.req.url)));
  });

  // articlePicture builds its addresses under this same path, so the two must agree.
  serveFolder(service, '/media/articles', join(__dirname, 'pictures'));
}

/** Endings differ with the case ("białka", "białko"), so longer words count without theirs. */
const stem = (word: string) => word.slice(0, Math.max(4, word.length - 2));

/** Those with every word in the title come first, then those that name the rest in their lead. */
function searchArticles(query: string): Article[] {
  // A word of seven letters counts with its first five, one of five with its first four, and
  // shorter ones in full.
  const words = stringNormalize(query).split(/\s+/).filter(Boolean).map(stem);
  // every() is true for an empty list, so a blank query would otherwise find all articles.
  if (words.length === 0) return [];
  // Query and text are normalized alike, and a stem may match in the middle of a word.
  const holds = (text: string) => {
    const plain = stringNormalize(text);
    return words.every((word) => plain.includes(word));
  };
  const byTitle = allArticles().filter(({ title }) => holds(title));
  // Words may be spread over title and lead. Skipping the title matches keeps an article from
  // appearing twice.
  const byLead = allArticles().filter(
    (article) => !byTitle.includes(article) && holds(`${article.title} ${article.lead}`),
  );
  return [...byTitle, ...byLead];
}
