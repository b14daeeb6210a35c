import { defineConfig } from '@playwright/test';
import { journeySettings } from '../../playwright.config.mjs';

const APP_PORT = '8190';
const address = `http://localhost:${APP_PORT}`;

/** Opens the page that `npm start` serves: `npx playwright test -c tests/served` */
export default defineConfig({
  ...journeySettings,
  testDir: '.',
  // Each screen is translated when it is first opened, on a busy machine slowly.
  timeout: 600_000,
  expect: { timeout: 120_000 },
  use: { ...journeySettings.use, baseURL: address },
  webServer: {
    command: 'node scripts/start.mjs',
    cwd: '../..',
    url: address,
    env: { APP_PORT, PORT: '4190' },
    timeout: 300_000, // the first page of a fresh clone is built meanwhile
    gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
  },
});
