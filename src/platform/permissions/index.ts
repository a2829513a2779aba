export { permissions } from './permissions';
export { RuntimePermission } from './RuntimePermission';
export type { Permission, PermissionStatus } from './types';
