import { useMemo, useState } from 'react';
import { Platform } from 'react-native';

/** More rows than any screen holds. */
const enoughRows = 30;
/** The list's own distances, which it does not return to by itself. */
const usualDistance = Platform.OS === 'web' ? 500 : 250;

/**
 * Keeps a list of findings to its first screen until it is scrolled: most are replaced at the next key, so drawing
 * ahead and placing thousands of rows would only delay that. Those of another phrase start at the top.
 */
export function useFirstScreen<Item>(data: readonly Item[] | null | undefined, foundBy: string | undefined) {
  const [{ turn, scrolled }, setState] = useState<{ turn: number; scrolled?: string }>({ turn: 0 });
  if (scrolled !== undefined && scrolled !== foundBy) setState({ turn: turn + 1 });

  const isShort = foundBy !== undefined && scrolled === undefined;
  const rows = useMemo(() => (isShort ? data?.slice(0, enoughRows) : data), [isShort, data]);
  return {
    key: turn,
    rows,
    drawDistance: isShort ? 0 : usualDistance,
    open() {
      if (isShort) setState({ turn, scrolled: foundBy });
    },
  };
}
