import { useState } from 'react';

import { useCloseOnBack } from '@/hooks/useCloseOnBack';
import { useDelay } from '@/hooks/useDelay';
import { useLandscape } from '@/hooks/useLandscape';
import { useNavigate } from '@/hooks/useNavigate';

export function useWelcomeVideoPlayer() {
  const { GoBack } = useNavigate();
  const [isFullScreen, setIsFullScreen] = useState(false);
  const [isBackPress, setIsBackPress] = useState(false);
  const oncePaused = useDelay(200);
  const toggleFullScreen = () => setIsFullScreen(!isFullScreen);

  useLandscape(isFullScreen);
  useCloseOnBack(isFullScreen ? toggleFullScreen : GoBack);

  return {
    isFullScreen,
    toggleFullScreen,
    isBackPress,
    onBackClick(): void {
      setIsBackPress(true);
      oncePaused(GoBack);
    },
  };
}
