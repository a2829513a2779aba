import type { Permission, PermissionStatus } from 'react-native-permissions';

export type { Permission, PermissionStatus };

export type PermissionStatuses = Readonly<Partial<Record<Permission, PermissionStatus>>>;

export interface Permissions {
  /** What to ask for before a task; nothing where this system lets every app do it. */
  groups: Readonly<Record<'CAMERA' | 'READ_PHONE_STATE' | 'STORAGE', readonly Permission[]>>;
  /** Without asking the user. */
  check(permissions: readonly Permission[]): Promise<PermissionStatuses>;
  request(permissions: readonly Permission[]): Promise<PermissionStatuses>;
}
