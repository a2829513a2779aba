/*
 * Turns a refused sign-in into the marks of signInMarks, from which the screens tell the user what
 * is wrong. A status that says the user is locked is answered at once in signInRefused; with
 * another status, or none, the profile behind the typed number is looked up. That lookup ends in
 * wrong credentials, the popup for a locked user, or the request of a code for a new phone number.
 * The lookup's promise isn't returned, so a caller goes on before the marks are set.
 */
import { baseMessages } from '@/config/errorMessages';
import { OtpTypes, RegistrationTypes } from '@/config/loginVocabulary';
import { responseStatus } from '@/config/responseStatus';
import { accessToken } from '@/state/accessToken';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import { requestConfig } from '@/state/requestConfig';
import type { AppThunk } from '@/state/types';

import { userIdOf } from './provider';
import { verifyMobileProfileAction } from './registration';
import { loginRefused, verifyUserProfileId } from './signIn';
import { signInMarks } from './signInMarks';

const wrongCredentials = (): AppThunk => dispatch => {
  dispatch(loginRefused(baseMessages.credentialsNotFound));
  // The timer outlasts lookUpUser, so the loading has stopped before these marks appear.
  setTimeout(() => signInMarks.set({ loginFailed: true, loginFailedVisiblity: true }), 1000);
};

/** The user has asked for another phone number and proves it with a code. */
const confirmNewNumber =
  (phoneNumber: string, userId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    signInMarks.set({ phoneNumber });
    const request = { userIdType: OtpTypes.PHONE, userId, registrationType: RegistrationTypes.UPDATE };
    const { success, errorCode } = await dispatch(verifyMobileProfileAction(request, requestConfig(getState())));
    const isLocked = errorCode === responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110;
    // Both marks are written on either outcome, so an earlier true doesn't linger. A failure that
    // isn't the lock counts as wrong credentials below.
    signInMarks.set({ verifyMobileRequestCodeVisible: success, showLockedErrorModal: isLocked });
    if (!success && !isLocked) dispatch(wrongCredentials());
  };

const lookUpUser =
  (mobile: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Kept to be compared after the lookup, during which the token can change.
    const token = accessToken.get();
    const userId = userIdOf(getState(), mobile);
    signInMarks.set({ userId });
    dispatch(apiLoadingStart());
    try {
      const user = await dispatch(verifyUserProfileId({ userId }, requestConfig(getState())));
      // Someone has signed in or out since: what is wrong with the attempt before must not end that.
      if (accessToken.get() !== token) return;
      // Only an inactive user gets a closer look; whatever other status the profile has, the
      // credentials were wrong.
      if (user.status !== responseStatus.USER_INACTIVE) dispatch(wrongCredentials());
      else if (user.numberUpdateInProgress && user.oktaStatus === responseStatus.OKTA_DEPROVISIONED_STATUS) {
        // Awaited, so that the loading goes on until the request for the code has ended too.
        await dispatch(confirmNewNumber(mobile, userId));
      } else signInMarks.set({ userLockedModalVisiblity: true });
    } finally {
      // The early return above and a failed lookup pass here as well, so the loading that was
      // started is stopped each time.
      dispatch(apiLoadingStop());
    }
  };

/** Finds out why the identity provider refused someone, where it didn't say. Nothing has to wait for it. */
export const signInRefused =
  (mobile: string, status: string | undefined): AppThunk =>
  dispatch => {
    if (status === responseStatus.OKTA_CUSTOMER_LOCKED) {
      dispatch(apiLoadingStop());
      signInMarks.set({ userLockedModalVisiblity: true, changeLockedMsg: true, isClearData: true });
    } else {
      dispatch(lookUpUser(mobile));
    }
  };
