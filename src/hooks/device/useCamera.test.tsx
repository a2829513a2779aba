/*
 * Follows a press on "take photo" to a picture, an alert or nothing. The first table tests
 * cameraStep alone; the other tests run useCamera through pressTwice, with permissions set on
 * globalThis and spies for the camera and the alert. The hook remembers that it has asked, so what
 * the second press brings can depend on the first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';

import { imagePicker } from '@/platform/imagePicker';
import type { PermissionStatus } from '@/platform/permissions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { cameraStep } from './cameraStep';
import { useCamera } from './useCamera';

jest.mock('@/platform/permissions/permissions', () => jest.requireActual('@/platform/permissions/permissions.web'));

// What was asked or stored is varied for denied alone. There, no record leads to a request,
// cameraAccess true with permission denied to nothing, and the other two records to an alert.
test.each([
  ['limited', false, null, 'camera'],
  ['blocked', false, null, 'alert'],
  ['unavailable', false, null, 'alert'],
  ['denied', false, null, 'request'],
  ['denied', true, null, 'alert'],
  ['denied', false, { firstTime: true, cameraAccess: false, permission: '' }, 'alert'],
  ['denied', false, { firstTime: true, cameraAccess: true, permission: 'granted' }, 'alert'],
  ['denied', false, { firstTime: true, cameraAccess: true, permission: 'denied' }, 'nothing'],
] as const)('the camera is %s, asked for: %s, stored: %j', (status, wasAsked, stored, step) => {
  expect(cameraStep(status, wasAsked, stored)).toBe(step);
});

/** Presses "take photo" twice: what each of them brought. */
async function pressTwice(status: PermissionStatus | undefined, answer: PermissionStatus) {
  globalThis.devicePermissions = { statuses: status ? { 'android.permission.CAMERA': status } : {}, answer };
  const photo = { path: 'file:///shop.jpg', data: 'c2hvcA==' };
  jest.spyOn(imagePicker, 'openCamera').mockResolvedValue(photo);
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  // One rendering serves both presses, or the second would start with wasAsked false again.
  const { result } = renderHook(useCamera, { wrapper: appProviders(createTestStore()) });
  const press = () =>
    act(async () => {
      // An alert left from the first press would make the second read as settings.
      alert.mockClear();
      const image = await result.current('store 1', { cropping: true, includeBase64: true });
      return image ? 'photo' : alert.mock.calls.length > 0 ? 'settings' : 'nothing';
    });
  return { seen: [await press(), await press()], alert };
}

// Refused when asked, step by step: the first press requests, gets no camera and shows nothing,
// but sets wasAsked; the second then goes straight to the alert. Allowed long ago has the answer
// denied, so that a needless request would show.
test.each<[string, PermissionStatus | undefined, PermissionStatus, string[]]>([
  ['allowed long ago', 'granted', 'denied', ['photo', 'photo']],
  ['allowed when asked', undefined, 'granted', ['photo', 'photo']],
  ['refused when asked', undefined, 'denied', ['nothing', 'settings']],
  ['refused for good, which an Android tells only when asked', 'denied', 'denied', ['settings', 'settings']],
  ['refused for good', 'blocked', 'denied', ['settings', 'settings']],
])('a camera that was %s', async (_, status, answer, seen) => {
  expect((await pressTwice(status, answer)).seen).toEqual(seen);
});

test('an iPhone, where the first refusal is final, shows the settings from the next press on', async () => {
  globalThis.actsAsIPhone = true;
  const { seen } = await pressTwice(undefined, 'denied');
  // Reset ahead of the expectation, so that a failed one doesn't leave later tests on an iPhone.
  globalThis.actsAsIPhone = undefined;
  expect(seen).toEqual(['nothing', 'settings']);
});

test('the settings open from the alert', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const { alert } = await pressTwice('blocked', 'denied');
  // The clearing before each press leaves only the second one's alert in the calls; its third
  // argument holds the buttons. The empty defaults let a missing alert fail at the last
  // expectation instead of here.
  const [, , [cancel, settings] = []] = alert.mock.calls[0] ?? [];
  cancel?.onPress?.();
  expect(openSettings).not.toHaveBeenCalled();
  settings?.onPress?.();
  expect(openSettings).toHaveBeenCalled();
});
