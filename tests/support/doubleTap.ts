import type { Locator, Page } from '@playwright/test';

/**
 * Two taps of a hasty finger, wherever the second one lands. Nothing waits for the page between them,
 * so they stay as fast on a busy machine. A page that is busy itself gets the second one late: once
 * `isFree` has settled.
 */
export async function doubleTap(
  page: Page,
  target: Locator,
  isFree?: () => Promise<unknown>,
  betweenMs = 150,
): Promise<void> {
  await target.click({ trial: true }); // by now nothing covers it, the app's own shield least of all
  const { x, y, width, height } = (await target.boundingBox())!;
  const phone = await page.context().newCDPSession(page);
  const begun = Date.now();
  const tap = (aside: number, after: number) => {
    const timestamp = (begun + after) / 1000; // when the finger came down, not when the page hears of it
    return [
      phone.send('Input.dispatchTouchEvent', {
        type: 'touchStart',
        touchPoints: [{ x: x + width / 2 + aside, y: y + height / 2 + aside }],
        timestamp,
      }),
      phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp }),
    ];
  };
  const first = tap(0, 0);
  await new Promise((resolve) => setTimeout(resolve, betweenMs));
  await isFree?.();
  await Promise.all([...first, ...tap(5, betweenMs)]);
  await phone.detach();
}
