import { useState } from 'react';

import { useEnv } from '@/config/build';
import { PhoneNumberLengths } from '@/config/fields/fieldRules';
import { siteNumber } from '@/config/markets';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';

import { useLoginAuth } from './useLoginAuth';
import { useLoginForm } from './useLoginForm';

/** A phone number and a password, in the layout with a registration link in the header. */
export function useChileLogin() {
  const flow = useLoginAuth();
  const length = PhoneNumberLengths[siteNumber(useEnv().API_SITE_ID)];
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();

  const login = useLoginForm(flow, {
    restore({ mobile, password }) {
      if (!password) return;
      login.form.setValue('mobile', mobile);
      login.form.setValue('password', password);
      login.setRememberMe(true);
    },
  });
  const [isEmptied, setEmptied] = useState(false);
  const [mobile, password] = login.form.watch(['mobile', 'password']);

  function checkPhone(phone: string): string | true {
    if (!phone) return messages.phoneRequired;
    return phone.length >= (length ?? 0) || texts.ChileLoginView_login_incorrect_phone_number_text;
  }

  return {
    ...login,
    flow,
    length,
    checkPhone,
    password: {
      // Nothing stands beside a text that was typed and taken away again.
      isRight: !isEmptied,
      onChangeText(text: string) {
        setEmptied(text === '');
        login.clearMarks();
      },
    },
    canSubmit: login.rememberMe || (checkPhone(mobile) === true && login.checkPassword(password) === true),
    /** The fields stay marked until the user goes back to them, whatever the popup was about. */
    closeFailure() {
      flow.closePopup();
      flow.send({ type: 'fieldsMarked' });
    },
  };
}
