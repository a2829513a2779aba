import { RedirectFrom } from '@/config/constants/account';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { baseMessages } from '@/config/errorMessages';
import { views } from '@/config/views';
import { navigateToScreen } from '@/hooks/navigationRef';
import { oidc } from '@/platform/oidc';
import { accessToken } from '@/state/accessToken';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import { registeredUserOnAirship } from '@/state/push';
import { requestConfig } from '@/state/requestConfig';
import type { AppThunk } from '@/state/types';

import { getAccountAction } from './account';
import { checkRedirection, type Origin, openStoreChoice } from './arrival';
import { askProvider } from './passwordSignIn';
import { checkRememberMe } from './rememberMe';
import { loginRefused, loginRenewed } from './signIn';
import { signOutCount } from './signOut';
import { isStoreGone } from './storeRefresh';

const signInAgain =
  (from: Origin | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const token = accessToken.get();
    const signOuts = signOutCount();
    const isOvertaken = (expected: string) => accessToken.get() !== expected || signOutCount() !== signOuts;
    const credentials = await checkRememberMe();
    if (!token || !credentials) return false;

    dispatch(apiLoadingStart());
    try {
      const answer = await dispatch(askProvider(credentials));
      if (isOvertaken(token)) {
        // The user signed out, or in as someone else, while the provider was asked: that holds.
        if (answer.ok) await oidc.clearTokens();
        return true;
      }
      if (!answer.ok) {
        dispatch(loginRefused(baseMessages.credentialsNotFound));
        return false;
      }
      dispatch(loginRenewed(answer.tokens));
      registeredUserOnAirship(credentials.mobile);
      await accessToken.set(answer.tokens.access_token);
      const options = { updateCurrentStore: true, isLogin: true, isRenewal: true };
      // The user goes on without news of the account rather than wait for a silent back end.
      const config = { ...requestConfig(getState()), timeout: AppLaunchAPITimeoutTime };
      await dispatch(getAccountAction({ options }, config));
      if (isOvertaken(answer.tokens.access_token)) return true;
    } finally {
      dispatch(apiLoadingStop());
    }

    if (from) await dispatch(checkRedirection({ from }));
    else if (isStoreGone(getState().store)) await openStoreChoice();
    return true;
  };

let renewal: { token: string | null; end: Promise<boolean> } | undefined;

/** The renewal that is about to replace the current access token. */
export const runningRenewal = () => (renewal?.token === accessToken.get() ? renewal.end : undefined);

/**
 * Signs the remembered user in again, which brings a new access token. Who asks while that runs waits for the same
 * sign-in; the first one says from where the user then goes on, or stays without `from`.
 * Resolves false when the user has to sign in by hand.
 */
export const renewSession =
  (from?: Origin): AppThunk<Promise<boolean>> =>
  dispatch => {
    renewal ??= {
      token: accessToken.get(),
      end: dispatch(signInAgain(from))
        .catch(() => false)
        .finally(() => {
          renewal = undefined;
        }),
    };
    return renewal.end;
  };

interface SilentSignIn {
  /** Leads on from there as after a sign-in. */
  canRedirect?: boolean;
  /** Leads on as after a start: a store that was chosen stays. */
  isUpdateTokenOnly?: boolean;
}

/** Resolves when the silent sign-in has ended. One that fails opens the sign-in screen. */
export const authenticateAutoLogin =
  ({ canRedirect = false, isUpdateTokenOnly = false }: SilentSignIn): AppThunk<Promise<void>> =>
  async dispatch => {
    const from = isUpdateTokenOnly ? RedirectFrom.Splash : RedirectFrom.Login;
    const isRenewed = await dispatch(renewSession(canRedirect || isUpdateTokenOnly ? from : undefined));
    if (!isRenewed) navigateToScreen(views.login);
  };

/** A new access token without the password, while the session at the identity provider lives. */
export async function refreshToken(): Promise<boolean> {
  const tokens = (await oidc.isAuthenticated()) && (await oidc.refreshTokens());
  if (!tokens) return false;
  await accessToken.set(tokens.access_token);
  return true;
}
