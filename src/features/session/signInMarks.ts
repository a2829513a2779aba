import { useSyncExternalStore } from 'react';

import { maskCharacter } from '@/utils/texts';

const noRefusal = {
  /** The number or the password was wrong. */
  loginFailed: false,
  loginFailedVisiblity: false,
  userLockedModalVisiblity: false,
  /** The user was locked at the sign-in, for which the popup has a text of its own. */
  changeLockedMsg: false,
  /** What was typed has to go. */
  isClearData: false,
  /** The user's phone number is being changed, and a code was sent to the new one. */
  verifyMobileRequestCodeVisible: false,
  /** No more codes are sent for now. */
  showLockedErrorModal: false,
  phoneNumber: '',
  userId: '',
};

const noMarks = {
  ...noRefusal,
  /** The sign-in screen says that the session has expired. */
  show401ErrorModal: false,
};

let marks = noMarks;
const listeners = new Set<() => void>();

/** Why nobody is signed in, for the screens that tell the user. */
export const signInMarks = {
  get: () => marks,

  set(changes: Partial<typeof noMarks>): void {
    marks = { ...marks, ...changes };
    for (const listener of listeners) listener();
  },

  /** A new attempt begins. */
  forgetRefusal: (): void => signInMarks.set(noRefusal),

  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export function useSignInMarks() {
  const current = useSyncExternalStore(signInMarks.subscribe, signInMarks.get);
  return { ...current, userMaskedPhone: maskCharacter(current.phoneNumber, 'X', 3) };
}
