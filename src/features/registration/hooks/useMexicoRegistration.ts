/*
 * Keeps the wizard's state in useFlow: an event given to send goes through react, which yields the
 * next state and its tasks, and perform carries these out through the store and may answer with a
 * further event. Around that, the hook reports the password step, ends a provider session that led
 * to no account, and shapes the state for the code dialog and the password form. The steps receive
 * the whole result as Wizard.
 */
import { useEffect } from 'react';

import { MexicoRegistrationStep, RegistrationSteps } from '@/config/codes/loginVocabulary';
import { ToastType } from '@/config/codes/toastTypes';
import { reportStep } from '@/features/registration/reports';
import { applicantOf, react, wizardStart } from '@/features/registration/wizard/wizardFlow';
import { codeCheckOf } from '@/features/registration/wizard/wizardRequests';
import { perform } from '@/features/registration/wizard/wizardTasks';
import { sendVerificationCode } from '@/features/rewards/verificationCodes';
import { mobileSuffix } from '@/features/session/signIn/provider';
import { setLoginType } from '@/features/session/signIn/signIn';
import { verifyRegisterCodeAction } from '@/features/session/verification/registration';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';
import { oidc } from '@/platform/oidc';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useCodeDescription } from './useCodeDescription';
import { useCommonRegistration } from './useCommonRegistration';
import { useFlow } from './useFlow';

/** Runs Mexico's registration. */
export function useMexicoRegistration() {
  const { dispatch, getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const { Translate: texts } = useTranslate();
  const { showToast } = useToast();
  const { makeTermsAcceptedArray, passwordForm } = useCommonRegistration();
  const describe = useCodeDescription();
  const suffix = useAppSelector(mobileSuffix);

  const tellOfGoogleFailure = () =>
    showToast({
      type: ToastType.ERROR,
      customProps: {
        title: texts.MexicoRegistrationView_google_registration_failed_title,
        message: texts.MexicoRegistrationView_google_registration_failed_message,
      },
    });
  const { state, send } = useFlow({
    start: wizardStart,
    react,
    perform: task => dispatch(perform(task, { makeTermsAcceptedArray, tellOfGoogleFailure })),
  });

  useEffect(() => {
    dispatch(setLoginType({}));
  }, [dispatch]);

  // Bound to the step, so that other changes of the state do not report it twice; coming back to
  // the step does report it again.
  useEffect(() => {
    if (state.currentStep === MexicoRegistrationStep.CHOOSE_PASSWORD) reportStep(RegistrationSteps.CreatePasswordStep);
  }, [state.currentStep]);

  // Who leaves without an account leaves no session at the provider.
  const hasGoogleSession = state.googleToken !== undefined;
  // This cleanup also runs when hasGoogleSession changes, with the value from before the change.
  // Gaining a token therefore clears nothing, while losing it or closing the screen does.
  useEffect(
    () => () => {
      // The login status is read from the store on leaving. A value taken while drawing could date
      // from before the account was created, and the tokens of a user who is signed in would be
      // cleared.
      if (hasGoogleSession && !getState().user.loginstatus) oidc.clearTokens();
    },
    [hasGoogleSession, getState],
  );

  // Worked out at each drawing, so both requests of the dialog follow the current state.
  const { phone, shouldGenerateOtpCode, sendRequest, verifyRequest } = codeCheckOf(state, suffix);
  // Keeps what stands before the '@': '5512345678@x' gives '5512345678', and an id without '@'
  // stays whole.
  const [name = ''] = verifyRequest.userId.split('@');

  return {
    ...state,
    send,
    codeDialog: {
      startVerificationFlow: state.showOtpCheckModal,
      isCallGenerateCode: shouldGenerateOtpCode,
      phoneNumber: name,
      headerLabel: phone
        ? texts.Authentication_Verify_phone_number_heading
        : texts.Authentication_email_verify_request_label,
      description: phone ? describe.phone(phone) : describe.mail(verifyRequest.userId),
      submitBtnTitle: texts.Authentication_verify_button_label,
      actions: {
        send: () => dispatchApi(sendVerificationCode, sendRequest),
        verify: (code: string) => dispatchApi(verifyRegisterCodeAction, { ...verifyRequest, code }),
      },
      onCloseModal: () => send({ type: 'codeDialogClosed' }),
      onVerified: () => send({ type: 'codeAccepted' }),
    },
    passwordForm: passwordForm(
      password => applicantOf(state, password),
      result => send({ type: 'accountAnswered', result }),
    ),
  };
}

export type Wizard = ReturnType<typeof useMexicoRegistration>;
