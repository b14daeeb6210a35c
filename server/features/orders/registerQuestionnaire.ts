/*
 * Hands out links to a web questionnaire and serves its pages. The API routes put the account
 * under a random key and return an address holding it; the page routes then know the visitor by
 * that key alone. Each posted page is saved into the account's state and leads to the next one.
 * The last calls `finish`, drops the key and leads to the closing page, while the preview shows
 * the answers instead of a form.
 */
import { randomBytes } from 'node:crypto';
import { html } from 'hono/html';
import type { Account } from '../../core/Account';
import type { DemoService } from '../../core/DemoService';
import { planOf } from '../../core/planOf';
import { sitePage } from '../../core/sitePage';
import type { OrdersState } from './Order';
import { questions, type Question } from './questions';

/** The questions about a paid plan, page by page; the last address ends in "koniec". */
export function registerQuestionnaire(
  { api, app }: DemoService,
  stateOf: (account: Account) => OrdersState,
  finish: (account: Account) => void,
): void {
  // Held in memory, so a link stops working when the process restarts. Asking for access again
  // adds another key beside the earlier ones.
  const invited = new Map<string, Account>();
  const invite = (account: Account, serviceAddress: string, place: string) => {
    const key = randomBytes(12).toString('hex');
    invited.set(key, account);
    // The leading slash makes `URL` keep just the origin of the request's address and drop its
    // path and query.
    return new URL(`/ankieta/${key}/${place}`, serviceAddress).href;
  };

  api.get('/plan/questionnaire/access', ({ account, request }) =>
    planOf(account.user)?.shouldQuestionnaire
      ? { status: 'ok', webview_uri: invite(account, request.url, '1') }
      : { status: 'no_need_at_this_time', webview_uri: '' },
  );

  api.get('/plan/questionnaire/preview/access', ({ account, request }) => {
    const plan = planOf(account.user);
    return plan && !plan.shouldQuestionnaire
      ? { status: 'ok', webview_uri: invite(account, request.url, 'podglad') }
      : { status: 'no_questionnaire', webview_uri: '' };
  });

  app.get('/ankieta/:key/:place', (context) => {
    const { key, place } = context.req.param();
    const account = invited.get(key);
    // Has to come before the account check: the last POST has already deleted the key, so nobody
    // is found by it here.
    if (place === 'koniec') return context.html(sitePage('Dziękujemy!', thanks));
    if (!account) return context.notFound();
    if (place === 'podglad') {
      const given = stateOf(account).questionnaire ?? {};
      return context.html(sitePage('Twoja ankieta', answers(given)));
    }
    // Places count from 1, the array from 0. "0", a number past the end or a word finds no page
    // and ends in a 404.
    const page = questions[Number(place) - 1];
    if (!page) return context.notFound();
    return context.html(
      sitePage(
        page.title,
        html`<p>Krok ${place} z ${questions.length}</p>
          <form method="post">
            ${page.questions.map(field)}
            <button>${Number(place) < questions.length ? 'Dalej' : 'Wyślij ankietę'}</button>
          </form>`,
      ),
    );
  });

  app.post('/ankieta/:key/:place', async (context) => {
    const { key, place } = context.req.param();
    const account = invited.get(key);
    const page = questions[Number(place) - 1];
    if (!account || !page) return context.notFound();
    const sent = await context.req.parseBody();
    const state = stateOf(account);
    state.questionnaire ??= {};
    // Only this page's questions are copied, so other form fields are ignored. A missing answer is
    // stored as '', which also keeps the preview from falling back to the usual one.
    for (const { name } of page.questions) state.questionnaire[name] = String(sent[name] ?? '');
    if (Number(place) < questions.length) {
      // 303 makes the browser fetch the next page with GET, so reloading it doesn't post the
      // answers again.
      return context.redirect(`/ankieta/${key}/${Number(place) + 1}`, 303);
    }
    finish(account);
    invited.delete(key);
    return context.redirect(`/ankieta/${key}/koniec`, 303);
  });
}

/**
 * A choice is required but free text isn't: an untouched textarea is saved as '' and previewed as
 * "Brak uwag".
 */
const field = ({ name, label, choices }: Question) =>
  choices
    ? html`<fieldset>
        <legend>${label}</legend>
        ${choices.map(
          (choice) =>
            html`<label
              ><input type="radio" name="${name}" value="${choice}" required /> ${choice}</label
            >`,
        )}
      </fieldset>`
    : html`<fieldset>
        <legend><label for="${name}">${label}</label></legend>
        <textarea id="${name}" name="${name}" maxlength="1000"></textarea>
      </fieldset>`;

/** Whose plan began before there were answers to keep is shown the usual ones. */
const answers = (given: Record<string, string>) =>
  html`${questions.map(
    ({ title, questions: asked }) =>
      html`<h2>${title}</h2>
        ${asked.map(
          ({ name, label, usual }) =>
            html`<p>${label}<br /><strong>${(given[name] ?? usual) || 'Brak uwag'}</strong></p>`,
        )}`,
  )}`;

const thanks = html`<p>Nasi eksperci biorą się do pracy nad Twoim planem.</p>`;
