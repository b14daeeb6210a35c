// Jest gives its workers half a second to end and takes a slower one for a sign of tests that leak. To
// free the memory of a hundred tests takes longer, so a worker with nothing left to do skips that.
if (process.send) process.once('exit', () => process.exit());

module.exports = require('@react-native/jest-preset/jest/react-native-env');
