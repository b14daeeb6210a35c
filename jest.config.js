/**
 * The app's unit tests run the phones' half of the platform layer (the journeys run the browser's);
 * the demo service's run in plain Node.
 */
process.env.TZ ??= 'Europe/Warsaw'; // where the customers live; `TZ=… npx jest` is somewhere else

// Beside all the other tests the machine is busy. Whoever runs a few by hand soon hears what isn't found.
const isWholeRun = process.argv.slice(2).every((word) => word.startsWith('-'));
process.env.LONGEST_WAIT_MS ??= isWholeRun ? '10000' : '2000';

module.exports = {
  // The first test of a file may have to translate half the app first, on a busy machine slowly.
  testTimeout: 300_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      testEnvironment: '<rootDir>/src/testing/PhoneEnvironment.js',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      setupFilesAfterEnv: ['<rootDir>/src/testing/setupPhone.ts'],
    },
    {
      displayName: 'service',
      testEnvironment: 'node',
      roots: ['<rootDir>/server'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' }, // in the app's lists that the service reads
      transform: { '\\.[jt]sx?$': 'babel-jest' },
    },
  ],
};
