/**
 * Both phones' bundles: that they build, and that the app starts in them and every screen opens. With names of
 * screens it takes their pictures instead.
 */
import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { findChromium } from './lib/findChromium.mjs';
import { installPackages } from './lib/installPackages.mjs';
import { mustRun, offline, run } from './lib/run.mjs';

const LONGEST_VISIT_MS = 4 * 60_000;

const { values: options, positionals: screens } = parseArgs({
  allowPositionals: true,
  options: {
    folder: { type: 'string', default: 'build/phones' },
    /** Takes the bundles that are there. */
    built: { type: 'boolean' },
    // What phone the pictures are of.
    size: { type: 'string', default: '390x844' },
    letters: { type: 'string', default: '1' },
    dark: { type: 'boolean' },
  },
});
const { folder } = options;

await installPackages();
if (screens.length > 0) process.env.CHROMIUM = await findChromium();
if (!options.built) {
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
}

const { fileMetadata } = JSON.parse(readFileSync(join(folder, 'metadata.json'), 'utf8'));
const bundleOf = (phone) => resolve(folder, fileMetadata[phone].bundle);

const started = Date.now();
const steps = screens.length > 0 ? [photographScreens] : [visitScreens, compile];
const results = await Promise.all(
  steps.flatMap((step) => ['android', 'ios'].map((phone) => step(phone))),
);
console.log(`Both phones: ${Math.round((Date.now() - started) / 1000)} s`);
process.exit(results.some((code) => code !== 0) ? 1 : 0);

function visitScreens(phone) {
  return play('visitScreens.ts', phone);
}

function photographScreens(phone) {
  const [width, height] = options.size.split('x').map(Number);
  const mode = options.dark ? 'dark' : 'light';
  const look = JSON.stringify({ width, height, letters: Number(options.letters), mode });
  return play('photographScreens.ts', phone, [join(folder, 'pictures'), look, ...screens]);
}

/** Runs a program of `tests/phones/` with the phone's name and bundle, and with what it needs besides. */
async function play(program, phone, what = []) {
  const bundle = bundleOf(phone);
  const begun = Date.now();
  // Without `npx`, which would leave behind what it runs when it is ended.
  const start = ['--import', 'tsx', `tests/phones/${program}`, phone, bundle];
  const code = await run('node', start.concat(what), {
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
