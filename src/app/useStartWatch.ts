import { useEffect } from 'react';

import { firstScreen } from '@/hooks/navigation/firstScreen';
import { leaving } from '@/platform/leaving';
import { network } from '@/platform/network';
import { noteFailedStarts } from '@/state/storage/persistence';

/** Sections that follow the first screen a moment later can end the app too. */
const standsAfter = 5000;

/**
 * A start counts as failed until its first screen has stood for a while, or the user turns away from it; not without a
 * network, either. An error while something is drawn takes the whole tree away, and this watch with it.
 */
export function useStartWatch(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const hasNotFailed = () => noteFailedStarts(0);
    const stops = [
      () => clearTimeout(timer),
      firstScreen.whenOpen(() => {
        timer = setTimeout(hasNotFailed, standsAfter);
      }),
      leaving.listen(() => firstScreen.isOpen() && hasNotFailed()),
      network.listen(isConnected => isConnected || hasNotFailed()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
