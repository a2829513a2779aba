import { useEnv } from '@/config/build';
import { PhoneNumberLengths } from '@/config/fields/fieldRules';
import { siteNumber } from '@/config/markets';
import { useValidation } from '@/hooks/forms/useValidation';

export type PhoneRule = ReturnType<typeof usePhoneRule>;

/** For the layouts that ask no more of a phone number than the market's length. */
export function usePhoneRule(tooShort: string) {
  const length = PhoneNumberLengths[siteNumber(useEnv().API_SITE_ID)];
  const { ValidationMessage: messages } = useValidation();
  return {
    length,
    check(phone: string): string | true {
      if (!phone) return messages.phoneRequired;
      return phone.length >= (length ?? 0) || tooShort;
    },
  };
}
