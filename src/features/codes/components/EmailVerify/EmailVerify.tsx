/*
 * Takes an e-mail address and then runs the dialog for the code mailed to it. The typed address
 * goes up through `onEmailVerification`; the screen answers with `userEmail` and
 * `verifyRequestCodeVisible`, and the latter starts the dialog below the form. Closing the dialog
 * is again up to the screen. A draft, where one is given, carries the typed address from one mount
 * to the next.
 */
import { type RefObject, useLayoutEffect } from 'react';
import { useForm } from 'react-hook-form';

import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { OTPVerifyModal } from '@/features/codes/components/OTPVerifyModal';
import { emailFault } from '@/features/codes/emailFault';
import { sendMailCode } from '@/features/codes/phoneCodes';
import type { HostedCodeDialogProps } from '@/features/codes/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';
import { useReduxApi } from '@/hooks/useReduxApi';

interface EmailVerifyProps extends HostedCodeDialogProps {
  onEmailVerification: (values: { email: string }) => void;
  /** Starts the check of the code that was mailed. */
  verifyRequestCodeVisible: boolean;
  /** Where the code went. */
  userEmail: string;
  /** For a window, which can be away for a while: what was typed by then. */
  draft?: RefObject<string>;
  testID?: string;
}

/** Takes an e-mail address for the code, for who gets none by text message. The screen has it sent in between. */
export function EmailVerify({
  onEmailVerification,
  verifyRequestCodeVisible,
  userEmail,
  closeVerifyRequestCode,
  actions,
  draft,
  testID = 'vw_Regisration_mobile_verify_container',
  ...dialog
}: EmailVerifyProps) {
  const { dispatchApi } = useReduxApi();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  // The draft is read as the starting value only. Changing it later does not alter the field.
  const form = useForm({ mode: 'onTouched', defaultValues: { email: draft?.current ?? '' } });
  const submit = useSubmit(form, onEmailVerification);
  const { isValid } = form.formState;
  // Only the cleanup matters: it saves the address when the component goes away, not on each key.
  // The cleanup of a layout effect runs in the very commit that removes the component, so the
  // draft is filled before a later mount reads it.
  useLayoutEffect(
    () => () => {
      if (draft) draft.current = form.getValues('email');
    },
    [draft, form],
  );

  // The dialog's own props are spread first, so the start, the close handler and the labels set
  // after them win over anything of the same name.
  return (
    <>
      <FormStep
        title={texts.EmailVerify_header}
        titleTestID="tx_title_Mobile_Verify"
        buttonTitle={texts.Authentication_email_verify_button_label}
        buttonTestID="vw_send_code_btn_inner"
        canSubmit={isValid}
        onSubmit={submit}
        testID={testID}
      >
        <EntryField
          form={form}
          name="email"
          check={email => emailFault(email, messages)}
          title={texts.EmailVerify_title}
          placeholder={texts.EmailVerify_placeHolder}
          onSubmitEditing={isValid ? submit : undefined}
          keyboardType="email-address"
          fsClass="fs-mask"
          testID="txt_email_verification"
        />
      </FormStep>
      <OTPVerifyModal
        {...dialog}
        actions={{
          // The address is the one the screen confirmed, not what stands in the field now, which
          // may have been edited since. The caller's `actions` come after this one, so a `send`
          // among them replaces it.
          send: () => dispatchApi(sendMailCode, { mobile: dialog.phoneNumber, email: userEmail }),
          ...actions,
        }}
        startVerificationFlow={verifyRequestCodeVisible}
        onCloseModal={closeVerifyRequestCode}
        headerLabel={texts.Authentication_email_verify_request_label}
        submitBtnTitle={texts.Authentication_verify_button_label}
      />
    </>
  );
}
