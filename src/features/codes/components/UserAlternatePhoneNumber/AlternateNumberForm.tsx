/*
 * Takes another phone number and passes it on only if it is not one the user already has. A
 * refused number leaves its error at the field and calls nothing outside; an accepted one raises
 * the popup and then goes to the caller.
 */
import { useForm } from 'react-hook-form';

import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';

interface AlternateNumber {
  alternateNumber: string;
}

export interface AlternateNumberFormProps {
  headerTitle: string;
  phoneNumberInputLabel: string;
  phoneNumberInputPlaceholder: string;
  btnText: string;
  /** Numbers that the user has already. */
  userPhone: string;
  userAlternatePhone?: string;
  showNumberVerificationPopup: () => void;
  /**
   * Called right after `showNumberVerificationPopup`, within the same submit.
   */
  handleSaveChanges: (values: AlternateNumber) => void;
}

export function AlternateNumberForm(props: AlternateNumberFormProps) {
  const { ValidationMessage: messages } = useValidation();
  // Checks first when the field is left, then at every change.
  const form = useForm<AlternateNumber>({ mode: 'onTouched', defaultValues: { alternateNumber: '' } });
  const { isValid, errors } = form.formState;

  const save = useSubmit(form, values => {
    // An exact comparison of strings. A missing second number matches nothing, since the entered
    // value is a string.
    if ([props.userPhone, props.userAlternatePhone].includes(values.alternateNumber)) {
      // An error set by hand does not change `isValid`, which is why `canSubmit` below also looks
      // at `errors`.
      form.setError('alternateNumber', { message: messages.existingPhoneNumber }, { shouldFocus: true });
      return;
    }
    props.showNumberVerificationPopup();
    props.handleSaveChanges(values);
  });

  return (
    <FormStep
      title={props.headerTitle}
      titleTestID="txt_phone_number_title"
      buttonTitle={props.btnText}
      buttonTestID="btn_save_changes"
      canSubmit={isValid && !errors.alternateNumber}
      onSubmit={save}
      testID="vw_rewardConfirmation_phone_number_container"
    >
      <EntryField
        form={form}
        name="alternateNumber"
        check={number => number !== '' || messages.phoneRequired}
        title={props.phoneNumberInputLabel}
        placeholder={props.phoneNumberInputPlaceholder}
        keyboardType="numeric"
        length={12}
        fsClass="fs-mask"
        testID="input_txt_phone_number"
      />
    </FormStep>
  );
}
