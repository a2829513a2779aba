import { baseMessages } from '@/config/codes/errorMessages';
import { RedirectFrom } from '@/config/constants/account';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { views } from '@/config/routes/views';
import { getAccountAction } from '@/features/session/account/account';
import { type Renewal, session } from '@/features/session/session';
import { checkRedirection, type Origin, openStoreChoice } from '@/features/session/signIn/arrival';
import { askProvider } from '@/features/session/signIn/passwordSignIn';
import { handleOktaConfiguration } from '@/features/session/signIn/provider';
import { type Credentials, checkRememberMe, forgetPassword } from '@/features/session/signIn/rememberMe';
import { resetToScreen } from '@/features/session/signIn/screens';
import { loginRefused, loginRenewed } from '@/features/session/signIn/signIn';
import { handleLogOut } from '@/features/session/signIn/signOut';
import { isStoreGone } from '@/features/session/stores/storeRefresh';
import { oidc } from '@/platform/oidc';
import type { ProviderAnswer } from '@/platform/oidc/types';
import { hasReasonToStay, interrupt } from '@/platform/window';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { renewedInPlace } from '@/state/calls/renewedInPlace';
import { requestConfig } from '@/state/calls/requestConfig';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import { registeredUserOnAirship } from '@/state/push';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

/** By the remembered password, or else by the session at the identity provider, while that lives. */
const askForTokens =
  (credentials?: Credentials): AppThunk<Promise<ProviderAnswer>> =>
  async dispatch => {
    if (credentials) return dispatch(askProvider({ ...credentials, isRenewal: true }));
    await dispatch(handleOktaConfiguration());
    return oidc.refreshTokens();
  };

/** A new access token alone. A password that the provider refuses is forgotten, since asking on would lock the user. */
const renewToken = (): AppThunk<Promise<Renewal>> => async (dispatch, getState) => {
  const begun = requestConfig(getState());
  const { value: credentials } = await checkRememberMe();
  const answer = await dispatch(askForTokens(credentials));
  if (session.isIn('signOut') || !isStillWanted(begun, getState(), 'signIn')) return 'failed';
  if (answer.ok) {
    await accessToken.set(answer.tokens.access_token);
    return 'renewed';
  }
  if (answer.isUnreachable) return 'failed';
  if (credentials) await forgetPassword();
  return 'refused';
};

const signInAgain =
  (origin: () => Origin | undefined): AppThunk<Promise<Renewal>> =>
  async (dispatch, getState) => {
    const begun = requestConfig(getState());
    const isOvertaken = () => session.isIn('signOut') || !isStillWanted(begun, getState(), 'signIn');
    const { kind, value: credentials } = await checkRememberMe();
    if (kind === 'unreadable') return 'failed';
    if (!begun.TOKEN || !credentials) {
      // Whoever waits for an answer stays until it was told, and the app may have to look for what was sent.
      if (begun.TOKEN && hasReasonToStay()) await dispatch(renewToken());
      return isOvertaken() ? 'renewed' : 'refused';
    }

    // What the user sent may go out again afterwards (`withNewToken`), and keeps its loader until then.
    const isOthersLoader = getState().global.loading;
    dispatch(apiLoadingStart());
    try {
      const answer = await dispatch(askForTokens(credentials));
      // The user signed out, or in as someone else, while the provider was asked: that holds.
      if (isOvertaken()) return 'renewed';
      if (!answer.ok) {
        if (answer.isUnreachable) return 'failed';
        await forgetPassword();
        return 'refused';
      }
      dispatch(loginRenewed(answer.tokens));
      registeredUserOnAirship(credentials.mobile);
      await accessToken.set(answer.tokens.access_token);
      const options = { updateCurrentStore: true, isLogin: true, isRenewal: true };
      // The user goes on without news of the account rather than wait for a silent back end.
      const config = { ...requestConfig(getState()), timeout: AppLaunchAPITimeoutTime };
      await dispatch(getAccountAction({ options }, config));
      if (isOvertaken()) return 'renewed';
      if (!getState().user.userDetail) return 'failed'; // there is no older news to go on with
    } finally {
      if (!isOthersLoader) dispatch(apiLoadingStop());
    }

    const from = origin();
    if (from) await dispatch(checkRedirection({ from }));
    else if (isStoreGone(getState().store)) await openStoreChoice();
    else renewedInPlace.tell();
    return 'renewed';
  };

/**
 * Signs the remembered user in again, which brings a new access token. Who asks while that runs waits for the same
 * sign-in; the first one's `origin` is asked at its end from where the user goes on. Without one the user stays.
 */
export const renewSession =
  (origin: () => Origin | undefined): AppThunk<Promise<Renewal>> =>
  dispatch =>
    session.renew(() => dispatch(signInAgain(origin)));

/**
 * The same for calls that nobody has asked for: without a loader, which would take the keyboard away, and without the
 * account, with which a form that is being filled in would begin anew.
 */
export const renewUnseen =
  (origin: () => Origin | undefined): AppThunk<Promise<Renewal>> =>
  dispatch =>
    session.renew(async () => {
      const end = await dispatch(renewToken());
      if (end !== 'renewed') return end;
      const from = origin();
      if (from) await dispatch(checkRedirection({ from }));
      else renewedInPlace.tell();
      return end;
    });

/**
 * For a user who stays signed in and where they are, whatever comes of it. Resolves the access token that holds in place
 * of the refused one, null without one.
 */
export const replaceToken =
  (refused: string | null): AppThunk<Promise<string | null>> =>
  async (dispatch, getState) => {
    const { sentFor } = requestConfig(getState());
    // When the session itself is refused, too, that decides.
    await session.refusalsAnswered();
    if (!getState().user.loginstatus) return null;
    if (accessToken.get() === refused) await session.renew(() => dispatch(renewToken()));
    return accessToken.get() !== refused && isStillWanted({ sentFor }, getState(), 'signIn') ? accessToken.get() : null;
  };

interface SilentSignIn {
  /** Leads on from there as after a sign-in. */
  canRedirect?: boolean;
  /** Leads on as after a start: a store that was chosen stays. */
  isUpdateTokenOnly?: boolean;
  /** Asked at the end: leads nowhere all the same. */
  isStaying?: () => boolean;
}

/** Resolves when the silent sign-in has ended. Who is refused is signed out, after the news that they wait for. */
export const authenticateAutoLogin =
  ({
    canRedirect = false,
    isUpdateTokenOnly = false,
    isStaying = () => false,
  }: SilentSignIn): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const from = isUpdateTokenOnly ? RedirectFrom.Splash : RedirectFrom.Login;
    const isLeading = canRedirect || isUpdateTokenOnly;
    const end = await dispatch(renewSession(() => (isLeading && !isStaying() ? from : undefined)));
    // A lost connection is no refusal: who is at work stays there, and the next call that is refused tries again.
    if (end === 'failed' && !(isUpdateTokenOnly && getState().user.userDetail)) {
      dispatch(loginRefused(baseMessages.networkError));
      await resetToScreen(views.login);
    }
    if (end === 'refused') await interrupt(() => dispatch(handleLogOut(views.login)));
  };

/** A new access token without the password, while the session at the identity provider lives. */
export async function refreshToken(): Promise<boolean> {
  if (!(await oidc.isAuthenticated())) return false;
  const answer = await oidc.refreshTokens();
  if (answer.ok) await accessToken.set(answer.tokens.access_token);
  return answer.ok;
}
