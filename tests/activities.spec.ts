/*
 * Plays two journeys of a signed-in user through the activity screens: one logs a walk from the
 * catalogue, corrects and deletes it, the other enters an activity by hand. Both begin on the
 * screen that sums up the calories burnt and check the result there.
 */
import type { Route } from '@playwright/test';
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';

const anna = { plan: {}, services: ['play' as const], user: { weight: '67.5' } };

test('a walk is logged in two taps, with the same figures on every screen, and corrected later', async ({
  page,
  signedIn,
}) => {
  const list = '**/activity';
  // While the list can't be loaded, the screen has to offer another try and show no sum, since a 0
  // would pass for a real figure.
  await page.route(list, (route) => route.abort());
  await signedIn(anna);
  await expect(page.getByRole('button', { name: /Spróbuj ponownie/ })).toBeVisible();
  await expect(page.getByLabel(/^Spalone/)).toBeHidden();
  // The block has to go before the button is pressed, or the second try would fail as well.
  await page.unroute(list);
  await page.getByRole('button', { name: /Spróbuj ponownie/ }).click();
  await expect(page.getByLabel('Spalone 0 kcal')).toBeVisible();
  await page.getByRole('button', { name: 'Uzupełnij aktywności' }).click();

  await page.getByRole('button', { name: 'Spacer', exact: true }).click();
  await expect(page.getByText('127 kcal')).toBeVisible();
  // The service has it, but the answer never comes.
  const loseAnswer = async (route: Route) => {
    // The request reaches the service before the app sees a broken connection. Only the first one
    // is treated so; a repeated request gets its answer.
    await route.fetch();
    await route.abort();
  };
  await page.route('**/activity/', loseAnswer, { times: 1 });
  await doubleTap(page, page.getByRole('button', { name: 'Dodaj aktywność' }));
  await expect(page.getByText('Aktywność dodana!')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ostatnio dodane' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();

  await expect(page.getByLabel('Spalone 127 kcal')).toBeVisible();
  const tile = page.getByRole('button', { name: 'Spacer, 45 min, 127 kcal' });
  // Neither the double tap nor the lost answer may leave a second walk behind.
  await expect(tile).toHaveCount(1);
  await tile.click();
  await page.getByLabel('Czas trwania, min').fill('60');
  await page.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The calories grow with the time: 127 kcal for 45 min make about 169 for 60.
  await page.getByRole('button', { name: 'Spacer, 60 min, 169 kcal' }).click();
  await page.getByRole('button', { name: 'Usuń aktywność' }).click();
  await expect(page.getByLabel('Spalone 0 kcal')).toBeVisible();
});

test('who finds nothing in the catalogue names an activity', async ({ page, signedIn }) => {
  await signedIn(anna);
  await page.getByRole('button', { name: 'Uzupełnij aktywności' }).click();
  const search = page.getByLabel('Znajdź aktywność...');
  await search.fill('odkurzanie');
  // The field refuses the exclamation mark and keeps the text it had.
  await search.fill('odkurzanie!');
  await expect(search).toHaveValue('odkurzanie');
  await page.getByRole('button', { name: 'Dodaj własną aktywność' }).last().click();

  // Sent without a name, the form stays open and asks for one.
  await page.getByRole('button', { name: 'Dodaj aktywność' }).click();
  await expect(page.getByText('Podaj nazwę aktywności.')).toBeVisible();
  await page.getByLabel('Nazwa aktywności').fill('Odkurzanie');
  await page.getByLabel('Spalone kalorie, kcal').fill('95');
  await page.getByRole('button', { name: 'Dodaj aktywność' }).click();
  await page.getByRole('button', { name: 'Anuluj' }).click();
  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  // The test enters no duration, so the 45 min are what the form starts with.
  await expect(page.getByRole('button', { name: 'Odkurzanie, 45 min, 95 kcal' })).toBeVisible();
});
