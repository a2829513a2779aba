import type { ReactNode } from 'react';

/** Phones have no page of controls. */
export function ControlsRoute({ children }: { children: ReactNode }) {
  return children;
}
