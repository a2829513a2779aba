/*
 * Runs a registration as a flow: each event goes to react together with the market's rules, the
 * tasks that come out are dispatched, and their answers return as events. To this the hook adds
 * one dialog for codes sent by phone and one for codes sent by mail, which share their callbacks,
 * and the password form, whose result is one more event. Screens read the state and the rules from
 * the result and act through send.
 */
import { useEffect, useState } from 'react';

import { OtpVerificationFromTypes } from '@/config/codes/loginVocabulary';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import {
  applicantOf,
  type RegistrationEvent,
  react,
  registrationStart,
} from '@/features/registration/flow/registrationFlow';
import { perform } from '@/features/registration/flow/registrationTasks';
import { reportStep } from '@/features/registration/reports';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useAppDispatch } from '@/state/hooks';

import { useCodeDescription } from './useCodeDescription';
import { useCommonRegistration } from './useCommonRegistration';
import { useFlow } from './useFlow';

/** Runs the registration of all markets but Mexico. */
export function useRegistration() {
  const dispatch = useAppDispatch();
  const flags = useFeatureFlagHook();
  const { callToCallCenterAtRegistration, registration_JiraValidation } = useLocalFeatureFlag();
  const { passwordForm } = useCommonRegistration();
  const describe = useCodeDescription();
  // Taken once, at the first drawing. The start state and every later reaction have to go by the
  // same rules; a flag that changed halfway would otherwise alter a flow under way.
  const [rules] = useState({
    isPhoneFirst: flags.Registration_WithPhoneNumber,
    hasCallCenter: callToCallCenterAtRegistration,
    checksEnrolment: registration_JiraValidation,
  });
  const { state, send } = useFlow({
    start: registrationStart(rules),
    react: (current, event: RegistrationEvent) => react(current, event, rules),
    perform: task => dispatch(perform(task)),
  });

  // Reports the opening step as well, then each change of step.
  useEffect(() => reportStep(state.registrationStep), [state.registrationStep]);

  // What both dialogs share. Since codeSentTo holds a single value, at most one of them is
  // visible, and an accepted or closed code needs no word on which dialog it came from.
  const codeDialog = {
    phoneNumber: state.phoneNumber,
    showLockedErrorModalView: state.isCodeLocked,
    onVerified: () => send({ type: 'codeAccepted' }),
    closeVerifyRequestCode: () => send({ type: 'codeDialogClosed' }),
    setRedirectedScreen: () => send({ type: 'codeLockOver' }),
  };

  return {
    ...state,
    ...rules,
    send,
    /** The business code of the failure that is shown, '' for one without. */
    failureCode: state.popup?.kind === 'failure' ? state.popup.code : undefined,
    phoneDialog: {
      ...codeDialog,
      verifyMobileRequestCodeVisible: state.codeSentTo === 'phone',
      description: describe.phone(state.phoneNumber),
      triggerFrom: OtpVerificationFromTypes.RegistrationVerifyMobile,
      isEmailFlowVisible: flags.Registration_EmailVerificationStep,
      onPressEmailVerify: () => send({ type: 'mailPreferred' }),
    },
    mailDialog: {
      ...codeDialog,
      verifyRequestCodeVisible: state.codeSentTo === 'mail',
      userEmail: state.userEmail,
      description: describe.mail(state.userEmail),
      triggerFrom: OtpVerificationFromTypes.RegistrationVerifyEmail,
    },
    passwordForm: passwordForm(
      password => applicantOf(state, password),
      result => send({ type: 'accountAnswered', result }),
    ),
  };
}

export type RegistrationFlow = ReturnType<typeof useRegistration>;
