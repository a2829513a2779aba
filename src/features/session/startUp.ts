/*
 * Picks the first screen from the stored access token and the state of the session. The token has
 * to be loaded before it is read; without one the user lands on the sign-in screen after a
 * notification, else on the welcome screen. With one, a standing session goes on to
 * checkRedirection, and otherwise an automatic sign-in is tried.
 */
import { views } from '@/config/views';
import { navigateToScreen } from '@/hooks/navigationRef';
import { oidc } from '@/platform/oidc';
import { accessToken } from '@/state/accessToken';
import { cameFromNotification } from '@/state/notifications/cameFromNotification';
import type { AppThunk } from '@/state/types';

import { checkRedirection, type Origin } from './arrival';
import { authenticateAutoLogin } from './renewal';
import { resetToScreen } from './screens';

/** Opens the session's first screen: the last user goes on where that is possible. */
export const initializeOkta =
  (from: Origin): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await accessToken.load();

    if (!accessToken.get()) {
      if (cameFromNotification.take()) navigateToScreen(views.login);
      else await resetToScreen(views.welcome);
    } else if (getState().user.loginstatus && (await oidc.isAuthenticated())) {
      await dispatch(checkRedirection({ from, isEnrolmentOld: true }));
    } else {
      await dispatch(authenticateAutoLogin({ canRedirect: true }));
    }
  };
