import { useContext, useEffect } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';
import { PageSight } from '@/platform/window';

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

/** Closes a popup when the app goes to the background. One that waits under a dialog has yet to be seen. */
export function useCloseInBackground(isOpen: boolean, close: (() => void) | undefined): void {
  const isCovered = useContext(PageSight) === 'covered';
  useAppInBackground(isOpen && !isCovered, close);
}
