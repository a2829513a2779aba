/** Always connected. */
export const getNetworkStateAsync = async () => ({ isConnected: true });
export const getIpAddressAsync = async () => '192.168.0.2';
/**
 * The listener is dropped uncalled, so no change of the network is ever reported.
 */
export const addNetworkStateListener = () => ({ remove: () => {} });
