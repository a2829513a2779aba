import { JiraStatus } from '@/config/constants/account';
import { useAppSelector } from '@/state/hooks';

/** How far the check of the current store's papers is, while it holds the user back; otherwise nothing. */
export const useJiraValidation = () =>
  useAppSelector(({ modal, store: { currentStore } }) => {
    const status = currentStore.enrolledJiraStatus;
    return modal.jiraApiCalled && status && status !== JiraStatus.Done ? status : undefined;
  });
