module.exports = {
  rootDir: __dirname,
  testEnvironment: '<rootDir>/environment.js',
  setupFiles: ['<rootDir>/../testing/clock.js'],
  testMatch: ['**/*.test.ts'],
  transform: { '\\.[jt]sx?$': '<rootDir>/../testing/transformer.js' },
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/../$1' },
  testTimeout: 120_000,
  // A journey waits for its browser as much as it works.
  maxWorkers: process.env.WORKERS ?? '75%',
};
