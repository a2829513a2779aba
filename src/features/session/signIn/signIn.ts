import { AuthAPI } from '@/api/services/AuthAPI';
import type { RequestConfig } from '@/api/types';
import { baseMessages } from '@/config/codes/errorMessages';
import type { LoginType } from '@/config/codes/loginVocabulary';
import {
  LOGIN_TYPE,
  LOGIN_USER_ERROR,
  VERIFY_MIGRATION_STATUS_ERROR,
  VERIFY_MIGRATION_STATUS_SUCCESS,
} from '@/features/session/actionTypes';
import { clearStoreAction } from '@/features/session/stores/stores';
import type { MigrationStatus } from '@/features/session/types';
import { clearCreditBlockMessageSeenAction } from '@/state/popups/credit';
import { clearPushMessages } from '@/state/push';
import { LOGIN_USER_SUCCESS, LOGOUT_USER_SUCCESS } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';
import type { ValueOf } from '@/utils/values';

import { authAnswer } from './authAnswer';

/** `userData` is what the sign-in answered. */
export const loginSucceeded = (userData: unknown) => ({ type: LOGIN_USER_SUCCESS, payload: userData });
export const loginRenewed = (userData: unknown) => ({ ...loginSucceeded(userData), isRenewal: true });
export const loginWithoutApiAction = () => loginSucceeded(true);

/** With a translation key or a finished text. */
export const loginRefused = (message: string | null) => ({ type: LOGIN_USER_ERROR, payload: message });
export const clearLoginErrorMessage = () => loginRefused(null);

export const setLoginType = (payload: { loginType?: ValueOf<typeof LoginType> }) => ({ type: LOGIN_TYPE, payload });

const migrationChecked = (status: MigrationStatus, hasFailed: boolean) => ({
  type: hasFailed ? VERIFY_MIGRATION_STATUS_ERROR : VERIFY_MIGRATION_STATUS_SUCCESS,
  payload: status,
});

export type SignInAction = ReturnType<typeof loginRefused | typeof setLoginType | typeof migrationChecked>;

/**
 * Leaves nothing of the user in the state store but the id of the last store, to which the basket belongs, and no
 * message in the phone's list.
 */
export const logoutAction = (): AppThunk => dispatch => {
  clearPushMessages();
  dispatch({ type: LOGOUT_USER_SUCCESS });
  dispatch(clearStoreAction());
  dispatch(clearCreditBlockMessageSeenAction());
};

/** Signs in at the main API itself instead of the identity provider. */
export const loginAction =
  (credentials: object, config: RequestConfig): AppThunk<Promise<void>> =>
  async dispatch => {
    const { hasFailed, body } = await authAnswer<{ token: string }>(AuthAPI.login(credentials, config));
    if (body.token) dispatch(loginSucceeded(body));
    else dispatch(loginRefused(hasFailed ? baseMessages.networkError : baseMessages.credentialsNotFound));
  };

/** What the back end knows of a user id. */
export interface UserIdStatus {
  /** "INACTIVE" for a user who can't sign in. */
  status?: string;
  /** The phone number that the user signs in with is being changed. */
  numberUpdateInProgress?: boolean;
  /** As the identity provider has it: "DEPROVISIONED" while the number changes. */
  oktaStatus?: string;
  errorCode?: string;
}

/** Resolves an empty record when the back end can't tell. */
export const verifyUserProfileId =
  ({ userId }: { userId: string }, config: RequestConfig): AppThunk<Promise<UserIdStatus>> =>
  async () =>
    (await authAnswer<UserIdStatus>(AuthAPI.verifyUserId(userId, config))).body;

/** Resolves what the back end says even when it refuses. */
export const verifyMigrationStatus =
  (request: { userIdType: string; userId: string }, config: RequestConfig): AppThunk<Promise<MigrationStatus>> =>
  async dispatch => {
    const { hasFailed, body, code } = await authAnswer<MigrationStatus>(AuthAPI.verifyMigrationStatus(request, config));
    // Nothing else of the answer: the user's slice is kept on the device.
    const status = { migrationStatus: body.migrationStatus, errorCode: code };
    dispatch(migrationChecked(status, hasFailed));
    return status;
  };
