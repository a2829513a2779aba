/*
 * Passes on call states from a native module; where that module is absent, the listener hears
 * nothing and taking it away does nothing.
 */
import { requireOptionalNativeModule } from 'expo';

import type { CallState, Calls } from './types';

/** `modules/call-state`. */
const observer = requireOptionalNativeModule<{
  addListener(event: 'onChange', listener: (change: { state: CallState }) => void): { remove(): void };
}>('CallState');

export const calls: Calls = {
  listen(listener) {
    const subscription = observer?.addListener('onChange', ({ state }) => listener(state));
    return () => subscription?.remove();
  },
};
