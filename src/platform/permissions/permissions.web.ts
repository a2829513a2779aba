import { isIPhone } from '@/platform/isIPhone';

import type { Permission, PermissionStatus, Permissions } from './types';

interface DevicePermissions {
  /** As the system has them now; a permission that is not listed was never asked for. */
  statuses: Partial<Record<Permission, PermissionStatus>>;
  /** What the user answers when asked. */
  answer: PermissionStatus;
}

declare global {
  /** Stands for the phone's permissions and its user; may be changed at any time. */
  var devicePermissions: DevicePermissions | undefined;
}

function device(): DevicePermissions {
  globalThis.devicePermissions ??= { statuses: {}, answer: 'granted' };
  return globalThis.devicePermissions;
}

const statusesOf = (names: readonly Permission[]) =>
  Object.fromEntries(names.map(name => [name, device().statuses[name] ?? 'denied']));

export const permissions: Permissions = {
  groups: {
    CAMERA: ['android.permission.CAMERA'],
    READ_PHONE_STATE: ['android.permission.READ_PHONE_STATE'],
    STORAGE: [],
  },
  check: async names => statusesOf(names),
  async request(names) {
    const { statuses, answer } = device();
    for (const name of names) {
      // The second refusal is final, as on a phone. An iPhone asks only once.
      const isFinal = answer === 'denied' && (isIPhone() || statuses[name] === 'denied');
      statuses[name] = isFinal ? 'blocked' : answer;
    }
    return statusesOf(names);
  },
};
