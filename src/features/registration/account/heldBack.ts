/*
 * Logs out and then loads the feature flags again, inside the loading wrapper unless the log-in
 * screen is already showing.
 */
import { views } from '@/config/routes/views';
import { handleLogOut } from '@/features/session/signIn/signOut';
import { whileLoading } from '@/features/session/whileLoading';
import { getCurrentRoute } from '@/hooks/navigation/navigationRef';
import { requestConfig } from '@/state/calls/requestConfig';
import { getFeatureFlagAction } from '@/state/global/loaders';
import { resetJiraApiAction } from '@/state/popups/modal';
import type { AppThunk } from '@/state/types';

const signOut = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(handleLogOut());
  // The state is read only after the log-out has finished, so the flags are requested with the
  // configuration that holds from then on.
  await dispatch(getFeatureFlagAction(undefined, requestConfig(getState())));
};

/** Who doesn't wait for the check of the store is signed out. */
export const leaveUncheckedStore = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  dispatch(resetJiraApiAction());
  if (getCurrentRoute() === views.login) return dispatch(signOut());
  return dispatch(whileLoading(signOut)(undefined, requestConfig(getState())));
};
