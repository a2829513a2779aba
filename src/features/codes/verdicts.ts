/*
 * Turns the result of a code check into the dialog's next step, with a message and a report where
 * there is one. On the way `judge` updates the lock and the count of wrong codes kept for the
 * phone number, so it must be called once per check.
 */
import { InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { responseStatus } from '@/config/codes/responseStatus';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';

import { codeMarks } from './codeMarks';

/** Where the dialog goes after a code was checked. */
type Verdict = { report?: string } & (
  | { next: 'accepted' | 'locked' | 'expired' | 'failed' }
  | {
      next: 'refused';
      message: 'Authentication_wrong_code' | 'Error_title_123';
      /** On the way to a lock. */
      counts?: true;
    }
);

const wrongCode = { next: 'refused', message: 'Authentication_wrong_code' } as const;

/**
 * Keyed by the result as a string, so booleans and error codes share one table. A plain false
 * refuses without counting.
 */
const verdicts: Readonly<Partial<Record<string, Verdict>>> = {
  true: { next: 'accepted', report: InstrumentationValues.Success },
  false: { ...wrongCode, report: InstrumentationValues.VerificationCodeNotCorrect },
  [responseStatus.WRONG_OTP]: { ...wrongCode, counts: true, report: InstrumentationValues.VerificationCodeNotCorrect },
  [responseStatus.INVALID_TOKEN_IN_FORGOT_PASS_123]: { next: 'refused', message: 'Error_title_123', counts: true },
  [responseStatus.LOCKED_OTP_VERIFICATION]: { next: 'locked', report: InstrumentationValues.Locked },
  [responseStatus.OTP_EXPIRED]: { next: 'expired', report: InstrumentationValues.OTPExpiredFromBackend },
};

/** What the result of a check means, once the device has taken note of it for the phone number. */
export function judge(phone: string, result: CodeCheckResult | undefined): Verdict {
  // No answer says nothing about the code, so lock and count stay as they were.
  if (result === undefined) return { next: 'failed' };
  // An unknown error code reads as a wrong code, but is neither counted nor reported.
  const verdict: Verdict = verdicts[String(result)] ?? wrongCode;

  if (verdict.next === 'locked') codeMarks.startLock(phone);
  else if (verdict.next !== 'expired') codeMarks.endLock(phone);

  if (verdict.next === 'accepted' || verdict.next === 'locked') codeMarks.setWrongCodes(phone, 0);
  else if (verdict.next === 'refused' && verdict.counts) {
    // A second counted refusal takes 1 to 2, where `useOTPVerifyModal` says that a lock is near.
    codeMarks.setWrongCodes(phone, codeMarks.wrongCodes(phone) + 1);
  }
  return verdict;
}
