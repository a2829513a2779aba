import { useState } from 'react';

/** True from the first time that `isSo` is. A popup drawn behind it costs nothing before it opens, and can fade out. */
export function useHasBeen(isSo: boolean): boolean {
  const [hasBeen, setHasBeen] = useState(isSo);
  if (isSo && !hasBeen) setHasBeen(true);
  return hasBeen;
}
