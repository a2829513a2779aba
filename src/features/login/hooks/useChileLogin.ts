import { useState } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';

import { useLoginAuth } from './useLoginAuth';
import { useLoginForm } from './useLoginForm';
import { usePhoneRule } from './usePhoneRule';

/** A phone number and a password, in the layout with a registration link in the header. */
export function useChileLogin() {
  const flow = useLoginAuth();
  const { Translate: texts } = useTranslate();
  const phone = usePhoneRule(texts.ChileLoginView_login_incorrect_phone_number_text);

  const login = useLoginForm(flow, {
    restore({ mobile, password }) {
      if (!password) return;
      login.form.setValue('mobile', mobile);
      login.restorePassword(password);
      login.setRememberMe(true);
    },
  });
  const [isEmptied, setEmptied] = useState(false);
  const [mobile, password] = login.form.watch(['mobile', 'password']);

  return {
    ...login,
    flow,
    phone,
    password: {
      // Nothing stands beside a text that was typed and taken away again.
      isRight: !isEmptied,
      onChangeText(text: string) {
        setEmptied(text === '');
        login.clearMarks();
      },
    },
    canSubmit: login.rememberMe || (phone.check(mobile) === true && login.checkPassword(password) === true),
    /** The fields stay marked until the user goes back to them, whatever the popup was about. */
    closeFailure() {
      flow.closePopup();
      flow.send({ type: 'fieldsMarked' });
    },
  };
}
