// Both phones' bundles: that they build, and that the app starts in them and every screen opens.
import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { installPackages } from './lib/installPackages.mjs';
import { mustRun, offline, run } from './lib/run.mjs';

const LONGEST_VISIT_MS = 4 * 60_000;

const [folder = 'build/phones'] = process.argv.slice(2);

await installPackages();
await mustRun(
  'npx',
  ['expo', 'export', '-p', 'android', '-p', 'ios', '--output-dir', folder].concat(
    '--no-bytecode', // which Node can't run
    '--no-minify',
    '--source-maps',
  ),
  // Any address does: the phones below send everything to a demo service of their own.
  { env: { ...offline, EXPO_PUBLIC_SERVICE_ORIGIN: 'https://service.example' } },
);

const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
const bundleOf = (phone) => resolve(folder, fileMetadata[phone].bundle);

const started = Date.now();
const results = await Promise.all([
  visitScreens('android'),
  visitScreens('ios'),
  compile('android'),
  compile('ios'),
]);
console.log(`Both phones: ${Math.round((Date.now() - started) / 1000)} s`);
process.exit(results.some((code) => code !== 0) ? 1 : 0);

async function visitScreens(phone) {
  const bundle = bundleOf(phone);
  const begun = Date.now();
  // Without `npx`, which would leave behind what it runs when it is ended.
  const program = ['--import', 'tsx', 'tests/phones/visitScreens.ts', phone, bundle];
  const code = await run('node', program, {
    env: { TZ: 'Europe/Warsaw' },
    timeout: LONGEST_VISIT_MS,
    killSignal: 'SIGKILL',
  });
  if (Date.now() - begun >= LONGEST_VISIT_MS) {
    console.error(`✗ ${phone}, ${readFileSync(`${bundle}.step`, 'utf8')}: the app stands still`);
  }
  return code;
}

/** The phones' engine takes less than Node does. */
function compile(phone) {
  const system = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' }[process.platform];
  const compiler = `node_modules/hermes-compiler/hermesc/${system}/hermesc`;
  return run(compiler, ['-w', '-emit-binary', '-out', `${bundleOf(phone)}.hbc`, bundleOf(phone)]);
}
