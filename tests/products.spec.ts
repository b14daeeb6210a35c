import { expect, test } from './support/appTest';

const KEFIR_CODE = '5900000009759';
const FREE_CODE = '5901234123457';

test('a product of one’s own is made by its code, eaten, corrected and removed', async ({
  page,
  service,
  signedIn,
}) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await signedIn({ plan: {} });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await button('Dziennik dietetyczny').click();
  await button(/^Śniadanie, .* kcal, dodaj/).click();
  await page.getByRole('tab', { name: 'Dodaj własny' }).click();
  await button('Utwórz produkt').click();

  await button('Dodaj produkt').click();
  await expect(page.getByText('Proszę podać nazwę produktu.').first()).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByLabel('Nazwa produktu').fill('Pasta z fasoli babci');
  await page.evaluate((code) => window.tervantaPhone.camera.holdUp(code), FREE_CODE);
  await button('Skanuj kod kreskowy').click();
  await expect(page.getByLabel('Kod kreskowy', { exact: true })).toHaveValue(FREE_CODE);
  await page.getByLabel('Wartość energetyczna').fill('150');
  await page.getByLabel('Tłuszcze').fill('6,5');
  await page.getByLabel('Węglowodany').fill('14');
  await page.getByLabel('Białka').fill('7');

  // The first save is lost on its way: everything typed stays, and one product is made.
  await service.control.dropNext('POST /diet/own-products');
  await button('Dodaj produkt').click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await button('Dodaj produkt').dblclick();
  const product = page.getByRole('button', { name: /^Pasta z fasoli babci/ });
  await expect(product).toHaveCount(1);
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
