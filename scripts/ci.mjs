import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium } from './lib/findChromium.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { run } from './lib/run.mjs';

await installPackages();
process.env.CHROMIUM = await findChromium();
const scratch = mkdtempSync(join(tmpdir(), 'tervanta-ci-'));

// In turn: each keeps all cores busy by itself. The web bundle is built by the journeys.
const steps = {
  'Android and iOS bundles, started': [
    'node',
    ['scripts/phones.mjs', '--folder', join(scratch, 'phones')],
  ],
  'native projects': ['node', ['scripts/native.mjs']],
  'the page that npm start serves': ['npx', ['playwright', 'test', '-c', 'tests/served']],
  // Last, so that whoever reads only the end of the output finds the names of the failed tests.
  tests: ['node', ['scripts/test.mjs']],
};

let passed = 0;
let failed = 0;
for (const [name, command] of Object.entries(steps)) {
  console.log(`\n=== ${name}`);
  const started = Date.now();
  const ok = (await run(...command)) === 0;
  if (ok) passed += 1;
  else failed += 1;
  console.log(
    `=== ${name}: ${ok ? 'passed' : 'FAILED'} in ${Math.round((Date.now() - started) / 1000)} s`,
  );
}

rmSync(scratch, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
