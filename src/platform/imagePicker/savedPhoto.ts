import { Platform } from 'react-native';
import blobUtil from 'react-native-blob-util';

import type { PickedImage } from './types';

const { fs } = blobUtil;

/**
 * The last photo that the camera has saved for the app since that time. The picker's own `getPendingResultAsync` has
 * none once the system has ended the process: what it needs for that is kept only where a screen ends in order.
 */
export async function photoSavedSince(time: number): Promise<PickedImage | null> {
  // An iPhone's camera is a part of the app.
  if (Platform.OS !== 'android') return null;
  // The picker's folder, in which the camera gets an empty file to fill.
  const files = await fs.lstat(`${fs.dirs.CacheDir}/ImagePicker`).catch(() => []);
  // The numbers come as texts.
  const photos = files.filter(({ size, lastModified }) => Number(size) > 0 && Number(lastModified) >= time);
  const last = photos.sort((one, other) => Number(other.lastModified) - Number(one.lastModified))[0];
  if (!last) return null;
  const data = await fs.readFile(last.path, 'base64').catch(() => null);
  return typeof data === 'string' ? { path: `file://${last.path}`, data } : null;
}
