import type { Page } from '@playwright/test';

/** A frame that missed its turn comes two sixtieths of a second after the last one, or later. */
const LATE_FRAME_MS = 1.5 * (1000 / 60);

type Task = { startTime: number; duration: number };
type Watched = { frames: number[]; tasks: Task[] };

/**
 * Notes every frame from now on, and the browser's tasks of more than 50 ms, which is all it tells.
 * 'scripts' notes only how long scripts ran in them: where half a megabyte of answer comes at once,
 * taking it in is the browser's own work, and where 50 ms are the limit, tasks tell too little.
 */
export async function watch(page: Page, what: 'tasks' | 'scripts' = 'tasks'): Promise<void> {
  await page
    .context()
    .browser()!
    .startTracing(page, { categories: ['blink.user_timing'] });
  await page.evaluate(`
    var isFirst = !window.watched;
    window.watched = { frames: [], tasks: [] };
    window.taskObserver?.disconnect();
    window.taskObserver = new PerformanceObserver((list) => {
      for (const entry of list.getEntries())
        for (const { startTime, duration } of entry.scripts ?? [entry])
          window.watched.tasks.push({ startTime, duration });
    });
    window.taskObserver.observe({
      type: '${what === 'tasks' ? 'longtask' : 'long-animation-frame'}',
    });
    if (isFirst) requestAnimationFrame(function note(time) {
      window.watched.frames.push(time);
      performance.mark('frame'); // the browser notes the thread's own clock with it
      requestAnimationFrame(note);
    });`);
}

type Mark = { name: string; tts: number; args: { data: { startTime: number } } };

/**
 * The longest task, in milliseconds for which the page's thread had the processor. By the clock alone it
 * would be twice as long on a busy machine: the browser slows a page by the clock too, and so makes
 * each wait for the processor longer still.
 */
async function longestWork(page: Page, tasks: readonly Task[]): Promise<number> {
  const trace = await page.context().browser()!.stopTracing();
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: Mark[] };
  const frames = traceEvents
    .filter(({ name }) => name === 'frame')
    .map(({ tts, args }) => ({ time: args.data.startTime, work: tts / 1000 }));
  const workOf = ({ startTime, duration }: Task) => {
    const before = frames.findLast(({ time }) => time <= startTime);
    const after = frames.find(({ time }) => time >= startTime + duration);
    return before && after ? Math.min(duration, after.work - before.work) : duration;
  };
  return Math.max(0, ...tasks.map(workOf));
}

/**
 * Turns the wheel by so much, in steps. No finger: with every touch a browser first holds back
 * frames of its own accord, and they would count here. And no mouse, which a phone hasn't: the page
 * would be told of everything that passes beneath it.
 */
export async function scroll(page: Page, distance: number): Promise<void> {
  const steps = 8;
  const cdp = await page.context().newCDPSession(page);
  for (let step = 0; step < steps; step += 1) {
    await cdp.send('Input.dispatchMouseEvent', {
      type: 'mouseWheel',
      x: 195,
      y: 500,
      deltaX: 0,
      deltaY: distance / steps,
    });
    await page.waitForTimeout(30);
  }
  await cdp.detach();
}

/**
 * Tells how smooth the page was since `watch`, and fails the run when it wasn't. Late frames count
 * for less where a press has much to draw.
 */
export async function reportSmoothness(
  page: Page,
  what: string,
  { mostMs = 100, mostLatePercent = 2 } = {},
): Promise<void> {
  const { frames, tasks } = await page.evaluate(
    () => (window as never as { watched: Watched }).watched,
  );
  const late = frames.filter((time, i) => i > 0 && time - frames[i - 1]! > LATE_FRAME_MS).length;
  const latePercent = (100 * late) / frames.length;
  const longest = await longestWork(page, tasks);
  console.log(`
${what}, on a processor as slow as a cheap phone's
  longest script task ${longest ? `${longest.toFixed(0)} ms` : 'too short to be told'} (at most ${mostMs})
  late frames         ${latePercent.toFixed(1)} % of ${frames.length} (at most ${mostLatePercent})`);
  if (longest > mostMs || latePercent > mostLatePercent) process.exitCode = 1;
}
