import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

import { address } from './address';
import type { Network } from './types';

const listeners = new Set<(connected: boolean) => void>();
let isSubscribed = false;
let wasConnected = true;

/** The system reports "connected" at every change of signal too, and to its first listener at once. */
function report(connected: boolean): void {
  if (connected === wasConnected) return;
  wasConnected = connected;
  for (const listener of [...listeners]) listener(connected);
}

async function isConnected(): Promise<boolean> {
  const connected = (await getNetworkStateAsync()).isConnected === true;
  // Never the return: an Android still names the network that it has just lost.
  if (!connected) report(false);
  return connected;
}

export const network: Network = {
  isConnected,
  address,
  listen(listener) {
    if (!isSubscribed) {
      isSubscribed = true;
      addNetworkStateListener(state => report(state.isConnected === true));
      // An Android that starts without a connection reports nothing until there is one.
      isConnected().catch(() => {});
    }
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
