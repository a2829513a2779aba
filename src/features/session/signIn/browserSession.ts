import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { LoginType } from '@/config/codes/loginVocabulary';
import { setUserData, setUserVarsFS } from '@/state/instrumentation';
import { registeredUserOnAirship, signoutUserFromAirship } from '@/state/push';
import { LOGIN_USER_SUCCESS } from '@/state/sharedActionTypes';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { rememberMeRequest } from './rememberMe';
import { loginSucceeded, logoutAction, setLoginType } from './signIn';
import { endStandingSession } from './signOut';

/** Begins the session of who signed in on a page of the identity provider. */
export const logIn =
  (userId: string, token: string): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(endStandingSession());
    const isForgotten = rememberMeRequest({}, false);
    const isStored = accessToken.set(token);
    setUserData(InstrumentationKeys.UserId, userId);
    setUserData(InstrumentationKeys.LoginMessageText, LOGIN_USER_SUCCESS);
    setUserVarsFS({ userId, loginMessageText: LOGIN_USER_SUCCESS });
    registeredUserOnAirship(userId);
    dispatch(loginSucceeded(token));
    // A try before this one that was cancelled has ended with a sign-out, which forgets the choice.
    dispatch(setLoginType({ loginType: LoginType.Google }));
    await Promise.all([isForgotten, isStored]);
  };

/** Takes such a session back when the user can't go on with it. The screen stays, and so does the provider's session. */
export const logOut = (): AppThunk<Promise<void>> => async dispatch => {
  const isRemoved = accessToken.remove();
  signoutUserFromAirship();
  dispatch(logoutAction());
  await isRemoved;
};
