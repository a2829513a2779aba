import { useEffect } from 'react';

import { forgetShown, type Listed, rememberList, type SentList } from '@/state/sending/sendOnce';

import { useReduxApi } from './useReduxApi';

/** For a screen that sends: remembers what the list holds when it opens. */
export function useSentList(list: SentList<unknown>): void {
  const { dispatchApi } = useReduxApi();
  useEffect(() => {
    dispatchApi(rememberList, list);
  }, [dispatchApi, list]);
}

/** For a screen that shows what was sent: by an effect, since only what is in view has been seen. */
export function useShownList(list: SentList<unknown>, shown: readonly Listed<unknown>[] | undefined): void {
  const { dispatchApi } = useReduxApi();
  useEffect(() => {
    if (shown) dispatchApi(forgetShown, { list, shown });
  }, [dispatchApi, list, shown]);
}
