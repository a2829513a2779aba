/*
 * Takes a shop's number and its phone and sends the pair to the flow. Two things open the button:
 * both values keep their rules, and mayGoOn is set, by the privacy box where the market shows one
 * and by a timer elsewhere. From the same form the user can turn to the call centre instead.
 */
import { useEffect, useState } from 'react';

import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { phoneFirstRules } from '@/features/registration/forms/fieldChecks';
import type { PhoneFirstValues } from '@/features/registration/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';

import { useCheckedForm } from './useCheckedForm';
import { useLanguageChange } from './useLanguageChange';
import { useOwnerConfirmation } from './useOwnerConfirmation';
import type { RegistrationFlow } from './useRegistration';

/** Milliseconds for which the button is grey where no privacy box holds it back. */
const readingTime = 2000;

/** The shop's number and its phone. */
export function useUserVerificationWithPhoneNumber({ send, failureCode, isUserAlreadyRegistered }: RegistrationFlow) {
  const { isPrivacyPolicyCheckboxVisible: asksForPrivacy } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const rules = phoneFirstRules(useEnv().API_SITE_ID, useValidation().ValidationMessage);
  const owner = useOwnerConfirmation();
  const [mayGoOn, setMayGoOn] = useState(false);

  useEffect(() => {
    // Where there is a box, only the user's press may set the flag.
    if (asksForPrivacy) return;
    const timer = setTimeout(() => setMayGoOn(true), readingTime);
    // If the box appeared within the 2000 milliseconds, a timer left running would tick it without
    // the user.
    return () => clearTimeout(timer);
  }, [asksForPrivacy]);

  const refusal = isUserAlreadyRegistered
    ? texts.Registration_already_existing_user_errorMessage
    : texts.Authentication_welcome_Incorrect_CNPJ_number_or_Dalvero_code;
  const { form, isComplete, submit } = useCheckedForm<PhoneFirstValues>({
    mode: 'onTouched',
    defaultValues: { id: '', phoneNumber: '' },
    isRight: ({ id, phoneNumber }) => rules.id.check(id) === true && rules.phoneNumber.check(phoneNumber) === true,
    marks:
      failureCode === undefined
        ? undefined
        : [
            ['id', ''],
            ['phoneNumber', refusal],
          ],
    onSubmit(values) {
      // Asked at each attempt, since confirm also shows or removes the owner's warning.
      if (owner.confirm()) send({ type: 'pairEntered', values });
    },
  });
  // This runs when the step is first shown too, so the flow gets a pairCleared before anything is
  // entered.
  useLanguageChange(() => {
    form.reset();
    send({ type: 'pairCleared' });
  });

  return {
    form,
    rules,
    owner,
    submit,
    canSubmit: isComplete && mayGoOn,
    privacyBox: asksForPrivacy && { value: mayGoOn, onPress: () => setMayGoOn(!mayGoOn) },
    askCallCenter: useSubmit(form, values => send({ type: 'callCenterWanted', values })),
  };
}
