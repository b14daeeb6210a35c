/*
 * Measures two lists in one visit: a full diary day, then the results of a product search opened
 * from it. Each has its own `watch` before and `reportSmoothness` after, and what lies between the
 * two, such as opening the search, is left out.
 */
import type { Browser } from '@playwright/test';
import { today } from '../../src/core/dates/day';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const ENTRIES = 60;

/**
 * Meals take turns from 1 to 6, so entry 7 is in meal 1 again and 60 entries make ten for each.
 */
const entries = Array.from({ length: ENTRIES }, (_, index) => ({
  key: index + 1,
  date: today(),
  meal_lp: (index % 6) + 1,
  meal_order: index,
  type: 'ingredient',
  id: 902,
  variant_id: 0,
  variant_label: 'g',
  value: 100,
  title: `Chleb graham ${index + 1}`,
  img: '',
  weight: 100,
  calories: 233,
  proteins: 8.3,
  fats: 2.3,
  carbohydrates: 49.5,
}));

/** Scrolls a day with many entries, then types a word that 2,000 products have in their name. */
export async function measureDiary(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, {
    plan: {},
    state: { diary: { entries }, products: { resultsPerSearch: 2000 } },
  });
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Dziennik dietetyczny' }).click();
  await page.getByText('Chleb graham 1', { exact: true }).waitFor();
  await page.waitForTimeout(1000);

  await watch(page);
  for (let time = 0; time < 3; time += 1) {
    await scroll(page, 3000);
    await page.waitForTimeout(300);
    await scroll(page, -3000);
    await page.waitForTimeout(300);
  }
  await reportSmoothness(page, `A diary day with ${ENTRIES} entries`);

  await page.getByRole('button', { name: /^Śniadanie, .*, dodaj$/ }).click();
  await page.getByRole('button', { name: 'Znajdź produkt' }).first().click();
  const field = page.getByLabel('Znajdź produkt...');
  await field.click();
  await page.waitForTimeout(1500);
  await watch(page, 'scripts');
  // The test tool looks for texts in the page itself, up to 50 ms each time: that waits for the end.
  const answer = page.waitForResponse(/autocomplete/);
  await field.pressSequentially('chleb', { delay: 120 });
  // It has been listened for since before the typing: an answer that comes between two letters
  // isn't missed.
  await answer;
  await page.waitForTimeout(1300);
  for (let time = 0; time < 3; time += 1) {
    await scroll(page, 2000);
    await page.waitForTimeout(300);
  }
  await reportSmoothness(page, 'A search that finds 2,000 products');
  // Proves that the list just measured was the full one. If the text never comes, the wait throws
  // and the measure counts as broken off.
  await page.getByText('Produkty z bazy (2000)').waitFor();
  await close();
}
