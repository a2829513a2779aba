import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useState } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';

/** Some markets let only a shop's owner register. */
export function useOwnerConfirmation() {
  const isAsked = useFeatureIsOn(growthBookFeatureFlags.SHOW_STORE_OWNER_FLAG);
  const [{ isSelected, showError }, setAnswer] = useState({ isSelected: false, showError: false });
  return {
    isAsked,
    isSelected,
    showError,
    toggle: () => setAnswer({ isSelected: !isSelected, showError: false }),
    /** Whether the user may go on; warns if not. */
    confirm(): boolean {
      const isMissing = isAsked && !isSelected;
      setAnswer({ isSelected, showError: isMissing });
      return !isMissing;
    },
  };
}

export type OwnerConfirmation = ReturnType<typeof useOwnerConfirmation>;
