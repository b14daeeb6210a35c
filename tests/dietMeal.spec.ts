/*
 * Opens one recipe of the diet plan and checks how it scrolls and how it is rated. The scroll test
 * works with measured positions: `restingTopOf` is used where something may still be moving,
 * `topOf` where the place at this instant is enough. Later comparisons rest on `start`, `gap`,
 * `stuck` and `place`, so the measurements have to keep their order.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/appTest';
import { restingTopOf } from './support/restingTopOf';

/** From the first tab to today's lunch. */
async function openLunch(page: Page) {
  // Both tests start from here. The wait for the ingredients at the end matters, since positions
  // measured on a half-loaded recipe would shift.
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Twój plan dietetyczny' }).click();
  await page.getByRole('button', { name: /^13:30 Obiad/ }).click();
  await expect(page.getByRole('heading', { name: 'Lista składników' })).toBeVisible();
}

/**
 * Gives the distance from the top of the viewport at once, without waiting for a scroll to end. A
 * part that isn't visible has no box and makes this throw.
 */
const topOf = async (part: Locator) => (await part.boundingBox())!.y;

test('the section bar rides with the recipe, sticks under the header and leads to each section', async ({
  page,
  service,
  signedIn,
}) => {
  // The partner's account has to exist before `signedIn` refers to it by its login.
  await service.control.account({ login: 'partner-of-the-cook', plan: {} });
  await signedIn({ plan: {}, partner: 'partner-of-the-cook' });
  await openLunch(page);

  const bar = page.getByRole('button', { name: 'Przygotowanie' });
  const ingredients = page.getByRole('heading', { name: 'Lista składników' });
  const preparation = page.getByRole('heading', { name: 'Sposób przygotowania' });
  const start = await restingTopOf(bar);
  const gap = (await topOf(ingredients)) - start;
  // The wheel acts on what lies under the pointer, so the pointer is first put over the recipe.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 100);
  // After 100 pixels of wheel the bar has moved up by 100, give or take less than half a pixel. It
  // still travels with the recipe.
  expect(await restingTopOf(bar)).toBeCloseTo(start - 100, 0);
  await page.mouse.wheel(0, 500);
  const stuck = await restingTopOf(bar);
  expect(stuck).toBeGreaterThan(40);
  await page.mouse.wheel(0, 50);
  // Another 50 pixels change nothing: the bar is fixed below the header now.
  expect(await restingTopOf(bar)).toBe(stuck);

  await page.getByRole('button', { name: 'Składniki' }).click();
  // The heading must stop as far below the fixed bar as it stood at the start, neither hidden by
  // the bar nor far from it.
  expect((await restingTopOf(ingredients)) - stuck).toBeCloseTo(gap, 0);
  await bar.click();
  const place = await restingTopOf(preparation);
  expect(place - stuck).toBeLessThan(80);

  // The partner's amounts make the list longer: the same button leads to the same place.
  await page.getByRole('button', { name: 'Składniki' }).click();
  // Only the waiting counts here, the value isn't used: the checkbox is pressed once the scroll
  // has ended.
  await restingTopOf(ingredients);
  await page.getByRole('checkbox', { name: 'Składniki partnera' }).click();
  await expect(page.getByText(/^razem/).first()).toBeVisible();
  await bar.click();
  expect(await restingTopOf(preparation)).toBeCloseTo(place, 0);

  // What lies hidden behind the header can't be pressed there.
  const exchange = page.getByRole('button', { name: /^Wymień/ }).nth(2);
  // Puts the button at the very top, where the header covers it. The click then goes to bare
  // coordinates, because a locator's click would first make sure that the button can be reached.
  await exchange.evaluate((button) => button.scrollIntoView());
  const { x, y } = (await exchange.boundingBox())!;
  await page.mouse.click(x + 20, y + 20);

  await page.getByRole('button', { name: 'Na górę' }).click();
  await expect.poll(() => topOf(bar)).toBe(start);
  // No request for replacements went out, so the press at the covered place didn't get through to
  // the button.
  expect(await service.control.requests('POST /plan/diet/meal/exchangers')).toEqual([]);
});

test('a customer rates a recipe, also on a bad connection, and looks at the next one', async ({
  page,
  service,
  signedIn,
}) => {
  await signedIn({ plan: {} });
  await openLunch(page);
  const fourth = page.getByRole('radio', { name: 'Oceń na 4' });

  await service.control.dropNext('POST /plan/diet/meal/rate');
  await fourth.click();
  await expect(page.getByText('Przepraszamy, wystąpił bląd!')).toBeVisible();
  // The rating that couldn't be saved is taken back, and the same star can be pressed again.
  await expect(fourth).not.toBeChecked();
  await fourth.click();
  await expect(page.getByText('Dziękujemy za ocenę posiłku!')).toBeVisible();
  await expect(fourth).toBeChecked();

  const meals = page.getByRole('tablist').last();
  await meals.getByRole('tab').last().click();
  await expect(page.getByText('19:00 Kolacja')).toBeInViewport();
  // The 4 belongs to lunch; dinner must not take it over.
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  // One step back leads to the plan, although another meal was opened in between: moving between
  // meals adds no screen.
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByRole('button', { name: /^13:30 Obiad/ })).toBeVisible();
});
