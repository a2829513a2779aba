import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { refusalsAnswered } from '@/api/clients/sessionCheck';
import { useAppDispatch } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

/**
 * Shows the usual error to whoever is still on the screen whose load failed. A session that had run out is renewed
 * first: that can open another screen, which loads anew.
 */
export function useTellOfFailure(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return useCallback(async () => {
    await refusalsAnswered();
    if (navigation.isFocused()) dispatch(showOverlayAction());
  }, [dispatch, navigation]);
}
