import { useVideoPlayer as useNativePlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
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

/** Milliseconds between two tries to load what has failed. */
const retryInterval = 5000;

/** Milliseconds that tell a pause from the moment that an iPhone takes to look at its buffer, as after a seek. */
const shortestPause = 500;

/** At the end some players say that they have stopped before they say that it was the end. */
const isAtEnd = ({ currentTime, duration }: { currentTime: number; duration: number }) => duration - currentTime < 0.5;

/** The picture: makes the device's player do what the state says, and reports what happens to it. */
export function Surface({ source, poster, player, testID }: SurfaceProps) {
  const { send, playhead, muted, duration, fullscreen, resizeMode } = player;
  const native = useNativePlayer(originOf(source) ? source : null);
  const [hasPicture, setHasPicture] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  /** Where a failed load has interrupted it, until it is loaded again. */
  const interruptedAt = useRef<number>(undefined);
  const isPlaying = !player.paused && duration !== undefined;

  useImperativeHandle(player.videoRef, () => ({
    seek(seconds) {
      native.currentTime = seconds;
    },
  }));

  const tellEnd = useEffectEvent(player.updateOnEnd);
  useEffect(() => {
    function tellStatus({ status }: { status: string }) {
      setHasFailed(status === 'error');
      if (status === 'readyToPlay') {
        if (interruptedAt.current !== undefined) native.currentTime = interruptedAt.current;
        interruptedAt.current = undefined;
        send({ type: 'ready', duration: native.duration || 0 });
      } else if (status === 'loading') send({ type: 'buffering' });
      else if (status === 'error') {
        interruptedAt.current ??= playhead.get();
        send({ type: 'error' });
      }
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
    if (!isPlaying) return;
    let timer: ReturnType<typeof setTimeout>;
    const listener = native.addListener('playingChange', ({ isPlaying: goesOn }) => {
      clearTimeout(timer);
      if (goesOn || isAtEnd(native)) return;
      timer = setTimeout(() => {
        // Not while it buffers, which is no pause.
        if (native.status === 'readyToPlay') send({ type: 'silenced' });
      }, shortestPause);
    });
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, [native, isPlaying, send]);

  // A phone's player gives up for good soon after the connection is lost.
  const loadAgain = useEffectEvent(async () => {
    await native.replaceAsync(source);
    if (isPlaying) native.play();
    else native.pause();
  });
  useEffect(() => {
    if (!hasFailed) return;
    // It is refused without a connection, and once the user has left.
    const timer = setInterval(() => loadAgain().catch(() => {}), retryInterval);
    return () => clearInterval(timer);
  }, [hasFailed]);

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
