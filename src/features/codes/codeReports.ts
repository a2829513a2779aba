/*
 * Reports how one-time codes fare to two receivers at once, each under its own name for the value.
 * The place that triggered a code picks the pair of names, and a place without an entry is passed
 * over silently, so callers need not ask first. The user is reported whatever the flow.
 */
import { InstrumentationKeys, InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { OtpVerificationFromTypes } from '@/config/codes/loginVocabulary';
import { setUserData, setUserVarsFS } from '@/state/instrumentation';

/** The monitoring's name and the session recorder's for the same value. */
type Names = readonly [string, string];

/** The registration alone follows how its codes fare. */
const names: Readonly<Partial<Record<string, { sent: Names; checked: Names }>>> = {
  [OtpVerificationFromTypes.RegistrationVerifyMobile]: {
    sent: [InstrumentationKeys.ResendMobileOTP, 'resendMobileOTP'],
    checked: [InstrumentationKeys.ValidateMobileOTP, 'validateMobileOTP'],
  },
  [OtpVerificationFromTypes.RegistrationVerifyEmail]: {
    sent: [InstrumentationKeys.ResendEmailOTP, 'resendEmailOTP'],
    checked: [InstrumentationKeys.ValidateEmailOTP, 'validateEmailOTP'],
  },
};

function report([key, variable]: Names, value: string): void {
  setUserData(key, value);
  setUserVarsFS({ [variable]: value });
}

/** Whose code is checked. */
export const reportUser = (phone: string) => report([InstrumentationKeys.UserId, 'userId'], phone);

/**
 * Takes no outcome and writes success, so it belongs after a code has gone out.
 */
export function reportSentCode(triggerFrom: string): void {
  const flow = names[triggerFrom];
  if (flow) report(flow.sent, InstrumentationValues.Success);
}

export function reportCheckedCode(triggerFrom: string, value: string | undefined): void {
  const flow = names[triggerFrom];
  // An undefined or empty value writes nothing to either receiver.
  if (flow && value) report(flow.checked, value);
}
