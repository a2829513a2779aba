import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppStore } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

/** Shows the usual error to whoever is still on the screen whose load failed; one error is enough for several loads. */
export function useTellOfFailure(): () => void {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused() && !getState().overlay.showOverlay) dispatch(showOverlayAction());
  }, [dispatch, getState, navigation]);
}
