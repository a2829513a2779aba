import { startTransition, useEffect, useMemo, useState } from 'react';

/**
 * What a list of findings holds. While nothing is found it waits backstage with what the empty phrase finds, which
 * folds every text and makes the rows. They come backwards first, so that reusing rows has been run once too.
 */
export function useStandIns<Entry>(
  found: readonly Entry[],
  all: readonly Entry[],
  find: (all: readonly Entry[], phrase: string) => Entry[],
): readonly Entry[] {
  const [isBackwards, setBackwards] = useState(true);
  useEffect(() => startTransition(() => setBackwards(false)), []);

  return useMemo(() => {
    if (found.length > 0) return found;
    return isBackwards ? find(all, '').reverse() : find(all, '');
  }, [found, all, find, isBackwards]);
}
