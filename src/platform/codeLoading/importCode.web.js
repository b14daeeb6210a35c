require('expo/src/async-require/setup'); // hot reloading, while developing
// What fetches a screen's code. Without "/index" it comes from other files, which don't know that setup.
require('expo/src/async-require/index');
const importNow = require('expo/internal/async-require-module');

/** Where the code lies that several scripts share, in the page by scripts/lib/splitSharedCode.mjs. */
const named = document.getElementById('shared-code')?.textContent;
const sharedCode = named ? JSON.parse(named) : null; // while developing there is none

/**
 * What `import()` becomes in the browser: the module's script comes together with the shared code
 * that it needs. A failed load is tried again with the next import.
 */
async function importLater(moduleId, paths, moduleName) {
  if (sharedCode) {
    const scripts = [sharedCode.start, paths?.[moduleId]];
    if (!sharedCode.withoutRest.includes(moduleId)) scripts.push(sharedCode.rest);
    await Promise.all(
      scripts.filter(Boolean).map((script) => globalThis.__loadBundleAsync(script)),
    );
  }
  return importNow(moduleId, paths, moduleName);
}

/** By then the start is over. The next screen's code is then there, and the start never waits for it. */
const START_OVER_MS = 3000;

function fetchRestInAdvance() {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'prefetch', as: 'script', href: sharedCode.rest });
  document.head.append(link);
}
if (sharedCode) setTimeout(fetchRestInAdvance, START_OVER_MS);

module.exports = Object.assign(importLater, importNow);
