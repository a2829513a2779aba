import { Platform } from 'react-native';

declare global {
  /** Set in a browser that is to act as an iPhone, for tests. */
  var actsAsIPhone: boolean | undefined;
}

export const isIPhone = (): boolean => Platform.OS === 'ios' || Boolean(globalThis.actsAsIPhone);
