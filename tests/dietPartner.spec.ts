/*
 * One browser context holds two pages, one for the inviting user and one for the partner, and a
 * diet partnership is made and ended between them. For inviting, accepting and leaving alike, the
 * next such request is set to be lost, the alert is confirmed and the same button is pressed
 * again. At the end the service's own records of both accounts are read, not just what the screens
 * say.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

const openPartnerDiet = async (page: Page) => {
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Dieta partnerska' }).click();
};
/**
 * Without `exact` the name would match as a part of other names, ignoring case, so "Pokaż wynik"
 * would be found as well.
 */
const agree = (page: Page) => page.getByRole('button', { name: 'OK', exact: true }).click();

test('two people link their diets and part again, each step over a lost connection', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  const partner = await control.account({ plan: {} });
  const user = await signedIn({ plan: {} });
  await openPartnerDiet(page);

  await control.dropNext('POST /user/partnership/invite');
  await page.getByLabel('Adres e-mail partnera').fill(partner.email);
  await page.getByRole('button', { name: 'Wyślij' }).click();
  await agree(page);
  // The address isn't typed again, so it must have outlived the failure; the double click must
  // still end in one sent invitation screen.
  await page.getByRole('button', { name: 'Wyślij' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Zaproszenie wysłane' })).toBeVisible();

  // The partner's phone.
  const phone = await page.context().newPage();
  await phone.goto(service.url);
  // Session storage belongs to one tab and one origin: the page has to be at the service's address
  // first, and the first page keeps its own token. The reload lets the app start with the new one.
  await phone.evaluate((token) => sessionStorage.setItem('authToken', token), partner.token);
  await phone.reload();
  await openPartnerDiet(phone);
  await expect(phone.getByText(user.email)).toBeVisible();
  await control.dropNext('GET /user/partnership/invitation/accept');
  await phone.getByRole('button', { name: 'Przyjmij zaproszenie' }).click();
  await agree(phone);
  await phone.getByRole('button', { name: 'Przyjmij zaproszenie' }).click();
  await expect(phone.getByRole('heading', { name: 'Jesteś w diecie partnerskiej' })).toBeVisible();
  await phone.close();

  await page.getByRole('button', { name: 'Wstecz' }).last().click();
  await page.getByRole('button', { name: 'Dieta partnerska' }).click();
  await control.dropNext('GET /user/partnership/leave');
  const leave = async () => {
    await page.getByRole('button', { name: 'Zrezygnuj z diety partnerskiej' }).click();
    await page.getByRole('button', { name: 'Tak, rezygnuje!' }).click();
  };
  await leave();
  await agree(page);
  await leave();
  await expect(page.getByRole('heading', { name: 'Wyślij zaproszenie' })).toBeVisible();
  // One side leaves, yet both records must be free of the partnership.
  for (const { login } of [user, partner]) {
    expect((await control.state(login)).user.partnership).toBeFalsy();
  }
});
