/*
 * Offers a satisfaction survey as web pages under an address made for one account. The api route
 * hands out a random key, and the form's routes find their way back to the account by that key
 * alone. Sending the form stores the answer, ends the account's need for a survey, uses up the key
 * and leads on to the thanks.
 */
import { randomBytes } from 'node:crypto';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { sitePage } from '../../core/sitePage';
import { questions, thanks } from './pages';

/** "Oceń nas": the app asks for the survey's address and shows the page inside. */
export function registerSurvey(service: DemoService): void {
  const { api, app, clock } = service;
  const invited = new Map<string, Account>();
  const stateOf = service.keep('survey', () => ({
    answers: [] as { rating: string; comment: string; at: string }[],
  }));

  api.get('/user/service-satisfaction/access', ({ account, request }) => {
    if (!account.user.serviceSatisfaction) return { status: 'no_need_at_this_time' };
    const key = randomBytes(12).toString('hex');
    invited.set(key, account);
    return { status: 'ok', webview_uri: new URL(`/ocen-uslugi/${key}`, request.url).href };
  });

  app.get('/ocen-uslugi/:key', (context) =>
    invited.has(context.req.param('key'))
      ? context.html(sitePage('Oceń nas!', questions))
      : context.notFound(),
  );

  app.post('/ocen-uslugi/:key', async (context) => {
    const key = context.req.param('key');
    const account = invited.get(key);
    if (!account) return context.notFound();
    // A field that was not sent is undefined here and is stored as empty text.
    const { rating, comment } = await context.req.parseBody();
    stateOf(account).answers.push({
      rating: String(rating ?? ''),
      comment: String(comment ?? ''),
      at: clock.now().toISOString(),
    });
    // The app loads the profile again as soon as it sees the next address.
    account.user.serviceSatisfaction = false;
    invited.delete(key);
    // Status 303 makes the browser fetch the next page with GET, so reloading it does not send the
    // form again.
    return context.redirect(`/ocen-uslugi/${key}/dziekujemy`, 303);
  });

  // The key is already used up when this page opens, so it is not looked up.
  app.get('/ocen-uslugi/:key/dziekujemy', (context) =>
    context.html(sitePage('Dziękujemy!', thanks)),
  );
}
