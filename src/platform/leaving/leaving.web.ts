import type { Leaving } from './types';

export const leaving: Leaving = {
  listen(listener) {
    // While the next page is still loading: what is written later than that can get lost.
    window.addEventListener('beforeunload', listener);
    document.addEventListener('visibilitychange', () => {
      if (document.visibilityState === 'hidden') listener();
    });
  },
};
