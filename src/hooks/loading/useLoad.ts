import { useCallback, useMemo, useRef, useState } from 'react';

import type { LoadState } from './loadState';
import { useAskAgain } from './useAskAgain';
import { useTellOfFailure } from './useTellOfFailure';

/** What a load resolves when it failed. */
type Failure = undefined | false;

interface Standing<Data> {
  /** What was loaded: another function loads something else. */
  of: () => Promise<Data | Failure>;
  status: 'pending' | 'loaded' | 'failed';
  /** Of the last load that succeeded: one that fails leaves it on screen. */
  data?: Data;
}

interface Options {
  /** A failure is not told: the load does it, or the user has not asked for what it brings. */
  isQuiet?: boolean;
  /** What stands is loaded anew whenever the screen gains the focus. */
  atEveryVisit?: boolean;
}

/**
 * The way to load what a screen shows: when it gains the focus, once for each `load`, and again after a failure, as
 * `useAskAgain` does. `load` resolves what it loaded (`true` where that is in the store), and stays the same function
 * while it would load the same: `useCallback(…, [dispatchApi])` loads once for each store. Without one there is
 * nothing to load. The user is told of a failure once for each visit.
 *
 * `loadState` goes to the screen's `EmptyList`, which tells a failure from a list that has nothing in it.
 */
export function useLoad<Data>(
  load: (() => Promise<Data | Failure>) | undefined,
  { isQuiet = false, atEveryVisit = false }: Options = {},
) {
  const tellOfFailure = useTellOfFailure({ isAskedAgain: true });
  const [standing, setStanding] = useState<Standing<Data>>();
  // No state of React's: the app and the connection can return in the same turn.
  const latest = useRef<Standing<Data>>(undefined);

  /** Resolves false for a failure that is to be told. */
  const run = useCallback(async (): Promise<boolean> => {
    if (!load) return true;
    const of = load;
    function note(status: Standing<Data>['status'], loaded?: Data) {
      const last = latest.current;
      latest.current = { of, status, data: loaded ?? (last?.of === of ? last.data : undefined) };
      setStanding(latest.current);
      return latest.current;
    }
    const begun = note('pending');
    const loaded = (await load()) || undefined;
    if (latest.current !== begun) return true;
    note(loaded === undefined ? 'failed' : 'loaded', loaded);
    return loaded !== undefined || isQuiet;
  }, [load, isQuiet]);

  useAskAgain(
    useCallback(
      occasion => {
        const { of, status } = latest.current ?? {};
        if (of !== load || status === 'failed' || (atEveryVisit && occasion === 'visit')) return run();
      },
      [load, run, atEveryVisit],
    ),
  );

  const reload = useCallback(async () => {
    if (!(await run())) tellOfFailure();
  }, [run, tellOfFailure]);

  const current = standing?.of === load ? standing : undefined;
  const status = current?.status ?? 'pending';
  return {
    data: current?.data,
    isLoading: !!load && status === 'pending',
    loadState: useMemo<LoadState>(() => (status === 'failed' ? { tryAgain: reload } : status), [status, reload]),
    /** Loads anew, whatever stands: after a change, or when the user pulls. */
    reload,
  };
}
