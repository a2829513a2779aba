import { replaceEnded } from '@/api/clients/sessionCheck';
import { session } from '@/features/session/session';
import { isSignedIn } from '@/features/session/signIn/signOut';
import { oidc } from '@/platform/oidc';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { accessToken } from '@/state/storage/accessToken';
import type { AppThunk } from '@/state/types';

import { renewUnseen } from './renewal';

/** Milliseconds before each try: the first calls of a phone that wakes up can get lost. */
const pauses = [0, 1000, 3000];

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
    for (const pause of pauses) {
      if (pause) await new Promise(resolve => setTimeout(resolve, pause));
      if (!isWanted() || (await dispatch(renewUnseen(() => undefined))) !== 'failed') return;
    }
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
