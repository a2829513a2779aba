import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useGlobal } from '@/hooks/useGlobal';

/** Opens the page of a store's check, or else the one on which papers are handed in. Does nothing without either. */
export function useEnrolmentPortal() {
  const { handleOpenUrl } = useGlobal();
  const { Registration_JiraValidation: setting } = useFeatureFlagHook();
  const portal = typeof setting === 'string' ? setting : undefined;
  return (issueLink?: string | null) => {
    if (issueLink || portal) handleOpenUrl(issueLink, portal);
  };
}
