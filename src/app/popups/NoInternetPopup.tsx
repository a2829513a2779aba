/*
 * Shows a popup while the phone is offline and lets the user check the connection again.
 * useConnectivity supplies both the state and the retry, and the popup goes when that state
 * changes. Its pictures are fetched ahead, since they could not be loaded once the connection is
 * gone.
 */
import { useEffect } from 'react';

import { NoInternetModal } from '@/components/organisms/NoInternetModal';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { useHasBeen } from '@/hooks/timing/useHasBeen';
import { useAppSelector } from '@/state/hooks';

import { loadOfflinePictures } from './loadOfflinePictures';
import { useConnectivity } from './useConnectivity';

export function NoInternetPopup() {
  const { isOffline, handleNetworkCheck } = useConnectivity();
  const { Translate } = useTranslate();
  const { isShowPurpleColorImage } = useLocalFeatureFlag();
  const currentLanguage = useAppSelector(state => state.global.currentLanguage);
  // Waits for the first screen so as not to compete with it for the network. What whenOpen returns
  // is the effect's cleanup, which ends the wait on unmount or when the flag for the purple
  // pictures changes; a change then loads the other set.
  useEffect(() => firstScreen.whenOpen(() => loadOfflinePictures(isShowPurpleColorImage)), [isShowPurpleColorImage]);
  // Nothing is built for someone who has not been offline. The return stands after the effect, so
  // the pictures load all the same.
  if (!useHasBeen(isOffline)) return null;
  return (
    <NoInternetModal
      isVisible={isOffline}
      onRetry={handleNetworkCheck}
      translate={Translate}
      currentLanguage={currentLanguage}
      isShowPurpleColorImage={isShowPurpleColorImage}
    />
  );
}
