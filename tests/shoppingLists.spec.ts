/*
 * Takes two linked accounts from a diet plan to a shopping list, then swaps a product and ticks
 * off what is bought. The steps share one list, and the number of ticks adds up: two quick ones
 * and one double tap make the three that the last line expects. Lost and slow answers are ordered
 * from `service.control` right before the presses they should hit.
 */
import { expect, test } from './support/appTest';
import { doubleTap } from './support/doubleTap';

test('a couple turns the plan into one list, swaps an ingredient everywhere and ticks off what is bought', async ({
  page,
  service,
  signedIn,
}) => {
  // The partner's account has to exist before the sign-in below refers to it by its login.
  await service.control.account({ login: 'shopping-partner', plan: {} });
  await signedIn({ plan: {}, partner: 'shopping-partner' });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Lista zakupowa' }).click();
  await expect(page.getByText('Tu pojawią się Twoje listy')).toBeVisible();

  await page.getByRole('button', { name: 'Wygeneruj listę z diety' }).click();
  await page.getByRole('button', { name: /dzisiaj/ }).click();
  await expect(page.getByRole('button', { name: /wybrany/ })).toHaveCount(1);
  await page.getByRole('button', { name: 'Dalej' }).click();
  await expect(page.getByText('Twoje posiłki - 5/5')).toBeVisible();

  // The first press is lost on its way; the choice stays.
  await service.control.dropNext('POST /plan/diet/shopping/extended/list');
  await page.getByRole('button', { name: 'Utwórz listę' }).click();
  await expect(page.getByText('Przepraszamy wystąpił błąd systemu.')).toBeVisible();
  await page.getByRole('button', { name: 'Utwórz listę' }).click();
  await expect(page.getByText('Do kupienia')).toBeVisible();

  const product = page.getByRole('button', { name: /, więcej$/ }).first();
  // The label is the product's name, a comma and further details, so the part before the first
  // comma is the name. It is read before the swap, because `product` simply means the first
  // matching row and may be another one afterwards.
  const name = (await product.getAttribute('aria-label'))!.split(',')[0]!;
  await product.click();
  await page.getByRole('button', { name: /^Występuje w posiłkach/ }).click();
  await page.getByRole('button', { name: 'Wymień składnik w posiłkach' }).click();
  const choice = page.getByRole('button', { name: /^Wybierz: / }).first();
  const other = (await choice.getAttribute('aria-label'))!.replace('Wybierz: ', '');
  await choice.click();
  // The list goes on to the new product, though the closing windows give the focus back.
  const swapped = page.getByRole('button', { name: new RegExp(`^${other},`) });
  // A top edge less than 150 px down means that the list has scrolled to the new product; polling
  // gives the scrolling time to finish.
  await expect.poll(async () => (await swapped.boundingBox())?.y).toBeLessThan(150);
  await expect(page.getByRole('button', { name: new RegExp(`^${name},`) })).toHaveCount(0);
  await expect(page.getByText(/nieaktualna/)).toHaveCount(0);

  // Two quick ticks both stay, though the first answer is slow.
  const ticks = page.getByRole('checkbox', { checked: false });
  // `ticks` matches only what is still unticked, so its positions shift with each tick. The names
  // are read beforehand to keep hold of the same two products.
  const names = await Promise.all([0, 1].map((at) => ticks.nth(at).getAttribute('aria-label')));
  await service.control.delayNext('POST /shopping/list/*', 800);
  await page.getByRole('checkbox', { name: names[0]! }).click();
  await page.getByRole('checkbox', { name: names[1]! }).click();
  for (const name of names) {
    await expect(page.getByRole('checkbox', { name: name! })).toBeChecked({ timeout: 10_000 });
  }

  // A double tap ticks one product, not the one that moves up to its place as well.
  await ticks.first().scrollIntoViewIfNeeded();
  await doubleTap(page, ticks.first());
  // Two from before and one from the double tap.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  // A stray second tick could arrive late; after half a second the overview must still say 3.
  await page.waitForTimeout(500);

  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(page.getByRole('button', { name: /kupione 3 z/ })).toBeVisible();
});
