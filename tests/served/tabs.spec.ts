/*
 * Signs in through the real form and walks through the tabs of the served page, opening screens to
 * see that they are drawn. It uses Playwright's own `test`, without the fixtures from
 * `support/appTest`, so the account and its password are written out here. Errors gathered along
 * the way are judged only at the very end.
 */
import { expect, test } from '@playwright/test';

test('screens of each tab open in the page that npm start serves', async ({ page }) => {
  // Both listeners are attached before the first `goto`, so errors during start-up are gathered as
  // well.
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  // A screen that only opened at the second try has said why.
  page.on('console', (line) => /^\w*Error: /.test(line.text()) && errors.push(line.text()));
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  const openTab = (name: string | RegExp) => page.getByRole('tab', { name }).first().click();
  const isDrawn = () => expect(page.getByLabel('Ładowanie')).toHaveCount(0);

  // Local storage belongs to an origin, so the page must be open before the display mode can be
  // written.
  await page.goto('/');
  // Else the first screen asks for the display mode.
  await page.evaluate(() => localStorage.setItem('@themeMode', 'light'));
  await press(/^Masz już konto/);
  await page.getByLabel('Login lub adres e-mail').fill('marek');
  await page.getByLabel('Hasło').fill('borowka77');
  await press(/^Zaloguj się$/);
  await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  await isDrawn();

  await openTab('Odżywianie');
  await press('Twój plan dietetyczny');
  // Waits until at least one meal with its time and calories is listed; the number depends on the
  // plan.
  await expect(page.getByRole('button', { name: /^\d\d:\d\d .* kcal$/ })).not.toHaveCount(0);
  await page.goBack();

  await openTab('Ćwiczenia');
  await press('Twój plan treningowy');
  // The training plan is drawn inside an iframe, which page-level locators don't look into.
  await expect(page.frameLocator('iframe').getByRole('button').first()).toBeVisible();
  await page.goBack();
  await press('Zuvuviza zururedove');
  await expect(page.getByRole('tab', { name: 'Historia wpisów' })).toBeVisible();
  await page.goBack();
  await press('Atlas ćwiczeń');
  await press('Plecy');
  await expect(page.getByRole('button', { name: /^Martwy ciąg/ })).not.toHaveCount(0);

  await openTab('Społeczność');
  await isDrawn();
  await openTab(/^Więcej/);
  await press('Ustawienia konta');
  await expect(page.getByRole('button', { name: 'Twoje nazwisko' })).toBeVisible();
  expect(errors).toEqual([]);
});
