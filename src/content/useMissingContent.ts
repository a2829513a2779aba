import { useCallback } from 'react';

import { useAskAgain } from '@/hooks/loading/useAskAgain';
import { useAppSelector } from '@/state/hooks';

import { useContent } from './useContent';

/** For the screens of the store's content, which is loaded beside the tabs: asks for it where that has failed. */
export function useMissingContent(): void {
  const { handleAllContentWithToken } = useContent();
  const isMissing = useAppSelector(state => state.global.hasStoreContentFailed);
  useAskAgain(
    useCallback(
      async () => !isMissing || (await handleAllContentWithToken()) !== undefined,
      [isMissing, handleAllContentWithToken],
    ),
  );
}
