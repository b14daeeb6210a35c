import { expect, type Page } from '@playwright/test';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** The offer of a package for 1, 3, 6 or 12 months. */
export const offerOf = (page: Page, title: string, months: number) =>
  button(page, new RegExp(`^${title}, `)).nth([1, 3, 6, 12].indexOf(months));

export const acceptTerms = (page: Page) =>
  page.getByRole('checkbox', { name: /regulaminu/ }).click();

/** The payment gateway opens in a window of its own. */
export async function pay(page: Page) {
  const opened = page.waitForEvent('popup');
  await button(page, 'Płacę teraz z PayU').click();
  const gateway = await opened;
  await gateway.getByRole('button', { name: 'Zapłać' }).click();
  await expect(gateway.getByText('Płatność została przyjęta.')).toBeVisible();
  await gateway.close();
}

/** Answers what the experts ask before they prepare a plan. */
export async function answerQuestionnaire(page: Page) {
  const questions = page.frameLocator('iframe');
  await questions.getByLabel('5 posiłków').check();
  await questions.getByLabel('Do 30 minut').check();
  await questions.getByRole('button', { name: 'Dalej' }).click();
  await questions.getByLabel('Jem wszystko').check();
  await questions.getByRole('button', { name: 'Dalej' }).click();
  await questions.getByLabel('W domu').check();
  await questions.getByRole('button', { name: 'Wyślij ankietę' }).click();
}
