/*
 * Links React state with the video page inside a web view, in both directions. Commands leave
 * through send and inject as a call of the page's eventManage, and the page's messages come back
 * through hear, which updates the playback state or the playhead. Nothing is sent before the page
 * has reported a duration, and after a press of back just one last pause goes out. Calling begin
 * returns the state to the start, so commands are dropped until the next ready message.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';
import { createPlayhead } from '@/features/activities/videos/playhead';
import { recordIn, type WebViewHandle, type WebViewMessage } from '@/platform/webView';
import { isRecord } from '@/utils/isRecord';

type Command = 'play' | 'pause' | 'seek' | 'mute' | 'unmute' | 'qualityChange' | 'fullscreenchange';

export const qualities = ['auto', '1080p', '720p', '540p', '360p', '240p'] as const;

interface Playback {
  /** In seconds; nothing until the player is ready. */
  duration?: number;
  hasPoster: boolean;
  paused: boolean;
  /**
   * Set by the finish message and cleared by begin alone; a later play leaves it true.
   */
  hasFinished: boolean;
  muted: boolean;
  quality: string;
  hasControls: boolean;
  menu?: 'settings' | 'quality';
}

const beforeLoad: Playback = {
  hasPoster: true,
  paused: true,
  hasFinished: false,
  muted: false,
  quality: 'auto',
  hasControls: false,
};

/** Steers the player in the page, and follows what it reports. */
export function useVimeo({ fullScreenEnabled, isBackPress }: { fullScreenEnabled: boolean; isBackPress: boolean }) {
  const page = useRef<WebViewHandle>(null);
  const [playhead] = useState(createPlayhead);
  const [playback, setPlayback] = useState(beforeLoad);
  const [isInBackground, setIsInBackground] = useState(AppState.currentState === AppStates.Background);
  // Merges into the latest state, so two changes in one event don't overwrite each other.
  const change = (changes: Partial<Playback>) => setPlayback(last => ({ ...last, ...changes }));
  const isReady = playback.duration !== undefined;

  function inject(command: Command, value = 0): void {
    // A command before the ready message is dropped, not queued. Without a value, a pause goes out
    // as eventManage('pause',0);
    if (isReady) page.current?.inject(`eventManage('${command}',${value});`);
  }
  function send(command: Command, value?: number): void {
    if (!isBackPress) inject(command, value);
  }

  // Calls inject and not send, because isBackPress is already true when this runs and send would
  // drop the pause.
  const sendLastPause = useEffectEvent(() => inject('pause'));
  const sendByItself = useEffectEvent(send);
  useEffect(() => {
    if (isBackPress) sendLastPause();
  }, [isBackPress]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is the signal.
  useEffect(() => sendByItself('fullscreenchange'), [fullScreenEnabled]);
  useEffect(() => {
    // Inactive counts as background here too: each state but active pauses the player.
    const listener = AppState.addEventListener(AppStateEvents.Change, state => {
      setIsInBackground(state !== AppStates.Active);
      if (state !== AppStates.Active) sendByItself('pause');
    });
    return () => listener.remove();
  }, []);

  return {
    ...playback,
    page,
    playhead,
    isReady,
    /** A page that is still loading would begin to play unseen. */
    isDropped: isInBackground && !isReady,
    begin: () => setPlayback(beforeLoad),
    hear(message: WebViewMessage): void {
      const { name, data } = recordIn(message.data);
      if (name === 'ready' && typeof data === 'number') change({ duration: data });
      else if (name === 'play') change({ paused: false, hasPoster: false });
      else if (name === 'pause') change({ paused: true });
      else if (name === 'qualityChange' && typeof data === 'string') change({ quality: data });
      else if (name === 'playProgress' && isRecord(data) && typeof data.seconds === 'number')
        playhead.set(data.seconds);
      else if (name === 'finish') {
        playhead.set(0);
        change({ hasFinished: true });
      }
    },
    toggleControls: () => change({ hasControls: !playback.hasControls, menu: undefined }),
    // Leaves paused alone: it changes when the page reports play or pause.
    togglePause: () => send(playback.paused ? 'play' : 'pause'),
    toggleMute(): void {
      send(playback.muted ? 'unmute' : 'mute');
      change({ muted: !playback.muted });
    },
    seek: (seconds: number) => send('seek', seconds),
    toggleSettings: () => change({ menu: playback.menu === 'settings' ? undefined : 'settings' }),
    openQualities: () => change({ menu: 'quality' }),
    changeQuality(quality: (typeof qualities)[number]): void {
      // '720p' becomes 720, which the page turns back into '720p'; 'auto' goes out as 360.
      const lines = quality === 'auto' ? 360 : Number.parseInt(quality, 10);
      send('qualityChange', lines);
      change({ menu: undefined, quality: String(lines) });
    },
  };
}
