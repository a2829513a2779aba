import { useEffect } from 'react';
import { AppState } from 'react-native';

import { AppBackgroundStaleTime, AppStateEvents, AppStates } from '@/config/constants/app';
import { authenticateAutoLogin } from '@/features/session/renewal/renewal';
import { useAppStore } from '@/state/hooks';

const minute = 60_000;

/** Renews the session of a user who comes back to the app after a long time, for as long as its screen is mounted. */
export function useRenewalAfterAbsence(): void {
  const { dispatch, getState } = useAppStore();

  useEffect(() => {
    let leftAt: number | undefined;
    const listener = AppState.addEventListener(AppStateEvents.Change, state => {
      if (state === AppStates.Background) leftAt = Date.now();
      if (state !== AppStates.Active || leftAt === undefined) return;
      const minutes = Math.floor((Date.now() - leftAt) / minute);
      leftAt = undefined;
      if (minutes > AppBackgroundStaleTime && getState().user.loginstatus) {
        dispatch(authenticateAutoLogin({ canRedirect: true, isUpdateTokenOnly: true }));
      }
    });
    return () => listener.remove();
  }, [dispatch, getState]);
}
