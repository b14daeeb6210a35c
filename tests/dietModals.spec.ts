/*
 * Tests the modals of the diet plan: logging a meal as eaten, replacing a meal and exchanging an
 * ingredient. The usual course is to open a modal, lose a request, agree to the error and try
 * again. Results are read from accessible names in the plan, which carry the name of the current
 * meal or ingredient. One test holds answers back instead, to see that a late one doesn't disturb
 * whichever modal is open by then.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/appTest';

async function openPlan(page: Page) {
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Twój plan dietetyczny' }).last().click();
}

const agree = (page: Page) => page.getByRole('button', { name: 'OK', exact: true }).click();
const isClosed = (page: Page) => expect(page.getByRole('dialog')).toBeHidden();
/**
 * Waits until the modal has gone, so the next step can't land on one that is still closing.
 */
async function close(page: Page) {
  await page.getByRole('button', { name: 'Zamknij', exact: true }).click();
  await isClosed(page);
}
/**
 * Searches within the dialog, so a spinner on the screen beneath isn't taken for the modal's own.
 */
const loader = (page: Page) => page.getByRole('dialog').getByLabel('Ładowanie');

/** A day of the calendar without any mark. */
const ANOTHER_DAY = /^\S+, \d+ \S+ \d{4}$/;

test('a meal is logged as eaten, on the day of the plan and on another one', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  await signedIn({ plan: {} });
  await openPlan(page);

  await page
    .getByRole('button', { name: /^Dodaj do dziennika/ })
    .first()
    .click();
  await control.dropNext('PUT /diet/diary');
  // The label includes the sum, so this press also shows that breakfast is still empty. It reads
  // the same after the lost request, because nothing was logged.
  await page.getByRole('button', { name: 'Śniadanie, 0 kcal', exact: true }).click();
  await agree(page);
  // Two quick presses log the meal once; the number of requests at the end would give a second one
  // away.
  await page.getByRole('button', { name: 'Śniadanie, 0 kcal', exact: true }).dblclick();
  await isClosed(page);
  const eaten = page.getByRole('button', { name: /^Dodany/ });
  await expect(eaten).toHaveCount(1);
  // The mark must come back from stored data, not from the memory of the page.
  await page.reload();
  await openPlan(page);
  await expect(eaten).toHaveCount(1);

  await eaten.click();
  await expect(page.getByRole('button', { name: /^Śniadanie, [1-9]\d* kcal$/ })).toBeVisible();
  await page.getByRole('button', { name: /^Wybierz dzień/ }).click();
  // On the other day breakfast is at 0 again, although the same meal already counts on the day of
  // the plan. That makes three requests: one lost, and one for each day.
  await page.getByRole('button', { name: ANOTHER_DAY }).first().click();
  await page.getByRole('button', { name: 'Śniadanie, 0 kcal', exact: true }).click();
  await isClosed(page);
  // The lost one, and one for each day.
  expect(await control.requests('PUT /diet/diary')).toHaveLength(3);
});

test('a meal is replaced and put back, each step over a lost connection', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  await signedIn({ plan: {} });
  await openPlan(page);
  // Always stands for the first meal of the plan, whatever it is called at the moment, so the new
  // name can be read at the same place.
  const swap = page.getByRole('button', { name: /^Wymień posiłek/ }).first();
  // Keeps the bare name of the meal, needed later to choose it again.
  const planned = (await swap.getAttribute('aria-label'))!.replace('Wymień posiłek, ', '');
  const choice = page.getByRole('button', { name: /^Wybierz: / });

  await control.dropNext('POST /plan/diet/meal/replacement/options');
  await swap.click();
  await agree(page);
  // Without its options the modal has nothing to offer and closes. A lost save, further down,
  // leaves it open with the choices still there.
  await isClosed(page);

  await swap.click();
  await control.dropNext('POST /plan/diet/meal/replacement/save');
  const other = (await choice.first().getAttribute('aria-label'))!.replace('Wybierz: ', '');
  await choice.first().click();
  await agree(page);
  // The second press must neither save twice nor hit what lies beneath the closing modal.
  await choice.first().dblclick();
  await isClosed(page);
  await expect(swap).toHaveAccessibleName(`Wymień posiłek, ${other}`);

  await swap.click();
  // The planned meal is marked once among the options, so the way back to it can be recognised.
  await expect(page.getByText('Posiłek domyślny')).toHaveCount(1);
  await page.getByRole('button', { name: `Wybierz: ${planned}` }).click();
  await expect(swap).toHaveAccessibleName(`Wymień posiłek, ${planned}`);
});

test('a slow answer leaves the modal of another meal alone', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  await signedIn({ plan: {} });
  await openPlan(page);
  const swaps = page.getByRole('button', { name: /^Wymień posiłek/ });

  // Holds the answer for the first meal, so that it arrives when the modal of the second is
  // already open.
  const options = await control.holdNext('POST /plan/diet/meal/replacement/options');
  await swaps.first().click();
  await expect(loader(page)).toBeVisible();
  await close(page);
  await swaps.nth(1).click();
  await page.getByText('Możesz wymienić na').waitFor();
  // A copy of the text before the late answer comes; the comparison below fails if options of the
  // first meal get mixed in.
  const offered = await page.getByRole('dialog').innerText();
  await options.release();

  const save = await control.holdNext('POST /plan/diet/meal/replacement/save');
  await page
    .getByRole('button', { name: /^Wybierz: / })
    .first()
    .click();
  await expect(loader(page)).toBeVisible();
  expect(await page.getByRole('dialog').innerText()).toBe(offered);
  // Closed while the save is under way. The save goes on, and its answer meets the diary modal
  // opened next.
  await close(page);
  await page
    .getByRole('button', { name: /^Dodaj do dziennika/ })
    .first()
    .click();
  const titles = await swaps.evaluateAll((all) => all.map((one) => one.ariaLabel));
  await save.release();
  // Both must hold after the late answer: the plan shows the replaced meal, and the diary modal is
  // still open.
  await expect
    .poll(() => swaps.evaluateAll((all) => all.map((one) => one.ariaLabel)))
    .not.toEqual(titles);
  await expect(page.getByText('Oznacz ten posiłek jako zjedzony')).toBeVisible();
});

test('an ingredient is exchanged beside the portion of the partner', async ({
  page,
  service,
  signedIn,
}) => {
  const { control } = service;
  const partner = await control.account({ plan: {} });
  await signedIn({ plan: {}, partner: partner.login });
  await openPlan(page);
  await page
    .getByRole('button', { name: /^Więcej/ })
    .nth(2)
    .click();

  // The sums for two people appear only once the partner's portions are switched on; without this
  // check they might have been there all along.
  await expect(page.getByText(/^razem /)).toHaveCount(0);
  await page.getByRole('checkbox', { name: 'Składniki partnera' }).click();
  await expect(page.getByText(/^razem \d+ g$/).first()).toBeVisible();

  const exchange = page.getByRole('button', { name: /^Wymień: / }).first();
  const choice = page.getByRole('button', { name: /^Wybierz: / }).first();
  // The list of substitutes and the choice use the same path with different methods, POST and PUT,
  // so each is lost on its own.
  await control.dropNext('POST /plan/diet/meal/exchangers');
  await exchange.click();
  await agree(page);
  await isClosed(page);

  await exchange.click();
  await control.dropNext('PUT /plan/diet/meal/exchangers');
  const other = (await choice.getAttribute('aria-label'))!.replace('Wybierz: ', '');
  await choice.click();
  await agree(page);
  await choice.click();
  await isClosed(page);
  // The name changes to the chosen ingredient and says that it was exchanged. Opened again, the
  // modal marks the original one once.
  await expect(exchange).toHaveAccessibleName(`Wymień: ${other}, wymieniony`);
  await exchange.click();
  await expect(page.getByText('Składnik domyślny')).toHaveCount(1);
});
