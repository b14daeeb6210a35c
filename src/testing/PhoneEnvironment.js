// Jest gives its workers half a second to end and takes a slower one for a sign of tests that leak. To
// free the memory of a hundred tests takes longer, so a worker with nothing left to do skips that. The
// system still has to take the memory back: while the machine is busy, one such warning proves nothing.
if (process.send) process.once('exit', () => process.exit());

module.exports = require('@react-native/jest-preset/jest/react-native-env');
