module.exports = {
  rootDir: __dirname,
  testEnvironment: 'node',
  testMatch: ['**/*.test.ts'],
  transform: { '\\.[jt]sx?$': ['babel-jest', { configFile: require.resolve('../babel.config.js') }] },
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/../$1' },
  testTimeout: 60_000,
  maxWorkers: 2,
};
