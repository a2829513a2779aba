/*
 * Binds the phone field to the form's mobile value and to the phone rule of the market. Typing
 * clears the form's marks, and pressing the error icon resets the field.
 */
import { PhoneNumberInputField } from '@/features/login/components/PhoneNumberInputField';
import type { LoginForm } from '@/features/login/hooks/useLoginForm';
import type { PhoneRule } from '@/features/login/hooks/usePhoneRule';
import { useTranslate } from '@/hooks/formats/useTranslate';

/**
 * Placeholder and focus handler are passed on untouched, before the fixed props, so they can't
 * replace the binding.
 */
interface PhoneEntryProps {
  login: Pick<LoginForm, 'form' | 'clearMarks'> & { phone: PhoneRule };
  placeholder: string;
  onFocus?: () => void;
}

/** The phone number of the Chilean and the Mexican layout. */
export function PhoneEntry({ login: { form, phone, clearMarks }, ...field }: PhoneEntryProps) {
  const { Translate: texts } = useTranslate();
  return (
    <PhoneNumberInputField
      {...field}
      control={form.control}
      name="mobile"
      rules={{ validate: phone.check }}
      title={texts.Authentication_mobile_label}
      length={phone.length}
      onChangeText={clearMarks}
      onErrorIconClick={() => form.resetField('mobile')}
      fsClass="fs-mask"
      testID="txt_input_field_phone"
    />
  );
}
