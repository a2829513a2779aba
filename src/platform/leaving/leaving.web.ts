import type { Leaving } from './types';

export const leaving: Leaving = {
  listen(listener) {
    const hear = () => {
      if (document.visibilityState === 'hidden') listener();
    };
    // While the next page is still loading: what is written later than that can get lost.
    window.addEventListener('beforeunload', listener);
    document.addEventListener('visibilitychange', hear);
    return () => {
      window.removeEventListener('beforeunload', listener);
      document.removeEventListener('visibilitychange', hear);
    };
  },
};
