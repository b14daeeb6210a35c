import type { Browser } from '@playwright/test';
import { startDemoService } from '../../server/listen';
import { openRoute } from '../../tests/support/openRoute';
import { slowPage } from './slowPage';
import { reportSmoothness, scroll, watch } from './smoothness';

const twoYears = { plan: {}, state: { workoutLog: { demoWeeks: 104 } } };

/** Presses by script: the clicks of a test tool have tasks of their own, which would count here. */
const pressTab = (label: string) => `
  [...document.querySelectorAll('[role=tab]')]
    .findLast((tab) => tab.getAttribute('aria-label') === ${JSON.stringify(label)})
    .click();`;

/** Opens the three tabs of a workout log of two years and scrolls each down and up. */
export async function measureLog(browser: Browser): Promise<void> {
  const service = await startDemoService({ webRoot: 'dist', control: true });
  const { token } = await service.control.account(twoYears);
  const { page } = await slowPage(browser);
  await page.goto(service.url);
  await page.evaluate((stored) => sessionStorage.setItem('authToken', stored), token);
  await page.reload();
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  await openRoute(page, 'TrainingLog23');
  await page.getByText('Trening A: nogi i klatka piersiowa').first().waitFor();
  await page.waitForTimeout(1500);

  await page.mouse.move(195, 500);
  await watch(page);
  for (const tab of ['Historia wpisów', 'Ćwiczenia', 'Plany / szablony']) {
    await page.evaluate(pressTab(tab));
    await page.waitForTimeout(1500);
    for (const distance of [1200, 1200, 1200, -1200, -1200]) await scroll(page, distance);
  }
  await reportSmoothness(page, 'Three tabs of a workout log of two years', 15);
  await page.context().close();
  await service.close();
}
