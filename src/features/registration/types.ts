import type { SignInOption } from '@/config/codes/loginVocabulary';
import type { Store } from '@/features/session/types';
import type { ValueOf } from '@/utils/values';

export type SignUpOption = ValueOf<typeof SignInOption>;

/** The shop's numbers as they were typed. */
export interface IdentityValues {
  /** The tax id, or the customer id where the market knows its shops by that. */
  personalId: string;
  sapNumber?: string;
  invoiceNumber?: string;
}

/** The same where the registration starts with the phone. */
export interface PhoneFirstValues {
  /** The tax id, or the customer id where the market knows its shops by that. */
  id: string;
  phoneNumber: string;
}

/** What the details step asks for; a market may ask for none of it. */
export interface UserDetails {
  name?: string;
  surname?: string;
  email?: string;
}

export interface MarketingConsent {
  selectAll: boolean;
  pushNotification: boolean;
  smsNotification: boolean;
}

/** Who is to get an account, whichever way they came. */
export interface Applicant {
  firstName?: string;
  lastName?: string;
  secondLastName?: string;
  email?: string;
  /** Without the market's suffix. */
  phone: string;
  /** Those that were found for them. */
  stores: readonly Store[];
  /** With what they sign in. */
  access:
    | { by: typeof SignInOption.PHONE | typeof SignInOption.EMAIL; password: string; consent?: MarketingConsent }
    | { by: typeof SignInOption.GOOGLE; token: string };
}
