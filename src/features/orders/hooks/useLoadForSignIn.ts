import { useMemo, useRef } from 'react';

import { useAppSelector } from '@/state/hooks';

/** A server that refuses every token brings one silent sign-in for each request: a list must not ask for ever. */
const mostAttempts = 3;

/**
 * For `useLoad` of what the `order` slice holds: gives the same load as another function once a sign-in, maybe a silent
 * one under an open screen, has emptied the slice.
 */
export function useLoadForSignIn<Loaded>(load: (() => Promise<Loaded | undefined | false>) | undefined) {
  const resets = useAppSelector(({ order }) => order.resets);
  const attempts = useRef<{ of?: object; count: number }>({ count: 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reset took away what was loaded.
  return useMemo(() => {
    if (!load) return undefined;
    let isRepeated = false;
    return async () => {
      if (attempts.current.of !== load) attempts.current = { of: load, count: 0 };
      if (!isRepeated) attempts.current.count += 1;
      // What the user's return repeats is not bound to a sign-in.
      const isAllowed = isRepeated || attempts.current.count <= mostAttempts;
      isRepeated = true;
      const loaded = isAllowed && (await load());
      if (loaded) attempts.current.count = 0;
      return loaded;
    };
  }, [load, resets]);
}
