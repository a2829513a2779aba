import { useLocalFeatureFlag } from '@/config/featureFlags';
import { views } from '@/config/views';
import { getCurrentRoute } from '@/hooks/navigationRef';
import { oidc } from '@/platform/oidc';
import { accessToken } from '@/state/accessToken';
import { signoutUserFromAirship } from '@/state/push';
import { StorageService } from '@/state/StorageService';
import type { AppThunk } from '@/state/types';

import { forgetCredentials } from './rememberMe';
import { resetToScreen } from './screens';
import { logoutAction } from './signIn';

type Target = typeof views.welcome | typeof views.login;

/**
 * Ends the session, whatever a step of it fails at. A sign-out that leads to the sign-in screen keeps the access token,
 * so that the next start leads there too.
 */
export const handleLogOut =
  (target: Target = views.welcome): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(logoutAction());
    if (!useLocalFeatureFlag().isMexico) signoutUserFromAirship();
    const isClearedAtProvider = oidc.clearTokens();
    const isLeaving = target === views.welcome;
    if (isLeaving) {
      await Promise.all([
        accessToken.remove(),
        StorageService.removeLocalItem('beneficiaryDetailBackUp'),
        StorageService.removeLocalItem('beneficiaryDetail'),
      ]);
    }
    // The provider may take its time; the user need not look at it.
    if (getCurrentRoute() !== views.login) resetToScreen(target, isLeaving ? { logout: true } : undefined);
    await isClearedAtProvider;
  };

/** After a session that the back end refuses: nothing signs the user in again but the user. */
export const logoutUserForcefully = (): AppThunk<Promise<void>> => async dispatch => {
  await Promise.all([forgetCredentials(), dispatch(handleLogOut(views.login))]);
};
