import { useEffect } from 'react';
import { AppState } from 'react-native';

import { AppStates } from '@/config/constants/app';
import { renewAhead } from '@/features/session/renewal/renewAhead';
import { network } from '@/platform/network';
import { useAppStore } from '@/state/hooks';

const minute = 60_000;

/** Keeps the session of a user at work from running out, for as long as its screen is mounted. */
export function useRenewalAhead(): void {
  const { dispatch } = useAppStore();

  useEffect(() => {
    function look() {
      // A network can also come back while the user is away. `useRenewalAfterAbsence` sees to the return.
      if (AppState.currentState === AppStates.Active) dispatch(renewAhead());
    }
    look();
    const timer = setInterval(look, minute);
    // A phone that wakes up can be without one for a moment.
    const stopListening = network.listen(isConnected => isConnected && look());
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [dispatch]);
}
