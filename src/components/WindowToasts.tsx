import { useContext } from 'react';

import { KitSlots } from './KitSlots';

/** Last in every window over the app: toasts would show below it otherwise. */
export function WindowToasts() {
  const { ToastHost } = useContext(KitSlots);
  return ToastHost ? <ToastHost /> : null;
}
