import { useEffect } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';

/** Calls back when the app goes to the background while `isListening`. */
export function useAppInBackground(isListening: boolean, callBack: (() => void) | undefined): void {
  useEffect(() => {
    if (!isListening || !callBack) return;
    const listener = AppState.addEventListener(AppStateEvents.Change, state => {
      if (state === AppStates.Background) callBack();
    });
    return () => listener.remove();
  }, [isListening, callBack]);
}
