import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { mustRun, offline } from './run.mjs';

/** Builds the production web app into a folder that the demo service can serve. */
export async function buildWeb(folder = 'dist') {
  await mustRun('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    env: offline,
  });
  delaySharedCode(join(folder, 'index.html'));
  compressScripts(folder);
}

/**
 * Code that several screens share would load at start and grow with every feature. The page only
 * names it; src/platform/codeLoading loads it with the first screen that is opened.
 */
function delaySharedCode(startPage) {
  const html = readFileSync(startPage, 'utf8');
  const delayed = html.replace(
    /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/,
    '<link id="shared-code" rel="prefetch" as="script" href="$1" />',
  );
  writeFileSync(startPage, delayed);
}

function compressScripts(folder) {
  for (const file of readdirSync(folder, { recursive: true })) {
    if (!file.endsWith('.js')) continue;
    const path = join(folder, file);
    writeFileSync(`${path}.br`, brotliCompressSync(readFileSync(path)));
  }
}
