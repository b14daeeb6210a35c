/** What `import()` becomes: see metro.config.js, which can't name a file for each platform itself. */
module.exports = require('./importCode');
