import { useEffect, useEffectEvent } from 'react';

import { useLanguage } from '@/content/useLanguage';
import { getIssueTypesAction } from '@/features/support/tickets/actions';
import { useWaiting } from '@/hooks/timing/useWaiting';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';

/** The topics of tickets, loaded now and for every new language. */
export function useIssueTypes() {
  const { dispatchApi } = useReduxApi();
  const { currentLanguageCode } = useLanguage();
  const { isWaiting, waitFor } = useWaiting();
  const issueTypes = useAppSelector(state => state.customerService.issueTypes);

  const getAllIssueTypes = useEffectEvent((language: string) =>
    waitFor(dispatchApi(getIssueTypesAction, { locale: language.slice(0, 2) })),
  );
  useEffect(() => {
    getAllIssueTypes(currentLanguageCode);
  }, [currentLanguageCode]);

  return { issueTypes, isLoading: isWaiting, currentLanguageCode };
}
