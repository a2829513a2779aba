import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';

/** The market's steps are numbered and stand on light blue. */
export const hasNewLayout = () =>
  addFeatureForCountry(keysForFeatureAddition.showNewRegistrationLayout, useEnv().API_SITE_ID);
