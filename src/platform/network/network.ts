import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

import { address } from './address';
import type { Network } from './types';

export const network: Network = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected === true,
  address,
  listen(listener) {
    const subscription = addNetworkStateListener(({ isConnected }) => listener(isConnected === true));
    return () => subscription.remove();
  },
};
