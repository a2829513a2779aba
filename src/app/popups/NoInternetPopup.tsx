import { NoInternetModal } from '@/components/organisms/NoInternetModal';
import { useLocalFeatureFlag } from '@/config/featureFlags';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { useConnectivity } from './useConnectivity';

export function NoInternetPopup() {
  const { isOffline, handleNetworkCheck } = useConnectivity();
  const { Translate } = useTranslate();
  const { isShowPurpleColorImage } = useLocalFeatureFlag();
  const currentLanguage = useAppSelector(state => state.global.currentLanguage);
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
