/*
 * Drives the app in a browser through a person's own food product and through a look-up in the
 * calories table. Each test signs in with a plan, opens the nutrition tab and holds a bar code up
 * to the camera of `window.tervantaPhone` before it presses the scan button. The first follows a
 * single product from the empty form to its removal, so its steps build on one another.
 */
import { expect, test } from './support/appTest';

const KEFIR_CODE = '5900000009759';
const FREE_CODE = '5901234123457';

test('a product of one’s own is made by its code, eaten, corrected and removed', async ({
  page,
  service,
  signedIn,
}) => {
  // A name can match more than one button, which Playwright would refuse to click; `last()`
  // settles on the final match in the page.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await button('Dziennik dietetyczny').click();
  await button(/^Śniadanie, .* kcal, dodaj/).click();
  await page.getByRole('tab', { name: 'Dodaj własny' }).click();
  await button('Utwórz produkt').click();

  await button('Dodaj produkt').click();
  await expect(page.getByText('Proszę podać nazwę produktu.').first()).toBeVisible();
  await page.getByLabel('Nazwa produktu').fill('Pasta z fasoli babci');
  await page.evaluate((code) => window.tervantaPhone.camera.holdUp(code), FREE_CODE);
  await button('Skanuj kod kreskowy').click();
  await expect(page.getByLabel('Kod kreskowy', { exact: true })).toHaveValue(FREE_CODE);
  await page.getByLabel(/^Wartość energetyczna/).fill('150');
  await page.getByLabel(/^Tłuszcze, g/).fill('6,5');
  await page.getByLabel(/^Węglowodany, g/).fill('14');
  await page.getByLabel(/^Białka, g/).fill('7');

  // The first save is lost on its way: everything typed stays, and one product is made.
  await service.control.dropNext('PUT /diet/diary/user/product');
  await button('Dodaj produkt').click();
  await expect(page.getByText('Błąd połączenia')).toBeVisible();
  // Two clicks in quick succession on the retry: if both saved, the count below would be 2.
  await button('Dodaj produkt').dblclick();
  const product = page.getByRole('button', { name: 'Pasta z fasoli babci, edytuj' });
  await expect(product).toHaveCount(1);

  await button('Dodaj: Pasta z fasoli babci').click();
  await page.getByLabel('Ile?').fill('50');
  await button('Zapisz zmiany').click();
  // The energy typed above counts for 100 units, so a portion of 50 gives 150 * 50 / 100 = 75
  // kcal.
  await expect(button(/^Pasta z fasoli babci, 50 .*, 75 kcal/)).toBeVisible();

  await page.getByRole('tab', { name: 'Dodaj własny' }).click();
  // A locator is looked up anew on each use, so `product` finds the row again after the change of
  // tabs. It goes by the old name and matches nothing once that is changed.
  await product.click();
  await page.getByLabel(/^Nazwa produktu/).fill('Pasta fasolowa');
  await button('Zapisz zmiany').click();
  await button('Pasta fasolowa, edytuj').click();
  await button('Usuń').click();
  await page.getByRole('button', { name: 'Tak, usuwam!' }).click();
  // Awaited first, so that the count of 0 isn't met merely because the list has yet to be drawn.
  await expect(button('Utwórz produkt')).toBeVisible();
  await expect(button('Pasta fasolowa, edytuj')).toHaveCount(0);
});

test('the calories table tells what is in a product, and remembers it', async ({
  page,
  signedIn,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await button('Tabele kalorii').click();
  await page.evaluate((code) => window.tervantaPhone.camera.holdUp(code), KEFIR_CODE);
  await button('Skanuj kod kreskowy').click();
  await expect(page.getByText('Kefir 2%')).toBeVisible();
  await button('Wstecz').click();
  await expect(button('Kefir 2%')).toBeVisible();
});
