import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useHasHelpButton } from '@/features/support/hooks/useHelpBottomSheet';

/** What the layout of Home depends on. */
export const useHome = () => ({
  isPrivacyPolicyFooterVisible: useLocalFeatureFlag().privacyPolicyFooter,
  isWhatsAPPEnabled: useFeatureIsOn(growthBookFeatureFlags.EnableWhatsAppContact),
  hasHelpButton: useHasHelpButton(),
});
