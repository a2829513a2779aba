import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';

/** Calls the handler once: now, or when the user is back in the app. Returns what stops it. */
export function onceInApp(handler: () => void): () => void {
  if (AppState.currentState === AppStates.Active) {
    handler();
    return () => {};
  }
  const listener = AppState.addEventListener(AppStateEvents.Change, state => {
    if (state !== AppStates.Active) return;
    listener.remove();
    handler();
  });
  return () => listener.remove();
}
