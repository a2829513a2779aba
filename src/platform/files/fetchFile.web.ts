import { patience, withoutFolders } from './fetching';
import type { FetchFile } from './types';

export const fetchFile: FetchFile = async ({ url, name, headers }) => {
  try {
    const answer = await fetch(url, { headers, signal: AbortSignal.timeout(patience) });
    return answer.ok ? `${URL.createObjectURL(await answer.blob())}#/${withoutFolders(name)}` : undefined;
  } catch {
    return undefined;
  }
};
