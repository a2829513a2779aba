import { codeVerificationLength } from '@/config/constants/app';
import { onlyNumberRegex } from '@/config/fields/validation';

interface Messages {
  missing: string;
  tooShort: string;
  notDigits: string;
}

/** The message of what is wrong with a typed code, true when nothing is. */
export function codeFault(code: string, { missing, tooShort, notDigits }: Messages): string | true {
  if (!code) return missing;
  if (code.length < codeVerificationLength) return tooShort;
  return onlyNumberRegex.test(code) || notDigits;
}
