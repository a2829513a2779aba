import { Platform } from 'react-native';

/** On iOS a window that opens while another is closing may never show. */
export async function windowGap(): Promise<void> {
  if (Platform.OS === 'ios') await new Promise(resolve => setTimeout(resolve, 1000));
}
