import type { LearnItem } from './types';

export function kindOf({ images, videos }: LearnItem) {
  if (images.length > 0) return 'image';
  return videos.length > 0 ? 'video' : 'file';
}

/** The name under which a download is saved. The address is remote text, and must not steer where the file goes. */
export function fileNameOf(address: string): string {
  const path = address.replace(/[?#].*$/s, '').replace(/^([a-z][a-z\d+.-]*:)?\/\/[^/]*/i, '');
  const name = path
    .slice(path.lastIndexOf('/') + 1)
    .replace(/[\\:*"<>|\p{Cc}]/gu, '_')
    .replace(/^\.+/, '');
  return name || 'file';
}
