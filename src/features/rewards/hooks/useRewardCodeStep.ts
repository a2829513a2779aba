/*
 * Keeps the state of a two-way code check and returns `start`, which opens the phone step, and
 * `modal`, the props that drive the rest. The phone step can give way to the mail step, where
 * `mailCode` sends the code and sorts the answer into sent, locked or failed. Both ways end in
 * `finish`, which closes the steps and calls `onVerified`. The lock is one flag shared by both
 * steps.
 */
import type { ComponentProps } from 'react';
import { useState } from 'react';

import { InstrumentationKeys, InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { OtpVerificationFromTypes } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import type { MobileEmailOTPVerifyModal } from '@/features/codes/components/MobileEmailOTPVerifyModal';
import { sendMailCode } from '@/features/codes/phoneCodes';
import { maskedPhone, sentTo } from '@/features/codes/sentTo';
import { GetUser } from '@/features/session/account/customer';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';
import { setUserData } from '@/state/instrumentation';
import { showOverlayAction } from '@/state/popups/overlay';

/**
 * The one-time code before a reward order: by text message, or by mail for who gets none. Spread `modal` over
 * `MobileEmailOTPVerifyModal`. The code goes to the sign-in number, whichever one the text names.
 */
export function useRewardCodeStep(onVerified: () => void, namedNumber?: string) {
  const { dispatch, dispatchApi } = useReduxApi();
  const { Translate: texts } = useTranslate();
  const { Registration_EmailVerificationStep } = useFeatureFlagHook();
  const account = useAppSelector(state => state.user.userDetail?.customers);
  const phoneNumber = (account && GetUser(account).userIdMobile) || '';

  const [isPhoneStep, setPhoneStep] = useState(false);
  const [isMailStep, setMailStep] = useState(false);
  const [isMailCodeSent, setMailCodeSent] = useState(false);
  const [isLocked, setLocked] = useState(false);
  const [userEmail, setUserEmail] = useState('');

  // Closes both steps but leaves the address and the sent and locked marks, which have resets of
  // their own in `modal`.
  function stop() {
    setPhoneStep(false);
    setMailStep(false);
  }

  function finish() {
    // Closes first, as `onVerified` may lead to another view.
    stop();
    onVerified();
  }

  // Sends the code to the address and sets the flags from the answer. `true` marks it as sent, the
  // locked status shows the lock, and anything else, such as `undefined`, opens the general error
  // overlay.
  async function mailCode({ email }: { email: string }) {
    setUserEmail(email);
    setUserData(InstrumentationKeys.RegisteredEmail, email);
    const result = await dispatchApi(sendMailCode, { mobile: phoneNumber, email });
    const isNowLocked = result === responseStatus.LOCKED_OTP_VERIFICATION;
    // Set on both outcomes, so an answer without a lock also clears an earlier one.
    setLocked(isNowLocked);
    // A lock leaves here, before the overlay and before a validation result is recorded.
    if (isNowLocked) return;
    if (result === true) setMailCodeSent(true);
    else dispatch(showOverlayAction());
    setUserData(
      InstrumentationKeys.ValidateEmail,
      result === true ? InstrumentationValues.Success : InstrumentationValues.UnableToSendCodeOnEmail,
    );
  }

  const modal: ComponentProps<typeof MobileEmailOTPVerifyModal> = {
    startVerificationFlow: isPhoneStep,
    headerLabel: texts.Authentication_Verify_phone_number_heading,
    description: sentTo(
      texts.Authentication_default_number_confirmation_code_info,
      maskedPhone(namedNumber ?? phoneNumber),
    ),
    submitBtnTitle: texts.Authentication_verify_button_label,
    triggerFrom: OtpVerificationFromTypes.RegistrationVerifyMobile,
    phoneNumber,
    onVerified: finish,
    onCloseModal: () => setPhoneStep(false),
    showLockedErrorModalView: isLocked,
    // Clears the lock together with the step; otherwise the error view would still show when
    // `start` opens the step again.
    setRedirectedScreen() {
      setPhoneStep(false);
      setLocked(false);
    },
    isEmailFlowVisible: Registration_EmailVerificationStep,
    // The phone step closes as the mail step opens, so the two are not up together.
    onPressEmailVerify() {
      setPhoneStep(false);
      setMailStep(true);
    },
    isEmailVerification: isMailStep,
    onBackClick: stop,
    userEmail,
    emailDescription: sentTo(texts.Authentication_default_email_confirmation_code_info, userEmail),
    triggerEmailFrom: OtpVerificationFromTypes.RegistrationVerifyEmail,
    onEmailVerification: mailCode,
    verifyRequestCodeVisible: isMailCodeSent,
    // Takes back the sent mark but keeps the mail step open and the address filled in.
    closeVerifyRequestCode: () => setMailCodeSent(false),
    setRedirectedScreenEmail() {
      setMailCodeSent(false);
      setLocked(false);
    },
    onEmailVerificationComplete: finish,
  };
  return { start: () => setPhoneStep(true), modal };
}
