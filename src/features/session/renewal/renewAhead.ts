import { replaceEnded } from '@/api/clients/sessionCheck';
import { session } from '@/features/session/session';
import { isSignedIn } from '@/features/session/signIn/signOut';
import { oidc } from '@/platform/oidc';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { keepTrying } from '@/state/calls/keepTrying';
import { requestConfig } from '@/state/calls/requestConfig';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { renewUnseen } from './renewal';

/**
 * Renews the session shortly before its end. A call that meets the end itself can be lost, take the user to another page
 * or sign them out. So what is asked for after the end, by who comes back, waits for the new token.
 */
export const renewAhead = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isEnding = oidc.isEnding();
  const { TOKEN: token, sentFor } = requestConfig(getState());
  const isWanted = () => accessToken.get() === token && isSignedIn(getState()) && !session.isIn('signInByHand');
  async function renew(): Promise<void> {
    if (!(await isEnding)) return;
    await keepTrying(async () => (await dispatch(renewUnseen(() => undefined))) !== 'failed', isWanted);
  }
  const renewal = renew();
  const isOver = async () => (await isEnding) && !(await oidc.isAuthenticated());
  async function next() {
    if (await isOver()) await atMost(renewal);
    // Whoever has signed in meanwhile has nothing to do with the calls that wait.
    return isStillWanted({ sentFor }, getState(), 'signIn') ? accessToken.get() : token;
  }
  // At once: the return itself has a lot loaded.
  replaceEnded(token, next());
  await renewal;
};
