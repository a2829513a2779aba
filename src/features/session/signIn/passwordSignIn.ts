import { baseMessages } from '@/config/codes/errorMessages';
import { responseStatus } from '@/config/codes/responseStatus';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { accountLoaded, getAccountAction, updateAccountAction } from '@/features/session/account/account';
import { session } from '@/features/session/session';
import { logUserActivityAction } from '@/features/session/stores/points';
import { oidc } from '@/platform/oidc';
import type { ProviderAnswer, TokenRecord } from '@/platform/oidc/types';
import { requestConfig } from '@/state/calls/requestConfig';
import { registeredUserOnAirship } from '@/state/push';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { loadNewTerms } from './newTerms';
import { handleOktaConfiguration, type SignInName, usernameOf } from './provider';
import { type Credentials, rememberMeRequest } from './rememberMe';
import { loginRefused, loginSucceeded } from './signIn';
import { endStandingSession } from './signOut';

/**
 * Runs a sign-in that the user asked for, up to the loaded account. Meanwhile whoever signs the user in also deals with
 * what the account answers.
 */
export const signingInByHand = <Result>(work: () => Promise<Result>) => session.during('signInByHand', work);

export type TypedCredentials = SignInName & { password: string };

/** Shows the credentials to the identity provider. Nobody is signed in by that yet; a renewal is for who is already. */
export const askProvider =
  ({ password, isRenewal, ...name }: TypedCredentials & { isRenewal?: boolean }): AppThunk<Promise<ProviderAnswer>> =>
  async (dispatch, getState) => {
    await dispatch(handleOktaConfiguration());
    return oidc.signIn({ username: usernameOf(getState(), name), password, isRenewal });
  };

const takeOver =
  (credentials: TypedCredentials, remember: boolean, tokens: TokenRecord): AppThunk<Promise<void>> =>
  async dispatch => {
    rememberMeRequest(credentials, remember);
    dispatch(loginSucceeded(tokens));
    registeredUserOnAirship(credentials.email ?? credentials.mobile);
    // In the same turn as the action: no one may see a signed-in user without a token.
    await accessToken.set(tokens.access_token);
  };

/** Begins the session of who has shown the credentials. One that stood until then is over. */
export const beginSession =
  (...signIn: Parameters<typeof takeOver>): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(endStandingSession());
    await dispatch(takeOver(...signIn));
  };

/** Signs in without loading the account. A user whose number has changed goes on under the new one. */
export const handleOktaSignIn =
  (credentials: Credentials, remember = false): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const answer = await dispatch(askProvider(credentials));
    if (answer.ok) await dispatch(takeOver(credentials, remember, answer.tokens));
    else dispatch(loginRefused(baseMessages.credentialsNotFound));
    return answer.ok;
  };

type AccountOpening = 'opened' | 'missing' | 'termsFirst';

/**
 * Loads the account of who has just signed in by hand, or of who goes on at a store. It can stay closed until the user
 * has accepted new terms.
 */
export const openAccount =
  (isRenewal = false): AppThunk<Promise<AccountOpening>> =>
  async (dispatch, getState) => {
    const options = { updateCurrentStore: true, isLogin: true, isRenewal };
    const patient = { ...requestConfig(getState()), timeout: AppLaunchAPITimeoutTime };
    const loaded = await dispatch(getAccountAction({ options }, patient));
    if (loaded === responseStatus.TERM_AND_CONDITIONS_UPDATE_133) {
      return (await dispatch(loadNewTerms())) ? 'termsFirst' : 'missing';
    }
    if (loaded !== responseStatus.STORE_PERMISSION_UPDATED) return loaded ? 'opened' : 'missing';

    // The account opens once it knows that the app has heard of the stores' new permissions.
    const answer = { IsStorePermissionUpdated: false, updateCurrentStore: true };
    const config = { ...requestConfig(getState()), timeout: AppLaunchAPITimeoutTime };
    if (!(await dispatch(updateAccountAction(answer, config)))) return 'missing';
    const { user, store } = getState();
    // An update takes over only a part of the record, and nothing has loaded the rest, such as the ways to pay.
    if (user.userDetail) dispatch(accountLoaded(user.userDetail));
    const { storeId } = store.currentStore;
    if (storeId) {
      dispatch(logUserActivityAction({ storeId, activityType: 'login', isLogin: true }, requestConfig(getState())));
    }
    return 'opened';
  };
