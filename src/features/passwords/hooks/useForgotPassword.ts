/*
 * Holds the state of the forgotten password screen and moves it from phone number to code to the
 * reset screen, with mail as a second way. Both ways send their result through follow, which opens
 * the code dialog, shows the lock or records a failure. The phone number is kept across the steps,
 * because sending by mail and checking a code need it too.
 */
import { useState } from 'react';

import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { ForgotPasswordSteps, OtpTypes } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { reportUser } from '@/features/codes/codeReports';
import { sendMailCode } from '@/features/codes/phoneCodes';
import { maskedPhone, sentTo } from '@/features/codes/sentTo';
import { mobileSuffix } from '@/features/session/signIn/provider';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';
import {
  setEmailForResendCode,
  validateProfileAction,
  verifyCodeAction,
} from '@/features/session/verification/recovery';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';
import { setUserData, setUserVarsFS } from '@/state/instrumentation';

/**
 * Also called with undefined when no answer came, and with the code for a locked user.
 */
function reportRefusal(result: CodeCheckResult | undefined): void {
  setUserData(InstrumentationKeys.ForgotPwdMessageText, result);
  setUserVarsFS({ forgotPwdMessageText: result });
}

/** Proves by a code to the phone, or else by mail, whose password was forgotten. */
export function useForgotPassword() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { RedirectToView, GoBack } = useNavigate();
  const { Translate: texts } = useTranslate();
  const { Registration_EmailVerificationStep: isEmailFlowVisible, isWhatsAPPEnabled } = useFeatureFlagHook();
  const { isMexico } = useLocalFeatureFlag();
  const suffix = useAppSelector(mobileSuffix);
  const recoveryToken = useAppSelector(state => state.user.recoveryToken);

  // Both steps live on one screen, so this state and not the navigator tells them apart.
  const [step, setStep] = useState<number>(ForgotPasswordSteps.MobileVerifyStep);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [userEmail, setUserEmail] = useState('');
  // Shared by both steps: the phone and the mail dialog open on the same flag.
  const [isCodeSent, setCodeSent] = useState(false);
  const [isLocked, setLocked] = useState(false);
  // Either value counts as failed, but only 'refused' marks the phone number as wrong. No answer
  // says nothing about the number.
  const [failure, setFailure] = useState<'refused' | 'unanswered'>();
  const username = phoneNumber + suffix;

  /** True when the code is on its way. */
  function follow(result: CodeCheckResult | undefined): boolean {
    // Compared with true itself, because a refusal code is a non-empty string and would count as
    // true.
    const isAccepted = result === true;
    const isNowLocked = result === responseStatus.LOCKED_OTP_VERIFICATION;
    setCodeSent(isAccepted);
    setLocked(isNowLocked);
    // A lock has its own view, so it must not raise the general failure as well.
    if (!isAccepted && !isNowLocked) setFailure(result === undefined ? 'unanswered' : 'refused');
    return isAccepted;
  }

  async function sendToPhone({ phone }: { phone: string }) {
    setPhoneNumber(phone);
    reportUser(phone);
    // Built from the argument, since username still holds the number of the last render until the
    // state update is drawn.
    const user = phone + suffix;
    const result = await dispatchApi(validateProfileAction, { userIdType: OtpTypes.PHONE, username: user });
    // The name for resending is stored only once a code has been sent.
    if (follow(result)) dispatch(setEmailForResendCode(user));
    else reportRefusal(result);
  }

  async function sendByMail({ email }: { email: string }) {
    setUserEmail(email);
    // Takes the number from the phone step, without the suffix.
    follow(await dispatchApi(sendMailCode, { mobile: phoneNumber, email }));
  }

  // Serves both steps, as the code is checked against the phone's user name even when it came by
  // mail.
  const verify = (code: string) => dispatchApi(verifyCodeAction, { username, recoveryToken, code });

  const isMailStep = step === ForgotPasswordSteps.EmailVerificationStep;
  return {
    texts,
    isMailStep,
    isWhatsAPPEnabled,
    hasHelpSheet: !isMexico,
    hasFailed: failure !== undefined,
    closeFailure: () => setFailure(undefined),
    // From the mail step this returns to the phone step; only from there does it leave the screen.
    goBack: () => (isMailStep ? setStep(ForgotPasswordSteps.MobileVerifyStep) : GoBack()),
    redirectToWelcome: () => RedirectToView(views.welcome),

    /** Of the code dialog in both steps. */
    dialog: {
      phoneNumber,
      showLockedErrorModalView: isLocked,
      // Closes the code dialog but keeps a lock, whereas setRedirectedScreen clears both.
      closeVerifyRequestCode: () => setCodeSent(false),
      setRedirectedScreen: () => {
        setCodeSent(false);
        setLocked(false);
      },
      onVerified: () => RedirectToView(views.resetPassword),
    },
    phoneStep: {
      verifyMobileRequestCodeVisible: isCodeSent,
      onMobileVerification: sendToPhone,
      invalidPhoneNumber: failure === 'refused',
      phoneErrorMsg: texts.MobileVerify_wrong_phone_number,
      description: sentTo(texts.Authentication_default_number_confirmation_code_info, maskedPhone(phoneNumber)),
      actions: {
        // For another code the back end wants this type, although the name is a phone number.
        send: () => dispatchApi(validateProfileAction, { userIdType: OtpTypes.EMAIL, username }),
        verify,
      },
      isEmailFlowVisible,
      // Only switches the step; no mail goes out until an address is submitted.
      onPressEmailVerify: () => setStep(ForgotPasswordSteps.EmailVerificationStep),
      onRedirectToRegister: () => RedirectToView(views.registration),
    },
    mailStep: {
      verifyRequestCodeVisible: isCodeSent,
      onEmailVerification: sendByMail,
      userEmail,
      description: sentTo(texts.Authentication_default_email_confirmation_code_info, userEmail),
      actions: { verify },
    },
  };
}
