import type { Browser } from '@playwright/test';
import { startDemoService } from '../../server/listen';
import { slowPage } from './slowPage';

const ROUNDS = 9;
const MOST_KB = 300;

/** What is measured: the text that ends the start, and how many times an empty page it may take. */
const starts = {
  intro: { text: 'Witaj w Tervanta!', most: 2 },
  signedIn: { text: 'Spożyte kalorie', most: 2.5 },
};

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
      const loaded = performance.getEntriesByType('resource');
      document.documentElement.dataset.scripts = loaded
        .filter(({ initiatorType }) => initiatorType === 'script')
        .map(({ name }) => name)
        .join(' ');
      document.documentElement.dataset.shownAfter = String(performance.now());
    });
  }).observe(document, { childList: true, subtree: true, characterData: true });`;

type Start = { time: number; kilobytes: number };

/** Time and compressed JavaScript until a text shows on a page that was never opened before. */
async function startOf(
  browser: Browser,
  url: string,
  text: string,
  token?: string,
): Promise<Start> {
  const { page, cdp } = await slowPage(browser);
  const addresses = new Map<string, string>();
  const sizes = new Map<string, number>();
  await cdp.send('Network.enable');
  cdp.on('Network.responseReceived', ({ requestId, response }) => {
    addresses.set(requestId, response.url);
  });
  // A script that the page fetched in advance arrives under another type, and only once.
  cdp.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const address = addresses.get(requestId) ?? '';
    sizes.set(address, (sizes.get(address) ?? 0) + encodedDataLength);
  });
  if (token) {
    // Somebody who was here before, so no question for the display mode lies over the first screen.
    await page.addInitScript(`
      sessionStorage.setItem('authToken', '${token}');
      localStorage['@themeMode'] = 'light';`);
  }
  await page.addInitScript(noteWhenShown(text));
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForSelector('html[data-shown-after]', { state: 'attached' });
  const time = Number(await shown.getAttribute('data-shown-after'));
  // What the page loads next has often arrived by now; it is no part of the start.
  const scripts = (await shown.getAttribute('data-scripts'))!.split(' ');
  await page.context().close();
  const bytes = scripts.reduce((sum, address) => sum + (sizes.get(address) ?? 0), 0);
  return { time, kilobytes: bytes / 1000 };
}

/** The starts of the app against an empty page of the same toolchain, in turn. */
export async function measureStart(browser: Browser): Promise<void> {
  const app = await startDemoService({ webRoot: 'dist', control: true });
  const empty = await startDemoService({ webRoot: 'build/empty-page' });
  const { token } = await app.control.account({ plan: {}, services: ['play'] });
  const rounds: Record<'empty' | keyof typeof starts, Start>[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    rounds.push({
      empty: await startOf(browser, empty.url, 'Pusta strona'),
      intro: await startOf(browser, app.url, starts.intro.text),
      signedIn: await startOf(browser, app.url, starts.signedIn.text, token),
    });
  }
  await app.close();
  await empty.close();

  const emptyTime = median(rounds.map(({ empty }) => empty.time));
  const report = (name: keyof typeof starts, caption: string) => {
    const { most } = starts[name];
    const time = median(rounds.map((round) => round[name].time));
    const kilobytes = median(rounds.map((round) => round[name].kilobytes));
    const ratio = time / emptyTime;
    console.log(`  ${caption}
    ${time.toFixed(0)} ms, ${ratio.toFixed(2)} times the empty page (at most ${most})
    ${kilobytes.toFixed(0)} KB of compressed JavaScript until then (at most ${MOST_KB})`);
    if (ratio > most || kilobytes > MOST_KB) process.exitCode = 1;
  };
  console.log(`
Start, processor slowed four times, medians of ${ROUNDS}
  an empty page
    ${emptyTime.toFixed(0)} ms`);
  report('intro', "the intro's text");
  report('signedIn', "the dashboard's text for somebody who is signed in");
}
