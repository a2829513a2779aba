import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';

type StoredText = string | null | undefined;

interface StoreAddresses {
  addressLine1?: StoredText;
  addressLine2?: StoredText;
  city?: StoredText;
}

interface NamedStore {
  nickName?: StoredText;
  name?: StoredText;
  addresses?: StoreAddresses | null;
}

const isFilled = (text: StoredText): text is string => Boolean(text?.trim());

const joinFilled = (...parts: StoredText[]) => parts.filter(isFilled).join(', ');

const isWithoutCity = (siteId: SiteId) => removeFeatureFromCountry(keysForFeatureRemoval.cityPostalCode, siteId);

export function getStoreName(store: NamedStore | null | undefined): string {
  if (isFilled(store?.nickName)) return store.nickName;
  return store?.name || store?.addresses?.addressLine1 || '';
}

/** The address on lists and cards. */
export function getStoreAddress(
  postalCode: StoredText,
  addresses: StoreAddresses | null | undefined,
  siteId: SiteId,
): string {
  const { addressLine1, addressLine2, city } = addresses ?? {};
  return isWithoutCity(siteId)
    ? joinFilled(addressLine1, addressLine2)
    : joinFilled(addressLine1, addressLine2, city, postalCode);
}

/** The address in the header of a store's details: shorter than on cards where city and postal code are left out. */
export function getStoreCompleteAddress(
  postalCode: StoredText,
  addresses: StoreAddresses | null | undefined,
  siteId: SiteId,
): string {
  return isWithoutCity(siteId) ? joinFilled(addresses?.addressLine1) : getStoreAddress(postalCode, addresses, siteId);
}

/** An id to put behind a text. It comes without the separator when nothing stands before it, unless forced. */
export function getIdWithSeperator(
  id: string,
  precedingText: StoredText,
  shown: boolean,
  force = false,
  separator = ', ',
): string {
  if (!shown) return '';
  return force || isFilled(precedingText) ? separator + id : id;
}
