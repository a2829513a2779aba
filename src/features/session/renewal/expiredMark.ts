import { useSyncExternalStore } from 'react';

let show401ErrorModal = false;
const listeners = new Set<() => void>();

/** Whether the log-in screen has to say that the session has expired. */
export const expiredMark = {
  get: () => show401ErrorModal,

  set(isShown: boolean): void {
    show401ErrorModal = isShown;
    for (const listener of listeners) listener();
  },

  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export const useExpiredMark = () => useSyncExternalStore(expiredMark.subscribe, expiredMark.get);
