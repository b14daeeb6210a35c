import { test as base, expect, type Page } from '@playwright/test';
import type { ReadyAccount } from '../../server/control/ControlClient';
import type { AccountDescription } from '../../server/core/AccountDescription';
import { startDemoService, type RunningDemoService } from '../../server/listen';
import { webRoot } from './requireBuild';

type Journey = {
  /** The built app, opened on its first screen. */
  page: Page;
  /** Sets up an account and opens the app signed in to it, as after a restart. */
  signedIn: (description?: AccountDescription) => Promise<ReadyAccount>;
};

/** Each worker has a demo service of its own, which also serves the built app. */
export const test = base.extend<Journey, { service: RunningDemoService }>({
  service: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const service = await startDemoService({
        control: true,
        webRoot,
      });
      await provide(service);
      await service.close();
    },
    { scope: 'worker' },
  ],

  page: async ({ page, service }, provide, testInfo) => {
    const crashes: Error[] = [];
    page.on('pageerror', (error) => crashes.push(error));
    const unanswered: string[] = [];
    page.on('requestfailed', (request) =>
      unanswered.push(`${request.method()} ${request.url()} ${request.failure()?.errorText}`),
    );
    await service.control.startAnew();
    // Or the question for the display mode would lie over every first screen.
    await page.addInitScript(() => {
      if (origin === 'null') return; // a page inside the app, which has no storage
      const isDark = matchMedia('(prefers-color-scheme: dark)').matches;
      localStorage['@themeMode'] ??= isDark ? 'dark' : 'light';
    });
    await page.goto(service.url);
    await provide(page);
    if (testInfo.status !== testInfo.expectedStatus) {
      await testInfo.attach('requests without an answer', { body: unanswered.join('\n') });
    }
    expect(crashes, 'the app threw').toEqual([]);
  },

  signedIn: async ({ page, service }, provide) => {
    await provide(async (description) => {
      const account = await service.control.account(description);
      await page.evaluate((token) => sessionStorage.setItem('authToken', token), account.token);
      await page.reload();
      return account;
    });
  },
});

export { expect };
