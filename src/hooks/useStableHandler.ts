import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for a component's whole life, which calls the newest handler: for children that are seldom drawn. */
export function useStableHandler<Values extends unknown[]>(handler: (...values: Values) => void) {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...values: Values) => newest.current(...values), []);
}
