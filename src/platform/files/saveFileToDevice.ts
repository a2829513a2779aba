import { showAlert } from '@/platform/alert';

import { withoutFolders } from './fetching';
import { publicFolder } from './publicFolder';

interface SavedFile {
  sourcePath: string;
  /** Without one, the file keeps the name that it has. */
  fileName?: string;
  successTitle: string;
  failedTitle: string;
  isShowFailedAlert?: boolean;
}

/** Moves a file to where the user finds it, in the place of its earlier copies. Resolves whether it is there. */
export async function saveFileToDevice({
  sourcePath,
  fileName,
  successTitle,
  failedTitle,
  isShowFailedAlert = true,
}: SavedFile): Promise<boolean> {
  const { base, extension } = partsOf(fileName || sourcePath.slice(sourcePath.lastIndexOf('/') + 1));
  const name = `${base}_${Date.now()}.${extension}`;
  try {
    await publicFolder.moveIn(sourcePath, name);
  } catch {
    if (isShowFailedAlert) showAlert('', failedTitle);
    return false;
  }
  await removeEarlierCopies(base, extension, name);
  if (publicFolder.show) publicFolder.show(name);
  else showAlert('', successTitle);
  return true;
}

function partsOf(fileName: string): { base: string; extension: string } {
  const name = withoutFolders(fileName);
  const dot = name.lastIndexOf('.');
  return { base: name.slice(0, Math.max(dot, 0)), extension: name.slice(dot + 1) };
}

async function removeEarlierCopies(base: string, extension: string, latest: string): Promise<void> {
  if (!base) return;
  const isCopy = (name: string) =>
    name.startsWith(`${base}_`) &&
    name.endsWith(`.${extension}`) &&
    /^\d+$/.test(name.slice(base.length + 1, -extension.length - 1));
  try {
    const copies = (await publicFolder.list()).filter(name => name !== latest && isCopy(name));
    await Promise.allSettled(copies.map(publicFolder.remove));
  } catch {
    // An old copy more is no reason to call the new one a failure.
  }
}
