/*
 * Draws the first registration step for a user who identifies with an id and a phone number,
 * together with the dialog that verifies the phone by code. Input goes through the hook's form and
 * `submit`, and the outcome comes back through `flow`: `phoneDialog` drives the dialog, and
 * `wayOut` decides which offer of help stands below the fields. The phone field adds a hint of its
 * own while the user types, and clearing it is reported to the flow.
 */
import { useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { Image, View } from 'react-native';

import { CheckBox } from '@/components/atoms/CheckBox';
import { Text } from '@/components/atoms/Text';
import { FailureModalPopup } from '@/components/organisms/FailureModalPopup';
import { OTPFlowType } from '@/config/constants/account';
import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { EntryField } from '@/features/codes/components/EntryField';
import { OTPVerifyModal } from '@/features/codes/components/OTPVerifyModal';
import { FirstStep } from '@/features/registration/components/FirstStep';
import { HelpLink } from '@/features/registration/components/HelpLink';
import type { RegistrationFlow } from '@/features/registration/hooks/useRegistration';
import { useUserVerificationWithPhoneNumber } from '@/features/registration/hooks/useUserVerificationWithPhoneNumber';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { images } from '@/resources/images';

import { styles } from './styles';

/**
 * Follows the hook's return value, so `PhoneField` gets its form and rules with the exact field
 * names.
 */
type Step = ReturnType<typeof useUserVerificationWithPhoneNumber>;

/** The first step where a registration starts with the phone. */
export function UserVerificationWithPhoneNumber({ flow }: { flow: RegistrationFlow }) {
  // What is left in `step` are the actions and `canSubmit`; the named parts are handed on to the
  // elements below.
  const { form, rules, owner, privacyBox, ...step } = useUserVerificationWithPhoneNumber(flow);
  // The open flag and the close handler are taken out because `OTPVerifyModal` knows them by other
  // names. Everything else in `phoneDialog` is spread into the modal, so a member added there
  // reaches it as a prop unless one written after the spread replaces it.
  const { verifyMobileRequestCodeVisible, closeVerifyRequestCode, ...dialog } = flow.phoneDialog;
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();

  // `wayOut` has one value at a time, so the help link and the call centre row never appear
  // together, and without a value neither does. `isTight` is tied to the call centre row. The
  // dialog is a sibling of `FirstStep`, so it doesn't take part in the layout of the step.
  return (
    <>
      <FirstStep
        owner={owner}
        canSubmit={step.canSubmit}
        onSubmit={step.submit}
        isTight={flow.wayOut === 'callCenter'}
        buttonTestID="vw_registration_welcome_step_btn"
        testID="vw_Regisration_mobile_verify_container"
      >
        <View testID="vw_registration_welcome_input_field_id">
          <EntryField
            {...rules.id}
            form={form}
            name="id"
            title={texts.Authentication_registration_personal_id_label}
            placeholder={texts.Authentication_registration_personal_id_placeholder}
            fsClass="fs-mask"
            testID="txt_input_field_id"
          />
        </View>
        <PhoneField form={form} rules={rules} onClear={() => flow.send({ type: 'pairCleared' })} />
        {flow.wayOut === 'help' && <Help />}
        {flow.wayOut === 'callCenter' && (
          <View testID="vw_incorrect_Phone_Num_call_center" style={styles.row}>
            <Image source={images.resetLockIcon} style={styles.lock} />
            <Text style={[styles.question, styles.offer]}>{texts.Authentication_Error_Problem_on_registration}</Text>
            <HelpLink
              title={texts.Authentication_incorrectPhoneNumber_Info_click_here_button_label}
              onPress={() => step.askCallCenter()}
              testID="btn_click_here_vat"
            />
          </View>
        )}
        {privacyBox && (
          <View testID="vw_registration_first_step_checkbox_text_privacy_policy">
            <CheckBox
              {...privacyBox}
              title={texts.Registration_privacy_policy_first}
              subTitle={texts.Registration_privacy_policy_second}
              onSubtitlePress={() =>
                RedirectToView(views.htmlContent, {
                  contentTag: ContentTag.GDPR,
                  redirectedFromRegistrationFirstStep: true,
                })
              }
              testID="registration_first_step_checkbox_text_privacy_policy"
            />
          </View>
        )}
      </FirstStep>
      <OTPVerifyModal
        {...dialog}
        startVerificationFlow={verifyMobileRequestCodeVisible}
        onCloseModal={closeVerifyRequestCode}
        OTPFlowType={OTPFlowType.Registration}
        headerLabel={texts.Authentication_Verify_phone_number_heading}
        submitBtnTitle={texts.Authentication_verify_button_label}
      />
    </>
  );
}

/**
 * Reports clearing through `onClear`, as the flow has to hear of it, and keeps focus and hint to
 * itself.
 */
function PhoneField({ form, rules, onClear }: Pick<Step, 'form' | 'rules'> & { onClear: () => void }) {
  const { isPhoneNumberStartWith9AndLength10Digit: startsWith9 } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const [hasFocus, setFocused] = useState(false);
  // The field has been empty since it got the focus.
  const [wasEmpty, setWasEmpty] = useState(false);
  // Subscribes this component to the number, so the hint is worked out anew with each change of
  // the text.
  const phone = useWatch({ control: form.control, name: 'phoneNumber' });
  // Limited to the phone number, so errors of the id field don't re-render this one.
  const { errors } = useFormState({ control: form.control, name: 'phoneNumber' });
  // `check` returns `true` for a valid number, and anything else counts as failed; a plain truth
  // test would take an error text for success. Someone who focuses a field that already holds
  // "912" gets no hint while editing it, because `wasEmpty` is false. Once the text has been
  // deleted down to nothing, the hint may appear and stays until the number passes the check or
  // the focus goes.
  const needsHint = startsWith9 && hasFocus && wasEmpty && rules.phoneNumber.check(phone) !== true;

  // An error message of the form takes precedence over the hint, so the two are not drawn on top
  // of each other.
  return (
    <View testID="vw_registration_welcome_input_field_sap_number">
      <EntryField
        {...rules.phoneNumber}
        form={form}
        name="phoneNumber"
        title={texts.Authentication_registration_sap_number_label}
        placeholder={texts.Authentication_registration_sap_number_placeholder}
        highlightInputField={hasFocus}
        onFocus={() => {
          setFocused(true);
          // Compares with the text as it was at the moment of focus. The test is strict, so the
          // form has to start the field as an empty string: `undefined` would not count as empty.
          // After this, typing can only turn the flag on, and it goes off again at the earliest
          // with the next focus.
          setWasEmpty(phone === '');
        }}
        onBlur={() => setFocused(false)}
        onChangeText={text => setWasEmpty(wasEmpty || text === '')}
        onClear={() => {
          // Clearing counts as emptying the field, so the hint becomes possible even if the field
          // held a number when it got the focus.
          setWasEmpty(true);
          onClear();
        }}
        fsClass="fs-mask"
        testID="txt_registration_field_phone_number"
      />
      {needsHint && !errors.phoneNumber?.message && (
        <Text testID="LW_instructions_label" style={styles.hint}>
          {messages.phoneNumberNotStartWith9}
        </Text>
      )}
    </View>
  );
}

/**
 * Offers a way out after a failed attempt: the link opens a popup, whose button leads back to the
 * welcome view. Closing the popup by other means leaves the user on this step with the input
 * untouched.
 */
function Help() {
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID="vw_incorrect_Phone_Number_info" style={styles.row}>
      <Text style={styles.question}>{texts.Authentication_Error_Problem_on_registration}</Text>
      <HelpLink
        title={texts.Authentication_incorrectPhoneNumber_Info_click_here_button_label}
        onPress={() => setOpen(true)}
        testID="btn_click_here"
      />
      <FailureModalPopup
        visible={isOpen}
        headerText={texts.Registration_failureModalErrorHeaderTitle}
        messageText={texts.Registration_failureModalErrorDescription}
        tryAgainText={texts.Registration_failureModalCTAButtonTitle}
        tryAgainBtnStyle={styles.tryAgain}
        tryAgainBtnTextStyle={styles.tryAgainText}
        onTryAgain={() => {
          // `isOpen` is local and navigation doesn't reset it, so without this call the popup
          // would stay open for as long as this step remains mounted.
          setOpen(false);
          RedirectToView(views.welcome);
        }}
        onCloseModal={() => setOpen(false)}
        showHelpLineBanner
        testID="registration_incorrect_Combination_failure_modal_popup"
      />
    </View>
  );
}
