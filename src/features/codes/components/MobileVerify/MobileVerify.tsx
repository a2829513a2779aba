/*
 * Shows a form for the phone number and, along with it, the dialog that checks the code. The
 * number goes from the field through `useMobileVerify` to `onMobileVerification`; the caller then
 * raises `verifyMobileRequestCodeVisible`, and that starts the dialog. Nothing here joins the two
 * steps, so the user stays at the form for as long as the caller leaves the flag down.
 */
import type { ReactNode } from 'react';

import { LinkButton } from '@/components/atoms/LinkButton';
import { Text } from '@/components/atoms/Text';
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { OTPVerifyModal } from '@/features/codes/components/OTPVerifyModal';
import { type PhoneStep, useMobileVerify } from '@/features/codes/hooks/useMobileVerify';
import type { HostedCodeDialogProps } from '@/features/codes/types';

import { styles } from './styles';

interface MobileVerifyProps extends HostedCodeDialogProps, PhoneStep {
  /** Starts the check of the code that the number was sent. */
  verifyMobileRequestCodeVisible: boolean;
  title?: string;
  subTitle?: string;
  /** Stands in place of both. */
  header?: ReactNode;
  inputTitle?: string;
  placeholderText?: string;
  /**
   * Labels the button of the form only; the dialog's button keeps its own text.
   */
  buttonTitle?: string;
  isInfoMessageShow?: boolean;
  /** Offers to register. */
  onRedirectToRegister?: () => void;
  testID?: string;
}

/** Takes a phone number, and proves with a code that it is the user's. The screen has the code sent in between. */
export function MobileVerify({
  title,
  subTitle,
  header,
  inputTitle,
  placeholderText,
  buttonTitle,
  isInfoMessageShow = false,
  onRedirectToRegister,
  testID = 'vw_Regisration_mobile_verify_container',
  verifyMobileRequestCodeVisible,
  closeVerifyRequestCode,
  onMobileVerification,
  invalidPhoneNumber,
  phoneErrorMsg,
  isApplyNumberStartWith9AndLength10Validation,
  ...dialog
}: MobileVerifyProps) {
  // These four are taken out of the props so that `dialog` holds only what is meant for the code
  // dialog. `entry` is whatever else the hook returns.
  const { texts, form, ...entry } = useMobileVerify({
    onMobileVerification,
    invalidPhoneNumber,
    phoneErrorMsg,
    isApplyNumberStartWith9AndLength10Validation,
  });
  // Drawn below the field in this order. Only undefined is dropped, so an empty string would still
  // take a line. The text is also the key of its line, so no two notes may be equal.
  const notes = [
    entry.instructions,
    isInfoMessageShow ? texts.registrationView_phone_number_info_message : undefined,
    entry.hint,
  ].filter(note => note !== undefined);

  // The order of the spreads matters: `entry.field` can replace the title and placeholder before
  // it but not the test id after it, and the flag and labels written out for the dialog win over
  // `dialog`. The field gets no submit handler until `canSubmit` is true.
  return (
    <>
      <FormStep
        title={title}
        titleTestID="tx_title_Mobile_Verify"
        subTitle={subTitle}
        header={header}
        buttonTitle={buttonTitle ?? texts.Authentication_verify_button_label}
        buttonTestID="vw_send_code_btn_inner"
        canSubmit={entry.canSubmit}
        onSubmit={entry.submit}
        testID={testID}
      >
        <EntryField
          form={form}
          name="phone"
          check={entry.check}
          onSubmitEditing={entry.canSubmit ? entry.submit : undefined}
          title={inputTitle ?? texts.MobileVerify_title}
          placeholder={placeholderText ?? texts.MobileVerify_placeHolder}
          {...entry.field}
          fsClass="fs-mask"
          testID="txt_mobile_verification"
        />
        {notes.map(note => (
          <Text key={note} style={styles.note}>
            {note}
          </Text>
        ))}
      </FormStep>
      {onRedirectToRegister && (
        <LinkButton
          title={texts.Authentication_new_to_portal_label}
          btnLinkTitle={texts.Authentication_register_now_button_label}
          onPress={onRedirectToRegister}
          viewStyle={styles.registerBlock}
          btnText={styles.register}
          propTextStyle={styles.register}
          testID="btn_register_now"
        />
      )}
      <OTPVerifyModal
        {...dialog}
        startVerificationFlow={verifyMobileRequestCodeVisible}
        onCloseModal={closeVerifyRequestCode}
        headerLabel={texts.Authentication_Verify_phone_number_heading}
        submitBtnTitle={texts.Authentication_verify_button_label}
      />
    </>
  );
}
