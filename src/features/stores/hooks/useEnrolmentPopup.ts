import { useState } from 'react';

import { useAuth } from '@/features/session/hooks/useAuth';
import type { Store } from '@/features/session/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useGlobal } from '@/hooks/useGlobal';

/** Tells why a store can't be chosen yet. When that goes for all of them, there is nothing to do but to sign out. */
export function useEnrolmentPopup(allStoreJiraValidationFailed: boolean) {
  const { handleOpenUrl } = useGlobal();
  const { handleLogOut } = useAuth();
  const { Registration_JiraValidation: address } = useFeatureFlagHook();
  const [showVerificationPopup, setShowVerificationPopup] = useState(false);
  const [issueLink, setIssueLink] = useState<string | null>();

  return {
    allStoreJiraValidationFailed,
    showVerificationPopup,
    handleCheckStatusPress(store: Store): void {
      setIssueLink(store.issueLink);
      setShowVerificationPopup(true);
    },
    handleJiraCheckStatus(): void {
      const general = typeof address === 'string' ? address : null;
      handleOpenUrl(allStoreJiraValidationFailed ? general : issueLink, general);
    },
    closeVerificationModal(): void {
      setShowVerificationPopup(false);
      if (allStoreJiraValidationFailed) handleLogOut();
    },
  };
}
