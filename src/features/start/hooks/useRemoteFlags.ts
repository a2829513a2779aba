import { useEffect } from 'react';

import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { useReduxApi } from '@/hooks/useReduxApi';
import { getFeatureFlagAction } from '@/state/global/loaders';

/** Asks for the remote flags until they are there: without them the app can't go on. */
export function useRemoteFlags(areMissing: boolean): void {
  const { dispatchApi } = useReduxApi();

  useEffect(() => {
    if (!areMissing) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isStopped = false;
    const load = async () => {
      const flags = await dispatchApi(getFeatureFlagAction);
      if (!flags?.length && !isStopped) timer = setTimeout(load, AppLaunchAPITimeoutTime);
    };
    load();
    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  }, [areMissing, dispatchApi]);
}
