/*
 * Checks the data that registration sends and the place where it ends. Landing, consent records,
 * account and identity check are each tested as a plain function of its arguments, with one
 * applicant, Ada, shared by the last two. Variants are spread copies, so the tests do not affect
 * one another.
 */
import { CountrySiteId } from '@/config/markets';
import type { Applicant } from '@/features/registration/types';
import { entryOf } from '@/state/global/contentEntries';

import { accountRequest, identityVerificationRequest } from './accountRequests';
import { landingOf } from './landing';
import { furtherConsentRecords } from './termsAccepted';

// The market goes before the count: Chile with 5 stores gets the points welcome, while Argentina
// with 2 gets the choice of a store.
test.each([
  ['Chile', 5, 'welcomePoints'],
  ['Mexico', 1, 'welcomePoints'],
  ['Argentina', 2, 'storeChoice'],
  ['Argentina', 1, 'home'],
  ['Poland', 0, 'onBoarding'],
] as const)('%s with %d stores lands on %s', (market, stores, landing) => {
  expect(landingOf(CountrySiteId[market], stores)).toBe(landing);
});

// The content is listed in another order than the expected records. `gdpr-additional` is in the
// content but not asked for, so it gives no record. The owner's confirmation carries its id alone,
// without device, version or time.
test('further consents are recorded in their order, where they are asked for and the content has them', () => {
  const content = ['owner-outlet-confirmation', 'privacy-notice', 'gdpr-additional', 'gdpr'].map(id =>
    entryOf({ id, version_number: 2 }),
  );
  const asked = { gdpr: true, gdprAdditional: false, policyAndNotice: true, privacyNotice: true, storeOwner: true };
  const device = { deviceSerial: 'S', ipAddress: '' };
  const record = { ...device, version_number: 2, date: '2025-03-04', time: '01:05:09' };
  expect(furtherConsentRecords(asked, content, device, new Date(2025, 2, 4, 13, 5, 9))).toEqual([
    { contentId: 'gdpr', ...record },
    { contentId: 'privacy-notice', ...record },
    { contentId: 'owner-outlet-confirmation' },
  ]);
});

const consent = { selectAll: false, pushNotification: true, smsNotification: false };
const ada: Applicant = {
  firstName: 'Ada',
  lastName: 'Paz',
  phone: '55',
  stores: [],
  access: { by: 'Phone', password: 'P', consent },
};
const profile = { userId: 'U', firstName: 'Ada', lastName: 'Paz', mobilePhone: '55' };

// The consent names only push and SMS, yet email is expected on and calls off; `selectAll` is not
// sent. With Google the credentials and the consent are left out, and the profile gets its
// registration type.
test('an account has a password and consents, unless it comes from Google', () => {
  expect(accountRequest(ada, 'U', [])).toEqual({
    profile,
    credentials: { password: { value: 'P' } },
    termsAccepted: [],
    consent: { pushNotification: true, emailNotification: true, smsNotification: false, callNotification: false },
  });
  expect(accountRequest({ ...ada, access: { by: 'Google', token: 'T' } }, 'U', [])).toEqual({
    profile: { ...profile, registrationType: 'SSO' },
    termsAccepted: [],
  });
});

// Store '1' wins over the current '2'. Without stores '2' is used and the address fields are
// filled with '0'; with an empty current id there is no request. `toMatchObject` checks only the
// fields named here.
test('the identity is verified for the first store found, else for the current one, else not at all', () => {
  const stores = [
    { storeId: '1', postalCode: '600', addresses: { addressLine1: 'Sol 9', addressLine2: '' }, addressLine2: 'B' },
  ];
  expect(identityVerificationRequest({ ...ada, secondLastName: 'Luna', stores }, '2')).toMatchObject({
    name: 'Ada Paz Luna',
    streetNumber: 'Sol 9',
    streetAddress1: 'B',
    zipcode: '600',
    mobileNumber: '55',
    customerId: '1',
  });
  expect(identityVerificationRequest(ada, '2')).toMatchObject({
    name: 'Ada Paz',
    streetNumber: '0',
    zipcode: '0',
    city: '0',
    dalveroUid: '2',
  });
  expect(identityVerificationRequest(ada, '')).toBeUndefined();
});
