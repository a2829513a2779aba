import { useEffect, useRef } from 'react';

import { recorder } from '@/platform/recorder';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

/** Tells the session recorder for which store the user works, in development builds too. */
export function useFullstoryIdentity(): void {
  const storeId = useAppSelector(currentStoreId);
  const sent = useRef('');

  useEffect(() => {
    if (!storeId || storeId === sent.current) return;
    recorder.setUserVariables({ storeId });
    sent.current = storeId;
  }, [storeId]);
}
