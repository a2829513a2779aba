import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';

/** What the layout of Home depends on. */
export const useHome = () => ({
  isPrivacyPolicyFooterVisible: useLocalFeatureFlag().privacyPolicyFooter,
  isWhatsAPPEnabled: useFeatureIsOn(growthBookFeatureFlags.EnableWhatsAppContact),
});
