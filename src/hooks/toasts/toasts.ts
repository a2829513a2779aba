import Host from 'react-native-toast-message';

import { ToastType } from '@/config/codes/toastTypes';

import type { Toast, ToastKind } from './toastOptions';

/** How long a toast is on screen, in milliseconds, unless it waits for the user. */
export const visibilityTime = 5000;
/** How long it slides in, and out again. */
export const slideTime = 250;

const waiting: Toast[] = [];
let shown: Toast | undefined;
/** Runs while the shown toast has its time, and while the last one slides out. */
let timer: ReturnType<typeof setTimeout> | undefined;

let isInUse = false;
const firstUse = new Set<() => void>();

/** Whether any toast has been raised: until then the hosts draw nothing. */
export const toastUse = {
  hasBegun: () => isInUse,
  listen(listener: () => void) {
    firstUse.add(listener);
    return () => firstUse.delete(listener);
  },
};

function startTimer(milliseconds: number, callBack: () => void) {
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    callBack();
  }, milliseconds);
}

// The time is kept here alone: the host loses its own when a popup opens or closes.
const draw = (toast: Toast) => Host.show({ ...toast, autoHide: false, onHide: () => toast === shown && leave() });

function present(toast: Toast) {
  shown = toast;
  isInUse = true;
  for (const tell of firstUse) tell();
  draw(toast);
  startTimer(toast.visibilityTime ?? visibilityTime, () => {
    if (toast.autoHide !== false || waiting.length > 0) toasts.hide();
  });
}

function leave() {
  const left = shown;
  shown = undefined;
  startTimer(slideTime, showNext);
  left?.onHide?.();
}

function showNext() {
  const next = waiting.shift();
  if (next) present(next);
}

const texts = ['title', 'message', 'errorMsg', 'beneficiaryMessage'] as const;

/** What the basket has just reached. One change can bring several, and nobody wants to be congratulated for long. */
export const congratulations: readonly ToastKind[] = [
  ToastType.ALL_PRODUCTS_PROMOTION_BANNER,
  ToastType.LAYEREDPROMOTION,
  ToastType.PROMOTIONTOAST,
];

const takesPlaceOf = (toast: Toast, other: Toast) =>
  (congratulations.includes(toast.type) && congratulations.includes(other.type)) ||
  (toast.type === other.type && texts.every(name => toast.props[name] === other.props[name]));

/** One toast is on screen at a time; those raised meanwhile follow it. */
export const toasts = {
  raise(toast: Toast): void {
    // Several calls that fail at once report one error, which the user should have to close only once.
    if (shown && takesPlaceOf(toast, shown)) {
      present(toast);
      return;
    }
    const place = waiting.findIndex(other => takesPlaceOf(toast, other));
    if (place < 0) waiting.push(toast);
    else waiting[place] = toast;

    if (timer) return;
    if (shown) toasts.hide();
    else showNext();
  },

  hide(): void {
    Host.hide();
    // The host tells of it only when one is open and has drawn the toast.
    if (shown) leave();
  },

  /** Takes back the toasts of these kinds, shown or waiting: what they say is no longer true. */
  withdraw(kinds: readonly ToastKind[]): void {
    waiting.splice(0, waiting.length, ...waiting.filter(({ type }) => !kinds.includes(type)));
    if (shown && kinds.includes(shown.type)) toasts.hide();
  },

  /** For a host that has just opened: what the last one showed went with it. The toast's time runs on. */
  showAgain(): void {
    if (shown) draw(shown);
  },
};
