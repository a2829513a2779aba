/*
 * Two pure functions turn an applicant into request bodies, one for creating the account and one
 * for the identity check by support. They read no state and dispatch nothing, so the user id, the
 * accepted terms and the current store id come in as arguments.
 */
import { RegistrationTypes, SignInOption } from '@/config/codes/loginVocabulary';
import type { Applicant } from '@/features/registration/types';
import type { Store, TermsAcceptedEntry } from '@/features/session/types';
import type { RegisterUserDetailsRequest } from '@/features/session/verification/registration';
import type { GenerateIDPVRequest } from '@/features/support/types';

export function accountRequest(
  { firstName, lastName, secondLastName, email, phone, access }: Applicant,
  userId: string,
  termsAccepted: readonly TermsAcceptedEntry[],
): RegisterUserDetailsRequest {
  const profile = { userId, firstName, lastName, secondLastName, email, mobilePhone: phone };
  if (access.by === SignInOption.GOOGLE) {
    // A Google applicant brings no password, so this request leaves without credentials and
    // without consent.
    return { profile: { ...profile, registrationType: RegistrationTypes.SSO }, termsAccepted };
  }
  // An answer that was never given counts as a no. With only pushNotification set to true, push
  // and email go out as true, sms and calls as false.
  const { pushNotification = false, smsNotification = false } = access.consent ?? {};
  return {
    profile,
    credentials: { password: { value: access.password } },
    termsAccepted,
    // Nobody is asked about mails by themselves.
    consent: { pushNotification, emailNotification: pushNotification, smsNotification, callNotification: false },
  };
}

/** Some back ends put the address into the store itself. */
type AddressedStore = Store & { addressLine1?: string; addressLine2?: string; city?: string };

/** What customer support needs to verify a new user. Nothing when no store is known. */
export function identityVerificationRequest(
  { firstName, lastName, secondLastName, phone, stores }: Applicant,
  currentStoreId: string,
): GenerateIDPVRequest | undefined {
  // Only the first store counts. With no stores and the current id '12', the request carries '12'
  // as both ids and '0' as city and zipcode.
  const store: AddressedStore = stores[0] ?? { storeId: currentStoreId };
  if (!store.storeId) return undefined;
  // The filter drops a missing second last name, so the joined name has no trailing space.
  return {
    name: [firstName, lastName, secondLastName].filter(Boolean).join(' '),
    businessOperationId: 1,
    streetNumber: store.addresses?.addressLine1 || store.addressLine1 || '0',
    streetAddress1: store.addresses?.addressLine2 || store.addressLine2 || '',
    streetAddress2: '',
    zipcode: store.postalCode || '0',
    colony: '0',
    city: store.city || '0',
    stateId: '0',
    municipalId: '0',
    landmarkReference: '',
    telephoneNumber: phone,
    mobileNumber: phone,
    dalveroUid: store.storeId,
    customerId: store.storeId,
  };
}
