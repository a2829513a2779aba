import { RedirectFrom } from '@/config/constants/account';
import { views } from '@/config/routes/views';
import { authenticateAutoLogin } from '@/features/session/renewal/renewal';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { oidc } from '@/platform/oidc';
import { currentStoreId } from '@/state/currentStoreId';
import { cameFromNotification } from '@/state/notifications/cameFromNotification';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { checkRedirection, type Origin } from './arrival';
import { openAccount, signingInByHand } from './passwordSignIn';
import { openGate, resetToScreen } from './screens';
import { logoutAction } from './signIn';
import { endStandingSession } from './signOut';

/** For a session whose account has yet to open. One that can't keeps its token, so the next start can try silently. */
export const finishSignIn = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Who has a store was at work already, and goes on there: a start can have left the account out.
  const isAtWork = currentStoreId(getState()) !== '';
  switch (await signingInByHand(() => dispatch(openAccount(isAtWork)))) {
    case 'opened':
      return dispatch(checkRedirection({ from: isAtWork ? RedirectFrom.Splash : RedirectFrom.Login }));
    case 'termsFirst':
      return openGate(views.loginTermsAndCondition);
    case 'missing':
      if (!isAtWork) dispatch(logoutAction());
      return resetToScreen(views.login);
  }
};

/** Opens the session's first screen: the last user goes on where that is possible. */
export const initializeOkta =
  (from: Origin): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = await accessToken.load();

    if (stored === 'unreadable') {
      // Nobody is signed out for that: the next start may read it. Until then the user can sign in by hand.
      await resetToScreen(views.login);
    } else if (stored === 'absent') {
      // The last run ended in a sign-out, or between the closing of the account and its farewell.
      await dispatch(endStandingSession());
      if (cameFromNotification.take()) navigateToScreen(views.login);
      else await resetToScreen(views.welcome);
    } else if (getState().user.loginstatus && (await oidc.isAuthenticated())) {
      const { user, store } = getState();
      const hasAccount = user.userDetail !== null && store.allStores.length > 0;
      await dispatch(hasAccount ? checkRedirection({ from, isEnrolmentOld: true }) : finishSignIn());
    } else {
      await dispatch(authenticateAutoLogin({ canRedirect: true }));
    }
  };
