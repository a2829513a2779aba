import { useEffect } from 'react';

import { hardwareBack } from '@/platform/hardwareBack';
import { addReasonToStay } from '@/platform/window';

/**
 * For a loader that covers the screen while something is done for the user, who is to hear how it ends: "back" counts as
 * little as a tap then, and a link or a message leads on after the answer was told.
 */
export function useAwaitedAnswer(isAwaited: boolean): void {
  useEffect(() => {
    if (!isAwaited) return;
    const stops = [hardwareBack.listen(() => true), addReasonToStay(true)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isAwaited]);
}
