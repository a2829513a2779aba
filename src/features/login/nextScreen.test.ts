/*
 * Checks where a user goes after signing in, one row for each mix of market, store checks, terms
 * and onboarding. Each row becomes the state of a test store, from which nextScreen has to derive
 * the expected screen.
 */
import type { Market } from '@/config/markets';
import type { Store } from '@/features/session/types';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { type NextScreen, nextScreen } from './nextScreen';

interface Case {
  market: Market;
  /** Of the check of each store. */
  statuses: Store['enrolledJiraStatus'][];
  showOnBoardingScreen?: boolean;
  /** The version of the terms; there is a second one. */
  accepted?: number;
  next: NextScreen;
}

/**
 * What several held-back stores give: no single link to show. Rows with one store lay their own
 * values over it.
 */
const unverified = { kind: 'unverified', isCancelled: false, issueLink: '' } as const;

// Poland ignores the store checks and the onboarding flag. In Russia a single store that is 'Done'
// or has no status is enough to go on, and the last row shows onboarding coming before new terms.
test.each<Case>([
  { market: 'Poland', statuses: ['Missing'], showOnBoardingScreen: true, next: { kind: 'home' } },
  { market: 'Poland', statuses: [null, null], next: { kind: 'storeChoice' } },
  { market: 'Poland', statuses: [null, null], accepted: 1, next: { kind: 'terms' } },
  { market: 'Russia', statuses: ['Missing'], next: { ...unverified, issueLink: 'https://issues.test/0' } },
  {
    market: 'Russia',
    statuses: ['Cancel'],
    next: { ...unverified, isCancelled: true, issueLink: 'https://issues.test/0' },
  },
  { market: 'Russia', statuses: ['Cancel', 'In Progress'], accepted: 1, next: unverified },
  { market: 'Russia', statuses: [null], next: { kind: 'home' } },
  { market: 'Russia', statuses: ['Missing', 'Done'], next: { kind: 'storeChoice' } },
  {
    market: 'Russia',
    statuses: ['Done'],
    accepted: 1,
    showOnBoardingScreen: true,
    next: { kind: 'onBoarding', hasSeveralStores: false },
  },
])('$market, stores with $statuses: $next.kind', ({ market, statuses, showOnBoardingScreen, accepted = 2, next }) => {
  setMarket(market);
  // The place in the list ends the link, so a lone store has to yield the link ending in 0.
  const allStores = statuses.map((enrolledJiraStatus, place) => ({
    storeId: String(place),
    enrolledJiraStatus,
    issueLink: `https://issues.test/${place}`,
  }));
  // The current version is 2, so the default counts as accepted, while accepted: 1 leaves the
  // newer terms open.
  const termsAccepted = [{ contentId: 'terms-and-conditions', version_number: accepted }];
  const store = createTestStore({
    store: { allStores },
    user: { userDetail: { customers: { id: '7', showOnBoardingScreen, termsAccepted } } },
    global: { contentData: [{ id: 'terms-and-conditions', version_number: 2 }] },
  });
  expect(nextScreen(store.getState())).toEqual(next);
});
