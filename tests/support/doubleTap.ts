import type { Locator, Page } from '@playwright/test';

const BETWEEN_MS = 150;

/**
 * Two taps of a hasty finger, wherever the second one lands. Nothing waits for the page between them,
 * so they stay as fast on a busy machine.
 */
export async function doubleTap(page: Page, target: Locator): Promise<void> {
  await target.click({ trial: true }); // by now nothing covers it, the app's own shield least of all
  const { x, y, width, height } = (await target.boundingBox())!;
  const phone = await page.context().newCDPSession(page);
  const tap = (aside: number) => [
    phone.send('Input.dispatchTouchEvent', {
      type: 'touchStart',
      touchPoints: [{ x: x + width / 2 + aside, y: y + height / 2 + aside }],
    }),
    phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  ];
  const first = tap(0);
  await new Promise((resolve) => setTimeout(resolve, BETWEEN_MS));
  await Promise.all([...first, ...tap(5)]);
  await phone.detach();
}
