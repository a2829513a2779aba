import { useSyncExternalStore } from 'react';

import { getCurrentRoute, navigationRef } from './navigationRef';

function subscribe(listener: () => void): () => void {
  const stops = [navigationRef.addListener('state', listener), navigationRef.addListener('ready', listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

/** The name of the screen that the user sees, nothing before the first one. */
export const useCurrentRoute = () => useSyncExternalStore(subscribe, getCurrentRoute);
