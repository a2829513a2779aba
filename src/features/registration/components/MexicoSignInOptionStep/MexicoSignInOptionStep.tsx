/*
 * Lets a new user pick one way to sign in and passes it on. A press on an option only marks it;
 * the choice reaches `onNextStep` when the step's button is pressed. The feature flag decides
 * whether Google is among the options.
 */
import { useState } from 'react';

import { SignInOption } from '@/config/codes/loginVocabulary';
import { SocialSignInButtonIconType } from '@/config/constants/account';
import { FormStep } from '@/features/codes/components/FormStep';
import { SocialSignInButton } from '@/features/login/components/SocialSignInButton';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import type { SignUpOption } from '@/features/registration/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';

/**
 * The order here is the order on screen. The icon type also forms the button's test id, and the
 * last entry is the name of its text. `as const` keeps the literal types, which lets that name
 * index the translations.
 */
const options = [
  [SignInOption.PHONE, SocialSignInButtonIconType.PHONE, 'MexicoRegistrationView_register_phone_button'],
  [SignInOption.EMAIL, SocialSignInButtonIconType.EMAIL, 'MexicoRegistrationView_register_email_button'],
  [SignInOption.GOOGLE, SocialSignInButtonIconType.GOOGLE, 'MexicoRegistrationView_register_google_button'],
] as const;

/** With what the new user wants to sign in. */
export function MexicoSignInOptionStep({ onNextStep }: { onNextStep: (option: SignUpOption) => void }) {
  // While the flag is off or not set, the Google row is filtered out and the other two stay.
  const { Registration_EnableGoogleSignIn: hasGoogle } = useFeatureFlagHook();
  const { Translate: texts } = useTranslate();
  // Starts undefined, which keeps the button disabled until something is picked. Picking another
  // option replaces the first, so one at most is marked. The check in `onSubmit` also narrows the
  // type for `onNextStep`.
  const [selected, select] = useState<SignUpOption>();
  return (
    <FormStep
      header={<ChileRegistrationStepTitle subTitleText={texts.MexicoRegistrationView_welcome_header_subtitle} />}
      hasBorder={false}
      buttonTitle={texts.MexicoRegistrationView_next_step_button}
      buttonTestID="next-step-button"
      canSubmit={selected !== undefined}
      onSubmit={() => selected && onNextStep(selected)}
    >
      {options
        .filter(([option]) => hasGoogle || option !== SignInOption.GOOGLE)
        .map(([option, iconType, text]) => (
          <SocialSignInButton
            key={option}
            iconType={iconType}
            text={texts[text]}
            isSelected={option === selected}
            onPress={() => select(option)}
            testID={`${iconType}-sign-button`}
          />
        ))}
    </FormStep>
  );
}
