/*
 * The device's address comes straight from `expo-network`, without a wrapper.
 */
import { getIpAddressAsync } from 'expo-network';

export const address = getIpAddressAsync;
