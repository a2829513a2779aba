import { maskedPhone, sentTo } from '@/features/codes/sentTo';
import { useTranslate } from '@/hooks/formats/useTranslate';

/** The code dialog's markup that says where a code went. */
export function useCodeDescription() {
  const { Translate: texts } = useTranslate();
  return {
    phone: (phone: string) => sentTo(texts.Authentication_default_number_confirmation_code_info, maskedPhone(phone)),
    mail: (email: string) => sentTo(texts.Authentication_default_email_confirmation_code_info, email),
  };
}
