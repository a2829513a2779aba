import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { DeviceEventEmitter } from 'react-native';

import { inTurn } from '@/platform/window';

import type { ImageConfiguration, PickedPicture } from './types';

/** By default a phone gives its photos as they are, of 10 MB maybe, which takes minutes on a slow line. */
const quality = 0.8;

async function pick(
  launch: (options: ImagePickerOptions) => Promise<ImagePickerResult>,
  { cropping, includeBase64 }: ImageConfiguration,
): Promise<PickedPicture> {
  let isUnusable = false;
  // An Android's cropper has failed. The picker itself then says that the user has cancelled: see `app.config.ts`.
  const cropper = DeviceEventEmitter.addListener('unusablePicture', () => {
    isUnusable = true;
  });
  try {
    const { assets } = await inTurn(() =>
      launch({ mediaTypes: 'images', allowsEditing: cropping, base64: includeBase64, quality }),
    );
    const image = assets?.[0];
    if (image) return { path: image.uri, data: image.base64 ?? '' };
    return isUnusable ? 'unusable' : null;
  } finally {
    cropper.remove();
  }
}

export const imagePicker = {
  /** It needs no permission: what fails is the picture. */
  openLibrary: (configuration: ImageConfiguration) =>
    pick(launchImageLibraryAsync, configuration).catch(() => 'unusable' as const),
  /** The caller has asked for the permission: without it, or without a camera, this does nothing. */
  openCamera: (configuration: ImageConfiguration) => pick(launchCameraAsync, configuration).catch(() => null),
};
