import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAppDispatch } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

/** Shows the usual error to whoever is still on the screen whose load failed. */
export function useTellOfFailure(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused()) dispatch(showOverlayAction());
  }, [dispatch, navigation]);
}
