/** The screens that the tutorial walks over. */
export const tutorialScreens = {
  Account: 'account',
  Home: 'home',
  Order: 'order',
  Activities: 'activities',
  Rewards: 'rewards',
} as const;
