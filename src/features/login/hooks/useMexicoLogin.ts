/*
 * Puts a choice of method before the shared log-in form. The method decides which name field is
 * watched, checked and sent, and the flow's step decides what a press does: at the start it opens
 * the browser or a form, afterwards it submits the form. Going back from a form forgets the choice
 * and empties the fields, but keeps the remembered user for the next choice.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { LoginType } from '@/config/codes/loginVocabulary';
import { emailRegex } from '@/config/fields/validation';
import { setLoginType } from '@/features/session/signIn/signIn';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { useAppStore } from '@/state/hooks';
import type { ValueOf } from '@/utils/values';

import { useLoginAuth } from './useLoginAuth';
import { type LoginFields, useLoginForm } from './useLoginForm';
import { usePhoneRule } from './usePhoneRule';

/**
 * The flow's steps as this layout reads them. It has no codes by mail: who asks for one is back at the phone number.
 */
export const MexicoLoginStep = {
  Welcome: 1,
  EnteringPhoneNumber: 2,
  EnteringEmail: 3,
  CreatePasswordStep: 4,
} as const;

type Method = ValueOf<typeof LoginType>;

/** First how to sign in, then with what. */
export function useMexicoLogin() {
  const { dispatch, getState } = useAppStore();
  const flow = useLoginAuth();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const phone = usePhoneRule(texts.MexicoLoginView_login_incorrect_phone_number_text);
  const [method, setMethod] = useState<Method>();
  const [remembered, setRemembered] = useState<LoginFields>();

  // Also 'mobile' while nothing is chosen and for Google, so the form has a name field in each
  // case.
  const name = method === LoginType.Email ? 'email' : 'mobile';
  const login = useLoginForm(flow, {
    name,
    // Runs again with each new language, and then keeps the method already chosen; the first time
    // there is none and it takes the phone. The user is handed on directly, because `remembered`
    // has its new value only after the next drawing.
    restore(user) {
      if (!user.password) return;
      setRemembered(user);
      choose(method ?? LoginType.Phone, user);
    },
  });
  const { form } = login;

  function choose(next: Method, user = remembered) {
    setMethod(next);
    // Over a session it is the way of who is signed in, and stays until somebody else is.
    if (!getState().user.loginstatus) dispatch(setLoginType({ loginType: next }));
    // Empties before it fills, so nothing typed for another method is left over. Somebody
    // remembered with a phone number and an empty address gets the number, password and tick under
    // Phone, but an empty form under Email.
    login.empty();
    const field = ({ [LoginType.Phone]: 'mobile', [LoginType.Email]: 'email', [LoginType.Google]: undefined } as const)[
      next
    ];
    if (!field || !user?.[field]) return;
    form.setValue(field, user[field]);
    login.restorePassword(user.password);
    login.setRememberMe(true);
  }

  const checks = {
    mobile: phone.check,
    email(address: string): string | true {
      if (!address) return texts.MexicoLoginView_email_required;
      return emailRegex.test(address) || messages.emailInstructions;
    },
  };
  const [typedName, password] = form.watch([name, 'password']);
  const isComplete = checks[name](typedName) === true && login.checkPassword(password) === true;
  const isAtStart = flow.loginStep === MexicoLoginStep.Welcome;

  return {
    ...login,
    flow,
    method,
    // Takes the method alone, so the user is the remembered one here.
    choose: (next: Method) => choose(next),
    name,
    phone,
    checks,
    isAtStart,
    canSubmit: isAtStart ? method !== undefined : isComplete,
    submit() {
      if (!isAtStart) login.submit();
      else if (method === LoginType.Google) flow.send({ type: 'browserChosen' });
      else if (method === LoginType.Email) flow.send({ type: 'stepOpened', step: MexicoLoginStep.EnteringEmail });
      else flow.send({ type: 'stepOpened', step: MexicoLoginStep.EnteringPhoneNumber });
    },
    goBack() {
      if (isAtStart) {
        flow.goBack();
        return;
      }
      Keyboard.dismiss();
      // With no method, `canSubmit` is false at the start until one is chosen again.
      setMethod(undefined);
      login.clearMarks();
      login.empty();
      flow.send({ type: 'stepOpened', step: MexicoLoginStep.Welcome });
    },
  };
}
