/*
 * Chooses the landing by precedence: the market's points page, then the number of stores, then the
 * onboarding flag.
 */
import { addFeatureForCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';

type Landing = 'welcomePoints' | 'storeChoice' | 'home' | 'onBoarding';

/** The first screen of a new user. */
export function landingOf(siteId: SiteId, storeCount: number): Landing {
  if (addFeatureForCountry(keysForFeatureAddition.showWelcomePointsPage, siteId)) return 'welcomePoints';
  // Someone with three stores gets here only where the points page is off.
  if (storeCount > 1) return 'storeChoice';
  return useFeatureFlags(siteId).removeOnboardingAfterRegistration ? 'home' : 'onBoarding';
}
