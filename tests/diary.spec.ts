/*
 * Fills one day of the diet diary in four ways (search, barcode, plan, last logged), then corrects
 * and deletes entries and compares the sums after each stage. Expected values are worked out here
 * from the products' figures and, for dinner, from the label in the plan. Wrong rounding or an
 * entry saved twice therefore shows up in `shownTotals`. The second half relies on the exact
 * entries left by the first.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

/**
 * 233 kcal in 100 g and 35 g a slice make 81.55 kcal. The fraction matters: it shows whether sums
 * are cut or rounded.
 */
const GRAHAM_SLICE = (233 / 100) * 35;
/**
 * 50 kcal in 100 g and 230 g a glass make 115 kcal, a whole number, so cutting changes nothing
 * here.
 */
const KEFIR_GLASS = (50 / 100) * 230;
const KEFIR_CODE = '5900000009759';

/**
 * Screens further down the stack can hold a button of the same name; the last match is the one on
 * top.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

const openSlot = (page: Page, name: string) =>
  button(page, new RegExp(`^${name}, .* kcal, dodaj`)).click();
const goBack = (page: Page) => page.goBack();
const save = (page: Page) => button(page, 'Zapisz zmiany').click();

/** What the day view says: the whole day, then each slot that holds something. */
async function shownTotals(page: Page) {
  // The figures are taken from the accessible names in the order of the page. An empty slot counts
  // too, as 0, so the result has a fixed length and position tells which slot is meant.
  const slots = await page
    .getByRole('button', { name: /kcal, dodaj$/ })
    .evaluateAll((all) =>
      all.map((one) => /, ([\d.]+) kcal/.exec(one.ariaLabel!)![1]!).map(Number),
    );
  // The day's sum has no label of its own. It is found as the nearest element before the one that
  // reads '/', the target and 'kcal'.
  const day = page.getByText(/^\/\d+ kcal$/).locator('xpath=preceding-sibling::*[1]');
  return { day: Number(await day.innerText()), slots };
}

const cut = Math.trunc; // as the service does

test('a day of eating, right to the last kcal', async ({ page, service, signedIn }) => {
  const { control } = service;
  await signedIn({ plan: {}, user: { weight: '67.5', height: '168' } });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await button(page, 'Dziennik dietetyczny').click();

  // Breakfast by search, over a lost connection.
  await openSlot(page, 'Śniadanie');
  await button(page, 'Znajdź produkt').click();
  await page.getByLabel('Znajdź produkt...').fill('graham');
  await button(page, 'Chleb graham').click();
  await button(page, 'Jednostka, gramy (g)').click();
  await page.getByRole('option', { name: 'kromka' }).click();
  await page.getByLabel('Ile?').fill('2');
  // Two slices are 163.1 kcal, shown as 163.
  await expect(page.getByText(String(Math.trunc(2 * GRAHAM_SLICE)), { exact: true })).toBeVisible();
  await control.dropNext('PUT /diet/diary');
  await save(page);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  // Saved again after the lost request, with two quick presses. A duplicate would double the
  // breakfast slot in the sums below.
  await button(page, 'Zapisz zmiany').dblclick();
  await expect(page.getByLabel('Ile?')).toBeHidden();
  await goBack(page);
  await expect(button(page, /^Chleb graham, 2 × kromka/)).toBeVisible();
  await goBack(page);

  // Lunch by barcode.
  await openSlot(page, 'Obiad');
  // The code is held before the camera first, so the scanner finds it as soon as it opens.
  await page.evaluate((code) => window.tervantaPhone.camera.holdUp(code), KEFIR_CODE);
  await button(page, 'Skanuj kod kreskowy').click();
  await button(page, 'Jednostka, gramy (g)').click();
  await page.getByRole('option', { name: 'szklanka' }).click();
  await save(page);
  await expect(button(page, /^Kefir 2%, 1 × szklanka, 115 kcal/)).toBeVisible();
  await goBack(page);

  // Dinner from the plan.
  await openSlot(page, 'Kolacja');
  await page.getByRole('tab', { name: 'Posiłki z diety' }).click();
  const planned = button(page, /^\d\d:\d\d Kolacja, .* kcal$/);
  // The plan's value isn't known beforehand, so it is read from the label and used again in the
  // sums.
  const dinner = Number(/, (\d+) kcal$/.exec((await planned.getAttribute('aria-label'))!)![1]);
  await button(page, /^Dodaj: /).click();
  await expect(button(page, new RegExp(`1 × porcja, ${dinner} kcal$`))).toBeVisible();
  await goBack(page);

  // A snack from what was logged last.
  await openSlot(page, 'Pozostałe przekąski');
  await button(page, 'Znajdź produkt').click();
  // Two quick presses must add one glass: the last slot is expected at 115, not 230.
  await button(page, 'Dodaj: Kefir 2%, 1 × szklanka').dblclick();
  await expect(button(page, 'Dodano, dodaj ponownie: Kefir 2%, 1 × szklanka')).toBeVisible();
  await goBack(page);
  await goBack(page);

  const breakfast = cut(2 * GRAHAM_SLICE);
  // Breakfast goes in already cut: 163 + 230 + dinner. The zeros among the slots are those nothing
  // was added to.
  const total = breakfast + 2 * KEFIR_GLASS + dinner;
  await expect
    .poll(() => shownTotals(page))
    .toEqual({
      day: Math.trunc(total),
      slots: [breakfast, 0, KEFIR_GLASS, 0, dinner, KEFIR_GLASS],
    });

  // One corrected, a product and a meal deleted.
  await button(page, /^Chleb graham, 2 × kromka/).click();
  await expect(page.getByLabel('Ile?')).toHaveValue('2');
  // Typed with a decimal comma, as Polish users write it; it must count as 1.2.
  await page.getByLabel('Ile?').fill('1,2');
  await save(page);
  // Both glasses have the same name. The last one is the snack, so the glass at lunch stays, as
  // the expected slots require.
  await button(page, /^Kefir 2%, 1 × szklanka/).click();
  await button(page, 'Usuń').click();
  await page.getByRole('button', { name: 'Tak, usuwam!' }).click();
  await expect(page.getByRole('button', { name: /^Kefir 2%/ })).toHaveCount(1);
  await button(page, /, 1 × porcja, /).click();
  await button(page, 'Usuń').click();
  await page.getByRole('button', { name: 'Tak, usuwam!' }).click();
  await expect(page.getByRole('button', { name: /, 1 × porcja, / })).toHaveCount(0);

  // 1.2 slices are 97.86 kcal, cut to 97; with the remaining glass the day comes to 212.
  const corrected = cut(1.2 * GRAHAM_SLICE);
  const expected = {
    day: Math.trunc(corrected + KEFIR_GLASS),
    slots: [corrected, 0, KEFIR_GLASS, 0, 0, 0],
  };
  await expect.poll(() => shownTotals(page)).toEqual(expected);
  // The same sums after a reload show that corrections and deletions were stored, not only drawn.
  await page.reload();
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await button(page, 'Dziennik dietetyczny').click();
  await expect.poll(() => shownTotals(page)).toEqual(expected);
});
