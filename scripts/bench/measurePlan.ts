import type { Browser, CDPSession, Page } from '@playwright/test';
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

const STEPS = 12;

/** A finger's swipe from one place to another, and the rest that follows it. */
async function swipe(page: Page, cdp: CDPSession, from: [number, number], to: [number, number]) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part: number) => {
    const [x, y] = from.map((start, axis) => start + (to[axis]! - start) * part) as [
      number,
      number,
    ];
    return cdp.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x, y }],
    });
  };
  await touch('touchStart', 0);
  for (let step = 1; step <= STEPS; step += 1) {
    await touch('touchMove', step / STEPS);
    await page.waitForTimeout(12);
  }
  await touch('touchEnd', 1);
  await page.waitForTimeout(500);
}

/** Pages through two weeks of a plan with 60 meals and scrolls each day down and up. */
export async function measurePlan(browser: Browser): Promise<void> {
  const service = await startDemoService({ webRoot: 'dist', control: true });
  const { token } = await service.control.account(sixtyMeals);
  const { page, cdp } = await slowPage(browser);
  await openPlan(page, service.url, token);

  await page.evaluate(WATCH);
  for (let day = 0; day < DAYS; day += 1) {
    await swipe(page, cdp, [195, 700], [195, 250]);
    await swipe(page, cdp, [195, 300], [195, 750]);
    await swipe(page, cdp, [340, 500], [60, 500]);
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
