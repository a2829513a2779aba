import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useAppDispatch } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

import { type Occasion, useAskAgain } from './useAskAgain';

/** What a load resolves when it failed. */
type Failure = undefined | false;

interface Standing<Data> {
  /** What was loaded: another function loads something else. */
  of: () => Promise<Data | Failure>;
  status: 'loading' | 'loaded' | 'failed';
  /** Of the last load that succeeded: one that fails leaves it on screen. */
  data?: Data;
}

interface Options {
  /** The user is not told of a failure here: the load does so itself, or the screen can do without. */
  isQuiet?: boolean;
}

/**
 * The way to load what a screen shows: when it gains the focus, once for each `load`, and again after a failure, as
 * `useAskAgain` does. `load` resolves what it loaded (`true` where that is in the store), and stays the same function
 * while it would load the same: `useCallback(…, [dispatchApi])` loads once for each store. Without one there is
 * nothing to load. The user is told of a failure once for each visit.
 *
 * A screen says that there is nothing only when it is `isLoaded`: a load that failed has found out nothing.
 */
export function useLoad<Data>(load: (() => Promise<Data | Failure>) | undefined, { isQuiet = false }: Options = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [standing, setStanding] = useState<Standing<Data>>();
  // No state of React's: the app and the connection can return in the same turn.
  const latest = useRef<Standing<Data>>(undefined);

  const run = useCallback(
    async (occasion: Occasion): Promise<void> => {
      if (!load) return;
      const of = load;
      function note(status: Standing<Data>['status'], loaded?: Data) {
        const last = latest.current;
        latest.current = { of, status, data: loaded ?? (last?.of === of ? last.data : undefined) };
        setStanding(latest.current);
        return latest.current;
      }
      const begun = note('loading');
      const loaded = (await load()) || undefined;
      if (latest.current !== begun) return;
      note(loaded === undefined ? 'failed' : 'loaded', loaded);
      const isTold = loaded !== undefined || isQuiet || occasion === 'return' || !navigation.isFocused();
      if (!isTold) dispatch(showOverlayAction());
    },
    [load, isQuiet, dispatch, navigation],
  );

  useAskAgain(
    useCallback(
      occasion => {
        if (latest.current?.of !== load || latest.current?.status === 'failed') run(occasion);
      },
      [load, run],
    ),
  );

  const current = standing?.of === load ? standing : undefined;
  return {
    data: current?.data,
    isLoading: !!load && (!current || current.status === 'loading'),
    isLoaded: current?.status === 'loaded',
    /** Loads anew, whatever stands: after a change, or when the user pulls. */
    reload: useCallback(() => run('visit'), [run]),
  };
}
