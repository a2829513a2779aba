import { useEnv } from '@/config/build';
import { JiraStatus } from '@/config/constants/account';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { hasNewTerms } from '@/content/legalDocuments';
import type { Store } from '@/features/session/types';
import type { RootState } from '@/state/types';

/** Why nobody can work for a user's stores yet. */
export interface HeldBack {
  /** The check of the only store was broken off. */
  isCancelled: boolean;
  /** Where the user can see how far the check is, '' for the general page. */
  issueLink: string;
}

export type NextScreen =
  | ({ kind: 'unverified' } & HeldBack)
  | { kind: 'onBoarding'; hasSeveralStores: boolean }
  | { kind: 'terms' | 'storeChoice' | 'home' };

/** A store that is not checked has no status. */
const isHeldBack = ({ enrolledJiraStatus: status }: Store) => Boolean(status) && status !== JiraStatus.Done;

/** Where who has just signed in by hand goes on. */
export function nextScreen(state: RootState): NextScreen {
  const { allStores } = state.store;
  const hasSeveralStores = allStores.length > 1;

  if (addFeatureForCountry(keysForFeatureAddition.showJiraValidationWarning, useEnv().API_SITE_ID)) {
    if (allStores.every(isHeldBack)) {
      const only = hasSeveralStores ? undefined : allStores[0];
      return {
        kind: 'unverified',
        isCancelled: only?.enrolledJiraStatus === JiraStatus.Cancel,
        issueLink: only?.issueLink ?? '',
      };
    }
    if (state.user.userDetail?.customers.showOnBoardingScreen) return { kind: 'onBoarding', hasSeveralStores };
  }
  if (hasNewTerms(state, 'login')) return { kind: 'terms' };
  return { kind: hasSeveralStores ? 'storeChoice' : 'home' };
}
