import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onReturnToApp } from '@/hooks/device/useForeground';
import { network } from '@/platform/network';
import { renewedInPlace } from '@/state/calls/renewedInPlace';
import { unasked } from '@/state/calls/unasked';

import { useTellOfFailure } from './useTellOfFailure';

/** The user opened the screen, or came back to it together with the app or the connection. */
export type Occasion = 'visit' | 'return';

/** Calls the handler whenever the user comes back to the app or the connection returns; gives what stops it. */
export function onReturn(handler: () => void): () => void {
  const ask = () => unasked(handler);
  const stopListening = [onReturnToApp(ask), network.listen(isConnected => isConnected && ask())];
  return () => {
    for (const stop of stopListening) stop();
  };
}

/** The same for what may have failed, which is also worth another try when a session that had run out is renewed. */
export function onNewChance(handler: () => void): () => void {
  const stopReturns = onReturn(handler);
  const stopRenewals = renewedInPlace.listen(() => unasked(handler));
  return () => {
    stopReturns();
    stopRenewals();
  };
}

/**
 * Calls the handler whenever something that failed is worth another try: its screen gains the focus and, while it has
 * it, the user comes back to the app, or the connection or the session does. A new handler is called at once. It decides
 * by itself whether anything is missing. Where it resolves false, the load failed, and the user is told once for each visit.
 * Returns what a press on "try again" calls.
 */
export function useAskAgain(askAgain: (occasion: Occasion) => unknown): () => Promise<void> {
  const tellOfFailure = useTellOfFailure({ isAskedAgain: true });
  const askAndTell = useCallback(async () => {
    if ((await askAgain('visit')) === false) tellOfFailure();
  }, [askAgain, tellOfFailure]);
  useFocusEffect(
    useCallback(() => {
      askAndTell();
      return onNewChance(() => askAgain('return'));
    }, [askAndTell, askAgain]),
  );
  return askAndTell;
}
