import { type ReactNode, Suspense, useContext, useMemo, useReducer, useState, useSyncExternalStore } from 'react';

import { PageWindows, WindowsOfPage } from '@/platform/window/page';

const never = new Promise<never>(() => {});

const NUDGE_DELAY = 100;

interface FreezeProps {
  freeze: boolean;
  children: ReactNode;
}

function Suspender({ freeze, onTried, children }: FreezeProps & { onTried: () => void }) {
  if (!freeze) return children;
  onTried();
  throw never;
}

/**
 * Hides what is in it and stops drawing it again; its effects go on. The bundler puts it in place of react-freeze.
 *
 * When two frozen screens get updates just after one another, React 19.2 tries them in turns without end, until any
 * other update comes. So each try is followed by an update that draws nothing. Remove when React's retries end by
 * themselves: the test beside this file then passes without the nudge.
 */
export function Freeze({ freeze, children }: FreezeProps) {
  // A window would stay as it is in a frozen screen, for good.
  const outer = useContext(WindowsOfPage);
  const [windows] = useState(() => new PageWindows(outer));
  const hasWindows = useSyncExternalStore(windows.listen, windows.areThere);
  const isFrozen = freeze && !hasWindows;

  const [, nudge] = useReducer((count: number) => count + 1, 0);
  const [nudgeSoon] = useState(() => {
    let isDue = false;
    return () => {
      if (isDue) return;
      isDue = true;
      setTimeout(() => {
        isDue = false;
        nudge();
      }, NUDGE_DELAY);
    };
  });
  // The same element after a nudge, or the nudge would be another try.
  return useMemo(
    () => (
      <WindowsOfPage value={windows}>
        <Suspense>
          <Suspender freeze={isFrozen} onTried={nudgeSoon}>
            {children}
          </Suspender>
        </Suspense>
      </WindowsOfPage>
    ),
    [windows, isFrozen, nudgeSoon, children],
  );
}
