import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useState } from 'react';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { formAnswer, signUp } from '@/features/registration/account/signUp';
import { furtherConsentRecords } from '@/features/registration/account/termsAccepted';
import type { Applicant } from '@/features/registration/types';
import { useConsentRecords } from '@/features/session/hooks/useConsentRecords';
import type { CodedResult } from '@/features/session/signIn/authAnswer';
import { endStandingSession } from '@/features/session/signIn/signOut';
import { noStoresFound } from '@/features/session/verification/registration';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useAppSelector, useAppStore } from '@/state/hooks';

/** What both ways to register end with: the consents, the password and the account. */
export function useCommonRegistration() {
  const { dispatch, getState } = useAppStore();
  const { consentRecords, deviceSerial, deviceIp } = useConsentRecords();
  const { gdprPolicyVersionCheck, legalDocumentUpdate } = useLocalFeatureFlag();
  const flags = useFeatureFlagHook();
  const storeOwner = useFeatureIsOn(growthBookFeatureFlags.SHOW_STORE_OWNER_FLAG);
  const userId = useAppSelector(state => state.user.userRegistrationData?.userId ?? '');
  // A reload of the content that fails takes nothing from what is recorded.
  const [content] = useState(getState().global.contentData);
  const [isRegisterButtonEnable, setIsRegisterButtonEnable] = useState(true);

  // Neither the shops of who registered on this phone before are this user's business, nor a session that still stands.
  useEffect(() => {
    dispatch(endStandingSession());
    dispatch(noStoresFound());
  }, [dispatch]);

  function makeTermsAcceptedArray() {
    const asked = {
      gdpr: gdprPolicyVersionCheck,
      gdprAdditional: flags.Registration_UserDetail_GDPRAdditional,
      policyAndNotice: flags.Registration_UserDetail_PrivacyPolicyAndPrivacyNotice,
      privacyNotice: legalDocumentUpdate,
      storeOwner,
    };
    return [...consentRecords, ...furtherConsentRecords(asked, content, { deviceSerial, ipAddress: deviceIp })];
  }

  return {
    makeTermsAcceptedArray,
    /** For the password form, which creates the account. */
    passwordForm: (applicantWith: (password: string) => Applicant, onAnswer: (result: CodedResult) => void) => ({
      userId,
      isRegisterButtonEnable,
      setIsRegisterButtonEnable,
      async onCreatePassword({ password }: { password: string }) {
        const result = await dispatch(signUp(applicantWith(password), makeTermsAcceptedArray()));
        onAnswer(result);
        return formAnswer(result);
      },
    }),
  };
}

export type PasswordForm = ReturnType<ReturnType<typeof useCommonRegistration>['passwordForm']>;
