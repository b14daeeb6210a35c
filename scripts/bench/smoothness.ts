import type { Page } from '@playwright/test';

/** A frame that missed its turn comes two sixtieths of a second after the last one, or later. */
const LATE_FRAME_MS = 1.5 * (1000 / 60);

/** What the browser can tell of the page's thread, by the names that it uses for it. */
const watchable = {
  tasks: { categories: ['toplevel'], names: ['ThreadControllerImpl::RunTask'] },
  scripts: {
    categories: ['devtools.timeline', 'v8.execute'],
    names: ['FunctionCall', 'EvaluateScript', 'RunMicrotasks'],
  },
};

/**
 * Notes every frame and every task of the page from now on, until `reportSmoothness`. 'scripts' notes
 * only the scripts in the tasks: where half a megabyte of answer comes at once, taking it in is the
 * browser's own work.
 */
export async function watch(page: Page, what: keyof typeof watchable = 'tasks'): Promise<void> {
  await page
    .context()
    .browser()!
    .startTracing(page, { categories: ['blink.user_timing', ...watchable[what].categories] });
  await page.evaluate(`
    performance.mark('watched ${what}');
    var isFirst = !window.frameTimes;
    window.frameTimes = [];
    if (isFirst) requestAnimationFrame(function note(time) {
      window.frameTimes.push(time);
      requestAnimationFrame(note);
    });`);
}

type TraceEvent = { name: string; pid: number; tid: number; tdur?: number };

/**
 * The longest task or script since `watch`, in milliseconds for which the page's thread had the
 * processor. By the clock it would be up to three times as long on a busy machine: the browser slows a
 * page by the clock, too, so that it makes each wait for the processor longer still.
 */
async function longestWork(page: Page): Promise<number> {
  const trace = await page.context().browser()!.stopTracing();
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const mark = traceEvents.find(({ name }) => name.startsWith('watched '))!;
  const { names } = watchable[mark.name.split(' ')[1] as keyof typeof watchable];
  const work = traceEvents
    .filter(({ name, pid, tid }) => names.includes(name) && pid === mark.pid && tid === mark.tid)
    .map(({ tdur = 0 }) => tdur / 1000);
  if (work.length === 0) throw new Error(`The browser told of no ${names.join(', ')}`);
  return work.reduce((longest, one) => Math.max(longest, one));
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
  const frames = await page.evaluate<number[]>('window.frameTimes');
  const longest = await longestWork(page);
  const late = frames.filter((time, i) => i > 0 && time - frames[i - 1]! > LATE_FRAME_MS).length;
  const latePercent = (100 * late) / frames.length;
  console.log(`
${what}, on a processor as slow as a cheap phone's
  longest script task ${longest.toFixed(0)} ms (at most ${mostMs})
  late frames         ${latePercent.toFixed(1)} % of ${frames.length} (at most ${mostLatePercent})`);
  if (longest > mostMs || latePercent > mostLatePercent) process.exitCode = 1;
}
