/*
 * Draws the step of a screen in which a one-time code is typed, with links for getting another.
 * The form lives here, and `codeFault` supplies its only rule. A valid code goes to `onVerify`
 * from the button or from the keyboard's submit key, both through the same `submit`. The links
 * only call back.
 */
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import { codeVerificationLength } from '@/config/constants/app';
import { codeFault } from '@/features/codes/codeFault';
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { InlineLink } from '@/features/codes/components/InlineLink';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';

import { styles } from './styles';

/**
 * The type of this object is also the type of the prop, so a screen that brings its own ids must
 * give all three.
 */
const ownTestIDs = { field: 'txt_field_code', resend: 'btn_resend_code_button', verify: 'vw_verify_code_btn' };

interface CodeVerificationProps {
  onVerify: (values: { code: string }) => void;
  onPressResendCode: () => void;
  /**
   * Reached only through the e-mail link, which is not drawn unless `isEmailFlowVisible` is set.
   */
  onPressEmailVerify?: () => void;
  /** Where the code went, without the "+" in front. */
  userMaskedPhone?: string;
  isEmailFlowVisible?: boolean;
  testIDs?: typeof ownTestIDs;
}

/** Takes a one-time code in a form of the screen. Sending and checking it is up to the screen. */
export function CodeVerification({
  onVerify,
  onPressResendCode,
  onPressEmailVerify,
  userMaskedPhone,
  isEmailFlowVisible = false,
  testIDs = ownTestIDs,
}: CodeVerificationProps) {
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  // An error first shows once the field has been left, and then follows each change. Validity is
  // known from the start, though, so with the empty default the button is disabled before any
  // error is seen.
  const form = useForm({ mode: 'onTouched', defaultValues: { code: '' } });
  const submit = useSubmit(form, onVerify);
  const { isValid } = form.formState;
  // A phone of "97150" gives this text, then " +97150. " and the closing text. Without a phone, or
  // with an empty one, this text stands alone.
  const info = texts.Authentication_comfirmation_code_info;

  // Unlike on the card, an empty code and a short one have separate messages here. The submit key
  // gets its handler only while the form is valid, in step with the button.
  return (
    <FormStep
      title={texts.Authentication_verify_number_label}
      titleTestID="txt_verify_number_title"
      subTitle={
        userMaskedPhone ? `${info} +${userMaskedPhone}. ${texts.Authentication_comfirmation_code_info_title}` : info
      }
      subTitleTestID="txt_enter_code_info"
      buttonTitle={texts.Authentication_verify_button_label}
      buttonTestID={testIDs.verify}
      canSubmit={isValid}
      onSubmit={submit}
      testID="vw_code_verification_container"
    >
      <EntryField
        form={form}
        name="code"
        check={code =>
          codeFault(code, {
            missing: messages.codeRequired,
            tooShort: messages.codeInvalidLength,
            notDigits: messages.codeInvalid,
          })
        }
        onSubmitEditing={isValid ? submit : undefined}
        title={texts.Authentication_code_number_label}
        placeholder={texts.Authentication_enter_6_digit_code_label}
        keyboardType="number-pad"
        length={codeVerificationLength}
        fsClass="fs-mask"
        testID={testIDs.field}
      />
      <View style={styles.links}>
        <InlineLink
          title={texts.Authentication_didnt_get_it_label}
          link={texts.Authentication_resend_code_label}
          onPress={onPressResendCode}
          testID={testIDs.resend}
        />
        {isEmailFlowVisible && (
          <InlineLink
            title={texts.Authentication_or_label}
            link={texts.Authentication_by_email_label}
            onPress={onPressEmailVerify}
            testID="btn_resend_code_button"
          />
        )}
      </View>
    </FormStep>
  );
}
