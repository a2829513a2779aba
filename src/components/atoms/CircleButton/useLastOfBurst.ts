import { useCallback, useEffect, useRef } from 'react';

const PAUSE = 100;

/**
 * Presses that follow each other quickly count as one, a moment after the last. The handler is the newest at that time,
 * so it sees what earlier presses have changed.
 */
export function useLastOfBurst<Event>(handler: ((event: Event) => void) | undefined): (event: Event) => void {
  const newest = useRef(handler);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    newest.current = handler;
  }, [handler]);

  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(event => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => newest.current?.(event), PAUSE);
  }, []);
}
