import type { PermissionStatus } from '@/platform/permissions/types';

/** Whether the app may show notifications. No call rejects. */
export interface NotificationPermission {
  /** Without asking the user; nothing when the system does not tell. */
  check(): Promise<PermissionStatus | undefined>;
  /** Resolves when the user has answered. */
  request(): Promise<void>;
}
