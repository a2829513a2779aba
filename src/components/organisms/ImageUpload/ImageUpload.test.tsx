/*
 * Tests the photo upload from the tap to the callbacks, in two depths. The first table replaces
 * `imagePicker` itself and checks what the component does with a photo or with null. The second
 * puts the real `imagePicker` back and replaces only the Expo launch functions, so that failures
 * travel through the hooks to the error message. The last two tests cover disabled taps and which
 * photo is shown.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { ComponentProps } from 'react';
import { DeviceEventEmitter } from 'react-native';

import { useOverlay } from '@/hooks/toasts/useOverlay';
import { imagePicker } from '@/platform/imagePicker';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ImageUpload } from './ImageUpload';

// The web version of the permissions stands in for the native one throughout these tests.
jest.mock('@/platform/permissions/permissions', () => jest.requireActual('@/platform/permissions/permissions.web'));
jest.mock('expo-image-picker', () => ({ launchCameraAsync: jest.fn(), launchImageLibraryAsync: jest.fn() }));

const photo = { path: 'file:///shop.jpg', data: 'c2hvcA==' };

/**
 * The test id `_shop` given here is the suffix that `press` and `isChoiceOpen` add to every id.
 */
function open(props: Omit<ComponentProps<typeof ImageUpload>, 'photoOf'>, store = createTestStore()) {
  render(<ImageUpload photoOf="store 1" title="Add" testId="_shop" {...props} />, { wrapper: appProviders(store) });
}
const press = (id: string) => fireEvent.press(screen.getByTestId(`${id}_shop`));
const isChoiceOpen = () => !!screen.queryByTestId('vw_choose_camera_shop');

test.each([
  ['vw_choose_camera', 'openCamera', photo],
  ['vw_choose_gallery_image', 'openLibrary', photo],
  ['vw_choose_camera', 'openCamera', null],
] as const)('%s: %s closes the sheet, and gives %j', async (button, source, picked) => {
  // Spying again on a method that is still spied on returns the same spy with its old calls. The
  // first and third rows both use `openCamera`, hence the `mockClear` below.
  const pick = jest.spyOn(imagePicker, source).mockResolvedValue(picked);
  pick.mockClear();
  const setImage = jest.fn();
  const onUploadImage = jest.fn();
  open({ setImage, onUploadImage });

  press('vw_camera_Container');
  press(button);
  expect(isChoiceOpen()).toBe(false);
  // The sheet has closed before the pick resolves; this empty `act` lets the promise settle, so
  // that the callbacks have run before they are checked.
  await act(async () => {});
  expect(pick).toHaveBeenCalledWith({ cropping: true, includeBase64: true });
  expect(setImage.mock.calls).toEqual(picked ? [[photo]] : []);
  expect(onUploadImage.mock.calls).toEqual(picked ? [[photo.data]] : []);
});

const cancelled = async () => ({ canceled: true, assets: null }) as const;
/**
 * Sends the event first and then ends like a cancelled choice, so only the event tells the two
 * cases apart.
 */
const cropperFails = () => {
  DeviceEventEmitter.emit('unusablePicture');
  return cancelled();
};
const fails = () => Promise.reject(new Error('Failed'));

// The same rejection gives a message from the library but none from the camera.
test.each([
  ["a picture that an Android's cropper can't hold", launchImageLibraryAsync, cropperFails, 'Sorry'],
  ["a photo that it can't read", launchCameraAsync, cropperFails, 'Sorry'],
  ["a picture that the phone can't read", launchImageLibraryAsync, fails, 'Sorry'],
  ['a choice that was cancelled', launchImageLibraryAsync, cancelled, ''],
  ['a camera that is refused', launchCameraAsync, fails, ''],
])('%s', async (_, launch, end, message) => {
  // Removes the spies that the first table left on `imagePicker`; with them in place the launch
  // functions would not be reached.
  jest.restoreAllMocks();
  jest.useFakeTimers();
  jest.mocked(launch).mockImplementation(end);
  const translation = { 'web.profile_picture.upload_failed': { en: 'Sorry' } };
  const store = createTestStore({ global: { currentLanguage: 'en', translation } });
  const setImage = jest.fn();
  open({ setImage }, store);

  press('vw_camera_Container');
  press(launch === launchCameraAsync ? 'vw_choose_camera' : 'vw_choose_gallery_image');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect(launch).toHaveBeenCalled();
  // A second hook under the same store reads the message that the component's own hooks raised.
  const { result } = renderHook(useOverlay, { wrapper: appProviders(store) });
  expect(result.current.errorMsg).toBe(message);
  expect(setImage).not.toHaveBeenCalled();
});

test('a disabled photo takes no tap, its title does', () => {
  open({ disabled: true, enablePhotoLibrary: false });
  press('vw_camera_Container');
  expect(isChoiceOpen()).toBe(false);
  press('vw_title');
  expect(isChoiceOpen()).toBe(true);
  expect(screen.queryByTestId('vw_choose_gallery_image_shop')).toBeNull();
});

test('the stored photo shows until its owner changes it', () => {
  open({ imageURL: 'https://shop.test/old.jpg', image: photo });
  expect(screen.getByTestId('vw_user_image_shop')).toHaveProp('source', [{ uri: 'https://shop.test/old.jpg' }]);
});
