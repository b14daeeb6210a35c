/*
 * Reads the articles from their text files, once, and finds single ones by id. The parsed list is
 * then shared by all callers, so it mustn't be sorted or changed in place.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Article } from './Article';

const folder = join(__dirname, 'texts');
const WORDS_A_MINUTE = 180;

let articles: Article[] | undefined;

/** All articles, in the order of their files' names. */
export const allArticles = (): Article[] =>
  (articles ??= readdirSync(folder)
    .filter((file) => file.endsWith('.md') && file !== 'README.md')
    .sort()
    .map((file) => readArticle(file, readFileSync(join(folder, file), 'utf8'))));

/**
 * Takes an id from an address as well: "504" is compared as 504.
 */
export const findArticle = (id: number | string): Article | undefined =>
  allArticles().find((article) => article.id === Number(id));

/** Reads what texts/README.md describes. */
function readArticle(file: string, source: string): Article {
  const [, title, category, picture, text] =
    /^# (.+)\n+category: (\d+)\npicture: (.+)\n+([^]+)$/.exec(source) ?? [];
  // Without a match all the parts are undefined, so a malformed file fails by name.
  if (!title || !category || !picture || !text) throw new Error(`${file} doesn't begin as it must`);
  // The file's name must begin with the id. A text of 900 words takes 5 minutes, and a very short
  // one still takes 1.
  return {
    id: parseInt(file, 10),
    title,
    category: Number(category),
    picture,
    lead: text.split('\n\n')[0]!.replace(/\s+/g, ' ').trim(),
    text: text.trim(),
    minutes: Math.max(1, Math.round(text.split(/\s+/).length / WORDS_A_MINUTE)),
  };
}
