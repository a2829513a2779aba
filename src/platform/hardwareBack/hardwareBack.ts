import { BackHandler } from 'react-native';

import type { HardwareBack } from './types';

export const hardwareBack: HardwareBack = {
  listen(handler) {
    const listener = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => listener.remove();
  },
  // The navigation kit goes back by itself on phones.
  otherwise: () => () => {},
};
