import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';

import { ResentCodeTimer } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { codeMarks } from '@/features/codes/codeMarks';
import { reportCheckedCode, reportSentCode, reportUser } from '@/features/codes/codeReports';
import { countdownText, lockSecondsLeft, secondsOf } from '@/features/codes/countdown';
import { checkPhoneCode, sendPhoneCode } from '@/features/codes/phoneCodes';
import type { CodeDialogProps, SendResult } from '@/features/codes/types';
import { judge } from '@/features/codes/verdicts';
import { resetVerificationCodeErrors } from '@/features/rewards/verificationCodes';
import { sendRefusals } from '@/features/session/verification/codeCheckResult';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useReduxApi } from '@/hooks/useReduxApi';
import { showOverlayAction } from '@/state/popups/overlay';

import { useCountdown } from './useCountdown';

/** What came of having a code sent. */
function deliveryOf(result: SendResult): 'sent' | 'lost' | 'locked' {
  const end = typeof result === 'object' ? result.success || sendRefusals[result.errorCode] : result;
  if (end === responseStatus.LOCKED_OTP_VERIFICATION) return 'locked';
  return end === true ? 'sent' : 'lost';
}

/**
 * A check by one-time code: what the dialog shows, and what follows from it. It lives as long as the screen, through the
 * loads that take the dialog away for a moment and through several checks.
 */
export function useOTPVerifyModal({
  startVerificationFlow,
  isCallGenerateCode = false,
  isFirstCodeLost = false,
  isUseFeatureFlag = false,
  phoneNumber,
  OTPFlowType,
  actions = {},
  triggerFrom = '',
  showLockedErrorModalView = false,
  onPressEmailVerify,
  onVerified,
  onCloseModal,
  setRedirectedScreen,
}: CodeDialogProps) {
  const { dispatch, dispatchApi } = useReduxApi();
  const { Translate: texts } = useTranslate();
  const flags = useFeatureFlagHook();
  const resendTime = secondsOf(flags.Authentication_ResendCodeTimeInSec, 30);
  const lockTime = secondsOf(flags.Authentication_OTPLockedTimeOut, 900);

  const form = useForm({ mode: 'onTouched', defaultValues: { code: '' } });
  const [dialog, setDialog] = useState<'entry' | 'expired' | 'locked'>();
  const [secondsToResend, startCountdown] = useCountdown();
  const [resends, setResends] = useState(0);
  // Nothing until the dialog has had a code sent itself.
  const [delivery = isFirstCodeLost ? 'lost' : 'sent', setDelivery] = useState<ReturnType<typeof deliveryOf>>();

  const {
    send = () => dispatchApi(sendPhoneCode, { mobile: phoneNumber }),
    verify = (code: string) => dispatchApi(checkPhoneCode, { mobile: phoneNumber, code, otpFlowType: OTPFlowType }),
  } = actions;

  function close() {
    setDialog(undefined);
    onCloseModal?.();
  }

  function leave() {
    close();
    setRedirectedScreen?.();
  }

  function lock() {
    codeMarks.reportLock();
    setDialog('locked');
  }

  /** Resolves false where no codes are sent for now, of which the dialog has told then. */
  async function sendCode(): Promise<boolean> {
    const end = deliveryOf(await send());
    reportSentCode(triggerFrom);
    setDelivery(end);
    if (end === 'locked') lock();
    return end !== 'locked';
  }

  async function resend() {
    if (!(await sendCode())) return;
    // The press took the focus from the empty field, which is not wrong for that.
    form.clearErrors();
    startCountdown(resendTime);
    setResends(resends + 1);
    if (dialog === 'expired') setDialog('entry');
  }

  const submit = useSubmit(form, async ({ code }) => {
    reportUser(phoneNumber);
    const verdict = judge(phoneNumber, await verify(code));
    reportCheckedCode(triggerFrom, verdict.report);
    switch (verdict.next) {
      case 'accepted':
        close();
        onVerified?.();
        break;
      case 'refused':
        form.setError('code', { message: texts[verdict.message] }, { shouldFocus: true });
        break;
      case 'expired':
        setDialog('expired');
        break;
      case 'locked':
        setDialog('locked');
        break;
      case 'failed':
        dispatch(showOverlayAction());
    }
  });

  const start = useEffectEvent(async () => {
    if (isUseFeatureFlag && !flags.YourProductRewards_EnableOTP) {
      onVerified?.();
      return;
    }
    if (!isCallGenerateCode) setDelivery(undefined);
    else if (!(await sendCode())) return;
    startCountdown(resendTime);
    setDialog('entry');
  });
  useEffect(() => {
    if (startVerificationFlow) start();
  }, [startVerificationFlow]);

  const followScreen = useEffectEvent((isLocked: boolean) => {
    if (isLocked) lock();
    else if (dialog === 'locked') leave();
  });
  useEffect(() => followScreen(showLockedErrorModalView), [showLockedErrorModalView]);

  const leaveByItself = useEffectEvent(leave);
  // What the screen raised before the dialog was there is left over from another one: this lets it be lowered.
  useEffect(() => leaveByItself(), []);
  useEffect(() => {
    dispatch(resetVerificationCodeErrors());
  }, [dispatch]);

  const lockLasts = useEffectEvent(() => lockSecondsLeft(codeMarks.lockStart(phoneNumber), lockTime) * 1000);
  useEffect(() => {
    if (dialog !== 'locked') return;
    const timer = setTimeout(leaveByItself, lockLasts());
    return () => clearTimeout(timer);
  }, [dialog]);

  const isEntering = dialog === 'entry';
  const { reset } = form;
  useEffect(() => {
    if (!isEntering) reset();
  }, [isEntering, reset]);

  // The code is waited for below the notice that it does not come.
  const hasTrouble = resends === ResentCodeTimer.FOURTH_ATTEMPT;
  return {
    shown: hasTrouble ? 'trouble' : dialog,
    texts,
    form,
    submit,
    close,
    resend,
    /** Nothing once another code may be asked for. */
    countdown: secondsToResend > 0 ? countdownText(secondsToResend) : undefined,
    // Above a minute it looks at the seconds alone.
    isJustSent: delivery === 'sent' && secondsToResend % 60 > resendTime - 10,
    isLost: delivery === 'lost',
    isLockNear: codeMarks.wrongCodes(phoneNumber) === 2,
    isLockReported: codeMarks.isLockReported(),
    verifyByEmail: () => {
      close();
      onPressEmailVerify?.();
    },
    returnToCode: () => setDialog('entry'),
    leave,
    dismissTrouble: () => setResends(resends + 1),
  } as const;
}
