import { useEffect } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';

/** Calls the handler whenever the user comes back to the app; returns what stops it. */
export function onReturnToApp(handler: () => void): () => void {
  let active = AppState.currentState === AppStates.Active;
  const listener = AppState.addEventListener(AppStateEvents.Change, state => {
    const wasActive = active;
    active = state === AppStates.Active;
    if (active && !wasActive) handler();
  });
  return () => listener.remove();
}

/** Calls the handler now and whenever the user comes back to the app. */
export function useForeground(handler: () => void): void {
  useEffect(() => {
    if (AppState.currentState === AppStates.Active) handler();
    return onReturnToApp(handler);
  }, [handler]);
}
