import { PhoneNumberUpdateSteps } from '@/config/codes/loginVocabulary';
import type { ValueOf } from '@/utils/values';

import { type CodeWindow, withoutCodeDialog } from './codeRequest';

const { MobileVerifyStep, EmailVerificationStep, CreatePasswordStep } = PhoneNumberUpdateSteps;

interface PhoneUpdate {
  step: ValueOf<typeof PhoneNumberUpdateSteps>;
  open?: CodeWindow | 'success';
  /** The new number, once a code went to it. */
  phoneNumber: string;
  /** Where a code went instead. */
  userEmail: string;
}

export type PhoneUpdateEvent =
  /** `to` is the number or the address that the step asks for. */
  | { type: 'codeRequested'; to: string; window?: CodeWindow }
  | { type: 'codeDialogClosed' | 'mailChosen' | 'codeAccepted' | 'numberChanged' | 'popupClosed' };

export const phoneUpdateStart: PhoneUpdate = { step: MobileVerifyStep, phoneNumber: '', userEmail: '' };

/** The move to a new phone number: prove it by text message or by mail, then choose a password. No step leads back. */
export function phoneUpdateFlow(state: PhoneUpdate, event: PhoneUpdateEvent): PhoneUpdate {
  switch (event.type) {
    case 'codeRequested': {
      const { to, window: open } = event;
      if (state.step === CreatePasswordStep) return state;
      if (open !== 'code') return { ...state, open };
      return state.step === MobileVerifyStep ? { ...state, open, phoneNumber: to } : { ...state, open, userEmail: to };
    }
    case 'codeDialogClosed':
      return { ...state, open: withoutCodeDialog(state.open) };
    case 'mailChosen':
      return { ...state, step: EmailVerificationStep, open: undefined };
    case 'codeAccepted':
      return { ...state, step: CreatePasswordStep, open: undefined };
    case 'numberChanged':
      return { ...state, open: 'success' };
    case 'popupClosed':
      return { ...state, open: undefined };
  }
}
