import { useEffect, useEffectEvent } from 'react';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { type CallState, calls } from '@/platform/callState';
import { onceInApp } from '@/platform/onceInApp';
import { RuntimePermission } from '@/platform/permissions';

/**
 * Tells of phone calls, where the market wants that and the user, who is asked once, allows it. The end of a call waits
 * until the user is back: the video that it starts again would be heard in another app, and earn its points unseen.
 */
export function useCallDetection(isRequired: boolean, onCall: (state: CallState) => void): void {
  const { PermissionTranslation } = useTranslate();
  // In spite of its name, the switch is on in the markets that ask nothing.
  const isWanted = isRequired && !useLocalFeatureFlag().isShowCallPermissionPopup;
  const ask = useEffectEvent(() =>
    RuntimePermission(RuntimePermission.PERMISSIONS.READ_PHONE_STATE, PermissionTranslation),
  );
  const tell = useEffectEvent(onCall);

  useEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    let stop: (() => void) | undefined;
    let stopWaiting = () => {};
    function hear(state: CallState) {
      stopWaiting();
      if (state === 'Incoming') tell(state);
      else stopWaiting = onceInApp(() => tell(state));
    }
    ask().then(({ granted }) => {
      if (granted && !isOver) stop = calls.listen(hear);
    });
    return () => {
      isOver = true;
      stop?.();
      stopWaiting();
    };
  }, [isWanted]);
}
