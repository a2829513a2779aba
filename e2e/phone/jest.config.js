const [app] = require('../../jest.config').projects;

// Expo's own fetch is native, and would answer every call with nothing. Never in a build: the sign-in needs it.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/** What can be known of the phone's side without a phone. */
module.exports = {
  rootDir: '../..',
  // Screens are translated while the first walk waits for them.
  testTimeout: 600_000,
  // Each worker translates the whole app for itself, so more of them only take longer.
  maxWorkers: 2,
  // An app is never shut down: its timers outlive the walk.
  forceExit: true,
  projects: [
    {
      ...app,
      displayName: 'walks',
      rootDir: `${__dirname}/../..`,
      // `src` for its `__mocks__`.
      roots: ['<rootDir>/src', '<rootDir>/e2e/phone'],
      testMatch: ['**/*.walk.ts'],
      moduleNameMapper: { '^react-freeze$': '<rootDir>/src/platform/screens/Freeze.tsx', ...app.moduleNameMapper },
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/e2e/phone/nativeModules.ts'],
      setupFilesAfterEnv: ['<rootDir>/e2e/phone/hooks.ts'],
    },
    {
      displayName: 'project',
      rootDir: `${__dirname}/../..`,
      testEnvironment: 'node',
      roots: ['<rootDir>/e2e/phone'],
      testMatch: ['**/nativeProject.test.ts'],
      moduleNameMapper: app.moduleNameMapper,
    },
  ],
};
