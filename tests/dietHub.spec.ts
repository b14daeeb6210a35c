/*
 * Covers the screens around the diet tab: recipes of the last days with their films, advice on
 * supplements, and the change from one user to the next. Each test goes in through the tab
 * 'Odżywianie' and moves over stacked screens, which is why locators take the last match or search
 * within `shownPage`. Films are blocked by a route in the browser, while calls to the service are
 * lost or held through `control`.
 */
import { expect, test } from './support/appTest';
import { shownPage } from './support/shownPage';

test('a customer picks a recipe of the last days and watches its film', async ({
  page,
  signedIn,
}) => {
  await signedIn({ plan: {}, services: ['play'] });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Zobacz pozostałe posiłki' }).click();
  await expect(page.getByRole('heading', { name: 'Posiłki dnia' })).toBeVisible();
  await expect(page.getByText('Dzisiaj').last()).toBeVisible();
  await page.getByRole('button', { name: /kcal$/ }).nth(1).click();
  await expect(page.getByRole('heading', { name: 'Składniki' })).toBeVisible();

  const films = '**/*.mp4';
  // Every film fails until the route is lifted. The same button must then work, so a failed
  // attempt may not leave the player stuck.
  await page.route(films, (route) => route.abort());
  await page.getByRole('button', { name: 'Odtwórz film' }).click();
  await expect(page.getByText('Nie udało się odtworzyć filmu.')).toBeVisible();
  await page.unroute(films);
  await page.getByRole('button', { name: 'Odtwórz film' }).click();
  // A position past 0.2 seconds means that the film is running; a player that has merely opened
  // stays at zero.
  await expect
    .poll(() => page.locator('video').evaluate((film: HTMLVideoElement) => film.currentTime))
    .toBeGreaterThan(0.2);

  // Two steps back, from the recipe to the list of meals and from there to the diet tab. The
  // covered screens may have a back button too, hence the last one.
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  const plan = page.getByRole('button', { name: 'Twój plan dietetyczny' }).last();
  // A trial click does all but press: it scrolls the button into view. That moves the screen down,
  // which the next check confirms before the tab is pressed to bring it up again.
  await page
    .getByRole('button', { name: 'Zobacz pozostałe posiłki' })
    .last()
    .click({ trial: true });
  await expect(plan).not.toBeInViewport();
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await expect(plan).toBeInViewport();
});

test('advice comes after a lost connection, and its links lead out of the app', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await service.control.dropNext('GET /plan/supplementation');
  await page.getByRole('button', { name: 'Ogólne zalecenia suplementacyjne' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();

  const advice = await shownPage(page);
  const spinner = page.getByLabel('Ładowanie');
  await expect(spinner).toHaveCount(0); // the dashboard beneath has loaded as well
  // The login is held so that the spinner can be seen at all; with a quick answer it might be gone
  // before the check.
  const oneTimeLogin = await service.control.holdNext('POST /shop/auth/one-time-token-query');
  await advice.getByRole('link', { name: 'Napisz do nas' }).click();
  await expect(spinner).toBeVisible();
  await oneTimeLogin.release();
  // Exactly one address was opened, and it ends with the contact page and a token. The screen with
  // the advice must still be there afterwards.
  await expect
    .poll(() => page.evaluate(() => window.tervantaPhone.opened))
    .toEqual([expect.stringMatching(/\/kontakt\?token=\w+$/)]);
  await expect(spinner).toBeHidden();
  await expect(advice.getByRole('link', { name: 'Napisz do nas' })).toBeVisible();
});

test('who signs in next finds nothing of the last user', async ({ page, service, signedIn }) => {
  // Made before the first login, with another gender and without the service 'play', so that
  // anything left over from the first user would stand out.
  const man = await service.control.account({ plan: {}, user: { gender: 'male' } });
  await signedIn({ plan: {}, services: ['play'] });
  // Ends by waiting for an entry that both users get. Without it, the later check that the women's
  // entry is hidden could pass on a list still loading.
  const openAdvice = async () => {
    await page.getByRole('tab', { name: 'Odżywianie' }).click();
    await page.getByRole('button', { name: 'Ważne informacje' }).click();
    await expect(page.getByRole('button', { name: 'Jak zacząć z dietą' })).toBeVisible();
  };
  // A locator searches anew each time it is used, so this one serves both users.
  const forWomen = page.getByRole('button', { name: 'Dieta a cykl menstruacyjny' });
  await openAdvice();
  await expect(forWomen).toBeVisible();

  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  await page.getByLabel('Login lub adres e-mail').fill(man.login);
  await page.getByLabel('Hasło').fill(man.password);
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await openAdvice();
  await expect(forWomen).toBeHidden();
  // Only the first account had 'play'; no meal of the day may remain for the second.
  await expect(page.getByText('Posiłek dnia')).toHaveCount(0);
});
