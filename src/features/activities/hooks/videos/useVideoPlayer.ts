/*
 * Drives one video player for its view. Taps, calls, focus changes and the app going to the
 * background all become actions for one reducer, whose state is returned together with the
 * handlers. The position is kept apart from that state in a playhead, and seek moves the player
 * and the playhead together.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';

import { useAppInBackground } from '@/components/atoms/useAppInBackground';
import { playerReducer, startState } from '@/features/activities/videos/player';
import { createPlayhead } from '@/features/activities/videos/playhead';
import { useLandscape } from '@/hooks/device/useLandscape';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useDelay } from '@/hooks/timing/useDelay';

import { useCallDetection } from './useCallDetection';

export interface VideoPlayerOptions {
  /** Each change of it sets the mode. */
  isFullScreen?: boolean;
  /**
   * Counts as true when it is left out.
   */
  isCallPermissionRequired?: boolean;
  isAutoPlay?: boolean;
  /** At its end the video goes back to the start and waits there. */
  resetVideo?: boolean;
  /** With it the user may not seek, and it is called when they try. */
  onSeek?: () => void;
  onEnd?: () => void;
  /** Whenever the player is inline: at first, and after a full screen. */
  onExitFullScreen?: () => void;
}

interface VideoHandle {
  seek(seconds: number): void;
}

export function useVideoPlayer(options: VideoPlayerOptions) {
  const { isFullScreen, isCallPermissionRequired = true, resetVideo = false, onSeek, onEnd } = options;
  const { GoBack } = useNavigate();
  const navigation = useNavigation();
  const [state, send] = useReducer(playerReducer, options, startState);
  // The function itself is handed to useState, so one playhead is made at the first render and
  // kept.
  const [playhead] = useState(createPlayhead);
  const videoRef = useRef<VideoHandle>(null);
  const soon = useDelay(100);
  const { fullscreen } = state;

  // While no player is mounted, only the playhead moves.
  const seek = useCallback(
    (seconds: number) => {
      videoRef.current?.seek(seconds);
      playhead.set(seconds);
    },
    [playhead],
  );
  const pause = useCallback(() => send({ type: 'pause' }), []);
  const updateFullScreen = useCallback(() => send({ type: 'toggleFullScreen' }), []);

  useEffect(() => {
    if (isFullScreen !== undefined) send({ type: 'mode', fullscreen: isFullScreen });
  }, [isFullScreen]);
  // An effect event reads the latest callback without being a dependency. A caller that passes a
  // new function on each render therefore does not set off the effect below.
  const tellInline = useEffectEvent(() => options.onExitFullScreen?.());
  useEffect(() => {
    if (!fullscreen) tellInline();
  }, [fullscreen]);

  useLandscape(fullscreen);
  // In full screen, back only returns to the inline player; from there it leaves the screen.
  useCloseOnBack(fullscreen ? updateFullScreen : GoBack);
  useAppInBackground(true, pause);
  useCallDetection(isCallPermissionRequired, call => {
    // Under another screen it would play unseen.
    if (navigation.isFocused()) send({ type: 'call', state: call });
  });
  useFocusEffect(
    useCallback(() => {
      // Coming back to the screen starts the video over; a playhead still at 0 needs no seek.
      if (playhead.get() > 0) seek(0);
      send({ type: 'focus' });
      return () => send({ type: 'blur' });
    }, [playhead, seek]),
  );

  return {
    ...state,
    videoRef,
    playhead,
    send,
    handleOnPlay: () => send({ type: 'start' }),
    updateShowControl: () => send({ type: 'tap' }),
    updatePause: () => send({ type: 'togglePause' }),
    updateMuted: () => send({ type: 'toggleMute' }),
    updateResizeMode: () => send({ type: 'nextResizeMode' }),
    updateFullScreen,
    // Without onSeek the fraction is dropped, so a drag to 12.7 seeks to 12.
    updateOnSeekEnd(seconds: number): void {
      if (onSeek) {
        // Dragging alone moves nothing, so the video is still where it was.
        pause();
        onSeek();
      } else seek(Math.trunc(seconds));
    },
    updateOnEnd(): void {
      send({ type: 'end', rewinds: resetVideo });
      // With a video of 90 seconds the playhead shows 0 when it rewinds and 90 when it does not,
      // or 0 while the duration is unknown. The player itself is sent back only after the delay.
      playhead.set(resetVideo ? 0 : (state.duration ?? 0));
      if (resetVideo) soon(() => seek(0));
      onEnd?.();
    },
  };
}

export type Player = ReturnType<typeof useVideoPlayer>;
