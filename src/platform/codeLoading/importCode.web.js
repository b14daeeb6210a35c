require('expo/src/async-require/setup'); // hot reloading, while developing
require('expo/src/async-require'); // what fetches a screen's code
const importNow = require('expo/internal/async-require-module');

/**
 * What `import()` becomes in the browser. The build puts code that several screens share into one
 * file; scripts/lib/buildWeb.mjs names it in the page instead of loading it at start, and here it
 * comes with the first screen that is opened. A failed load is tried again with the next one.
 */
async function importLater(moduleId, paths, moduleName) {
  const sharedCode = document.getElementById('shared-code')?.getAttribute('href');
  if (sharedCode) await globalThis.__loadBundleAsync(sharedCode);
  return importNow(moduleId, paths, moduleName);
}

module.exports = Object.assign(importLater, importNow);
