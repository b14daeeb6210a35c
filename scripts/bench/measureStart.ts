import type { Browser } from '@playwright/test';
import { startDemoService } from '../../server/listen';
import { slowPage } from './slowPage';

const ROUNDS = 9;
const MOST_TIMES_EMPTY = 2;
const MOST_KB = 300;

const median = (values: number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/**
 * Runs in the page; a text, since the compiler's helpers for functions don't exist there. It watches
 * for the text without asking for a layout, which would slow the page it measures.
 */
const noteWhenShown = (text: string) => `
  new MutationObserver((_, observer) => {
    if (!document.body?.textContent.includes(${JSON.stringify(text)})) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      document.documentElement.dataset.shownAfter = String(performance.now());
    });
  }).observe(document, { childList: true, subtree: true, characterData: true });`;

/** Time and compressed JavaScript until a text shows on a page that was never opened before. */
async function startOf(browser: Browser, url: string, text: string) {
  const { page, cdp } = await slowPage(browser);
  let scriptBytes = 0;
  const scripts = new Set<string>();
  await cdp.send('Network.enable');
  cdp.on('Network.responseReceived', ({ type, requestId }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  cdp.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) scriptBytes += encodedDataLength;
  });
  await page.addInitScript(noteWhenShown(text));
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForSelector('html[data-shown-after]', { state: 'attached' });
  const time = Number(await shown.getAttribute('data-shown-after'));
  await page.context().close();
  return { time, kilobytes: scriptBytes / 1000 };
}

/** The start of the app against an empty page of the same toolchain, in turn. */
export async function measureStart(browser: Browser): Promise<void> {
  const app = await startDemoService({ webRoot: 'dist' });
  const empty = await startDemoService({ webRoot: 'build/empty-page' });
  const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
  let kilobytes = 0;
  for (let round = 0; round < ROUNDS; round += 1) {
    times.empty.push((await startOf(browser, empty.url, 'Pusta strona')).time);
    const start = await startOf(browser, app.url, 'Witaj w Tervanta!');
    times.app.push(start.time);
    kilobytes = start.kilobytes;
  }
  await app.close();
  await empty.close();

  const [appTime, emptyTime] = [median(times.app), median(times.empty)];
  const ratio = appTime / emptyTime;
  console.log(`
Start, processor slowed four times, medians of ${ROUNDS}
  empty page          ${emptyTime.toFixed(0)} ms
  the intro's text    ${appTime.toFixed(0)} ms, ${ratio.toFixed(2)} times the empty page (at most ${MOST_TIMES_EMPTY})
  JavaScript until then ${kilobytes.toFixed(0)} KB compressed (at most ${MOST_KB})`);
  if (ratio > MOST_TIMES_EMPTY || kilobytes > MOST_KB) process.exitCode = 1;
}
