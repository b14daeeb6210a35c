/*
 * Measures how smoothly a diet plan scrolls and changes days. The plan is opened and left to
 * settle before `watch`, so that none of this counts. `reportSmoothness` then judges it by its
 * default limits, 100 ms and 2 % late frames.
 */
import type { Browser } from '@playwright/test';
import { addDays, today } from '../../src/core/dates/day';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const DAYS = 14;

/**
 * Four slots for today and 14 days ahead: 4 × 15 = 60 meals.
 */
const sixtyMeals = {
  plan: {},
  state: { diet: { slots: [1, 2, 3, 5], daysBack: 0, daysAhead: DAYS } },
};

/** Pages through two weeks of a plan with 60 meals and scrolls each day down and up. */
export async function measurePlan(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, sixtyMeals);
  await page.getByRole('tab', { name: 'Odżywianie' }).click();
  await page.getByRole('button', { name: 'Twój plan dietetyczny' }).click();
  await page.getByText('Dodaj do dziennika').first().waitFor();
  await page.waitForTimeout(1000);

  await watch(page);
  for (let day = 0; day < DAYS; day += 1) {
    await scroll(page, 480);
    await scroll(page, -480);
    await page.waitForTimeout(300);
    await page.getByRole('button', { name: 'Następny dzień' }).click();
    await page.waitForTimeout(900);
  }
  // 14 presses, begun at today, end here.
  const lastDay = addDays(today(), DAYS);
  await page.getByText(lastDay).waitFor(); // it did page
  await reportSmoothness(page, 'Two weeks of a diet plan with 60 meals');
  await close();
}
