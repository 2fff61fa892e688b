const { transformIgnorePatterns } = require('jest-expo/android/jest-preset');
// Before Jest starts its stopwatch: a single test file runs in this process.
require('./testing/clock');

const common = (platform) => ({
  preset: `jest-expo/${platform}`,
  // The first of these takes the place of the preset's own.
  transform: Object.fromEntries(
    ['\\.[jt]sx?$', '\\.mjs$'].map((files) => [files, ['<rootDir>/testing/transformer.js', { platform }]]),
  ),
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  setupFiles: ['<rootDir>/testing/nativeLibraries.js', '<rootDir>/jest.setup.js'],
  // More packages that ship modern modules only.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', '(.pnpm|@noble|react-redux|d3-.*|internmap|'),
  ),
});

/** The whole app in the form of one kind of phone, taken through the tour. */
const tourOn = (platform) => ({
  ...common(platform),
  displayName: `tour on ${platform}`,
  testEnvironment: '<rootDir>/testing/phones/environment.js',
  runtime: '<rootDir>/testing/phones/runtime.js',
  testMatch: ['<rootDir>/testing/phones/*.tour.ts'],
});

module.exports = {
  projects: [
    {
      ...common('android'),
      displayName: 'tests',
      testEnvironment: '<rootDir>/testing/environment.js',
      setupFilesAfterEnv: ['<rootDir>/jest.patience.js'],
    },
    tourOn('android'),
    tourOn('ios'),
  ],
  testSequencer: '<rootDir>/testing/sequencer.js',
  // The first run has all code to translate, beside the type check and the linter.
  testTimeout: 60_000,
  // The tour loads the app anew for each scene, and a worker does not give all of that back.
  workerIdleMemoryLimit: '1GB',
};
