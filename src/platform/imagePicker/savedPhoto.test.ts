/*
 * The lookup of a saved photo runs here against an invented folder listing: `lstat` supplies the
 * files, and `readFile` answers with a text that contains the path, so the result shows which file
 * was read.
 */
import blobUtil from 'react-native-blob-util';

import { photoSavedSince } from './savedPhoto';

// On any other system the function returns null before it looks at the folder.
jest.mock('react-native/Libraries/Utilities/Platform', () => {
  const { default: platform } = jest.requireActual('react-native/Libraries/Utilities/Platform');
  return { __esModule: true, default: { ...platform, OS: 'android', Version: 34 } };
});
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { CacheDir: '/cache' }, lstat: jest.fn(), readFile: jest.fn(async path => `data of ${path}`) },
}));

const file = (name: string, size: number, lastModified: number) => ({
  path: `/cache/ImagePicker/${name}`,
  // The phone gives both as texts.
  size: String(size),
  lastModified: String(lastModified),
});

// In the last case "left" is the newest at 1200 but empty, so it drops out, and 1100 wins over
// 900. Compared as texts, "900" would come out above "1100".
test.each([
  ['an empty file of a camera that was left', [file('left', 0, 200)], null],
  ['photos from before', [file('old', 5, 99)], null],
  ['the last of several', [file('first', 5, 900), file('last', 5, 1100), file('left', 0, 1200)], 'last'],
])('%s', async (_, files, found) => {
  jest.mocked<(path: string) => Promise<unknown>>(blobUtil.fs.lstat).mockResolvedValue(files);
  const path = `/cache/ImagePicker/${found}`;
  expect(await photoSavedSince(100)).toEqual(found && { path: `file://${path}`, data: `data of ${path}` });
  expect(blobUtil.fs.lstat).toHaveBeenLastCalledWith('/cache/ImagePicker');
});

test('no folder, no photo', async () => {
  jest.mocked(blobUtil.fs.lstat).mockRejectedValue(new Error('does not exist'));
  expect(await photoSavedSince(100)).toBeNull();
});
