/*
 * Drives one signed-in page through the life of a favourite: scrolled to, liked, shared, found in
 * the favourites and removed there. What was shared is read from `window.tervantaPhone`.
 */
import { expect, test } from './support/appTest';

test('a motivator is found pages below, passed on and kept', async ({ page, signedIn }) => {
  await signedIn();
  await page.getByRole('tab', { name: 'Więcej' }).click();
  await page.getByRole('button', { name: 'Motywatory' }).click();
  // Every pass scrolls again, since the list may have grown meanwhile; the short timeout inside
  // lets a failed look repeat soon.
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 4000);
    await expect(page.getByText('To już wszystkie motywatory')).toBeInViewport({ timeout: 300 });
  }).toPass();

  await page.getByRole('button', { name: 'Dodaj do ulubionych' }).last().click();
  await page.getByRole('button', { name: 'Udostępnij' }).last().click();
  await expect
    .poll(() => page.evaluate(() => window.tervantaPhone.shared))
    .toMatchObject([
      {
        message: expect.stringMatching(/^Dziś jest dobry dzień \n/),
        url: expect.stringMatching(/motywatory\/701$/),
      },
    ]);
  await page.getByRole('button', { name: 'OK' }).click();
  // The count in the name shows that exactly one was kept.
  await page.getByRole('button', { name: 'Ulubione motywatory, 1' }).click();
  await page.getByRole('button', { name: 'Usuń z ulubionych' }).last().click();
  await expect(page.getByText('Tu pojawią się Twoje ulubione motywatory.')).toBeVisible();
});
