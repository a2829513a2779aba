import { Platform } from 'react-native';

import { inTime } from '@/utils/inTime';

/** Resolves when the work has ended, however it did, or when the time is up. */
export const atMost = (milliseconds: number, work: Promise<unknown>): Promise<unknown> =>
  inTime(work, milliseconds).catch(() => undefined);

/** On iOS a window that opens while another is closing may never show. */
export async function windowGap(): Promise<void> {
  if (Platform.OS === 'ios') await new Promise(resolve => setTimeout(resolve, 1000));
}
