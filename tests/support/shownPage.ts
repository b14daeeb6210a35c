import type { FrameLocator, Page } from '@playwright/test';
import { expect } from './appTest';

/**
 * A page that the app shows in a frame, once it takes presses: the browser hands them over a moment
 * after the page is drawn.
 */
export async function shownPage(page: Page): Promise<FrameLocator> {
  const frame = page.frameLocator('iframe');
  const body = frame.locator('body');
  await expect(async () => {
    const isHeard = body.evaluate(
      () =>
        new Promise<boolean>((resolve) => {
          addEventListener('mousemove', () => resolve(true), { once: true });
          setTimeout(() => resolve(false), 500);
        }),
    );
    const { x, y } = (await page.locator('iframe').boundingBox())!;
    await page.mouse.move(x + 5, y + 5);
    await page.mouse.move(x + 6, y + 6);
    expect(await isHeard).toBe(true);
  }).toPass();
  return frame;
}
