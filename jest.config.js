module.exports = {
  preset: 'jest-expo/android',
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  setupFiles: ['<rootDir>/jest.setup.js'],
};
