import { useFeatureIsOn } from '@growthbook/growthbook-react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useRenewalAhead } from '@/features/session/hooks/useRenewalAhead';
import { useHasHelpButton } from '@/features/support/hooks/useHelpBottomSheet';

/** What the layout of Home depends on. */
export function useHome() {
  // Not among the items, which are drawn later: whoever has left Home for another tab by then works there without it.
  useRenewalAhead();

  return {
    isPrivacyPolicyFooterVisible: useLocalFeatureFlag().privacyPolicyFooter,
    isWhatsAPPEnabled: useFeatureIsOn(growthBookFeatureFlags.EnableWhatsAppContact),
    hasHelpButton: useHasHelpButton(),
  };
}
