import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { getAccountAction } from '@/features/session/account/account';
import { handleOktaSignIn } from '@/features/session/signIn/passwordSignIn';
import type { Credentials } from '@/features/session/signIn/rememberMe';
import { logoutUserForcefully } from '@/features/session/signIn/signOut';
import { whileLoading } from '@/features/session/whileLoading';
import { requestConfig } from '@/state/calls/requestConfig';

/**
 * Signs the user in under a new number, for the store that is in use. Resolves false when that is refused: the old
 * number holds no more either, so the log-in screen opens.
 */
export const signInAnewAction = whileLoading((credentials: Credentials) => async (dispatch, getState) => {
  if (!(await dispatch(handleOktaSignIn(credentials)))) {
    await dispatch(logoutUserForcefully());
    return false;
  }
  const config = { ...requestConfig(getState()), timeout: AppLaunchAPITimeoutTime };
  await dispatch(getAccountAction({ options: { updateCurrentStore: true, isRenewal: true } }, config));
  return true;
});
