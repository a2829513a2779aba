import { replaceEnded } from '@/api/clients/sessionCheck';
import { type Renewal, session } from '@/features/session/session';
import { isSignedIn } from '@/features/session/signIn/signOut';
import { oidc } from '@/platform/oidc';
import { atMost } from '@/state/calls/atMost';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { renewUnseen } from './renewal';

/**
 * Renews the session shortly before its end. A call that meets the end itself can be lost, take the user to another page
 * or sign them out. So what is asked for after the end, by who comes back, waits for the new token.
 */
export const renewAhead = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isEnding = oidc.isEnding();
  async function renew(): Promise<Renewal | undefined> {
    if (!(await isEnding) || !isSignedIn(getState()) || session.isIn('signInByHand')) return undefined;
    return dispatch(renewUnseen(() => undefined));
  }
  const token = accessToken.get();
  const renewal = renew();
  const isOver = async () => (await isEnding) && !(await oidc.isAuthenticated());
  const next = async () => ((await isOver()) && (await atMost(renewal)) === 'renewed' ? accessToken.get() : token);
  // At once: the return itself has a lot loaded.
  replaceEnded(token, next());
  await renewal;
};
