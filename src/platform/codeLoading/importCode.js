/** On phones all code lies in the one bundle. */
module.exports = require('expo/internal/async-require-module');
