/*
 * Checks that a wide picture picked from the gallery ends up as a square of 512 by 512, also when
 * the first file dialog was left without a choice.
 */
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

const WIDE_PICTURE = 'src/assets/images/articleCategories/articles_1_k.png';

test('a photo is cut to the size that the service takes, at the second choice too', async ({
  page,
  signedIn,
}) => {
  const choose = async (file: string | []) => {
    await page.getByRole('button', { name: 'Dodaj zdjęcie produktu' }).click();
    // The waiting starts before the click that opens the dialog, or the event could be missed; it
    // is awaited only after the click, as nothing would come before.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Wybierz z galerii' }).click();
    await (await chooser).setFiles(file);
  };
  await signedIn();
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  await openRoute(page, 'DietLogAddOwnProduct');

  await choose([]); // nothing, on second thoughts
  await choose(WIDE_PICTURE);
  await page.getByRole('button', { name: 'Wybierz', exact: true }).click();
  const photo = page.getByRole('button', { name: 'Zmień zdjęcie produktu' }).locator('img');
  await expect(photo).toHaveAttribute('src', /^data:image/);
  expect(
    await photo.evaluate(async (image: HTMLImageElement) => {
      // An image has its natural size only once it is loaded, so the measuring waits for that.
      await image.decode();
      return [image.naturalWidth, image.naturalHeight];
    }),
  ).toEqual([512, 512]);
});
