/*
 * Lays out the step in which the user enters personal details, sees the shops found and accepts
 * the legal terms. Two sources feed it: `useUserDetail` supplies the form, its checks, the legal
 * boxes and `submit`, while the registration flow supplies the shops and the marketing consents.
 * What the user does goes back to the flow as events, `detailsEntered` for the details and
 * `consentChanged` for a pressed marketing box. The layout flag changes headings, card and
 * background, but not which data is handled.
 */
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { H6 } from '@/components/atoms/H6';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useEnv } from '@/config/build';
import { EntryField } from '@/features/codes/components/EntryField';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import { hasNewLayout } from '@/features/registration/forms/layout';
import { asksForMarketing } from '@/features/registration/forms/legalRows';
import type { RegistrationFlow } from '@/features/registration/hooks/useRegistration';
import { useUserDetail } from '@/features/registration/hooks/useUserDetail';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { FoundStores } from './FoundStores';
import { LegalBoxes } from './LegalBoxes';
import { MarketingBoxes } from './MarketingBoxes';
import { styles } from './styles';

/** Who registers, the shops that were found for them, and what they accept. */
export function UserDetail({ flow: { storeList, consent, send } }: { flow: RegistrationFlow }) {
  // The hook doesn't know the flow: it hands the details to this callback, which turns them into
  // an event. The button below calls `step.submit()` without arguments, so the press event never
  // reaches the hook.
  const step = useUserDetail(details => send({ type: 'detailsEntered', details }));
  const { API_SITE_ID } = useEnv();
  const { Translate: texts } = useTranslate();
  // A plain call without arguments, repeated in `Fields` instead of being passed down as a prop.
  const isNewLayout = hasNewLayout();

  // The parts appear independently of each other. Without `hasForm` the fields are left out but
  // the legal boxes and the button stay, so `submit` can be reached with no field on screen. An
  // empty `storeList` drops the list of shops altogether, and the marketing boxes depend on the
  // site alone.
  return (
    <View style={styles.step}>
      <View testID="vw_heading_container">
        {isNewLayout ? (
          <ChileRegistrationStepTitle subTitleText={texts.registrationView_registration_store_detail} stepNum={3} />
        ) : (
          <H6 testID="vw_title_container" style={styles.title}>
            {texts.WelcomeView_Welcome}
          </H6>
        )}
        <View testID="vw_wavy_border_container">
          <WavyBorder style={styles.border} />
        </View>
      </View>
      {!isNewLayout && (
        <View testID="vw_title_container">
          <H6 style={styles.subTitle}>{texts.registrationView_registration_store_subtitle_first}</H6>
          <H6 style={styles.subTitle}>{texts.registrationView_registration_store_subtitle_second}</H6>
        </View>
      )}
      {step.hasForm && <Fields step={step} />}
      {storeList.length > 0 && <FoundStores stores={storeList} />}
      <View style={[styles.legal, !isNewLayout && styles.whiteLegal]}>
        <LegalBoxes legal={step.legal} />
        {asksForMarketing(API_SITE_ID) && (
          <MarketingBoxes consent={consent} onPress={pressed => send({ type: 'consentChanged', pressed })} />
        )}
        <ButtonRightArrow
          title={texts.Authentication_next_step_button_label}
          onPress={() => step.submit()}
          touchableOpacityStyle={styles.button}
          touchableOpacityTestID="user_detail_next_step"
        />
      </View>
    </View>
  );
}

/**
 * Takes the same `step` object whose `submit` the button calls, so the fields write into the form
 * that is submitted. Calling `useUserDetail` again here would create a second, separate set of
 * hook state.
 */
function Fields({ step }: { step: ReturnType<typeof useUserDetail> }) {
  const { Translate: texts } = useTranslate();
  const isNewLayout = hasNewLayout();
  // Shared by the three fields and spread first in each, so a prop written after it would win.
  // Name and surname also share one check, `checkName`, and a change to that rule affects both.
  const field = { form: step.form, length: 50, fsClass: 'fs-mask' } as const;
  // An optional email shows both texts joined by a space: with "Email" and "(optional)" the title
  // reads "Email (optional)". A required one shows the label alone.
  const { Profile_email_label: emailLabel, Profile_email_label_optional: optional } = texts;

  // In the new layout the style is `false`, which React Native ignores, so the fields stand
  // without a card.
  return (
    <View style={!isNewLayout && styles.card}>
      {!isNewLayout && <H6 style={styles.cardTitle}>{texts.registrationView_registration_store_detail}</H6>}
      <View testID="vw_input_field_name">
        <EntryField
          {...field}
          name="name"
          check={step.checkName}
          title={texts.registrationView_first_name}
          placeholder={texts.registrationView_registration_store_first_name_placeholder}
          testID="txt_input_field_name"
        />
      </View>
      <View testID="vw_input_field_surname">
        <EntryField
          {...field}
          name="surname"
          check={step.checkName}
          title={
            isNewLayout
              ? texts.MexicoRegistrationView_input_second_name_label
              : texts.registrationView_registration_store_surname_label
          }
          placeholder={texts.registrationView_registration_store_surname_placeholder}
          testID="txt_input_field_surname"
        />
      </View>
      {step.hasEmail && (
        <View testID="vw_input_field_email">
          <EntryField
            {...field}
            name="email"
            check={step.checkEmail}
            title={step.isEmailRequired ? emailLabel : `${emailLabel} ${optional}`}
            placeholder={texts.Authentication_enter_email_label}
            keyboardType="email-address"
            testID="txt_input_field_email"
          />
        </View>
      )}
    </View>
  );
}
