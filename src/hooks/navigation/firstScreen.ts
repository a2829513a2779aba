let opened = false;
const waiting: (() => void)[] = [];

/** Tells that the first screen of the session is open. Links and push messages that start the app wait for it. */
export const firstScreen = {
  isOpen: () => opened,

  /** The app starts, which can happen more than once in a process. */
  expect(): void {
    opened = false;
    waiting.length = 0;
  },

  /** Called by whoever opened it. */
  open(): void {
    opened = true;
    for (const listener of waiting.splice(0)) listener();
  },

  /** Runs once the screen is open, at once when it is. */
  whenOpen(listener: () => void): () => void {
    if (opened) {
      listener();
      return () => {};
    }
    waiting.push(listener);
    return () => {
      const index = waiting.indexOf(listener);
      if (index >= 0) waiting.splice(index, 1);
    };
  },
};
