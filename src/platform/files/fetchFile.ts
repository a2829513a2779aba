import blobUtil, { type FetchBlobResponse, type StatefulPromise } from 'react-native-blob-util';

import { isSuccess, missingExtension, patience, withoutFolders } from './fetching';
import type { FetchFile } from './types';

const contentTypeIn = (headers: Readonly<Record<string, string>> = {}) =>
  Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1];

/** On Android the package's own limit ends with the connecting, and over a line that dies later it waits for ever. */
function untilSilent(download: StatefulPromise<FetchBlobResponse>): Promise<FetchBlobResponse> {
  const wait = () => setTimeout(() => download.cancel(), patience);
  let silence = wait();
  download.progress({ interval: 1000 }, () => {
    clearTimeout(silence);
    silence = wait();
  });
  return download.finally(() => clearTimeout(silence));
}

// Into the cache: the system's download manager would leave a second copy, and an error page, among the downloads.
export const fetchFile: FetchFile = async ({ url, name, headers }) => {
  const path = `${blobUtil.fs.dirs.CacheDir}/${withoutFolders(name)}`;
  try {
    const answer = await untilSilent(blobUtil.config({ path, timeout: patience }).fetch('GET', url, headers));
    const { status, headers: answered } = answer.info();
    if (isSuccess(status)) {
      const extension = missingExtension(name, contentTypeIn(answered));
      if (extension) await blobUtil.fs.mv(path, path + extension);
      return path + extension;
    }
    await blobUtil.fs.unlink(path);
  } catch {
    // No connection, or no room for the file.
  }
  return undefined;
};
