import type { ReactNode } from 'react';

/**
 * Walks freeze no hidden screen. React tries two frozen ones in turns without end until a timer ends it (see the app's
 * own `Freeze`), and while the testing library presses something no timer runs: now and then a walk never ended.
 */
export function Freeze({ children }: { children: ReactNode }) {
  return children;
}
