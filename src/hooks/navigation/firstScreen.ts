import { AppBackgroundStaleTime } from '@/config/constants/app';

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
 * Tells that the first screen of the session is open, at a start and when a long absence lets the session begin anew.
 * Links and push messages that bring the user into the app wait for it.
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
    leftAt = undefined;
    stopTimer();
    const listeners = [...waiting];
    waiting.clear();
    for (const listener of listeners) listener();
  },

  /** The user goes to another app. */
  leave(): void {
    leftAt ??= Date.now();
  },

  /** Of an absence too long to go on after it: a phone can hand over a link before it says that the user is back. */
  isOutdated: () => leftAt !== undefined && Math.floor((Date.now() - leftAt) / minute) > AppBackgroundStaleTime,

  /** Runs once the screen is open, at once when it is. */
  whenOpen(listener: () => void): () => void {
    if (opened && !firstScreen.isOutdated()) {
      listener();
      return () => {};
    }
    waiting.add(listener);
    if (opened) timer ??= setTimeout(firstScreen.open, longestWait);
    return () => waiting.delete(listener);
  },
};
