import type { Browser, CDPSession, Page } from '@playwright/test';

/** How long the phone that all limits stand for, a cheap one, takes for the page's sample of work. */
const PHONE_MS = 150;

/** Builds, sorts and lays out a list as any page does, and tells how many milliseconds that took. */
const sampleOfWork = `(() => {
  const begun = performance.now();
  const list = document.createElement('div');
  const words = [];
  for (let row = 0; row < 1500; row += 1) {
    const box = document.createElement('div');
    box.setAttribute('style', 'display: flex; padding: 4px; position: relative');
    for (let part = 0; part < 3; part += 1) {
      const text = document.createElement('span');
      text.textContent = 'Wiersz ' + row + '.' + part;
      words.push(text.textContent);
      box.append(text);
    }
    list.append(box);
  }
  words.sort((one, other) => one.localeCompare(other, 'en'));
  document.body.append(list);
  list.offsetHeight; // lays it out
  list.remove();
  return performance.now() - begun;
})()`;

const SAMPLES = 25;

/**
 * A fresh page on a processor as slow as a cheap phone's, whatever machine this is: it is slowed by as
 * much as it is faster.
 */
export async function slowPage(browser: Browser): Promise<{ page: Page; cdp: CDPSession }> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'pl-PL',
  });
  const page = await context.newPage();
  const samples: number[] = [];
  while (samples.length < SAMPLES) samples.push(await page.evaluate<number>(sampleOfWork));
  const cdp = await context.newCDPSession(page);
  const rate = Math.max(1, PHONE_MS / Math.min(...samples));
  await cdp.send('Emulation.setCPUThrottlingRate', { rate });
  return { page, cdp };
}
