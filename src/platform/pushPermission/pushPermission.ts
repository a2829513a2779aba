import { Platform } from 'react-native';
import { checkNotifications, requestNotifications } from 'react-native-permissions';

import type { NotificationPermission } from './types';

/** Android asks the user only since version 13; before, every app may send messages and has to ask by itself. */
export const notifiesUnasked = (): boolean => Platform.OS === 'android' && Platform.Version < 33;

export const notificationPermission: NotificationPermission = {
  check: async () => (await checkNotifications().catch(() => undefined))?.status,
  async request() {
    await requestNotifications(['alert', 'sound']).catch(() => {});
  },
};
