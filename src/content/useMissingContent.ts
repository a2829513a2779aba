import { useCallback } from 'react';

import type { LoadState } from '@/hooks/loading/loadState';
import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useWaiting } from '@/hooks/timing/useWaiting';
import { useAppSelector } from '@/state/hooks';

import { useContent } from './useContent';

/** For the screens of the store's content, which is loaded beside the tabs: asks for it where that has failed. */
export function useMissingContent(): LoadState {
  const { handleAllContentWithToken } = useContent();
  const { isWaiting, waitFor } = useWaiting();
  const load = useAppSelector(state => state.global.storeContentLoad);
  const isMissing = load === 'failed';
  const tryAgain = useAskAgain(
    useCallback(
      async () => !isMissing || (await waitFor(handleAllContentWithToken())) !== undefined,
      [isMissing, waitFor, handleAllContentWithToken],
    ),
  );
  if (!isMissing) return load;
  return isWaiting ? 'pending' : { tryAgain };
}
