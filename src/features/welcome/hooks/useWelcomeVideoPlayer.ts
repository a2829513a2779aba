/*
 * Holds the full-screen and leaving state of the video screen; the back handler leaves full screen
 * first, and otherwise the screen.
 */
import { useState } from 'react';

import { useLandscape } from '@/hooks/device/useLandscape';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useDelay } from '@/hooks/timing/useDelay';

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
      // Goes first, so that the player can be told to pause before the delayed GoBack leaves the
      // screen.
      setIsBackPress(true);
      oncePaused(GoBack);
    },
  };
}
