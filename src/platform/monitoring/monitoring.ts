/*
 * Calls are handed on to the native agent, with dates turned into milliseconds on the way. Where
 * the module does not exist, each call does nothing.
 */
import { requireOptionalNativeModule } from 'expo';

import type { Monitoring } from './types';

/** `modules/monitoring`, which Android alone has. A date travels as its milliseconds. */
type Agent = Omit<Monitoring, 'setUserDataDate'> & { setUserDataDate(key: string, time: number): void };

/**
 * Null where the module is missing, instead of an error at import: hence the `?.` in every call
 * below.
 */
const agent = requireOptionalNativeModule<Agent>('Monitoring');

export const monitoring: Monitoring = {
  start: (appKey, collectorUrl) => agent?.start(appKey, collectorUrl),
  startTimer: name => agent?.startTimer(name),
  stopTimer: name => agent?.stopTimer(name),
  startSessionFrame: name => agent?.startSessionFrame(name),
  setUserData: (key, value) => agent?.setUserData(key, value),
  setUserDataBoolean: (key, value) => agent?.setUserDataBoolean(key, value),
  // The one value that changes its type on the way, as `Agent` declares.
  setUserDataDate: (key, value) => agent?.setUserDataDate(key, value.getTime()),
  setUserDataDouble: (key, value) => agent?.setUserDataDouble(key, value),
  setUserDataInteger: (key, value) => agent?.setUserDataInteger(key, value),
};
