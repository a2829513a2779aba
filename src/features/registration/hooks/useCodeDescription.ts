import { useTranslate } from '@/hooks/formats/useTranslate';
import { escapeMarkup, getMessageFromTemplate, maskCharacter } from '@/utils/texts';

const filled = (template: string, target: string) => getMessageFromTemplate(template, { phone: escapeMarkup(target) });

/** The code dialog's markup that says where a code went. */
export function useCodeDescription() {
  const { Translate: texts } = useTranslate();
  return {
    phone: (phone: string) =>
      filled(texts.Authentication_default_number_confirmation_code_info, maskCharacter(phone, 'X', 3)),
    mail: (email: string) => filled(texts.Authentication_default_email_confirmation_code_info, email),
  };
}
