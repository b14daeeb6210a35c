import type { Browser, Page } from '@playwright/test';
import { startDemoService } from '../../server/listen';
import { addDays, today } from '../../src/core/dates/day';
import { slowPage } from './slowPage';

const DAYS = 14;
const MOST_MS = 100;
const MOST_LATE_PERCENT = 2;
/** A frame that missed its turn comes two sixtieths of a second after the last one, or later. */
const LATE_FRAME_MS = 1.5 * (1000 / 60);

const sixtyMeals = {
  plan: {},
  state: { diet: { slots: [1, 2, 3, 5], daysBack: 0, daysAhead: DAYS } },
};

/** Runs in the page: notes every frame and every task of more than 50 ms, which is all a browser tells. */
const WATCH = `
  window.watched = { frames: [], tasks: [] };
  new PerformanceObserver((list) => {
    for (const task of list.getEntries()) window.watched.tasks.push(task.duration);
  }).observe({ type: 'longtask' });
  requestAnimationFrame(function note(time) {
    window.watched.frames.push(time);
    requestAnimationFrame(note);
  });`;

type Watched = { frames: number[]; tasks: number[] };

async function openPlan(page: Page, url: string, token: string) {
  await page.goto(url);
  await page.evaluate((stored) => sessionStorage.setItem('authToken', stored), token);
  await page.reload();
  await page.getByText('dietetyczny').first().click();
  await page.getByText('Dodaj do dziennika').first().waitFor();
  await page.waitForTimeout(1000);
}

/**
 * Turns the wheel by so much, in steps. No finger: with every touch a browser first holds back
 * frames of its own accord, and they would count here.
 */
async function scroll(page: Page, distance: number) {
  const steps = 8;
  for (let step = 0; step < steps; step += 1) {
    await page.mouse.wheel(0, distance / steps);
    await page.waitForTimeout(30);
  }
}

/** Pages through two weeks of a plan with 60 meals and scrolls each day down and up. */
export async function measurePlan(browser: Browser): Promise<void> {
  const service = await startDemoService({ webRoot: 'dist', control: true });
  const { token } = await service.control.account(sixtyMeals);
  const { page } = await slowPage(browser);
  await openPlan(page, service.url, token);

  await page.mouse.move(195, 500);
  await page.evaluate(WATCH);
  for (let day = 0; day < DAYS; day += 1) {
    await scroll(page, 480);
    await scroll(page, -480);
    await page.waitForTimeout(300);
    await page.getByRole('button', { name: 'Następny dzień' }).click();
    await page.waitForTimeout(900);
  }
  const lastDay = addDays(today(), DAYS);
  await page.getByRole('button', { name: new RegExp(lastDay) }).waitFor(); // it did page
  const { frames, tasks } = await page.evaluate(
    () => (window as never as { watched: Watched }).watched,
  );
  await page.context().close();
  await service.close();

  const late = frames.filter((time, i) => i > 0 && time - frames[i - 1]! > LATE_FRAME_MS).length;
  const latePercent = (100 * late) / frames.length;
  const longest = Math.max(0, ...tasks);
  console.log(`
Two weeks of a diet plan with 60 meals, processor slowed four times
  longest script task ${longest ? `${longest.toFixed(0)} ms` : 'under 50 ms'} (at most ${MOST_MS})
  late frames         ${latePercent.toFixed(1)} % of ${frames.length} (at most ${MOST_LATE_PERCENT})`);
  if (longest > MOST_MS || latePercent > MOST_LATE_PERCENT) process.exitCode = 1;
}
