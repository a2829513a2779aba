const fromPackages = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  '@native-html',
  '@noble',
  '@shopify',
  'expo(nent)?',
  '@expo(nent)?',
  'character-entities',
  'stringify-entities',
  'react-redux',
].join('|');

/** Tests of the app's own code. Each project has its own folder and environment. */
module.exports = {
  // The first test of a file also loads and translates what it draws: on a fresh clone that takes long.
  testTimeout: 180_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src'],
      resolver: 'react-native-worklets/jest/resolver',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' },
      setupFiles: ['<rootDir>/src/testing/setup.ts'],
      transformIgnorePatterns: [`/node_modules/(?!((${fromPackages})[^/]*/))`],
    },
    {
      displayName: 'tools',
      testEnvironment: 'node',
      roots: ['<rootDir>/sandbox', '<rootDir>/scripts'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' },
    },
  ],
};
