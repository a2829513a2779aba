import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';

import { permissions as system } from './permissions';
import type { Permission, PermissionStatuses } from './types';

type SettingsTexts = Record<
  | 'permission_settings_dialog_title'
  | 'permission_settings_dialog_description'
  | 'permission_settings_dialog_open_settings'
  | 'permission_settings_dialog_cancel',
  string
>;

/** Asks for what is missing. The user is shown the way to the system settings when he may not be asked any more. */
export async function RuntimePermission(
  permissions: readonly Permission[] | null | undefined,
  texts: SettingsTexts,
): Promise<{ granted: boolean }> {
  if (!permissions?.length) return { granted: true };
  return { granted: await settle(permissions, await system.check(permissions), texts) };
}

RuntimePermission.PERMISSIONS = system.groups;

async function settle(
  permissions: readonly Permission[],
  statuses: PermissionStatuses,
  texts: SettingsTexts,
): Promise<boolean> {
  const missing = permissions.filter(name => statuses[name] !== 'granted' && statuses[name] !== 'limited');
  if (missing.length === 0) return true;

  const requestable = missing.filter(name => statuses[name] === 'denied');
  // From here on, only what the user was asked for counts.
  if (requestable.length > 0) return settle(requestable, await system.request(requestable), texts);

  if (missing.some(name => statuses[name] === 'blocked')) offerSettings(texts);
  return false;
}

function offerSettings(texts: SettingsTexts): void {
  showAlert(texts.permission_settings_dialog_title, texts.permission_settings_dialog_description, [
    { text: texts.permission_settings_dialog_open_settings, onPress: links.openSettings },
    { text: texts.permission_settings_dialog_cancel },
  ]);
}
