import { useEffect } from 'react';

import { GlobalKeys } from '@/config/constants/screens';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { leaving } from '@/platform/leaving';
import { network } from '@/platform/network';
import { shownPopups } from '@/state/popups/shownPopups';
import { noteFailedStarts } from '@/state/storage/persistence';

/** Sections that follow the first screen a moment later can end the app too. */
const standsAfter = 5000;

/** Whether the start has got to where the user is to go on: to the first screen, or to the shop for a newer version. */
const isThere = () => firstScreen.isOpen() || shownPopups.has(GlobalKeys.ShowingUpdateModalPopup);

/**
 * A start counts as failed until its first screen has stood for a while, or the user turns away from it; not without a
 * network, either. An error while something is drawn takes the whole tree away, and this watch with it.
 */
export function useStartWatch(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stops = [
      () => clearTimeout(timer),
      firstScreen.whenOpen(() => {
        timer = setTimeout(hasNotFailed, standsAfter);
      }),
      leaving.listen(() => isThere() && hasNotFailed()),
      network.listen(isConnected => isConnected || hasNotFailed()),
    ];
    function end() {
      for (const stop of stops) stop();
    }
    function hasNotFailed() {
      end();
      noteFailedStarts(0);
    }
    return end;
  }, []);
}
