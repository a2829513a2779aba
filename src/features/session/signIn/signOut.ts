import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { forgetBeneficiary } from '@/features/session/account/beneficiary';
import { session } from '@/features/session/session';
import { getCurrentRoute } from '@/hooks/navigation/navigationRef';
import { oidc } from '@/platform/oidc';
import { signoutUserFromAirship } from '@/state/push';
import { accessToken } from '@/state/storage/accessToken';
import { keepNow } from '@/state/storage/persistence';
import type { AppThunk, RootState } from '@/state/types';

import { forgetCredentials } from './rememberMe';
import { closeScreensBelow, resetToScreen } from './screens';
import { logoutAction } from './signIn';

type Target = typeof views.welcome | typeof views.login;

/**
 * Ends the session, whatever a step of it fails at. A sign-out that leads to the sign-in screen keeps the access token,
 * so that the next start leads there too.
 */
export const handleLogOut =
  (target: Target = views.welcome): AppThunk<Promise<void>> =>
  async dispatch => {
    const isLeaving = target === views.welcome;
    await session.during('signOut', async () => {
      // Before the user sees the landing page and ends the app: the next start would go on with the session.
      if (isLeaving) await Promise.all([accessToken.forget(), forgetBeneficiary()]);
      // Screens that are still there when their store goes would load everything anew, for no one.
      if (getCurrentRoute() === views.login) closeScreensBelow();
      else await resetToScreen(target, isLeaving ? { logout: true } : undefined);
      dispatch(logoutAction());
    });
    if (!useLocalFeatureFlag().isMexico) signoutUserFromAirship();
    // Side by side, because the provider may take its time or refuse. A start that ends at the log-in goes on without it.
    const isCleared = oidc.clearTokens();
    if (isLeaving) await Promise.all([isCleared, accessToken.remove()]);
  };

/**
 * For who signs in, registers or replaces a forgotten password while somebody still is signed in: the log-in can be opened
 * by a link, or by a message's button. The screen stays, and so do the provider's tokens: a sign-in has replaced them, or
 * the next one will.
 */
export const endStandingSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().user.loginstatus) return;
  closeScreensBelow();
  dispatch(logoutAction());
  signoutUserFromAirship();
  // Before the device has the new user's token: the app can end at any time, and the next start would join the two.
  await Promise.all([accessToken.remove(), forgetBeneficiary(), keepNow()]);
};

/** Not from the moment on that a sign-out begins, whose end takes a while. */
export const isSignedIn = ({ user }: Pick<RootState, 'user'>): boolean =>
  user.loginstatus === true && !session.isIn('signOut');

/** After a session that the back end refuses: nothing signs the user in again but the user. */
export const logoutUserForcefully = (): AppThunk<Promise<void>> => async dispatch => {
  await Promise.all([forgetCredentials(), dispatch(handleLogOut(views.login))]);
};
