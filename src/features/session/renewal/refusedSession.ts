import { getApiResponseRef, renewTokensBy } from '@/api/clients/sessionCheck';
import { errorCodeOf } from '@/api/errorCode';
import type { ApiResponse, RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';
import { IgnoreAPIAt401ForRememberMe, RedirectFrom } from '@/config/constants/account';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { updateAccountAction } from '@/features/session/account/account';
import { type RefusedRequest, session } from '@/features/session/session';
import { checkRedirection } from '@/features/session/signIn/arrival';
import { loadNewTerms } from '@/features/session/signIn/newTerms';
import { userIdOf } from '@/features/session/signIn/provider';
import { checkRememberMe } from '@/features/session/signIn/rememberMe';
import { verifyUserProfileId } from '@/features/session/signIn/signIn';
import { handleLogOut, logoutUserForcefully } from '@/features/session/signIn/signOut';
import { hasReasonToStay } from '@/platform/window';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { renewedInPlace } from '@/state/calls/renewedInPlace';
import { requestConfig } from '@/state/calls/requestConfig';
import { accessToken } from '@/state/storage/accessToken';
import type { AppStore } from '@/state/store';
import type { AppThunk } from '@/state/types';
import { nextTask } from '@/utils/nextTask';

import { expiredMark } from './expiredMark';
import { renewSession, renewUnseen, replaceToken } from './renewal';

/** What the stores may do has changed: the app begins anew with it. */
const handleCustomerStoreUpdateError = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (session.isIn('signInByHand')) return; // the sign-in tells the account by itself, and goes on
  const request = { IsStorePermissionUpdated: false };
  const isUpdated = await dispatch(updateAccountAction(request, requestConfig(getState())));
  if (isUpdated) await dispatch(logoutUserForcefully());
};

/** A legal document has to be accepted again. */
const handleTermsAndConditionsUpdate = (): AppThunk<Promise<void>> => async dispatch => {
  if (session.isIn('signInByHand')) return; // as above
  const content = await dispatch(loadNewTerms());
  if (content) await dispatch(checkRedirection({ content, isEnrolmentOld: true }));
};

/** Loads whose callers ask again after a silent sign-in, and two calls that do something although they are GETs. */
const stayingGets = [
  'delivery-services',
  'getInvoicePdfDownloadLink',
  'locations',
  'order/delivery-data',
  'order/deliveryEstimate',
  'order/rewardsEstimatedPoints',
  'payments/config',
  '/auth/',
  'games/spin',
  'capture/click',
];

/** Loads although they are POSTs. */
const loadingPosts = ['suggestedorder', 'storeexecution/task'];

/**
 * Only for what a screen was to load the screens begin anew. What the user does is sent again after a silent sign-in
 * (`withNewToken`), or the screen says that nothing was done; what nobody has asked for has its next turn.
 */
function isStaying({ method, url, isUnasked }: RefusedRequest): boolean {
  const isOneOf = (paths: readonly string[]) => paths.some(path => url.includes(path));
  if (isUnasked) return true;
  return method === 'GET' ? isOneOf(stayingGets) : !isOneOf(loadingPosts);
}

/** The access token no longer holds. `refused` grows by each request that is told so meanwhile. */
const handleGenericUnauthorized =
  (address: string, refused: readonly RefusedRequest[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const running = session.runningRenewal();
    if (running) {
      await running;
      return;
    }

    const { kind, value: credentials } = await checkRememberMe();
    const isAboutAccount = address.includes(IgnoreAPIAt401ForRememberMe.Account);
    const isUnseen = () => refused.every(({ isUnasked }) => isUnasked);
    // Whoever waits for an answer stays until it was told, and the app may have to look for what was sent.
    if (!credentials && !isAboutAccount && hasReasonToStay() && isUnseen() && !session.wasJustRenewedFor(address)) {
      const end = await session.renewFor(address, () => dispatch(renewUnseen(() => undefined)));
      if (end !== 'refused') return;
    }
    if (!credentials || isAboutAccount) {
      if (isAboutAccount && !useLocalFeatureFlag().isMexico) expiredMark.set(true);
      // A password that can't be read now stays for the next start.
      await dispatch(kind === 'unreadable' ? handleLogOut(views.login) : logoutUserForcefully());
      return;
    }

    if (session.wasJustRenewedFor(address)) return;

    const end = await session.renewFor(address, async () => {
      const config = requestConfig(getState());
      const userId = userIdOf(getState(), credentials.mobile);
      const { status } = await dispatch(verifyUserProfileId({ userId }, config));
      if (!isStillWanted(config, getState(), 'signIn')) return 'failed';
      if (status === responseStatus.USER_INACTIVE) return 'refused';
      // A return to the app can have renewed the session meanwhile.
      if (accessToken.get() !== config.TOKEN) return 'renewed';
      // More can be refused until it ends.
      const origin = () => (refused.every(isStaying) ? undefined : RedirectFrom.Login);
      return dispatch(isUnseen() ? renewUnseen(origin) : renewSession(origin));
    });
    // After a renewal that merely failed the session stays, and the next refusal tries again.
    if (end === 'refused') await dispatch(logoutUserForcefully());
  };

const answerTo = ({ data, request }: ApiResponse, refused: readonly RefusedRequest[]): AppThunk<Promise<void>> => {
  switch (errorCodeOf(data)) {
    case responseStatus.CUSTOMER_STORE_UPDATE_ERROR_117:
      return handleCustomerStoreUpdateError();
    case responseStatus.TERM_AND_CONDITIONS_UPDATE_133:
      return handleTermsAndConditionsUpdate();
    default:
      return handleGenericUnauthorized(request.url, refused);
  }
};

const handle401SessionExpire =
  (answer: ApiResponse, sentToken: RequestConfig['TOKEN']): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // At a start a call can be refused before the last run's token has been read.
    if (accessToken.get() === null) await accessToken.load();
    // Who has none any more has just closed the account: the farewell leads on.
    if (accessToken.get() === null) return;
    if (!getState().user.loginstatus) return;
    if (sentToken && sentToken !== accessToken.get()) {
      // The call was out when the new token came. Its caller has to know first that it failed.
      await nextTask();
      renewedInPlace.tell();
      return;
    }
    await session.answerRefusal(answer.request, refused => dispatch(answerTo(answer, refused)));
  };

/** From now on every answer that refuses the session is looked at. */
export function watchSession({ dispatch }: AppStore): void {
  renewTokensBy(refused => dispatch(replaceToken(refused)));
  getApiResponseRef.authenticationCheck((answer, token) => dispatch(handle401SessionExpire(answer, token)));
}
