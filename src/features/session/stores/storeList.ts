import type { Store } from '@/features/session/types';
import { type CurrencySettings, FormatPoints } from '@/pricing/money';
import { getMessageFromTemplate, normalizeText } from '@/utils/texts';

export const GetDefaultStore = (stores: readonly Store[] | undefined): Store | undefined =>
  stores?.find(store => store.default);

/** The text that says how many points go to a store. */
export function GetStorePointsTransferMessage(
  storeName: string | undefined,
  points: number | null | undefined,
  template: string,
  currencyType: CurrencySettings['currencyType'],
): string {
  if (!storeName || points == null) return '';
  return getMessageFromTemplate(template, { STORE: storeName, POINTS: FormatPoints(Math.floor(points), currencyType) });
}

const searchable = (text: string | number) => normalizeText(String(text)).toLowerCase();

interface StoreSearch {
  searchPhrase: string;
  storesList: readonly Store[];
}

/** The stores whose id, name or address has the phrase in it, whatever the accents and letter case. */
export function fetchSearchedStores({ searchPhrase, storesList }: StoreSearch): Store[] {
  const phrase = searchable(searchPhrase);
  return storesList.filter(({ storeId, storeName, name, postalCode, addresses }) =>
    [storeId, storeName, name, postalCode, addresses?.city, addresses?.addressLine1, addresses?.addressLine2].some(
      text => text && searchable(text).includes(phrase),
    ),
  );
}
