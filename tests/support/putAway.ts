import type { Page } from '@playwright/test';

/** The phone lies in a pocket for a while. Its clock must be the test's: `page.clock.install()`. */
export async function putAway(phone: Page) {
  const setVisibility = (state: string) =>
    phone.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await setVisibility('hidden');
  await phone.clock.fastForward(90_000);
  await setVisibility('visible');
}
