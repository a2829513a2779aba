import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useEnv } from '@/config/build';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/featureFlags';
import { keysForFeatureAddition } from '@/config/featureTables';
import { getPhoneNumberKeyboardType, PhoneNumberLengths } from '@/config/fieldRules';
import { siteNumber } from '@/config/markets';
import { phoneNumberRegex } from '@/config/validation';
import { phoneFault } from '@/features/codes/phoneFault';
import { useTranslate } from '@/hooks/useTranslate';
import { useValidation } from '@/hooks/useValidation';

export interface PhoneEntry {
  phone: string;
}

export interface PhoneStep {
  onMobileVerification: (values: PhoneEntry) => void;
  /** Each change to true draws the number as wrong. */
  invalidPhoneNumber?: boolean;
  phoneErrorMsg?: string;
  /** Asks for ten digits from 9 on, in the market whose numbers are like that. */
  isApplyNumberStartWith9AndLength10Validation?: boolean;
}

/** A phone number under the rules of the build's market. */
export function useMobileVerify({
  onMobileVerification,
  invalidPhoneNumber = false,
  phoneErrorMsg,
  isApplyNumberStartWith9AndLength10Validation: asksForNine = false,
}: PhoneStep) {
  const { API_SITE_ID } = useEnv();
  const siteId = siteNumber(API_SITE_ID);
  const { isPhoneNumberStartWith9AndLength10Digit: numbersStartWith9 } = useLocalFeatureFlag();
  const numbersStartWith0 = addFeatureForCountry(keysForFeatureAddition.endingWithOnePhonePattern, API_SITE_ID);
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();

  const form = useForm<PhoneEntry>({ mode: 'onTouched', defaultValues: { phone: '' } });
  const [hasFocus, setFocused] = useState(false);
  const [hasInstructions, setInstructions] = useState(false);

  const length = PhoneNumberLengths[siteId];
  const startsWith9 = numbersStartWith9 && asksForNine;
  const check = (phone: string) =>
    phoneFault(phone, { siteId, length, startsWith0: numbersStartWith0, startsWith9 }, messages);

  const refuse = useEffectEvent(() => {
    const message = phoneErrorMsg ?? texts.MobileVerify_incorrect_phone_number_Please_try_again;
    form.setError('phone', { message }, { shouldFocus: true });
  });
  useEffect(() => {
    if (invalidPhoneNumber) refuse();
  }, [invalidPhoneNumber]);

  const { isValid, errors } = form.formState;
  const phone = form.watch('phone');
  const showsStart = startsWith9 && hasInstructions && !errors.phone?.message && check(phone) !== true;

  return {
    texts,
    form,
    check,
    length,
    keyboardType: getPhoneNumberKeyboardType(siteId),
    isHighlighted: hasInstructions || hasFocus,
    instructions: numbersStartWith0 && hasInstructions ? instructionsFrom(texts) : undefined,
    hint: showsStart ? messages.phoneNumberNotStartWith9 : undefined,
    canSubmit: isValid && !errors.phone,
    submit: form.handleSubmit(values => onMobileVerification(values)),

    onFocus() {
      setFocused(true);
      if (numbersStartWith0 || (numbersStartWith9 && !phone)) setInstructions(true);
    },
    onChangeText(text: string) {
      if (numbersStartWith9 && !text) setInstructions(true);
    },
    onBlur() {
      setFocused(false);
      if (numbersStartWith9 || phoneNumberRegex.test(phone)) setInstructions(false);
    },
    onClear() {
      const goesOn = numbersStartWith9 && hasFocus;
      setInstructions(goesOn);
      if (!goesOn) Keyboard.dismiss();
    },
  } as const;
}

const instructionsFrom = (texts: ReturnType<typeof useTranslate>['Translate']) =>
  [
    texts.Authentication_phone_number_instructions_title,
    ...[
      texts.Authentication_phone_number_starts_with_zero,
      texts.Authentication_phone_number_with_no_spaces,
      texts.Authentication_phone_number_with_no_country_code,
    ].map(line => `  •  ${line}`),
  ].join('\n');
