import { useEffect, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const duration = 300;

/**
 * For what appears and disappears little by little: `presence` moves between 0 and 1, and `isDrawn` stays true until
 * the way out is over.
 */
export function usePresence(isShown: boolean) {
  const [isDrawn, setIsDrawn] = useState(isShown);
  const presence = useSharedValue(isShown ? 1 : 0);

  useEffect(() => {
    if (isShown) setIsDrawn(true);
    presence.value = withTiming(isShown ? 1 : 0, { duration }, hasFinished => {
      if (hasFinished && !isShown) scheduleOnRN(setIsDrawn, false);
    });
  }, [isShown, presence]);

  return { isDrawn: isDrawn || isShown, presence };
}
