import { memo, useEffect, useState, useSyncExternalStore } from 'react';
import Host from 'react-native-toast-message';

import { slideTime, toasts, toastUse } from '@/hooks/toasts/toasts';

import { toastConfig } from './toastConfig';

type SetIsTop = (isTop: boolean) => void;

/** Those of the app and of the popups over it, the uppermost last. */
const hosts: SetIsTop[] = [];

function open(setIsTop: SetIsTop) {
  hosts.at(-1)?.(false);
  hosts.push(setIsTop);
  setIsTop(true);
  return () => {
    hosts.splice(hosts.indexOf(setIsTop), 1);
    hosts.at(-1)?.(true);
  };
}

/** Shows the toasts at the upper edge of what it stands in, unless a window above has a host of its own. */
export const ToastHost = memo(function ToastHost() {
  const [isTop, setIsTop] = useState(false);
  useEffect(() => open(setIsTop), []);
  const isInUse = useSyncExternalStore(toastUse.listen, toastUse.hasBegun);
  return isTop && isInUse && <TopHost />;
});

const animation = { type: 'timing', duration: slideTime } as const;

// Only one is ever drawn: of several, a toast would go to the one that was drawn last.
function TopHost() {
  useEffect(toasts.showAgain, []);
  return <Host config={toastConfig} animationConfig={animation} />;
}
