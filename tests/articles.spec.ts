/*
 * Drives a signed-in account through the article reader and the expert chat in one run, and asks
 * the service what it has stored. The article lies in an iframe, so its content is reached through
 * a frame locator, while the buttons around it belong to the page. Two routes let requests reach
 * the service and then drop the answers. The steps after them pass only if the app finds out what
 * became of its request instead of doing the work twice.
 */
import { expect, test } from './support/appTest';

test('an article is found, read in the dark, kept, and asked about on a bad line', async ({
  page,
  service,
  signedIn,
}) => {
  const { login } = await signedIn();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: 'Tryb jasny' }).click();
  await page.getByRole('button', { name: 'Artykuły' }).click();
  await page.getByRole('button', { name: 'Znajdź artykuł' }).click();
  // Typed key by key and without the Polish letter: "bialka" has to find a title that contains
  // "białka".
  await page.getByLabel('Znajdź artykuł...').pressSequentially('bialka');
  await page.getByRole('button', { name: 'Ile białka potrzebujesz' }).click();

  const article = page.frameLocator('iframe');
  await expect(article.getByRole('heading', { level: 1 })).toHaveText(/^Ile białka/);
  // The mode was switched before the article was opened, so this light text colour shows that the
  // choice reaches into the frame.
  await expect(article.locator('html')).toHaveCSS('--text', '#f2f4f8');
  await article.getByRole('link', { name: 'Rozłóż je na cały dzień' }).click();
  await expect(article.getByRole('heading', { name: 'Rozłóż je na cały dzień' })).toBeInViewport();

  // The heart: its answer gets lost on the way.
  await page.route(
    '**/user/favorite/articles',
    async (route) => {
      // The service handles the request before the answer is dropped. With the abort alone, the
      // favourite would never be stored and the check of the profile would fail.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await page.getByRole('button', { name: 'Dodaj do ulubionych' }).click();
  await expect(page.getByRole('button', { name: 'Usuń z ulubionych' })).toBeVisible();
  // Asks the service and not the button, which could show a mere assumption of the app. A
  // favourite stored twice would fail here too.
  expect((await service.control.state(login)).user.profile.favoriteArticles).toEqual([502]);

  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await page.getByRole('button', { name: 'Ulubione artykuły, 1' }).click();
  await expect(page.getByRole('button', { name: 'Ile białka potrzebujesz' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();

  // So do the answers to the message, and to the look whether it has arrived.
  await page.getByRole('button', { name: 'Kontakt z ekspertem' }).click();
  await page.getByLabel('Twoja wiadomość').fill('Czy 90 g białka wystarczy?');
  await page.route(
    '**/plan/chat/**',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 2 },
  );
  await page.getByRole('button', { name: 'Wyślij' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Wyślij' }).click();
  await expect(page.getByText('Czy 90 g białka wystarczy?')).toHaveCount(1);
  await expect(page.getByText(/wkrótce przygotujemy dla Ciebie odpowiedź/)).toBeVisible();
  await expect(page.getByLabel('Twoja wiadomość')).toHaveValue('');
  // The first press sends the message, and both its answer and that of the following look are
  // lost. The second press must discover that the message is there already, so the count of sent
  // messages stays at one.
  expect(await service.control.requests('POST /plan/chat/')).toHaveLength(1);
});
