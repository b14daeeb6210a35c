import type { Page } from '@playwright/test';

const MOST_MS = 100;
const MOST_LATE_PERCENT = 2;
/** A frame that missed its turn comes two sixtieths of a second after the last one, or later. */
const LATE_FRAME_MS = 1.5 * (1000 / 60);

type Watched = { frames: number[]; tasks: number[] };

/**
 * Notes every frame from now on, and how long scripts ran in the long ones. Not the browser's whole
 * tasks: taking in a long answer is its own work, and here half a megabyte comes at once.
 */
export const watch = (page: Page): Promise<void> =>
  page.evaluate(`
    window.watched = { frames: [], tasks: [] };
    new PerformanceObserver((list) => {
      for (const frame of list.getEntries())
        for (const script of frame.scripts) window.watched.tasks.push(script.duration);
    }).observe({ type: 'long-animation-frame' });
    requestAnimationFrame(function note(time) {
      window.watched.frames.push(time);
      requestAnimationFrame(note);
    });`);

/**
 * Turns the wheel by so much, in steps. No finger: with every touch a browser first holds back
 * frames of its own accord, and they would count here.
 */
export async function scroll(page: Page, distance: number): Promise<void> {
  const steps = 8;
  for (let step = 0; step < steps; step += 1) {
    await page.mouse.wheel(0, distance / steps);
    await page.waitForTimeout(30);
  }
}

/**
 * Tells how smooth the page was since `watch`, and fails the run when it wasn't. What has to draw
 * much that is new may set its own limit of late frames.
 */
export async function reportSmoothness(
  page: Page,
  what: string,
  mostLatePercent = MOST_LATE_PERCENT,
): Promise<void> {
  const { frames, tasks } = await page.evaluate(
    () => (window as never as { watched: Watched }).watched,
  );
  const late = frames.filter((time, i) => i > 0 && time - frames[i - 1]! > LATE_FRAME_MS).length;
  const latePercent = (100 * late) / frames.length;
  const longest = Math.max(0, ...tasks);
  console.log(`
${what}, processor slowed four times
  longest script task ${longest ? `${longest.toFixed(0)} ms` : 'under 50 ms'} (at most ${MOST_MS})
  late frames         ${latePercent.toFixed(1)} % of ${frames.length} (at most ${mostLatePercent})`);
  if (longest > MOST_MS || latePercent > mostLatePercent) process.exitCode = 1;
}
