import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';

/** What every iPhone's app holds beside the libraries that come ready-made. */
const ALWAYS_THERE = ['React', 'ReactNativeDependencies', 'hermesvm', 'ExpoModulesJSI'];

const list = (folder) =>
  existsSync(folder) ? readdirSync(folder).map((name) => `${folder}/${name}`) : [];
const nameOf = (path) => path.split('/').at(-1).split('.')[0];

/**
 * A ready-made library that needs a framework which only a developer's machine has, say one for tests, would
 * end the app at its launch.
 */
export function checkFrameworks(packages = 'node_modules') {
  const readyMade = list(packages).flatMap((path) =>
    list(`${path}/prebuilds/output/release/xcframeworks`),
  );
  const theirOwn = list(packages).flatMap((path) => list(`${path}/prebuilds/spm-deps`));
  const there = new Set([...ALWAYS_THERE, ...[...readyMade, ...theirOwn].map(nameOf)]);
  for (const path of readyMade) {
    const code = gunzipSync(readFileSync(path)).toString('latin1');
    const needed = code.match(/(?<=@rpath\/)\w+(?=\.framework)/g) ?? [];
    const missing = needed.find((name) => !there.has(name));
    if (missing) throw new Error(`${path} needs ${missing}, which no app has`);
  }
  if (readyMade.length === 0) throw new Error(`No ready-made frameworks found in ${packages}`);
}
