/*
 * Passes the outcome of each registration step on to monitoring and to the session recorder. A
 * subject names a key of the monitoring, and the table translates it into the recorder's variable,
 * so callers never deal with two vocabularies. The result of the account builds on the general
 * report and adds its own flags, while the steps go to the recorder as screen views.
 */
import { InstrumentationKeys, InstrumentationValues } from '@/config/codes/instrumentationKeys';
import { RegistrationStepScreenNames } from '@/config/codes/loginVocabulary';
import type { WordedResult } from '@/features/session/verification/registration';
import { recorder } from '@/platform/recorder';
import { setUserData, setUserDataBoolean, setUserVarsFS } from '@/state/instrumentation';

/** The session recorder's variables, by the name of the monitoring's key. */
const variables = {
  SapId: 'sapId',
  ValidateTaxID: 'validateTaxID',
  RegisteredMobileNumber: 'registeredMobileNumber',
  ValidateMobileNumber: 'validateMobileNumber',
  RegisteredEmail: undefined,
  ValidateEmail: undefined,
  RegistrationCompletedText: 'registrationCompletedText',
  RegistrationFailure: 'registrationFailure',
} as const satisfies { [Name in keyof typeof InstrumentationKeys]?: string };

export type Subject = keyof typeof variables;

export function report(about: Subject, text: string | undefined): void {
  const variable = variables[about];
  setUserData(InstrumentationKeys[about], text);
  // Mail subjects have no variable, so they reach monitoring only.
  if (variable) setUserVarsFS({ [variable]: text });
}

export function reportAccount({ success, msg = '', errorCode }: WordedResult): void {
  report('RegistrationCompletedText', success ? InstrumentationValues.Success : msg);
  if (!success) {
    // Text and code are joined without a space: "Refused" and "112" give "Refused112".
    report('RegistrationFailure', msg + errorCode);
    return;
  }
  setUserDataBoolean(InstrumentationKeys.RegistrationCompleted, true);
  setUserVarsFS({ registrationCompleted: true });
}

/** Unlike all other reports, this one comes from development builds too. */
export function reportStep(step: number): void {
  recorder.event('screen_view', { screen_name: RegistrationStepScreenNames[step] ?? 'registration' });
}
