import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { imagePicker } from '@/platform/imagePicker';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ImageUpload } from './ImageUpload';

jest.mock('@/platform/permissions/permissions', () => jest.requireActual('@/platform/permissions/permissions.web'));

const photo = { path: 'file:///shop.jpg', data: 'c2hvcA==' };

function open(props: Omit<ComponentProps<typeof ImageUpload>, 'photoOf'>) {
  render(<ImageUpload photoOf="store 1" title="Add" testId="_shop" {...props} />, {
    wrapper: appProviders(createTestStore()),
  });
}
const press = (id: string) => fireEvent.press(screen.getByTestId(`${id}_shop`));
const isChoiceOpen = () => !!screen.queryByTestId('vw_choose_camera_shop');

test.each([
  ['vw_choose_camera', 'openCamera', photo],
  ['vw_choose_gallery_image', 'openLibrary', photo],
  ['vw_choose_camera', 'openCamera', null],
] as const)('%s: %s closes the sheet, and gives %j', async (button, source, picked) => {
  const pick = jest.spyOn(imagePicker, source).mockResolvedValue(picked);
  pick.mockClear();
  const setImage = jest.fn();
  const onUploadImage = jest.fn();
  open({ setImage, onUploadImage });

  press('vw_camera_Container');
  press(button);
  expect(isChoiceOpen()).toBe(false);
  await act(async () => {});
  expect(pick).toHaveBeenCalledWith({ cropping: true, includeBase64: true });
  expect(setImage.mock.calls).toEqual(picked ? [[photo]] : []);
  expect(onUploadImage.mock.calls).toEqual(picked ? [[photo.data]] : []);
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
