import { oidc } from '@/platform/oidc';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { askProvider } from './passwordSignIn';

interface NewPassword {
  userId: string;
  password: string;
  /** It is that of who is signed in. */
  isOwn?: boolean;
}

/**
 * For a call that sets a password and got no answer: whether the identity provider takes the new password. It is asked
 * once, since wrong passwords lock a user.
 */
export const isPasswordSet =
  ({ userId, password, isOwn = false }: NewPassword): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(askProvider({ email: userId, password }));
    if (!answer.ok) return false;
    // Nobody is signed in by that who was not, and nobody as somebody else.
    if (isOwn && getState().user.loginstatus) await accessToken.set(answer.tokens.access_token);
    else await oidc.clearTokens();
    return true;
  };
