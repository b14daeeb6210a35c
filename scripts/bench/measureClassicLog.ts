import type { Browser } from '@playwright/test';
import { openRoute } from '../../tests/support/openRoute';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const thousand = { plan: {}, state: { classicLog: { demoTrainings: 1000 } } };

/** Presses by script: the clicks of a test tool have tasks of their own, which would count here. */
const press = (label: string) => `
  [...document.querySelectorAll('button')]
    .findLast((button) => button.getAttribute('aria-label')?.includes(${JSON.stringify(label)}))
    .click();`;

/** Opens a classic log of 1,000 trainings, and jumps by its calendar to a day of years ago. */
export async function measureClassicLog(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, thousand);
  await page.waitForTimeout(1500);
  await watch(page, 'scripts');
  await openRoute(page, 'TrainingLogBrowse');
  await page.getByText('Trening A: nogi i klatka piersiowa').first().waitFor();
  await page.waitForTimeout(1000);

  await page.evaluate(press('Kalendarz'));
  await page.waitForTimeout(1000);
  for (let years = 0; years < 3; years += 1) await scroll(page, -3800);
  await page.waitForTimeout(1000);
  await page.evaluate(press(', Trening'));
  await page.waitForTimeout(1500);
  await reportSmoothness(page, 'A classic log of 1,000 trainings, and a jump to an old one', {
    mostLatePercent: 15,
  });
  await close();
}
