import { GetDefaultStore } from '@/features/session/stores/storeList';
import type { Address, Customer, Store } from '@/features/session/types';

/** What the masked password field of the profile shows. It is no one's password. */
export const userPassword = '908172';

/** The address as one text. Only the country has no separator after it. */
export function getAddress(address: Address | null | undefined, postalCode?: string | null, separator = '\n'): string {
  if (!address) return '';
  const { addressLine1, addressLine2, buildingNumber, province, district, state, city, country } = address;
  const isFilled = (part: string | number | null | undefined) => String(part ?? '').trim() !== '';
  return [addressLine1, addressLine2, buildingNumber, province, district, state, postalCode, city]
    .filter(isFilled)
    .map(part => `${part}${separator}`)
    .concat(country && isFilled(country) ? country : [])
    .join('');
}

const asContact = (store: Store) => ({
  ...store,
  label: store.name,
  address: getAddress(store.addresses, store.postalCode),
});

/** The customer, ready to be shown. */
export function GetUser(customer: Customer) {
  const { firstName, lastName, userId, phone, contact } = customer;
  const userIdMobile = userId?.split('@', 1)[0];
  const defaultContact = GetDefaultStore(contact);
  return {
    ...customer,
    contact: contact?.map(asContact),
    fullName: firstName ? `${firstName} ${lastName ?? ''}` : lastName || null,
    userIdMobile,
    defaultMobile: phone || defaultContact?.mobile || userIdMobile,
    defaultContact,
  };
}
