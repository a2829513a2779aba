/*
 * Downloads a file into a blob and gives its object URL, with the cleaned name in the fragment, or
 * `undefined` after an error status or a failed request.
 */
import { missingExtension, patience, withoutFolders } from './fetching';
import type { FetchFile } from './types';

export const fetchFile: FetchFile = async ({ url, name, headers }) => {
  try {
    const answer = await fetch(url, { headers, signal: AbortSignal.timeout(patience) });
    if (!answer.ok) return undefined;
    const extension = missingExtension(name, answer.headers.get('content-type'));
    return `${URL.createObjectURL(await answer.blob())}#/${withoutFolders(name)}${extension}`;
  } catch {
    return undefined;
  }
};
