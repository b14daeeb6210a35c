import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installPackages } from './lib/installPackages.mjs';
import { offline, run } from './lib/run.mjs';

await installPackages();
const scratch = mkdtempSync(join(tmpdir(), 'tervanta-ci-'));

const expo = (...args) => run('npx', ['expo', ...args], { env: { ...offline, CI: '1' } });

// In turn: each keeps all cores busy by itself. The web bundle is built by the journeys.
const steps = {
  tests: () => run('node', ['scripts/test.mjs']),
  'Android and iOS bundles': () =>
    expo(
      'export',
      '--platform',
      'android',
      '--platform',
      'ios',
      '--output-dir',
      join(scratch, 'phones'),
    ),
  'native projects': () => expo('prebuild', '--clean', '--no-install'),
};

let passed = 0;
let failed = 0;
for (const [name, step] of Object.entries(steps)) {
  console.log(`\n=== ${name}`);
  const started = Date.now();
  const ok = (await step()) === 0;
  if (ok) passed += 1;
  else failed += 1;
  console.log(
    `=== ${name}: ${ok ? 'passed' : 'FAILED'} in ${Math.round((Date.now() - started) / 1000)} s`,
  );
}

rmSync(scratch, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
