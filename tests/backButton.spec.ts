/*
 * Checks that the browser's history matches what lies open in the app: a step back takes away the
 * topmost layer, then the tab, and finally leaves the app. Playwright starts a page at
 * about:blank, so arriving there after an exact number of steps proves that no surplus history
 * entry was left behind. The tests cover alerts, sheets, the wizard and a questionnaire whose own
 * pages add to the same history.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * A plain string must match the whole name, so "OK" finds no longer label. With a pattern the
 * option has no effect, and the pattern itself decides.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

test('the browser’s back button closes what lies on top, then leaves', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await tab(page, 'Odżywianie').click();
  await button(page, 'Twój plan dietetyczny').last().click();
  await button(page, /^Dodaj do dziennika/)
    .first()
    .click();

  // An alert that must be answered stays, as on a phone.
  await service.control.dropNext('PUT /diet/diary');
  await button(page, /^Śniadanie, 0 kcal/).click();
  await expect(button(page, 'OK')).toBeVisible();
  // The step back must leave the alert standing; had it closed, the press on OK that follows would
  // find no button and time out.
  await page.goBack();
  await button(page, 'OK').click();

  // The sheet beneath has survived both the failed save and the step back, and the next step
  // closes it alone.
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Twój plan dietetyczny' })).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Odżywianie')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Start')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('pressed again while a sheet is still closing, it leads to all the rest', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  await tab(page, 'Więcej').click();
  await button(page, 'Zmień swoje zdjęcie').click();
  await expect(button(page, 'Wybierz z galerii')).toBeVisible();
  await page.evaluate(() => {
    // The listener is set before the first step back and takes the second one the moment the first
    // arrives, while the sheet is still closing. Without "once" each arrival would trigger another
    // step, until the app was left.
    addEventListener('popstate', () => history.back(), { once: true });
    history.back();
  });
  await expect(page.getByRole('dialog')).toBeHidden();
  // Two quick steps cost no more than the sheet: the tab is still selected, and it takes one more
  // step to reach Start and another to leave.
  await expect(tab(page, 'Więcej')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Start')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('in the wizard it goes back a step', async ({ page, signedIn }) => {
  // Goal and activity are left blank so that the app opens with the wizard's question about the
  // goal.
  await signedIn({ user: { profile: { user_goal: '', user_activity: '', user_complete: 0 } } });
  await page.getByRole('radio', { name: 'schudnąć' }).click();
  await expect(page.getByRole('heading', { name: 'Aktywność fizyczna' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('radio', { name: 'schudnąć' })).toBeVisible();
  // On the first question there is no earlier step, so the same press leaves the app.
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('it leads past the pages of a questionnaire that was sent', async ({ page, signedIn }) => {
  await signedIn({ plan: { shouldQuestionnaire: true } });
  await tab(page, 'Więcej').click();
  await button(page, 'Podgląd ankiety').click();
  await button(page, 'Wypełnij ankietę').last().click();
  // Somebody looks away between two pages: that adds entries of the app's own.
  const questions = page.frameLocator('iframe');
  await questions.getByLabel('5 posiłków').check();
  await questions.getByLabel('Do 30 minut').check();
  await questions.getByRole('button', { name: 'Dalej' }).click();
  await expect(questions.getByLabel('Jem wszystko')).toBeVisible();
  // Leaving is asked about both here and after the step back. Answering "Nie" twice must keep the
  // questionnaire where it was, as the next answers are given on the same page.
  await button(page, /Uzupełnij ankietę/).click();
  await button(page, 'Nie').click();
  await page.goBack();
  await button(page, 'Nie').click();
  await questions.getByLabel('Jem wszystko').check();
  await questions.getByRole('button', { name: 'Dalej' }).click();
  await questions.getByLabel('W domu').check();
  await questions.getByRole('button', { name: 'Wyślij ankietę' }).click();

  const preview = page.getByRole('heading', { name: 'Podgląd ankiety' });
  await expect(preview).toBeVisible();
  // Pages loaded in a frame add entries to the history of the whole browser tab. One step must
  // still close the preview, without passing through the questionnaire again.
  await page.goBack();
  await expect(preview).toBeHidden();
  await expect(tab(page, 'Więcej')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'Start')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await page.waitForURL('about:blank');
});
