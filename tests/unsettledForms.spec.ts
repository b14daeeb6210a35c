import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { openRoute } from './support/openRoute';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const back = (page: Page) => button(page, 'Wstecz').last().click();

const SERVICE = '**/api/v1/**';

/** The service does what it is asked, then the connection to it is gone: no answer, and no look at what became of it. */
async function loseAnswer(page: Page, change: string) {
  await page.route(change, async (route) => {
    await route.fetch();
    await page.route(SERVICE, (later) => later.abort());
    await route.abort();
  });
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
  await expect(title).not.toBeEditable();
  await making.release();
  await expect(page.getByRole('button', { name: 'Dodaj produkt' }).first()).toBeVisible();
  await expect(title).toBeHidden();
  expect(await service.control.requests('POST /shopping/list')).toHaveLength(1);
  const list = page.getByRole('heading', { name: 'Na grilla' });
  await back(page);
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
  await save.release();
  await expect(field).toBeHidden();
  await expect(surname).toContainText('Nowak');

  const { state } = await service.control.state(login);
  expect(JSON.stringify(state).match(/Sernik[^"]*/g)).toEqual(['Sernik babci']);
});
