import type { HardwareBack } from './types';

const listeners: (() => boolean)[] = [];
let rest = () => {};

// Escape stands for the phone's button. An open dialog of the browser side takes it first, as on a phone.
window.addEventListener('keyup', event => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  const used = [...listeners].reverse().some(handler => handler());
  if (!used) rest();
});

export const hardwareBack: HardwareBack = {
  listen(handler) {
    listeners.push(handler);
    return () => {
      listeners.splice(listeners.indexOf(handler), 1);
    };
  },
  otherwise(handler) {
    rest = handler;
    return () => {
      if (rest === handler) rest = () => {};
    };
  },
};
