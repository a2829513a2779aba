import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

import { inTurn } from '@/platform/window';

import type { ImageConfiguration, PickedImage } from './types';

/** By default a phone gives its photos as they are, of 10 MB maybe, which takes minutes on a slow line. */
const quality = 0.8;

async function pick(
  launch: (options: ImagePickerOptions) => Promise<ImagePickerResult>,
  { cropping, includeBase64 }: ImageConfiguration,
): Promise<PickedImage | null> {
  try {
    const { assets } = await inTurn(() =>
      launch({ mediaTypes: 'images', allowsEditing: cropping, base64: includeBase64, quality }),
    );
    const image = assets?.[0];
    return image ? { path: image.uri, data: image.base64 ?? '' } : null;
  } catch {
    return null;
  }
}

/** Both resolve nothing when the user backs out, refuses access, or the picture can't be read. */
export const imagePicker = {
  openLibrary: (configuration: ImageConfiguration) => pick(launchImageLibraryAsync, configuration),
  /** The caller has asked for the permission: without it this does nothing. */
  openCamera: (configuration: ImageConfiguration) => pick(launchCameraAsync, configuration),
};
