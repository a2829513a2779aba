/** Journeys through the running app: real browser, real bundle, a sandbox for each test. */
module.exports = {
  rootDir: '..',
  displayName: 'journeys',
  testEnvironment: '<rootDir>/e2e/environment.ts',
  roots: ['<rootDir>/e2e'],
  setupFilesAfterEnv: ['<rootDir>/e2e/hooks.ts'],
  testMatch: ['**/*.journey.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' },
  testTimeout: 300_000,
  maxWorkers: '75%',
};
