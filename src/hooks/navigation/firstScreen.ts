import { AppState } from 'react-native';

import { AppBackgroundStaleTime, AppStates } from '@/config/constants/app';
import { onceInApp } from '@/platform/onceInApp';

const minute = 60_000;

/** Nobody waits longer for the screens that follow an absence. */
const longestWait = 15_000;

let opened = false;
/** Since when the user is away from what the session has opened. */
let leftAt: number | undefined;
const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function stopTimer() {
  clearTimeout(timer);
  timer = undefined;
}

/**
 * Tells that the first screen of the session is open, at a start and at each return to the app, when a long absence lets
 * the session begin anew. Links and push messages that bring the user into the app wait for it: a phone can hand them
 * over before it says that the user is back.
 */
export const firstScreen = {
  isOpen: () => opened,

  /** The app starts, which can happen more than once in a process. */
  expect(): void {
    opened = false;
    leftAt = undefined;
    stopTimer();
    waiting.clear();
  },

  /** Called by whoever opened it, or found it still open at a return to the app. */
  open(): void {
    opened = true;
    // Who had only a short look is away again.
    leftAt = AppState.currentState === AppStates.Background ? Date.now() : undefined;
    stopTimer();
    const listeners = [...waiting];
    waiting.clear();
    for (const listener of listeners) listener();
  },

  /** The user goes to another app. */
  leave(): void {
    leftAt ??= Date.now();
  },

  /** Of an absence too long to go on after it. */
  isOutdated: () => leftAt !== undefined && Math.floor((Date.now() - leftAt) / minute) > AppBackgroundStaleTime,

  /** Runs once the screen is open and the user there, at once when that is so. */
  whenOpen(listener: () => void): () => void {
    if (opened && leftAt === undefined) {
      listener();
      return () => {};
    }
    waiting.add(listener);
    return () => waiting.delete(listener);
  },

  /** The same for a link or a message that brings the user into the app, where nobody waits for long. */
  lead(go: () => void): () => void {
    const stop = firstScreen.whenOpen(go);
    if (opened) {
      onceInApp(() => {
        if (waiting.has(go)) timer ??= setTimeout(firstScreen.open, longestWait);
      });
    }
    return stop;
  },
};
