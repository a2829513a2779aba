import { useVideoPlayer as useNativePlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import type { Player } from '@/features/activities/hooks/videos/useVideoPlayer';
import { originOf } from '@/platform/webView/originOf';

import { styles } from './styles';

interface SurfaceProps {
  source: string;
  poster?: string;
  player: Player;
  testID: string;
}

/** Seconds between two reports of the position. */
const progressInterval = 0.25;

/** The picture: makes the device's player do what the state says, and reports what happens to it. */
export function Surface({ source, poster, player, testID }: SurfaceProps) {
  const { send, playhead, muted, duration, fullscreen, resizeMode } = player;
  const native = useNativePlayer(originOf(source) ? source : null);
  const [hasPicture, setHasPicture] = useState(false);
  const isPlaying = !player.paused && duration !== undefined;

  useImperativeHandle(player.videoRef, () => ({
    seek(seconds) {
      native.currentTime = seconds;
    },
  }));

  const tellEnd = useEffectEvent(player.updateOnEnd);
  useEffect(() => {
    function tellStatus({ status }: { status: string }) {
      if (status === 'readyToPlay') send({ type: 'ready', duration: native.duration || 0 });
      else if (status === 'loading') send({ type: 'buffering' });
      else if (status === 'error') send({ type: 'error' });
    }
    tellStatus(native);
    const listeners = [
      native.addListener('statusChange', tellStatus),
      native.addListener('timeUpdate', ({ currentTime }) => playhead.set(currentTime)),
      native.addListener('playToEnd', () => tellEnd()),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [native, send, playhead]);

  useEffect(() => {
    native.muted = muted;
  }, [native, muted]);

  // A layout effect, because its end must come before the device's player is released.
  useLayoutEffect(() => {
    if (!isPlaying) return;
    // A phone does not begin an ended video again by itself.
    if (native.duration > 0 && native.currentTime >= native.duration) native.currentTime = 0;
    native.timeUpdateEventInterval = progressInterval;
    native.play();
    return () => {
      native.timeUpdateEventInterval = 0;
      native.pause();
    };
  }, [native, isPlaying]);

  return (
    <>
      <VideoView
        testID={`vw_video_player_${testID}`}
        player={native}
        nativeControls={false}
        playsInline
        contentFit={fullscreen && resizeMode.type !== 'stretch' ? resizeMode.type : 'fill'}
        onFirstFrameRender={() => setHasPicture(true)}
        style={styles.picture}
      />
      {!hasPicture && !!poster && (
        <FastImage imagePath={poster} resizeMode="stretch" imageWrapperStyle={StyleSheet.absoluteFill} />
      )}
    </>
  );
}
