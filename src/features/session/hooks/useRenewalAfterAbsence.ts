import { useEffect } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';
import { renewAhead } from '@/features/session/renewal/renewAhead';
import { authenticateAutoLogin } from '@/features/session/renewal/renewal';
import { session } from '@/features/session/session';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { areTabsOpen } from '@/hooks/navigation/navigationRef';
import { hasReasonToStay } from '@/platform/window';
import { useAppStore } from '@/state/hooks';

/** Renews the session of a user who comes back to the app after a long time, and lets on who waits for the return. */
export function useRenewalAfterAbsence(): void {
  const { dispatch, getState } = useAppStore();

  useEffect(() => {
    let isRenewing = false;

    async function renew() {
      isRenewing = true;
      // Asked before the renewal shows its own loader.
      const isAwaiting = hasReasonToStay();
      // One that a short look at the app has begun leads nowhere, and would be taken for this one.
      const ahead = session.runningRenewal();
      if (ahead) await ahead;
      await dispatch(
        authenticateAutoLogin({
          canRedirect: true,
          isUpdateTokenOnly: true,
          // Who has waited too long with a link has been led on by then.
          isStaying: () => isAwaiting || !firstScreen.isOutdated(),
        }),
      );
      isRenewing = false;
    }

    const listener = AppState.addEventListener(AppStateEvents.Change, async state => {
      if (state === AppStates.Background) firstScreen.leave();
      // The start sees to the rest by itself.
      if (state !== AppStates.Active || isRenewing || !firstScreen.isOpen()) return;
      if (firstScreen.isOutdated() && getState().user.loginstatus && areTabsOpen()) await renew();
      // After a long absence for another try alone: beside that renewal, the tabs that it closes would load everything.
      dispatch(renewAhead());
      firstScreen.open();
    });
    return () => listener.remove();
  }, [dispatch, getState]);
}
