/*
 * Backs the step in which a customer id is entered, along with a phone number or mail address
 * where the sign-in option asks for one. The option picks a row of byOption, which settles the
 * second field and the texts. The form starts from the values the wizard already holds and hands
 * what is entered back through send. A refusal comes the other way, as a popup of the wizard, and
 * turns into marks on the fields and a text for the dialog.
 */
import { SignInOption } from '@/config/codes/loginVocabulary';
import { emailField, phoneField } from '@/features/registration/forms/wizardFields';
import type { CustomerValues } from '@/features/registration/wizard/wizardFlow';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { useCheckedForm } from './useCheckedForm';
import type { Wizard } from './useMexicoRegistration';

/**
 * With Google there is no name, and so no second field to check or to send.
 */
const byOption = {
  [SignInOption.PHONE]: {
    name: 'phone',
    subTitle: 'MexicoRegistrationView_customer_id_header_subtitle',
    mark: 'MexicoRegistrationView_input_customer_id_phone_message_invalid',
    description: 'MexicoRegistrationView_message_not_recognized_customer_phone_description',
  },
  [SignInOption.EMAIL]: {
    name: 'email',
    subTitle: 'MexicoRegistrationView_customer_id_header_subtitle_email',
    mark: 'MexicoRegistrationView_input_customer_id_email_message_invalid',
    description: 'MexicoRegistrationView_message_not_recognized_customer_email_description',
  },
  [SignInOption.GOOGLE]: {
    name: undefined,
    subTitle: 'MexicoRegistrationView_customer_id_header_subtitle_google',
    mark: 'MexicoRegistrationView_input_customer_id_email_message_invalid',
    description: 'MexicoRegistrationView_message_not_recognized_customer_email_description',
  },
} as const;

/** Why the store check refused, by its code. */
const reasons = [
  { code: 1, text: 'MexicoRegistrationView_customer_already_registered_message' },
  { code: 2, text: 'MexicoRegistrationView_customer_not_found_message' },
] as const;

/** The customer id, and the phone or mail address that will be the user id. */
export function useMexicoCustomerId({ registrationData, popup, send }: Wizard) {
  const { signInOption = SignInOption.PHONE, customerId = '', phone = '', email = '' } = registrationData;
  const { name, subTitle, mark, description } = byOption[signInOption];
  const { Translate: texts } = useTranslate();
  const loading = useAppSelector(state => state.global.loading);
  const fields = { phone: phoneField(texts), email: emailField(texts, { isRequired: true }) };
  const refusal = popup?.kind === 'notRecognized' ? popup : undefined;

  // Only the fields in use go to the wizard: with PHONE that is { customerId, phone }, with GOOGLE
  // { customerId } alone, though the form holds all three values.
  const shown = (values: Required<CustomerValues>): CustomerValues => ({
    customerId: values.customerId,
    ...(name && { [name]: values[name] }),
  });
  const { form, isComplete, submit } = useCheckedForm<Required<CustomerValues>>({
    mode: 'onChange',
    defaultValues: { customerId, phone, email },
    // The field that is not in use has to be left out: its empty default would fail the check and
    // the button would stay grey.
    isRight: values => values.customerId !== '' && (!name || fields[name].rules.validate(values[name]) === true),
    marks: refusal && [['customerId', texts[mark]], ...(name === 'phone' ? [['phone', ''] as const] : [])],
    onSubmit: values => send({ type: 'customerEntered', values: shown(values) }),
  });
  // Codes 1 and 2 have a text of their own; with another code the dialog falls back to the
  // option's description.
  const reason = reasons.find(({ code }) => code === refusal?.code)?.text;

  return {
    form,
    name,
    fields,
    subTitle: texts[subTitle],
    canSubmit: isComplete && !loading,
    submit,
    /** What the dialog says about a customer who was not recognised. */
    refusal: refusal && texts[reason ?? description],
    store: registrationData.store,
    showsStore: popup?.kind === 'storeAddress',
    // This does not pass through submit, so the values are read from the form as they stand at
    // that moment.
    confirmStore: () => send({ type: 'storeConfirmed', values: shown(form.getValues()) }),
    closePopup: () => send({ type: 'popupClosed' }),
  };
}
