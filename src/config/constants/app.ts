/** How many rewards the catalogue shows at a time. */
export const batchSize = 6;

/** Digits of a one-time code. */
export const codeVerificationLength = 6;

/** Text between two asterisks, to be replaced by bold text. */
export const boldRegex = /\*([^*]+)\*/g;

/** An app that was in the background for more whole minutes than this renews the sign-in. */
export const AppBackgroundStaleTime = 30;

/** Longer store lists show a link to all stores. */
export const DefaultNoOfStores = 3;

// Keys of the device's storage.
export const shownOnboardingModal = 'shownOnboardingModal';
/** True while a user with several stores still has to choose one. */
export const storeSelector = 'storeSelector';

export const AppStates = { Active: 'active', Background: 'background' } as const;

export const AppStateEvents = { Change: 'change', MemoryWarning: 'memoryWarning' } as const;

/** By what an account request looks its user up. */
export const UserIdType = { Phone: 'Phone', Email: 'Email' } as const;

/** A survey is complete when its page leads to an address that contains this one. */
export const SurveyCompletedURL = 'https://www.dalvero.com/survey-completed';
