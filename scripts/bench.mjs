// Speed as a customer with a slow phone meets it; builds what it measures first.
import { buildWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/findChromium.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { mustRun } from './lib/run.mjs';

await installPackages();
const CHROMIUM = await findChromium();

await buildWeb('dist');
await buildWeb('build/empty-page', { cwd: 'scripts/bench/emptyPage' });
await mustRun('npx', ['tsx', 'scripts/bench/measure.ts'], { env: { CHROMIUM } });
