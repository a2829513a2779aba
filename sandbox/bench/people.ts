/*
 * Gathers everyone in a world who can be tried at the sign-in or registration screens into one
 * flat list. Each source has its own mapper to the same shape: users first, then newcomers, then
 * Google accounts. The mappers only read the world, and pack whatever sets a person apart into a
 * single line of text.
 */
import type { Newcomer, Standing, User } from '@sandbox/world/session/users';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import { troubledOwner } from '@sandbox/world/stores/troubledStores';
import type { World } from '@sandbox/world/world';

/** Someone to sign in or to register as. */
interface Person {
  name: string;
  /**
   * Holds the mail address instead for a Google account.
   */
  phone: string;
  password?: string;
  /** What is special about them. */
  about: string;
}

const standings: Readonly<Record<Standing, string>> = {
  active: '',
  locked: 'locked',
  inactive: 'inactive',
  'changing number': 'a change of number is pending',
  migrating: 'has to move to the new log-in',
};

/**
 * Keyed by the account's refusal code; an account without one adds nothing to its summary.
 */
const refusals = { 117: 'the permissions of the store have changed', 133: 'has to accept terms again' };

function personOf({ customer, password, standing, accountRefusal, enrolment }: User): Person {
  const { firstName = '', lastName = '', phone, contact } = customer;
  // Counts by the presence of the key, so a store is unverified whatever its enrolment entry
  // holds.
  const unverified = contact.filter(({ taxId = '' }) => taxId in enrolment).length;
  // The first store decides for the whole account, and its stores are then listed by name instead
  // of by permissions.
  const isTroubled = ownerAndPlace(contact[0]?.storeId ?? '').owner === troubledOwner;
  // Parts that don't apply are falsy and get filtered out before joining, which is why an active
  // standing is an empty text. With three stores of which one is unverified this ends in "not
  // verified: 1"; with all three it says that none is verified.
  const about = [
    `${contact.length === 1 ? 'one store' : `${contact.length} stores`}: ${contact.map(store => (isTroubled ? store.name : store.permissions)).join(', ')}`,
    standings[standing],
    customer.showOnBoardingScreen && 'has not seen the first slides',
    accountRefusal && refusals[accountRefusal],
    unverified > 0 && (unverified === contact.length ? 'no store is verified' : `not verified: ${unverified}`),
  ];
  return { name: `${firstName} ${lastName}`, phone, password, about: about.filter(Boolean).join('; ') };
}

/**
 * The first store lends its name and phone. Two further ones make it "3 stores", as the first is
 * counted back in.
 */
const personWithout = ({ stores: [store, ...others], invoiceNumber }: Newcomer): Person => ({
  name: store.name ?? '',
  phone: store.mobile ?? '',
  about: `not registered; ${others.length > 0 ? `${others.length + 1} stores; ` : ''}customer ${store.storeId}, tax id ${store.taxId}, invoice ${invoiceNumber}`,
});

const personAtGoogle = ({ customer: { firstName, lastName, email }, password }: User): Person => ({
  name: `${firstName} ${lastName}`,
  phone: email,
  password,
  about: 'a Google account to register with',
});

/**
 * Compared by identity: a Google account that has become a user must be the same object in both
 * lists, or it would show up twice.
 */
export const peopleOf = ({ users, newcomers, googleAccounts }: World): Person[] => [
  ...users.map(personOf),
  ...newcomers.map(personWithout),
  ...googleAccounts.filter(account => !users.includes(account)).map(personAtGoogle),
];
