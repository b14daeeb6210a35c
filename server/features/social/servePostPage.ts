/*
 * Answers a shared link with a small page, without asking who the reader is. The key from the path
 * is looked up among what community.published() gives, and the post and author found there fill
 * sitePage. Text and paths go through hono's html tag, which escapes them.
 */
import { html } from 'hono/html';
import type { DemoService } from '../../core/DemoService';
import { sitePage } from '../../core/sitePage';
import type { Community } from './Community';

/** The page that a shared link opens, for everybody: the post and its author's login. */
export function servePostPage({ app }: DemoService, community: Community): void {
  app.get('/spolecznosc/:key', (context) => {
    const found = community.published().find(({ post }) => post.key === context.req.param('key'));
    // A key without a published post still gets a readable page, with status 404.
    if (!found) {
      const gone = html`<p>Autor usunął ten wpis albo link jest niepełny.</p>`;
      return context.html(sitePage('Nie ma takiego wpisu', gone), 404);
    }
    const { post, author } = found;
    return context.html(
      sitePage(
        `Wpis: ${author.user.user_display}`,
        html`<p style="white-space: pre-line">${post.text}</p>
          ${post.media.map(({ type, path, still }) =>
            type === 'video'
              ? html`<video src="${path}" poster="${still}" controls style="width: 100%"></video>`
              : html`<img src="${path}" alt="" style="width: 100%" />`,
          )}
          <p>Więcej takich wpisów znajdziesz w społeczności w aplikacji Tervanta.</p>`,
      ),
    );
  });
}
