// Types, lint, unit tests, and the journeys through the built app in a real browser.
import { buildWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/findChromium.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { run } from './lib/run.mjs';

await installPackages();
const CHROMIUM = await findChromium();

const failed = [];
/**
 * A failed check is only noted, so the later ones still run and the end can name all that failed.
 */
async function check(name, command, args, env) {
  console.log(`\n— ${name}`);
  if ((await run(command, args, { env })) !== 0) failed.push(name);
}

await check('types', 'npx', ['tsc', '--noEmit']);
await check('lint', 'npm', ['run', '--silent', 'lint']);
await check('unit tests', 'npx', ['jest']);
// The journeys run against this build, so it must come before them. It isn't wrapped in a check
// and adds nothing to the failed names.
await buildWeb();
await check('journeys', 'npx', ['playwright', 'test'], { CHROMIUM });

if (failed.length > 0) {
  console.error(`\nFailed: ${failed.join(', ')}`);
  process.exit(1);
}
