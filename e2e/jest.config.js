const journeys = {
  rootDir: `${__dirname}/..`,
  testEnvironment: '<rootDir>/e2e/environment.ts',
  roots: ['<rootDir>/e2e'],
  setupFilesAfterEnv: ['<rootDir>/e2e/hooks.ts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' },
};

/** Windows follow each other in these, or users. */
const onBothPhones = [
  'account',
  'activities',
  'basket',
  'checkout',
  'leaving',
  'login',
  'myStores',
  'orderAgain',
  'points',
  'profile',
  'recovery',
  'registration',
  'rewardOrders',
  'session',
  'support',
];

/**
 * Journeys through the running app: real browser, real bundle, a sandbox for each test. The browser acts as an Android,
 * and as an iPhone too where that matters; with PHONE=iPhone it does so in any journey.
 */
module.exports = {
  rootDir: '..',
  testTimeout: 300_000,
  maxWorkers: '75%',
  projects: [
    { ...journeys, displayName: 'journeys', testMatch: ['**/*.journey.ts'] },
    ...(process.env.PHONE
      ? []
      : [
          {
            ...journeys,
            displayName: 'iPhone',
            testMatch: onBothPhones.map(name => `**/${name}.journey.ts`),
            testEnvironmentOptions: { phone: 'iPhone' },
          },
        ]),
  ],
};
