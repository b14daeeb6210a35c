import type { Browser, CDPSession, Page } from '@playwright/test';
import { startDemoService } from '../../server/listen';

/** What is measured: the text that ends the start, and what it may cost until then. */
const starts = {
  intro: {
    caption: "the intro's text",
    text: 'Witaj w Tervanta!',
    mostWork: 2.4,
    mostAnswers: 2,
  },
  signedIn: {
    caption: "the dashboard's text for somebody who is signed in",
    text: 'Spożyte kalorie',
    mostWork: 4.2,
    mostAnswers: 3,
  },
};

const ROUNDS = 15;
const MOST_KB = 300;

/** So long that a start's own work never fills one. */
const LATENCY_MS = 2000;

type Start = { url: string; text: string; token?: string };

const median = (values: number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/**
 * Runs in the page; a text, since the compiler's helpers for functions don't exist there. It watches
 * for the text without asking for a layout, which would slow the page it measures.
 */
const noteWhenShown = (text: string) => `
  performance.mark('begun');
  new MutationObserver((_, observer) => {
    if (!document.body?.textContent.includes(${JSON.stringify(text)})) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      performance.mark('shown');
      const loaded = performance.getEntriesByType('resource');
      const scripts = loaded.filter(({ initiatorType }) => initiatorType === 'script');
      console.log('shown', performance.now(), ...scripts.map(({ name }) => name));
    });
  }).observe(document, { childList: true, subtree: true, characterData: true });`;

/** Opens a page that was never opened before; tells when its text showed, and its scripts until then. */
async function openUntilShown(
  browser: Browser,
  { url, text, token }: Start,
  watch: (page: Page, cdp: CDPSession) => Promise<unknown>,
): Promise<{ page: Page; time: number; scripts: string[] }> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'pl-PL',
  });
  const page = await context.newPage();
  if (token) {
    // Somebody who was here before, so no question for the display mode lies over the first screen.
    await page.addInitScript(`
      sessionStorage.setItem('authToken', '${token}');
      localStorage['@themeMode'] = 'light';`);
  }
  await page.addInitScript(noteWhenShown(text));
  await watch(page, await context.newCDPSession(page));
  // Looking for something in the page would bring scripts of the tool's own into it.
  const shown = page.waitForEvent('console', (message) => message.text().startsWith('shown '));
  await page.goto(url, { waitUntil: 'commit' });
  const [, time, ...scripts] = (await shown).text().split(' ');
  return { page, time: Number(time), scripts };
}

/** Milliseconds for which the page's thread had the processor: however busy the machine is otherwise. */
async function workOf(browser: Browser, start: Start): Promise<number> {
  const { page } = await openUntilShown(browser, start, (opened) =>
    browser.startTracing(opened, { categories: ['blink.user_timing'] }),
  );
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: { name: string; tts: number }[];
  };
  await page.context().close();
  const clockAt = (mark: string) => traceEvents.findLast(({ name }) => name === mark)!.tts;
  return (clockAt('shown') - clockAt('begun')) / 1000;
}

/** How many answers the start waits for one after another, the page's own included, and its code. */
async function trafficOf(browser: Browser, start: Start) {
  const addresses = new Map<string, string>();
  const sizes = new Map<string, number>();
  const { page, time, scripts } = await openUntilShown(browser, start, async (_, cdp) => {
    await cdp.send('Network.enable');
    await cdp.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: LATENCY_MS,
      downloadThroughput: -1,
      uploadThroughput: -1,
    });
    cdp.on('Network.responseReceived', ({ requestId, response }) => {
      addresses.set(requestId, response.url);
    });
    // A script that the page fetched in advance arrives under another type, and only once.
    cdp.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      const address = addresses.get(requestId) ?? '';
      sizes.set(address, (sizes.get(address) ?? 0) + encodedDataLength);
    });
  });
  await page.context().close();
  // What the page loads next has often arrived by now; it is no part of the start.
  const bytes = scripts.reduce((sum, address) => sum + (sizes.get(address) ?? 0), 0);
  return { answers: Math.floor(time / LATENCY_MS), kilobytes: bytes / 1000 };
}

/**
 * What the starts cost, in measures that every machine tells alike. Time would be none: the faster a
 * machine is, the more of an empty page's time is waiting, and the better it makes the app look.
 */
export async function measureStart(browser: Browser): Promise<void> {
  const app = await startDemoService({ webRoot: 'dist', control: true });
  const emptyPage = await startDemoService({ webRoot: 'build/empty-page' });
  const { token } = await app.control.account({ plan: {}, services: ['play'] });
  const empty = { url: emptyPage.url, text: 'Pusta strona' };
  const intro = { url: app.url, text: starts.intro.text };
  const signedIn = { url: app.url, text: starts.signedIn.text, token };

  const work: Record<'empty' | keyof typeof starts, number[]> = {
    empty: [],
    intro: [],
    signedIn: [],
  };
  for (let round = 0; round < ROUNDS; round += 1) {
    work.empty.push(await workOf(browser, empty));
    work.intro.push(await workOf(browser, intro));
    work.signedIn.push(await workOf(browser, signedIn));
  }

  const report = async (name: keyof typeof starts, start: Start) => {
    const { caption, mostWork, mostAnswers } = starts[name];
    const times = median(work[name]) / median(work.empty);
    const { answers, kilobytes } = await trafficOf(browser, start);
    console.log(`  ${caption}
    ${median(work[name]).toFixed(0)} ms of work, ${times.toFixed(2)} times that of an empty page (at most ${mostWork})
    ${answers} answers waited for one after another (at most ${mostAnswers})
    ${kilobytes.toFixed(0)} KB of compressed JavaScript until then (at most ${MOST_KB})`);
    if (times > mostWork || answers > mostAnswers || kilobytes > MOST_KB) process.exitCode = 1;
  };
  console.log(`\nStart, medians of ${ROUNDS}`);
  await report('intro', intro);
  await report('signedIn', signedIn);
  await app.close();
  await emptyPage.close();
}
