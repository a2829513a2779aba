/*
 * Checks the Android way of moving a file among the downloads: the type chosen, the path read from
 * an address, and the notification.
 */
import blobUtil from 'react-native-blob-util';

import { publicFolder } from './publicFolder';

// The folder is chosen by platform when the module loads, so the mock has to be in place by then.
// Version 34 takes the way through the media store.
jest.mock('react-native/Libraries/Utilities/Platform', () => {
  const { default: platform } = jest.requireActual('react-native/Libraries/Utilities/Platform');
  return { __esModule: true, default: { ...platform, OS: 'android', Version: 34 } };
});

jest.mock('react-native-blob-util', () => ({
  android: { addCompleteDownload: jest.fn() },
  fs: { dirs: { LegacyDownloadDir: '/downloads' }, unlink: jest.fn(async () => {}) },
  MediaCollection: { copyToMediaStore: jest.fn(async () => {}) },
}));

test.each([
  ['4711_1.pdf', 'application/pdf'],
  ['Shelf.JPG', 'image/jpeg'],
  ['report.xyz', 'application/octet-stream'],
])('%s goes among the downloads as %s, with a notification that may fail', async (name, mime) => {
  // The refusal must not reach the caller, or the awaited `moveIn` below would reject.
  const announce = jest.mocked(blobUtil.android.addCompleteDownload).mockRejectedValue(new Error('refused'));
  await publicFolder.moveIn('file:///cache/a%20b', name);
  expect(blobUtil.MediaCollection.copyToMediaStore).toHaveBeenLastCalledWith(
    { name, parentFolder: '', mimeType: mime },
    'Download',
    '/cache/a b',
  );
  expect(announce).toHaveBeenLastCalledWith(
    expect.objectContaining({ mime, path: `/downloads/${name}`, showNotification: true }),
  );
});
