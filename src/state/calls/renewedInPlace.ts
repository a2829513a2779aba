const listeners = new Set<() => void>();

/** The session had run out and has been renewed, and the screens stayed: some of them may lack what was refused. */
export const renewedInPlace = {
  tell(): void {
    for (const listener of listeners) listener();
  },

  /** Returns what stops it. */
  listen(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
