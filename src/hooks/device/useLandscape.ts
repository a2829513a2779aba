import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';
import { DeviceOrientation } from '@/config/constants/screens';
import { orientation } from '@/platform/orientation';

/** Holds the screen on its side while that is wanted and the screen is on top. The rest of the app is upright. */
export function useLandscape(isWanted: boolean): void {
  useFocusEffect(
    useCallback(() => {
      if (!isWanted) return;
      orientation.lock(DeviceOrientation.Landscape);
      const listener = AppState.addEventListener(AppStateEvents.Change, state => {
        if (state === AppStates.Active) orientation.lock(DeviceOrientation.Landscape);
      });
      return () => {
        listener.remove();
        orientation.lock(DeviceOrientation.Portrait);
      };
    }, [isWanted]),
  );
}
