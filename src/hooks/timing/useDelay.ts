import { useCallback, useEffect, useRef } from 'react';

/** Runs an action later, unless another has taken its place or the caller is gone by then. */
export function useDelay(milliseconds: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (action: () => void) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(action, milliseconds);
    },
    [milliseconds],
  );
}
