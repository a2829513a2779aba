/*
 * Loads the ticket topics in the current language and reads them back from the store, where the
 * reducer has put them.
 */
import { useCallback } from 'react';

import { useLanguage } from '@/content/useLanguage';
import { getIssueTypesAction } from '@/features/support/tickets/actions';
import { useLoad } from '@/hooks/loading/useLoad';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';

/** The topics of tickets, loaded now and for every new language. */
export function useIssueTypes() {
  const { dispatchApi } = useReduxApi();
  const { currentLanguageCode } = useLanguage();
  const issueTypes = useAppSelector(state => state.customerService.issueTypes);
  // The callback changes with the language, which is what makes a new load. Only the first two
  // characters are sent: 'es_MX' asks for 'es'.
  const { isLoading, loadState } = useLoad(
    useCallback(
      () => dispatchApi(getIssueTypesAction, { locale: currentLanguageCode.slice(0, 2) }),
      [dispatchApi, currentLanguageCode],
    ),
  );
  return { issueTypes, isLoading, loadState, currentLanguageCode };
}
