/*
 * Deals with answers from the back end that refuse the session. `watchSession` hooks into the API
 * layer, and `handle401SessionExpire` lets through one refusal per access token while the user is
 * logged in. `answerTo` then picks a handler by the error code in the answer: an account update
 * followed by a sign-out, a reload of the legal content, or a silent renewal that ends in a forced
 * sign-out if it fails.
 */
import { errorCodeOf } from '@/api/errorCode';
import { getApiResponseRef } from '@/api/sessionCheck';
import type { ApiResponse, RequestConfig } from '@/api/types';
import { useEnv } from '@/config/build';
import { IgnoreAPIAt401ForRememberMe, RedirectFrom } from '@/config/constants/account';
import { useLocalFeatureFlag } from '@/config/featureFlags';
import { featureFlagViews, readSetting } from '@/config/remoteFlags';
import { responseStatus } from '@/config/responseStatus';
import { accessToken } from '@/state/accessToken';
import { getAllContentAction } from '@/state/global/loaders';
import { requestConfig } from '@/state/requestConfig';
import type { AppStore } from '@/state/store';
import type { AppThunk } from '@/state/types';

import { updateAccountAction } from './account';
import { checkRedirection } from './arrival';
import { expiredMark } from './expiredMark';
import { isSigningInByHand } from './passwordSignIn';
import { userIdOf } from './provider';
import { checkRememberMe } from './rememberMe';
import { renewSession, runningRenewal } from './renewal';
import { verifyUserProfileId } from './signIn';
import { logoutUserForcefully } from './signOut';

/** What the stores may do has changed: the app begins anew with it. */
const handleCustomerStoreUpdateError = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (isSigningInByHand()) return; // the sign-in tells the account by itself, and goes on
  const request = { IsStorePermissionUpdated: false };
  const isUpdated = await dispatch(updateAccountAction(request, requestConfig(getState())));
  // Without a successful update the user stays signed in.
  if (isUpdated) await dispatch(logoutUserForcefully());
};

/** A legal document has to be accepted again. */
const handleTermsAndConditionsUpdate = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { currentLanguage, featureFlags } = getState().global;
  const { API_DEFAULT_LANGUAGE_CODE, COUNTRY_IDENTIFIER } = useEnv();
  const request = {
    skipToken: true,
    locale: currentLanguage || API_DEFAULT_LANGUAGE_CODE,
    refresh: true,
    version: readSetting(featureFlags, COUNTRY_IDENTIFIER, featureFlagViews.Config_ContentApiVersion),
  };
  const content = await dispatch(getAllContentAction(request, requestConfig(getState(), request)));
  // The login status is read after the load, since the user may have signed out during the wait.
  if (content && getState().user.loginstatus) await dispatch(checkRedirection({ content, isEnrolmentOld: true }));
};

/** The access token no longer holds. */
const handleGenericUnauthorized =
  (address: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A renewal counts only while the token it set out to replace is still the current one. Its
    // outcome is left to whoever started it.
    const running = runningRenewal();
    if (running) {
      await running;
      return;
    }

    const credentials = await checkRememberMe();
    const isAboutAccount = address.includes(IgnoreAPIAt401ForRememberMe.Account);
    // A refused account call ends in a sign-out even when credentials are remembered.
    if (!credentials || isAboutAccount) {
      if (isAboutAccount && !useLocalFeatureFlag().isMexico) expiredMark.set(true);
      await dispatch(logoutUserForcefully());
      return;
    }

    // Kept from before the profile check, so that a token replaced during that wait is noticed.
    const token = accessToken.get();
    const userId = userIdOf(getState(), credentials.mobile);
    const { status } = await dispatch(verifyUserProfileId({ userId }, requestConfig(getState())));
    if (accessToken.get() !== token) return; // renewed or signed out meanwhile
    // An inactive user is not renewed at all. `renewSession` also resolves true when another
    // sign-in overtook it, so that newer session is not signed out here.
    const canGoOn = status !== responseStatus.USER_INACTIVE && (await dispatch(renewSession(RedirectFrom.Login)));
    if (!canGoOn) await dispatch(logoutUserForcefully());
  };

const answerTo = ({ data, request }: ApiResponse): AppThunk<Promise<void>> => {
  switch (errorCodeOf(data)) {
    case responseStatus.CUSTOMER_STORE_UPDATE_ERROR_117:
      return handleCustomerStoreUpdateError();
    case responseStatus.TERM_AND_CONDITIONS_UPDATE_133:
      return handleTermsAndConditionsUpdate();
    // Also takes answers whose code is neither of the two above.
    default:
      return handleGenericUnauthorized(request.url);
  }
};

/** The access token whose refusal is being dealt with. */
let refusedToken: string | null | undefined;

/** One refusal of a token is dealt with; the other calls that went out with it say nothing new. */
const handle401SessionExpire =
  (answer: ApiResponse, sentToken: RequestConfig['TOKEN']): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = accessToken.get();
    // If two calls went out with token A, the second refusal finds `refusedToken` equal to A and
    // stops. If B has replaced A by then, A differs from B and the late refusal is dropped here. A
    // call without a sent token never counts as replaced.
    const isReplaced = Boolean(sentToken) && sentToken !== token;
    if (!getState().user.loginstatus || isReplaced || refusedToken === token) return;

    // Set before the first await, so that a refusal arriving meanwhile already sees it.
    refusedToken = token;
    try {
      await dispatch(answerTo(answer));
    } finally {
      // Runs after a failure too, or later refusals of this token would be ignored. A newer
      // token's refusal may have taken the variable over, and that mark has to stay.
      if (refusedToken === token) refusedToken = undefined;
    }
  };

/** From now on every answer that refuses the session is looked at. */
export function watchSession({ dispatch }: AppStore): void {
  getApiResponseRef.authenticationCheck((answer, token) => dispatch(handle401SessionExpire(answer, token)));
}
