import blobUtil from 'react-native-blob-util';

import { isSuccess, patience, withoutFolders } from './fetching';
import type { FetchFile } from './types';

// Into the cache: the system's download manager would leave a second copy, and an error page, among the downloads.
export const fetchFile: FetchFile = async ({ url, name, headers }) => {
  const path = `${blobUtil.fs.dirs.CacheDir}/${withoutFolders(name)}`;
  try {
    const answer = await blobUtil.config({ path, timeout: patience }).fetch('GET', url, headers);
    if (isSuccess(answer.info().status)) return path;
    await blobUtil.fs.unlink(path);
  } catch {
    // No connection, or no room for the file.
  }
  return undefined;
};
