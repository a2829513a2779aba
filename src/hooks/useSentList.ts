import { useCallback, useEffect } from 'react';

import { rememberList, type SentList } from '@/state/sending/sendOnce';

import { useReduxApi } from './useReduxApi';

/** For a screen that sends: remembers what the list holds when it opens. What it gives is called again after a success. */
export function useSentList(list: SentList<unknown>) {
  const { dispatchApi } = useReduxApi();
  const remember = useCallback(() => dispatchApi(rememberList, list), [dispatchApi, list]);
  useEffect(() => {
    remember();
  }, [remember]);
  return remember;
}
