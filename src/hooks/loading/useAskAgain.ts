import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onReturnToApp } from '@/hooks/device/useForeground';
import { network } from '@/platform/network';

import { useTellOfFailure } from './useTellOfFailure';

/** The user opened the screen, or came back to it together with the app or the connection. */
export type Occasion = 'visit' | 'return';

/** Calls the handler whenever the user comes back to the app or the connection returns; gives what stops it. */
export function onReturn(handler: () => void): () => void {
  const stopListening = [onReturnToApp(handler), network.listen(isConnected => isConnected && handler())];
  return () => {
    for (const stop of stopListening) stop();
  };
}

/**
 * Calls the handler whenever something that failed is worth another try: its screen gains the focus and, while it has
 * it, the user comes back to the app or the connection returns. A new handler is called at once. It decides by itself
 * whether anything is missing. Where it resolves false, the load failed, and the user is told once for each visit.
 * Returns what a press on "try again" calls.
 */
export function useAskAgain(askAgain: (occasion: Occasion) => unknown): () => Promise<void> {
  const tellOfFailure = useTellOfFailure();
  const askAndTell = useCallback(async () => {
    if ((await askAgain('visit')) === false) tellOfFailure();
  }, [askAgain, tellOfFailure]);
  useFocusEffect(
    useCallback(() => {
      askAndTell();
      return onReturn(() => askAgain('return'));
    }, [askAndTell, askAgain]),
  );
  return askAndTell;
}
