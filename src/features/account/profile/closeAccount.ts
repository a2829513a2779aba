import type { RequestConfig } from '@/api/types';
import { deactivateAccountAction } from '@/features/session/account/credentials';
import { forgetCredentials } from '@/features/session/signIn/rememberMe';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

/** Resolves true when the account is closed. What could open it again goes at once: the app may be ended any moment. */
export const closeAccountAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const isClosed = await dispatch(deactivateAccountAction(undefined, config));
    if (isClosed) await Promise.all([accessToken.remove(), forgetCredentials()]);
    return isClosed;
  };
