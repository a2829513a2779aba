import type { PermissionStatus } from '@/platform/permissions/types';

import type { NotificationPermission } from './types';

declare global {
  /** Makes the page an old phone, whose system does not ask. */
  var isOldPhone: boolean | undefined;
  /** Stands for the phone's permission and for what its user answers when asked; may be changed at any time. */
  var deviceNotifications: { status: PermissionStatus; answer: PermissionStatus } | undefined;
}

export const notifiesUnasked = (): boolean => globalThis.isOldPhone === true;

export const notificationPermission: NotificationPermission = {
  check: async () => globalThis.deviceNotifications?.status ?? 'granted',
  async request() {
    const device = globalThis.deviceNotifications;
    if (device?.status === 'denied') device.status = device.answer;
  },
};
