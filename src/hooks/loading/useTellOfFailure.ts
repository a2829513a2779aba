import { useNavigation } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

import { refusalsAnswered } from '@/api/clients/sessionCheck';
import { WindowsOfPage } from '@/platform/window';
import { renewedInPlace } from '@/state/calls/renewedInPlace';
import { useAppDispatch } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';

/**
 * Shows the usual error to whoever is still on the screen whose load failed. A session that had run out is renewed
 * first: that can open another screen, which loads anew. With `isAskedAgain` the screen itself does so when it stays
 * (`renewedInPlace`), and nothing has failed. With `isNews` something that the user did has failed: it is told
 * wherever the user is, as who reads a message over the screen.
 */
export function useTellOfFailure({ isNews = false, isAskedAgain = false } = {}): () => Promise<void> {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const page = useContext(WindowsOfPage);
  return useCallback(async () => {
    let isRenewed = false;
    const stopListening = renewedInPlace.listen(() => {
      isRenewed = true;
    });
    await refusalsAnswered();
    stopListening();
    if (isAskedAgain && isRenewed) return;
    if (isNews ? !page?.areGone : navigation.isFocused()) dispatch(showOverlayAction());
  }, [dispatch, navigation, page, isNews, isAskedAgain]);
}
