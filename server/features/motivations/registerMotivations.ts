/*
 * Serves the motivational pictures in three ways: as JSON pages of eight, as the list of an
 * account's favourites, and as an HTML page behind each shared link. Both JSON lists pass through
 * the same describe helper, so a picture looks alike in them. Favourites live on the account's
 * profile as ids, and posting marked ids rewrites that list. The pictures and a folder of films
 * are served as static files.
 */
import { join } from 'node:path';
import { html } from 'hono/html';
import type { DemoService } from '../../core/DemoService';
import { flipIds, MarkedIds } from '../../core/flipIds';
import { serveFolder } from '../../core/serveFolder';
import { sitePage } from '../../core/sitePage';
import { type Motivation, motivations } from './motivations';

const PAGE_SIZE = 8;

/** Pictures that cheer people up, page by page, and whose favourites they are. */
export function registerMotivations(service: DemoService): void {
  const { api, app, contentApi } = service;

  // The leading slash replaces the whole path of the request's address, so only its scheme, host
  // and port remain in the link.
  const pictureUrl = ({ id }: Motivation, address: string) =>
    new URL(`/media/motivations/${id}.webp`, address).href;
  const describe = (motivation: Motivation, address: string) => {
    const { id, title, desc, size } = motivation;
    const [width, height] = size;
    return {
      id,
      title,
      desc,
      url: new URL(`/motywatory/${id}`, address).href,
      image: { url: pictureUrl(motivation, address), width, height },
    };
  };

  contentApi.get('/motivation/:page', (call) => {
    // Text, 0 and negative numbers all become page 1. Page 2 is slice(8, 16), and a page past the
    // end gives empty Items.
    const page = Math.max(1, Number(call.param('page')) || 1);
    return {
      page,
      total: Math.ceil(motivations.length / PAGE_SIZE),
      Items: motivations
        .slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)
        .map((motivation) => describe(motivation, call.request.url)),
    };
  });

  // Filtering the catalogue, not the profile, gives catalogue order and drops ids that no longer
  // have a picture.
  api.get('/user/favorite/motivations/list', ({ account, request }) => ({
    items: motivations
      .filter(({ id }) => account.user.profile.favoriteMotivations.includes(id))
      .map((motivation) => describe(motivation, request.url)),
  }));

  api.post('/user/favorite/motivations', async (call) => {
    const { items } = await call.read(MarkedIds);
    const { profile } = call.account.user;
    profile.favoriteMotivations = flipIds(profile.favoriteMotivations, items);
    return { User: service.userOf(call.account) };
  });

  // Where the shared link leads.
  app.get('/motywatory/:id', (context) => {
    // An id that isn't a number becomes NaN, which equals nothing, so it ends in the same 404 as
    // an unknown one.
    const motivation = motivations.find(({ id }) => id === Number(context.req.param('id')));
    if (!motivation) return context.notFound();
    const { title, desc } = motivation;
    return context.html(
      sitePage(
        title,
        html`<p>${desc}</p>
          <img
            src="${pictureUrl(motivation, context.req.url)}"
            alt=""
            style="width: 100%; border-radius: 12px"
          />`,
      ),
    );
  });

  serveFolder(service, '/media/motivations', join(__dirname, 'pictures'));
  serveFolder(service, '/video/metamorphosis', join(__dirname, 'films'));
}
