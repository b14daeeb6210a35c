import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { mustRun, offline } from './run.mjs';
import { splitSharedCode } from './splitSharedCode.mjs';

/** Builds the production web app into a folder that the demo service can serve. */
export async function buildWeb(folder = 'dist') {
  await mustRun('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
    // Else a module that is imported by its default export runs at once, not when it is first used.
    env: { ...offline, EXPO_UNSTABLE_LIVE_BINDINGS: '0' },
  });
  splitSharedCode(folder);
  compileStartAtOnce(folder);
  compressScripts(folder);
}

/**
 * Most functions of the scripts that the page names, to run or to fetch ahead, run before its first
 * screen shows. A browser that knows the hint compiles them while they load, beside the main thread,
 * instead of each when it's called.
 */
function compileStartAtOnce(folder) {
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  for (const [, script] of html.matchAll(
    /<(?:script src|link rel="prefetch" as="script" href)="([^"]+)"/g,
  )) {
    const file = join(folder, script);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  }
}

function compressScripts(folder) {
  for (const file of readdirSync(folder, { recursive: true })) {
    if (!file.endsWith('.js')) continue;
    const path = join(folder, file);
    writeFileSync(`${path}.br`, brotliCompressSync(readFileSync(path)));
  }
}
