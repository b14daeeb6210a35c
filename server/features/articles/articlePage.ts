/*
 * Builds the HTML page of one article: its styles, picture, title, a line with category and
 * reading time, and the body. articleBody turns the text into markup, and appPage wraps the result
 * for the display mode. Addresses go through the caller's function, so the page itself knows no
 * host.
 */
import { html, raw } from 'hono/html';
import { appPage } from '../../core/appPage';
import { type Article, categories } from './Article';
import { articleBody } from './articleBody';

/**
 * The classes lead and the nav rules match what articleBody writes, so a change to either needs
 * the other.
 */
const STYLE = `
  body { font-size: 17px; line-height: 1.6; }
  img { display: block; width: 100%; height: auto; border-radius: 12px; background: var(--card); }
  h1 { font-size: 27px; margin: 16px 0 6px; }
  h2 { font-size: 20px; scroll-margin-top: 12px; }
  p, ul, ol { margin-bottom: 14px; }
  figure { margin: 20px 0; }
  figcaption { margin-top: 6px; font-size: 14px; color: var(--faint); }
  .lead { font-size: 19px; line-height: 1.5; }
  .about { color: var(--faint); font-size: 14px; }
  nav { margin: 0 0 14px; padding: 12px 16px; border-left: 3px solid var(--link); }
  nav ul { list-style: none; margin: 0; padding: 0; }
  nav li { margin: 0; }
  nav a { display: block; padding: 6px 0; text-decoration: none; }
`;

/** Where the article's own picture lies. */
export const articlePicture = ({ id }: Article) => `/media/articles/${id}.webp`;

/** The whole document in the colours of a display mode. `site` completes an address of the site. */
export function articlePage(
  article: Article,
  mode: 'light' | 'dark',
  site: (path: string) => string,
): Promise<string> {
  const { title, minutes, text } = article;
  const category = categories.find(({ id }) => id === article.category)?.name;
  // The html tag escapes what is put into it, such as the title. The body is markup that has
  // already escaped its text, so it goes in raw or its tags would show as words.
  const content = html`<style>
      ${raw(STYLE)}
    </style>
    <img src="${site(articlePicture(article))}" width="800" height="600" alt="" />
    <h1>${title}</h1>
    <p class="about">${category} · ${minutes} min czytania</p>
    ${raw(articleBody(text, site))}`;
  return appPage(content, { mode });
}
