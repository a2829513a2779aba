/*
 * Collects the two numbers that identify a shop, checks them by the site's rules, and sends them
 * to the flow once the questions about owner and privacy are settled. useCheckedForm holds the
 * form and its button. When the flow reports a failure, both fields are marked, but only the
 * second carries the text.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { identityRules } from '@/features/registration/forms/fieldChecks';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';

import { useCheckedForm } from './useCheckedForm';
import { useLanguageChange } from './useLanguageChange';
import { useOwnerConfirmation } from './useOwnerConfirmation';
import type { RegistrationFlow } from './useRegistration';

/** The shop's two numbers. The second is that of an invoice where the market knows its shops by their customer id. */
export function useUserVerification({ send, failureCode, isUserAlreadyRegistered }: RegistrationFlow) {
  const { API_SITE_ID } = useEnv();
  const { isCustomerID, isPrivacyPolicyCheckboxVisible: asksForPrivacy } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const rules = identityRules(API_SITE_ID, useValidation().ValidationMessage);
  const owner = useOwnerConfirmation();
  const [isCheckedPrivacyPolicy, setIsCheckedPrivacyPolicy] = useState(false);
  const [privacyNoticeError, setPrivacyNoticeError] = useState(false);

  function refusal() {
    // The user has to be known as registered and the site has to have this message switched on; if
    // either is lacking, the text speaks of wrong numbers.
    if (isUserAlreadyRegistered && addFeatureForCountry(keysForFeatureAddition.showExistingUserError, API_SITE_ID)) {
      return texts.Registration_already_existing_user_errorMessage;
    }
    return isCustomerID
      ? texts.Authentication_welcome_Incorrect_Cust_Invoice_Number
      : texts.Authentication_welcome_Incorrect_CNPJ_number_or_Dalvero_code;
  }

  // A failureCode of '' is still a failure, which is why the marks depend on undefined and not on
  // a truthy code.
  const entry = useCheckedForm<{ personalId: string; second: string }>({
    mode: 'onTouched',
    defaultValues: { personalId: '', second: '' },
    isRight: ({ personalId, second }) =>
      rules.personalId.check(personalId) === true && rules.second.check(second) === true,
    marks:
      failureCode === undefined
        ? undefined
        : [
            ['personalId', ''],
            ['second', refusal()],
          ],
    onSubmit({ personalId, second }) {
      const lacksPrivacy = asksForPrivacy && !isCheckedPrivacyPolicy;
      if (lacksPrivacy) setPrivacyNoticeError(true);
      // The owner's question comes first in the condition because confirm also sets its warning.
      // The other way round, a missing privacy tick would skip the call and only one of two
      // warnings would show.
      if (!owner.confirm() || lacksPrivacy) return;
      // The second number travels as invoiceNumber where isCustomerID is set, and as sapNumber
      // elsewhere.
      const values = isCustomerID ? { personalId, invoiceNumber: second } : { personalId, sapNumber: second };
      send({ type: 'identityEntered', values });
    },
  });
  useLanguageChange(() => entry.form.reset());

  return {
    ...entry,
    rules,
    owner,
    privacy: asksForPrivacy && {
      isCheckedPrivacyPolicy,
      setIsCheckedPrivacyPolicy,
      privacyNoticeError,
      setPrivacyNoticeError,
    },
  };
}
