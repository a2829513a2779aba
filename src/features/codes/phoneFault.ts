/*
 * Judges a phone number by a market's rules and returns the first fault found. The order decides
 * which message is given: the rule for 9 stands alone, and length comes before pattern. Compare
 * the result with true, as a fault can be the empty string.
 */
import {
  getPhoneNumberPattern,
  isPhoneNumberStartWith9andLength10,
  validPhoneNumberErr,
} from '@/config/fields/fieldRules';
import { phoneNumberRegex } from '@/config/fields/validation';
import type { useValidation } from '@/hooks/forms/useValidation';

type Messages = ReturnType<typeof useValidation>['ValidationMessage'];

interface PhoneRules {
  siteId: number;
  /** Missing where a number may have any length. */
  length?: number;
  startsWith0: boolean;
  startsWith9: boolean;
}

/** The message of what is wrong with a phone number, true when nothing is. */
export function phoneFault(phone: string, rules: PhoneRules, messages: Messages): string | true {
  // Empty is not accepted here, yet there is no message for it.
  if (rules.startsWith9) return phone ? faultOfTenDigitsFromNine(phone, messages) : '';
  if (!phone) return messages.phoneRequired;
  if (rules.startsWith0) return phoneNumberRegex.test(phone) || messages.phoneNumberInstructions;
  // Without a length nothing is too short. Too many digits are left to the pattern.
  if (phone.length < (rules.length ?? 0)) return messages.invalidPhoneNumber;
  return getPhoneNumberPattern(rules.siteId).test(phone) || messages.phoneInvalid;
}

/**
 * "8123456789" fails on its start, "912345678" on its length and "number" on both, which is the
 * default case.
 */
export function faultOfTenDigitsFromNine(phone: string, messages: Messages): string | true {
  const { error } = isPhoneNumberStartWith9andLength10(phone);
  switch (error) {
    case undefined:
      return true;
    case validPhoneNumberErr.numberNotStartWith9Err:
      return messages.phoneNumberNotStartWith9;
    case validPhoneNumberErr.numberLenghtIsNot10Err:
      return messages.invalidPhoneNumberLength10;
    default:
      return messages.invalidPhoneNumberLengthAndNotStartWith9;
  }
}
