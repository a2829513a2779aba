import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';

import { usePhoneEntry } from './usePhoneEntry';

interface PhoneValues {
  phone: string;
}

export interface PhoneStep {
  onMobileVerification: (values: PhoneValues) => void;
  /** Each change to true draws the number as wrong. */
  invalidPhoneNumber?: boolean;
  phoneErrorMsg?: string;
  /** Asks for ten digits from 9 on, in the market whose numbers are like that. */
  isApplyNumberStartWith9AndLength10Validation?: boolean;
}

/** A phone number that the user wants to prove. */
export function useMobileVerify({
  onMobileVerification,
  invalidPhoneNumber = false,
  phoneErrorMsg,
  isApplyNumberStartWith9AndLength10Validation: asksForNine,
}: PhoneStep) {
  const { Translate: texts } = useTranslate();
  const form = useForm<PhoneValues>({ mode: 'onTouched', defaultValues: { phone: '' } });
  const phone = form.watch('phone');
  const entry = usePhoneEntry({ phone, error: form.formState.errors.phone?.message, asksForNine });

  const refuse = useEffectEvent(() => {
    const message = phoneErrorMsg ?? texts.MobileVerify_incorrect_phone_number_Please_try_again;
    form.setError('phone', { message }, { shouldFocus: true });
  });
  useEffect(() => {
    if (invalidPhoneNumber) refuse();
  }, [invalidPhoneNumber]);

  return {
    ...entry,
    texts,
    form,
    // A number that was refused may be sent again as it is: perhaps only the connection was lost.
    canSubmit: entry.check(phone) === true,
    submit: useSubmit(form, onMobileVerification),
  } as const;
}
