import { defineConfig } from '@playwright/test';
import { chromiumPath } from './scripts/lib/chromiumPath.mjs';

// The demo service and the browser live where the customers do, or both where `TZ` says: with a zone each
// their days would differ near midnight.
process.env.TZ ??= 'Europe/Warsaw';

export const journeySettings = {
  // A busy build machine may lose a race that no person would; what needed a second try is named.
  retries: process.env.CI ? 2 : 0,
  // Far more than a journey takes: only one that stands still ends here, on a busy machine too.
  timeout: 180_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'pl-PL',
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: chromiumPath(),
      args: ['--disable-quic', '--disable-component-update', '--disable-sync'],
    },
  },
};

export default defineConfig({
  ...journeySettings,
  testDir: 'tests',
  testIgnore: 'served/**', // it has a configuration of its own
  globalSetup: './tests/support/requireBuild.ts',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
});
