/*
 * Any app state other than "active" counts as leaving, so one departure can call the listener more
 * than once.
 */
import { AppState } from 'react-native';

import type { Leaving } from './types';

export const leaving: Leaving = {
  listen(listener) {
    const subscription = AppState.addEventListener('change', status => {
      if (status !== 'active') listener();
    });
    return () => subscription.remove();
  },
};
