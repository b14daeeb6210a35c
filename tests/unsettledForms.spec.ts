/*
 * Checks what becomes of typed or sent forms when something comes between: a slow or lost answer,
 * an expired login, a phone put away, a change of day. The tests hold, drop or refuse requests at
 * chosen moments, leave the form and open it again, then compare the page with what the service
 * has stored. Faults are made either in the service, through its control, or in the browser,
 * through page.route. Those in the browser last until they are taken off, so each unroute marks
 * the point from which the app can reach the service again.
 */
import type { Page } from '@playwright/test';
import { settingsOf } from '../server/features/social/readMembers';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';
import { putAway } from './support/putAway';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * A screen beneath may still be in the document with a back button of its own; the last one
 * belongs to the screen on top.
 */
const back = (page: Page) => button(page, 'Wstecz').last().click();

const SERVICE = '**/api/v1/**';

/** The service does what it is asked, then the connection to it is gone: no answer, and no look at what became of it. */
async function loseAnswer(page: Page, change: string) {
  // The wider route is added only once the change has reached the service. Playwright asks the
  // newest matching route first, so from then on a repeated change is cut off as well and can't be
  // made a second time.
  await page.route(change, async (route) => {
    await route.fetch();
    await page.route(SERVICE, (later) => later.abort());
    await route.abort();
  });
  // The caller decides when the connection returns. Both routes have to go: with the first left in
  // place, the next attempt would lose its answer again.
  return async () => {
    await page.unroute(change);
    await page.unroute(SERVICE);
  };
}

test('what was sent and left halfway is gone on with, and made once', async ({
  page,
  service,
  signedIn,
}) => {
  const { login } = await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Start' }).waitFor();

  // A list: gone back while it is sent, opened again, and there.
  const making = await service.control.holdNext('POST /shopping/list');
  await openRoute(page, 'ShoppingListAdd');
  const title = page.getByRole('textbox', { name: 'Nazwa listy' });
  await title.fill('Na grilla');
  await button(page, 'Dalej').click();
  await back(page);
  await expect(title).toBeHidden();
  await openRoute(page, 'ShoppingListAdd');
  await expect(title).toHaveValue('Na grilla');
  // The request is still held, so the form opened anew shows what was sent and is locked. An
  // editable one could send a second list.
  await expect(title).not.toBeEditable();
  await making.release();
  await expect(page.getByRole('button', { name: 'Dodaj produkt' }).first()).toBeVisible();
  await expect(title).toBeHidden();
  expect(await service.control.requests('POST /shopping/list')).toHaveLength(1);
  const list = page.getByRole('heading', { name: 'Na grilla' });
  await back(page);
  // The screens have to be gone before the next part, or their buttons could be mistaken for its
  // own.
  await expect(list).toBeHidden();

  // A meal: its answer got lost; corrected later, there is still one.
  const restore = await loseAnswer(page, '**/user/meal/');
  await openRoute(page, 'DietLogAddOwnMeal');
  const name = page.getByRole('textbox', { name: /^Nazwa posiłku/ });
  await name.fill('Sernik');
  await page.getByRole('textbox', { name: /^Wielkość porcji/ }).fill('150');
  await page.getByRole('textbox', { name: /^Wartość energetyczna/ }).fill('380');
  await button(page, 'Dodaj posiłek').click();
  await expect(page.getByText(/Błąd połączenia/)).toBeVisible();
  await back(page);
  await expect(name).toBeHidden();
  // Restored before the form is opened again, so that this time the app can reach the service and
  // find out about the first attempt.
  await restore();
  await openRoute(page, 'DietLogAddOwnMeal');
  await expect(name).toHaveValue('Sernik');
  await name.fill('Sernik babci');
  await button(page, 'Dodaj posiłek').click();
  await expect(name).toBeHidden();

  // A name: the form that was opened again closes with the first one's answer.
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await button(page, 'Ustawienia konta').click();
  const surname = page.getByRole('button', { name: /^Twoje nazwisko/ });
  const save = await service.control.holdNext('POST /user/profile/questionnaire');
  await surname.click();
  const field = page.getByRole('textbox', { name: 'Twoje nazwisko' });
  await field.fill('Nowak');
  await button(page, 'Zapisz zmiany').click();
  await back(page);
  await expect(field).toBeHidden();
  await surname.click();
  await expect(field).toHaveValue('Nowak');
  // Only the first form was submitted. The second is open with the same value and must close by
  // itself when that answer comes.
  await save.release();
  await expect(field).toBeHidden();
  await expect(surname).toContainText('Nowak');

  const { state } = await service.control.state(login);
  // Collects each text in the stored state that starts with Sernik, up to its closing quote. A
  // duplicate meal, or the old name kept beside the new one, would make the array longer or
  // different.
  expect(JSON.stringify(state).match(/Sernik[^"]*/g)).toEqual(['Sernik babci']);
});

test('a login that expires for several requests at once takes nothing that is typed to sign in again', async ({
  page,
  signedIn,
}) => {
  const { login, password } = await signedIn({ plan: {} });
  // Answers kept back, one function for each request; calling it refuses that request with 401.
  const late: (() => Promise<void>)[] = [];
  await page.route('**/api/v1/**', (route) => {
    if (/news|meals|recommendations/.test(route.request().url())) {
      late.push(() => route.fulfill({ status: 401, json: { errno: 6401, error: '' } }));
    } else void route.fallback();
  });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  // At least two requests must be waiting: one to bring up the login form, and another to be
  // refused while it is being filled in.
  await expect.poll(() => late.length).toBeGreaterThan(1);
  await late.shift()!();
  const passwordField = page.getByLabel('Hasło');
  await passwordField.fill(password);
  // The remaining refusals arrive with the password already typed. If each of them opened the
  // login form afresh, the field would be empty at the check below.
  await Promise.all(late.map((answer) => answer()));
  await page.getByLabel('Login lub adres e-mail').fill(login);
  await expect(passwordField).toHaveValue(password);
  // Without this, the reads after signing in would be kept back too, and nobody would answer them.
  await page.unroute('**/api/v1/**');
  await button(page, 'Zaloguj się').click();
  await expect(page.getByRole('tab', { name: 'Odżywianie' })).toBeVisible();
});

test('a login that ended while the phone was away lets a writer finish, and the post is gone on with', async ({
  page,
  signedIn,
}) => {
  // putAway moves the page's clock forward, which works only on an installed one; signedIn then
  // reloads the app on it.
  await page.clock.install();
  const { login, password, token } = await signedIn({ user: { social: settingsOf('Łódź') } });
  const community = page.getByRole('tab', { name: /^Społeczność/ });
  const text = page.getByLabel('Treść wpisu');
  await community.click();
  await button(page, 'Dodaj wpis').first().click();
  await text.fill('Moje śniadanie');
  // Refuses just the token from before. Signing in again brings another one, so the route can stay
  // in place to the end.
  await page.route('**/api/v1/**', (route) =>
    route.request().headers().authorization === `Bearer ${token}`
      ? route.fulfill({ status: 401, json: { errno: 6401, error: '' } })
      : route.fallback(),
  );
  await putAway(page);
  await page.waitForLoadState('networkidle'); // whatever is read anew was refused
  // This press goes out with the ended login and leads to the login form. The text has to outlast
  // that, as it is looked for again after signing in.
  await button(page, 'Opublikuj').click();

  await page.getByLabel('Login lub adres e-mail').fill(login);
  await page.getByLabel('Hasło').fill(password);
  await button(page, 'Zaloguj się').click();
  await community.click();
  await button(page, 'Dodaj wpis').first().click();
  await expect(text).toHaveValue('Moje śniadanie');
  await button(page, 'Opublikuj').click();
  // One article, not two: the refused attempt left no post behind.
  await expect(page.getByRole('article', { name: /^Wpis: / })).toHaveCount(1);
});

test('back in the app, a form is sent as soon as it is pressed, though nothing that is read anew answers', async ({
  page,
  signedIn,
}) => {
  await page.clock.install();
  await signedIn({ user: { weight: '70' } });
  await expect(page.getByLabel('70,0 kg')).toBeVisible(); // the dashboard has read it
  await openRoute(page, 'MeasurementsAdd', { type: 'weight' });
  const field = page.getByLabel('Podaj wartość...');
  await field.fill('71');
  const read: string[] = [];
  // Reads are noted and then neither answered nor aborted, so they hang for the rest of the test.
  // Anything but a GET goes through.
  await page.route(SERVICE, (route) => {
    const request = route.request();
    if (request.method() !== 'GET') return route.fallback();
    read.push(new URL(request.url()).pathname.replace('/api/v1', ''));
  });
  await putAway(page);
  const ofTheForm = ['/measurement', '/user/profile']; // nothing for the dashboard beneath
  // Sorted, because the order of the requests isn't fixed, and copied first, because sort would
  // rearrange the record itself. The whole list is compared, so an extra read fails the test.
  await expect.poll(() => [...read].sort()).toEqual(ofTheForm);
  await button(page, 'Zapisz pomiar').click();
  // The reads hang for good, so a form that waited for them before sending would still be open
  // after two seconds.
  await expect(field).toBeHidden({ timeout: 2_000 });
  await expect(page.getByLabel('71,0 kg')).toBeVisible();
});

test('a weight counts for the day on which it is saved, whatever failed the evening before', async ({
  page,
  service,
  signedIn,
}) => {
  const evening = new Date('2027-03-02T21:00:00');
  await page.clock.install({ time: evening });
  await service.control.setClock(evening);
  const { login } = await signedIn({ user: { weight: '70', profile: { user_complete: 1 } } });
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  const open = () => openRoute(page, 'MeasurementsAdd', { type: 'weight' });
  const field = page.getByLabel('Podaj wartość...');
  const save = async (value: string) => {
    await field.fill(value);
    await button(page, 'Zapisz pomiar').click();
  };

  await open();
  await save('71,2');
  await expect(field).toBeHidden();
  // Cuts the page off altogether, so 71,9 fails to be saved and never reaches the service.
  await page.route(SERVICE, (request) => request.abort());
  await open();
  await save('71,9');
  await button(page, 'OK').click();
  await button(page, 'Zamknij').last().click();
  await page.unroute(SERVICE);

  const morning = new Date('2027-03-03T07:00:00');
  await service.control.setClock(morning);
  // setSystemTime changes the time without firing timers; runFor then lets two seconds of them
  // run.
  await page.clock.setSystemTime(morning);
  await page.clock.runFor(2000); // whoever picks the phone up finds it connected again
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await open();
  await expect(page.getByText('03 marca 2027')).toBeVisible();
  // The last value that was saved, not the 71,9 that failed. It is typed with a comma and shown
  // with a point.
  await expect(field).toHaveValue('71.2');
  await save('70,5');
  await expect(field).toBeHidden();
  const { state } = await service.control.state(login);
  // toMatchObject wants arrays of equal length, so a stray 71.9 would fail here. The new weight
  // has to be an entry of its own under 3 March, with the evening's left as it was.
  expect(state.measurements).toMatchObject({
    items: [
      { date: '2027-03-02', type: 'weight', value: 71.2 },
      { type: 'height' },
      { date: '2027-03-03', type: 'weight', value: 70.5 },
    ],
  });
});

test('consents that could not be saved show as the service holds them when they are opened anew', async ({
  page,
  signedIn,
}) => {
  await signedIn({ user: { marketingEmail: '1', marketingPhone: '0' } });
  const byMail = page.getByRole('switch', { name: 'Lista mailingowa' });
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await button(page, 'Ustawienia konta').click();
  await button(page, 'Ustawienia zaawansowane').click();
  await button(page, 'Zgody marketingowe').click();
  await expect(byMail).toBeChecked();
  await page.route(SERVICE, (request) => request.abort());
  await byMail.click();
  await button(page, 'Zapisz zmiany').click();
  await button(page, 'OK').click();
  // After the failed save the switch stays as it was put, so that the change can be sent again
  // without being made again.
  await expect(byMail).not.toBeChecked(); // to be sent again
  await back(page);
  await expect(byMail).toBeHidden();
  await button(page, 'Zgody marketingowe').click();
  // The route still aborts everything, so the value can't have been read just now: the form has to
  // drop the unsaved change and go back to what was known before.
  await expect(byMail).toBeChecked();
});
