/*
 * Checks the Start screen through a customer's morning, and the settings for reminders through to
 * a reload. Failures are arranged in two ways: `control` loses or holds a request at the service,
 * while a Playwright route can let a request through and lose only its answer. Each of them has to
 * be set before the app sends the request it is meant for.
 */
import type { Page, Route } from '@playwright/test';
import { expect, test } from './support/appTest';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

test('a morning: yesterday’s day, a corrected weight over a lost connection, the shop', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  // Comes before the login, because the dashboard asks for the weight as soon as it opens.
  await control.dropNext('GET /measurement');
  await signedIn({ plan: {}, services: ['play'], user: { personal: { name: 'Ewa' } } });
  await expect(page.getByText('Spożyte kalorie')).toBeVisible();
  await button(page, 'Poprzedni dzień').click();
  await expect(page.getByText('Wczoraj')).toBeVisible();
  await button(page, 'Kalendarz').click();
  await expect(page.getByText('Oznaczenia:')).toBeVisible();
  await button(page, 'Dzisiaj').first().click();
  await expect(page.getByText('Wczoraj')).toBeHidden();

  // The weight couldn't be read at first: a figure stands there only once it was.
  const widget = page.getByText('Twoja aktualna masa ciała');
  await widget.scrollIntoViewIfNeeded();
  await expect(button(page, 'Więcej')).toBeEnabled();
  await button(page, 'Więcej').click();
  await expect(page.getByLabel('69,0 kg')).toBeVisible();
  // A correction that can't be saved must not stay on the screen: the press has raised the figure
  // to 69,0, and after the lost request it reads 68,0 again.
  await control.dropNext('PUT /measurement');
  await button(page, 'OK').click();
  await expect(page.getByLabel('68,0 kg')).toBeVisible();

  await tab(page, 'Start').click();
  // The test has scrolled down to the weight, so the press on the current tab must have brought
  // the screen back to its top.
  await expect(button(page, 'Sklep')).toBeInViewport();
  // Its page is there before the login: long after the press a browser would open none.
  const login = await control.holdNext('POST /shop/auth/one-time-token-query');
  // The order carries the test: the wait for the new page starts before the press, and the page is
  // received while the login is still held. Releasing the login earlier would no longer show that
  // the page comes first.
  const opened = page.waitForEvent('popup');
  await button(page, 'Sklep').click();
  const shop = await opened;
  await login.release();
  await expect(shop.getByText('Dzień dobry, Ewa!')).toBeVisible();
});

test('reminders are switched on, set and found again', async ({ page, signedIn }) => {
  await signedIn({ services: ['play'] });
  // The permission is granted in advance, so switching on a reminder isn't stopped by a refusal.
  await page.evaluate(() => window.tervantaPhone.permissions.set('notifications', 'granted'));
  await tab(page, 'Więcej').click();
  await button(page, 'Ustawienia powiadomień').click();
  await page.getByRole('checkbox', { name: 'Obiad' }).click();
  await expect(page.getByRole('checkbox', { name: 'Obiad' })).toBeChecked();

  // The service switches it, but its answer gets lost.
  const motivation = page.getByLabel('Codzienna motywacja').last();
  // `fetch` sends the request on, so the service carries it out; `abort` then makes it look failed
  // to the page.
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  // `times: 1` lets later requests to the same address pass, among them those of the settings
  // changed below.
  await page.route('**/notifications', loseAnswer, { times: 1 });
  await motivation.click();
  await expect(motivation).not.toBeChecked();

  await button(page, /^Powiadomienia od godziny/).click();
  await page.getByLabel('Godzina', { exact: true }).selectOption('11');
  await button(page, 'Zapisz').click();
  // The accessible name holds the value as well, so one check covers both the row and the chosen
  // hour.
  await expect(button(page, 'Powiadomienia od godziny, 11:00')).toBeVisible();

  await button(page, /^Przypominaj co/).click();
  await page.getByRole('radio', { name: '2 godz.' }).click();
  await expect(button(page, 'Przypominaj co, 2 godz.')).toBeVisible();
  await button(page, 'Dodaj godzinę treningu').click();
  await page.getByLabel('Nazwa treningu').fill('Nogi');
  await button(page, /^Dzień tygodnia/).click();
  await page.getByRole('radio', { name: 'Środa' }).click();
  await expect(button(page, 'Dzień tygodnia, Środa')).toBeVisible();
  await button(page, 'Gotowe').click();
  await expect(page.getByText(/^Środa • /)).toBeVisible();

  // After a reload nothing is left in the page's memory, so the training time has to come from
  // where it was stored.
  await page.reload();
  await tab(page, 'Więcej').click();
  await button(page, 'Ustawienia powiadomień').click();
  await expect(page.getByText(/^Środa • /)).toBeVisible();
  await button(page, 'Usuń: Nogi').click();
  await expect(page.getByText(/^Środa • /)).toBeHidden();
});
