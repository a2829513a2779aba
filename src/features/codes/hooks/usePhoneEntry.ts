/*
 * Works out the phone rules for the build's market and hands a screen a check, the texts to show
 * beside the field and the props for the field. The number and its error stay with the caller and
 * come in on each render. What is kept here is only whether the field has focus and whether
 * instructions are wanted; the field's handlers set both, and the texts and the highlight follow
 * from them.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useEnv } from '@/config/build';
import { getPhoneNumberKeyboardType, PhoneNumberLengths } from '@/config/fields/fieldRules';
import { phoneNumberRegex } from '@/config/fields/validation';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { siteNumber } from '@/config/markets';
import { phoneFault } from '@/features/codes/phoneFault';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';

interface PhoneEntry {
  /** As typed so far. */
  phone: string;
  /** What the field says is wrong with it. */
  error?: string;
  /** Asks for ten digits from 9 on, in the market whose numbers are like that. */
  asksForNine?: boolean;
  /** Said of too few digits, in place of the usual message. */
  tooShort?: string;
}

/** The rules of the build's market for phone numbers, and what it says about them while one is typed. */
export function usePhoneEntry({ phone, error, asksForNine = false, tooShort }: PhoneEntry) {
  const { API_SITE_ID } = useEnv();
  const siteId = siteNumber(API_SITE_ID);
  const { isPhoneNumberStartWith9AndLength10Digit: numbersStartWith9 } = useLocalFeatureFlag();
  const numbersStartWith0 = addFeatureForCountry(keysForFeatureAddition.endingWithOnePhonePattern, API_SITE_ID);
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const [hasFocus, setFocused] = useState(false);
  const [hasInstructions, setInstructions] = useState(false);

  const length = PhoneNumberLengths[siteId];
  // Both must hold: in the same market without `asksForNine`, a number goes through the usual
  // length and pattern check.
  const startsWith9 = numbersStartWith9 && asksForNine;
  // `phoneFault` uses this message only in its length check, so `tooShort` changes nothing where
  // numbers start with 0 or 9.
  const ownMessages = { ...messages, invalidPhoneNumber: tooShort ?? messages.invalidPhoneNumber };
  const check = (number: string) =>
    phoneFault(number, { siteId, length, startsWith0: numbersStartWith0, startsWith9 }, ownMessages);
  // An empty number checks as '' and not as true, so the hint is there before the first digit. It
  // gives way to an error and goes once the number is right.
  const showsStart = startsWith9 && hasInstructions && !error && check(phone) !== true;

  return {
    check,
    instructions: numbersStartWith0 && hasInstructions ? instructionsFrom(texts) : undefined,
    hint: showsStart ? messages.phoneNumberNotStartWith9 : undefined,

    /** For the field. */
    field: {
      length,
      keyboardType: getPhoneNumberKeyboardType(siteId),
      highlightInputField: hasInstructions || hasFocus,
      onFocus() {
        setFocused(true);
        if (numbersStartWith0 || (numbersStartWith9 && !phone)) setInstructions(true);
      },
      onChangeText(text: string) {
        if (numbersStartWith9 && !text) setInstructions(true);
      },
      onBlur() {
        setFocused(false);
        // Where numbers start with 0, the instructions outlast the focus until the number fits:
        // "21" keeps them, "021" takes them away.
        if (numbersStartWith9 || phoneNumberRegex.test(phone)) setInstructions(false);
      },
      onClear() {
        // Clearing while typing goes on keeps the keyboard and brings the hint back.
        const goesOn = numbersStartWith9 && hasFocus;
        setInstructions(goesOn);
        if (!goesOn) Keyboard.dismiss();
      },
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
