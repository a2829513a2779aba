import type { CallState, Calls } from './types';

declare global {
  /** Stands for the phone's calls, once the app has listened for any. */
  var ringPhone: ((state: CallState) => void) | undefined;
}

const listeners = new Set<(state: CallState) => void>();

globalThis.ringPhone = state => {
  for (const listener of listeners) listener(state);
};

export const calls: Calls = {
  listen(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
