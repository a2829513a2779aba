import type { Newcomer, Standing, User } from '@sandbox/world/users';

/** Someone to sign in or to register as. */
interface Person {
  name: string;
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

const refusals = { 117: 'the permissions of the store have changed', 133: 'has to accept terms again' };

function personOf({ customer, password, standing, accountRefusal, enrolment }: User): Person {
  const { firstName = '', lastName = '', phone, contact } = customer;
  const unverified = contact.filter(({ taxId = '' }) => taxId in enrolment).length;
  const about = [
    `${contact.length === 1 ? 'one store' : `${contact.length} stores`}: ${contact.map(store => store.permissions).join(', ')}`,
    standings[standing],
    accountRefusal && refusals[accountRefusal],
    unverified > 0 && (unverified === contact.length ? 'no store is verified' : `not verified: ${unverified}`),
  ];
  return { name: `${firstName} ${lastName}`, phone, password, about: about.filter(Boolean).join('; ') };
}

const personWithout = ({ store, invoiceNumber }: Newcomer): Person => ({
  name: store.name ?? '',
  phone: store.mobile ?? '',
  about: `not registered; customer ${store.storeId}, tax id ${store.taxId}, invoice ${invoiceNumber}`,
});

export const peopleOf = ({ users, newcomers }: { users: User[]; newcomers: Newcomer[] }): Person[] => [
  ...users.map(personOf),
  ...newcomers.map(personWithout),
];
