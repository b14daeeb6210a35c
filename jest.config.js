/** Unit tests run the phones' half of the platform layer; the journeys run the browser's. */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/tests/', '<rootDir>/dist/'],
  setupFiles: ['<rootDir>/src/testing/setupPhone.ts'],
};
