/*
 * Replaces the video player with a plain object that keeps its state and its listeners but has no
 * clock: time and status move only when a method or a test changes them.
 */
import { useState } from 'react';
import { View, type ViewProps } from 'react-native';

type Listener = (payload?: unknown) => void;

/** Plays nothing. A test finds it as the `player` of the `VideoView`, and tells what happens with `emit`. */
export function createVideoPlayer(source: unknown) {
  // An entry of its own for each registration lets one function listen twice, and `remove` takes
  // away just its own.
  const listeners = new Set<{ event: string; listener: Listener }>();
  const setPlaying = (isPlaying: boolean) => {
    // A second `play` in a row emits nothing, so listeners hear changes only.
    if (player.playing === isPlaying) return;
    player.playing = isPlaying;
    player.emit('playingChange', { isPlaying });
  };
  const player = {
    source,
    status: 'loading',
    playing: false,
    currentTime: 0,
    duration: 0,
    play: () => setPlaying(true),
    pause: () => setPlaying(false),
    replay() {
      player.currentTime = 0;
    },
    seekBy(seconds: number) {
      player.currentTime += seconds;
    },
    async replaceAsync(next: unknown) {
      player.source = next;
    },
    addListener(event: string, listener: Listener) {
      const entry = { event, listener };
      listeners.add(entry);
      return { remove: () => void listeners.delete(entry) };
    },
    emit(event: string, payload?: unknown) {
      for (const entry of listeners) if (entry.event === event) entry.listener(payload);
    },
  };
  return player;
}

export function useVideoPlayer(source: unknown, setUp?: (player: ReturnType<typeof createVideoPlayer>) => void) {
  // The player is made on the first render and kept; a later `source` or `setUp` has no effect.
  const [player] = useState(() => {
    const made = createVideoPlayer(source);
    setUp?.(made);
    return made;
  });
  return player;
}

export const VideoView = (props: ViewProps) => <View {...props} />;
