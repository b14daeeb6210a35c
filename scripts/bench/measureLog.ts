import type { Browser } from '@playwright/test';
import { openRoute } from '../../tests/support/openRoute';
import { signedInPage } from './signedInPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const twoYears = { plan: {}, state: { workoutLog: { demoWeeks: 104 } } };

/** Presses by script: the clicks of a test tool have tasks of their own, which would count here. */
const pressTab = (label: string) => `
  [...document.querySelectorAll('[role=tab]')]
    .findLast((tab) => tab.getAttribute('aria-label') === ${JSON.stringify(label)})
    .click();`;

/** Opens the three tabs of a workout log of two years and scrolls each down and up. */
export async function measureLog(browser: Browser): Promise<void> {
  const { page, close } = await signedInPage(browser, twoYears);
  await openRoute(page, 'TrainingLog23');
  await page.getByText('Trening A: nogi i klatka piersiowa').first().waitFor();
  await page.waitForTimeout(1500);

  await watch(page);
  for (const tab of ['Historia wpisów', 'Ćwiczenia', 'Plany / szablony']) {
    await page.evaluate(pressTab(tab));
    await page.waitForTimeout(1500);
    for (const distance of [1200, 1200, 1200, -1200, -1200]) await scroll(page, distance);
  }
  await reportSmoothness(page, 'Three tabs of a workout log of two years', { mostLatePercent: 15 });
  await close();
}
