import type { Orientation, Side } from './types';

declare global {
  /** What the app asked for last; a browser's window does not turn. */
  var lockedOrientation: Side | undefined;
}

export const orientation: Orientation = {
  lock(side) {
    globalThis.lockedOrientation = side;
  },
};
