/*
 * Builds the settings of two text fields, a phone number and a mail address, from the translated
 * texts handed in. Each validate answers true or the message to show, so a caller has to compare
 * with true: a message is truthy as well.
 */
import { emailRegex } from '@/config/fields/validation';
import type { Translations } from '@/translations/useTranslation';

type Texts = Translations['Translate'];

const digits = 10;

// Two steps of Mexico's registration ask for these.

export const phoneField = (texts: Texts) =>
  ({
    title: texts.MexicoRegistrationView_input_phone_label,
    placeholder: texts.MexicoRegistrationView_input_phone_placeholder,
    keyboardType: 'number-pad',
    length: digits,
    fsClass: 'fs-mask',
    rules: {
      validate(phone = '') {
        if (!phone) return texts.MexicoRegistrationView_input_phone_message_required;
        return phone.length === digits || texts.MexicoRegistrationView_input_phone_message_incorrect;
      },
    },
  }) as const;

export const emailField = (texts: Texts, { isRequired }: { isRequired: boolean }) =>
  ({
    title: texts.MexicoRegistrationView_input_email_label,
    placeholder: texts.MexicoRegistrationView_input_email_placeholder,
    keyboardType: 'email-address',
    fsClass: 'fs-mask',
    rules: {
      validate(email = '') {
        // An empty address passes only where it is optional: with isRequired false this gives
        // true, with isRequired true the message.
        if (!email) return !isRequired || texts.MexicoRegistrationView_input_email_message_required;
        return emailRegex.test(email) || texts.MexicoRegistrationView_input_email_message_invalid;
      },
    },
  }) as const;
