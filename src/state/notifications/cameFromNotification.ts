let isMarked = false;

/** Marks that a push message was tapped by someone who has to sign in first. */
export const cameFromNotification = {
  set(marked: boolean): void {
    isMarked = marked;
  },

  /** Clears the mark and tells whether it was set: then the app opens at the sign-in, not on the landing page. */
  take(): boolean {
    const wasMarked = isMarked;
    isMarked = false;
    return wasMarked;
  },
};
