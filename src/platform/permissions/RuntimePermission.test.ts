/*
 * Runs RuntimePermission against a pretended phone and checks both its result and whether it
 * offers the system settings. Each test puts statuses and the user's answer into
 * globalThis.devicePermissions, which the web version of the permissions reads and changes on each
 * request. Alert is spied on, so the dialog's texts and buttons can be read from the recorded
 * call.
 */
import { Alert, Linking } from 'react-native';

import { RuntimePermission } from './RuntimePermission';
import type { Permission, PermissionStatus } from './types';

jest.mock('./permissions', () => jest.requireActual('./permissions.web'));

const camera = 'android.permission.CAMERA';
const phone = 'android.permission.READ_PHONE_STATE';

const texts = {
  permission_settings_dialog_title: 'Allow it',
  permission_settings_dialog_description: 'The phone refuses.',
  permission_settings_dialog_open_settings: 'Settings',
  permission_settings_dialog_cancel: 'Cancel',
};

interface Case {
  asked?: Permission[];
  /**
   * A permission left out counts as denied, so it can still be asked for.
   */
  statuses?: Partial<Record<Permission, PermissionStatus>>;
  answer?: PermissionStatus;
  granted: boolean;
  offersSettings?: boolean;
}

// A user who keeps refusing is asked again while the status is denied; the final refusal makes it
// blocked, which brings up the dialog. Where one is blocked and the other can be asked for, only
// the answer to that request decides.
test.each<[string, Case]>([
  ['nothing to ask for', { asked: [], granted: true }],
  ['granted long ago', { statuses: { [camera]: 'granted', [phone]: 'limited' }, answer: 'denied', granted: true }],
  ['granted when asked', { granted: true }],
  ['refused until the system stops asking', { answer: 'denied', granted: false, offersSettings: true }],
  ['one is blocked, the other granted when asked', { statuses: { [camera]: 'blocked' }, granted: true }],
  [
    'one is blocked, nothing to ask for',
    { statuses: { [camera]: 'blocked', [phone]: 'granted' }, granted: false, offersSettings: true },
  ],
  [
    'the phone has no such thing',
    { statuses: { [camera]: 'unavailable', [phone]: 'granted' }, granted: false, offersSettings: false },
  ],
])('%s', async (_name, { asked = [camera, phone], statuses = {}, answer = 'granted', granted, offersSettings }) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  globalThis.devicePermissions = { statuses, answer };
  expect(await RuntimePermission(asked, texts)).toEqual({ granted });
  expect(alert).toHaveBeenCalledTimes(offersSettings ? 1 : 0);
});

test('the dialog leads to the system settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  globalThis.devicePermissions = { statuses: { [camera]: 'blocked' }, answer: 'granted' };
  await RuntimePermission([camera], texts);
  const [title, message, [settings, cancel] = []] = alert.mock.calls[0] ?? [];
  expect([title, message, settings?.text, cancel?.text]).toEqual(Object.values(texts));
  // Cancel has no handler of its own, so pressing it does nothing.
  cancel?.onPress?.();
  expect(openSettings).not.toHaveBeenCalled();
  settings?.onPress?.();
  expect(openSettings).toHaveBeenCalled();
});
