/*
 * Passes the three operations of the platform's recorder through `harmless` before the app gets
 * them.
 */
import { harmless } from '@/utils/harmless';

import { recorder as device } from './recorder';
import type { Recorder } from './types';

export const recorder: Recorder = {
  event: harmless(device.event),
  startPage: harmless(device.startPage),
  setUserVariables: harmless(device.setUserVariables),
};
