// Speed as a customer with a slow phone meets it; builds what it measures first.
import { buildWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/findChromium.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { mustRun, offline } from './lib/run.mjs';

await installPackages();
const CHROMIUM = await findChromium();

await buildWeb('dist');
// The yardstick is what the toolchain makes by itself: it must not move when our build gets better.
await mustRun('npx', ['expo', 'export', '-p', 'web', '--output-dir', '../../../build/empty-page'], {
  cwd: 'scripts/bench/emptyPage',
  env: offline,
});
await mustRun('npx', ['tsx', 'scripts/bench/measure.ts', ...process.argv.slice(2)], {
  env: { CHROMIUM },
});
