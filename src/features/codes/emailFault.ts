import { emailRegex } from '@/config/fields/validation';

/** What is wrong with an address that a code is to go to; else true. */
export const emailFault = (email: string, messages: Record<'emailInvalid' | 'emailRequired', string>): string | true =>
  email ? emailRegex.test(email) || messages.emailInvalid : messages.emailRequired;
