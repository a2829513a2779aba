import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import { DeviceOrientation } from '@/config/constants/screens';

import type { Orientation } from './types';

export const orientation: Orientation = {
  lock(side) {
    const lock = side === DeviceOrientation.Landscape ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP;
    // A device that refuses keeps its shape, and the screens fit either.
    lockAsync(lock).catch(() => {});
  },
};
