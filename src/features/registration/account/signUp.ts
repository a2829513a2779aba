import { useEnv } from '@/config/build';
import { SignInOption } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { reportOutcome, reportUser } from '@/features/login/loginReports';
import { reportAccount } from '@/features/registration/reports';
import type { Applicant } from '@/features/registration/types';
import { getAccountAction } from '@/features/session/account/account';
import { openStoreChoice, redirectToHome } from '@/features/session/signIn/arrival';
import type { CodedResult } from '@/features/session/signIn/authAnswer';
import { logIn, logOut } from '@/features/session/signIn/browserSession';
import { askProvider, beginSession, signingInByHand } from '@/features/session/signIn/passwordSignIn';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { setCurrentStore } from '@/features/session/stores/stores';
import type { TermsAcceptedEntry } from '@/features/session/types';
import { registerUserDetails } from '@/features/session/verification/registration';
import { whileLoading } from '@/features/session/whileLoading';
import { generateIDPVAction } from '@/features/support/identityVerification';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { atMost } from '@/state/calls/atMost';
import { requestConfig } from '@/state/calls/requestConfig';
import { currentStoreId } from '@/state/currentStoreId';
import { registeredUserOnAirship } from '@/state/push';
import { LOGIN_USER_SUCCESS } from '@/state/sharedActionTypes';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import { accountRequest, identityVerificationRequest } from './accountRequests';
import { landingOf } from './landing';

const passwordRefusals = new Set<string>([
  responseStatus.PASSWORD_CANNOT_BE_CURRENT_PASSWORD,
  responseStatus.COMMONLY_USED_PASSWORD,
  responseStatus.PASSWORD_USED_BEFORE,
  responseStatus.RECENTLY_USED_PASSWORD,
]);

/** What the password form is told: only of a refusal that another password can mend does it learn the code. */
export const formAnswer = ({ success, errorCode }: CodedResult): boolean | string =>
  success || (passwordRefusals.has(errorCode) && errorCode);

/** A refusal that says why, and of which the password form says nothing. */
export const needsPopup = (result: CodedResult) => result.errorCode !== '' && formAnswer(result) === false;

const signIn =
  ({ access, phone, email = '' }: Applicant): AppThunk<Promise<boolean>> =>
  async dispatch => {
    if (access.by === SignInOption.GOOGLE) {
      await dispatch(logIn(phone, access.token));
      return true;
    }
    const isByMail = access.by === SignInOption.EMAIL;
    const credentials = { ...(isByMail ? { email } : { mobile: phone }), password: access.password };
    reportUser({ mobile: phone });
    const answer = await dispatch(askProvider(credentials));
    if (!answer.ok) {
      reportOutcome('login', answer.errorSummary ?? '');
      return false;
    }
    await dispatch(beginSession(credentials, false, answer.tokens));
    // The push service knows every new user by the phone number.
    if (isByMail) registeredUserOnAirship(phone);
    reportOutcome('login', LOGIN_USER_SUCCESS);
    return true;
  };

/** Who is not asked to choose a store works for the account's default one, as if it had been chosen. */
const chooseDefaultStore = (): AppThunk => (dispatch, getState) => {
  const { allStores, currentStoreId: lastStoreId } = getState().store;
  const store = allStores.find(({ storeId }) => storeId === currentStoreId(getState()));
  if (store) dispatch(setCurrentStore(store, lastStoreId));
  StorageService.setLocalItem('storeSelector', false);
};

const greet =
  (applicant: Applicant): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const config = requestConfig(getState());
    const storeId = currentStoreId(getState());
    const request = identityVerificationRequest(applicant, storeId);
    const verification = request && dispatch(generateIDPVAction(request, config));
    if (applicant.access.by === SignInOption.GOOGLE && verification) await atMost(verification);
    await dispatch(getRewardPointsAction({ storeId }, config));
  };

/** Resolves where the user goes: to the log-in when the new account can't be opened from here. */
const enter = whileLoading((applicant: Applicant) => async (dispatch, getState) => {
  const load = () => dispatch(getAccountAction({ options: { updateCurrentStore: true } }, requestConfig(getState())));
  const isOpen = await signingInByHand(async () => (await dispatch(signIn(applicant))) && (await load()) === true);
  if (!isOpen) {
    await dispatch(logOut());
    return 'login' as const;
  }
  const landing = landingOf(useEnv().API_SITE_ID, applicant.stores.length);
  if (landing !== 'storeChoice') dispatch(chooseDefaultStore());
  if (landing === 'welcomePoints') await dispatch(greet(applicant));
  return landing;
});

const arrive =
  (applicant: Applicant): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    switch (await dispatch(enter(applicant, requestConfig(getState())))) {
      case 'login':
        return navigateToScreen(views.login);
      case 'welcomePoints':
        return navigateToScreen(views.welcomePoints);
      case 'storeChoice':
        return openStoreChoice({ redirectedFrom: views.registration });
      case 'home':
        return redirectToHome();
      case 'onBoarding':
        return navigateToScreen(views.OnBoarding, { isDisableBackButton: true });
    }
  };

/**
 * Creates the account of who has proved a code, and resolves whether there is one. Signing in and the first screen
 * follow by themselves, also when the screen is left meanwhile; not where a shop's papers are checked first.
 */
export const signUp =
  (applicant: Applicant, termsAccepted: readonly TermsAcceptedEntry[]): AppThunk<Promise<CodedResult>> =>
  async (dispatch, getState) => {
    const { access } = applicant;
    const isByGoogle = access.by === SignInOption.GOOGLE;
    const request = accountRequest(applicant, getState().user.userRegistrationData?.userId ?? '', termsAccepted);

    // The token shows the back end whose Google account it is.
    if (isByGoogle) await accessToken.set(access.token);
    const result = await dispatch(registerUserDetails(request, requestConfig(getState())));
    reportAccount(result);

    if (isByGoogle) await (result.success ? dispatch(arrive(applicant)) : accessToken.remove());
    else if (result.success && !useLocalFeatureFlag().registration_JiraValidation) {
      dispatch(arrive(applicant));
    }
    return result;
  };
