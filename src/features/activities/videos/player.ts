import type { CallState } from '@/platform/callState';
import type { ValueOf } from '@/utils/values';

export const ResizeModes = {
  contain: { index: 0, type: 'contain', label: 'Contain' },
  cover: { index: 1, type: 'cover', label: 'Cover' },
  stretch: { index: 2, type: 'stretch', label: 'Stretch' },
} as const;

const ResizeModesList = Object.values(ResizeModes);

/** The position is no part of it: it changes several times a second and concerns the control bar alone. */
export interface PlayerState {
  /** The video has taken the poster's place, for good. */
  viewPlayer: boolean;
  /** It loads or buffers. */
  showProgress: boolean;
  showControl: boolean;
  paused: boolean;
  muted: boolean;
  fullscreen: boolean;
  /** Counts in full screen only. */
  resizeMode: ValueOf<typeof ResizeModes>;
  /** In seconds; nothing until the video has loaded. */
  duration?: number;
  /** It was playing when another screen covered it. */
  videoStopped: boolean;
}

export type PlayerEvent =
  | { type: 'start' | 'tap' | 'togglePause' | 'toggleMute' | 'toggleFullScreen' | 'nextResizeMode' }
  /** 'silenced': another app has taken the sound. */
  | { type: 'buffering' | 'error' | 'pause' | 'silenced' | 'blur' | 'focus' }
  | { type: 'ready'; duration: number }
  | { type: 'mode'; fullscreen: boolean }
  | { type: 'end'; rewinds: boolean }
  | { type: 'call'; state: CallState };

export const startState = ({ isAutoPlay = false, isFullScreen = false }): PlayerState => ({
  viewPlayer: isAutoPlay,
  showProgress: true,
  showControl: false,
  paused: !isAutoPlay,
  muted: false,
  fullscreen: isFullScreen,
  resizeMode: ResizeModes.stretch,
  videoStopped: false,
});

/** Every change of mode pauses. */
const inMode = (state: PlayerState, fullscreen: boolean): PlayerState =>
  state.fullscreen === fullscreen ? state : { ...state, fullscreen, paused: true };

const withIndicator = (state: PlayerState, showProgress: boolean): PlayerState =>
  state.showProgress === showProgress ? state : { ...state, showProgress, showControl: !showProgress };

export function playerReducer(state: PlayerState, event: PlayerEvent): PlayerState {
  /** Hidden controls do nothing. */
  const gated = (next: PlayerState) => (state.showControl ? next : state);

  switch (event.type) {
    case 'start':
      return { ...state, viewPlayer: true, paused: false };
    case 'tap':
      return state.showProgress ? state : { ...state, showControl: !state.showControl };
    case 'togglePause':
      return gated({ ...state, paused: !state.paused });
    case 'toggleMute':
      return gated({ ...state, muted: !state.muted });
    case 'toggleFullScreen':
      // A stream that has stalled shows no controls, and must not hold the user in full screen.
      return state.fullscreen && state.showProgress ? inMode(state, false) : gated(inMode(state, !state.fullscreen));
    case 'nextResizeMode':
      return gated({ ...state, resizeMode: ResizeModesList[state.resizeMode.index + 1] ?? ResizeModes.contain });
    case 'mode':
      return inMode(state, event.fullscreen);
    case 'ready':
      return { ...withIndicator(state, false), duration: event.duration };
    case 'buffering':
      return withIndicator(state, true);
    case 'error':
      return { ...state, showControl: false };
    case 'end': {
      const ended = event.rewinds ? { ...state, paused: true } : state;
      return state.showControl ? inMode(ended, false) : ended;
    }
    case 'pause':
      return { ...state, paused: true };
    case 'silenced':
      return state.paused ? state : { ...state, paused: true, showControl: true };
    case 'blur':
      return state.paused ? state : { ...state, paused: true, videoStopped: true };
    case 'focus':
      return state.videoStopped ? { ...state, paused: false, videoStopped: false } : state;
    case 'call':
      return event.state === 'Incoming' ? playerReducer(state, { type: 'silenced' }) : { ...state, paused: false };
  }
}
