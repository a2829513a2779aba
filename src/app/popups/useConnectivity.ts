import { useCallback, useEffect, useState } from 'react';

import { RestrictInternetModalForScreens } from '@/config/constants/screens';
import { useForeground } from '@/hooks/device/useForeground';
import { hideDialogWithUniueModalId } from '@/hooks/navigation/modalRefs';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { network } from '@/platform/network';
import { setInternetConnectedAction } from '@/state/global/actions';
import { useAppDispatch } from '@/state/hooks';

const restrictedScreens: readonly (string | undefined)[] = RestrictInternetModalForScreens;

/** Follows the device's connection and writes it into the state, except where the user must not be disturbed. */
export function useConnectivity() {
  const dispatch = useAppDispatch();
  const [isOffline, setOffline] = useState(false);

  const update = useCallback(
    (connected: boolean) => {
      if (restrictedScreens.includes(getCurrentRoute())) return;
      setOffline(!connected);
      dispatch(setInternetConnectedAction(connected));
      if (connected && navigationRef.isReady()) hideDialogWithUniueModalId({ navigationRef, id: 'NoInternetModal' });
    },
    [dispatch],
  );

  const handleNetworkCheck = useCallback(() => {
    // A device that can't tell leaves the state as it was.
    network.isConnected().then(update, () => {});
  }, [update]);

  useForeground(handleNetworkCheck);

  useEffect(() => network.listen(update), [update]);

  return { isOffline, handleNetworkCheck };
}
