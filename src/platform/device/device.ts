/*
 * Asks the system for the identifier; on iOS a missing one becomes an empty string.
 */
import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

import type { Device } from './types';

export const device: Device = {
  id: async () => (Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId()),
};
