import { session } from '@/features/session/session';
import { checkRememberMe } from '@/features/session/signIn/rememberMe';
import { isSignedIn } from '@/features/session/signIn/signOut';
import { oidc } from '@/platform/oidc';
import type { AppThunk } from '@/state/types';

import { renewUnseen } from './renewal';

/**
 * Renews the session of a remembered user shortly before its end. A call that meets the end itself can be lost, take the
 * user to another page or sign them out.
 */
export const renewAhead = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await oidc.isEnding()) || !(await checkRememberMe()).value) return;
  if (isSignedIn(getState()) && !session.isIn('signInByHand')) await dispatch(renewUnseen(() => undefined));
};
