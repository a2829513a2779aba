/*
 * Turns a store into the short texts shown for it: a line for an option, a line for a card,
 * initials and a full address. The first two take the address in the market's form and let feature
 * flags decide which numbers follow it. Missing parts are dropped before joining, so that no
 * separator stands alone.
 */
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import { getIdWithSeperator, getStoreAddress, getStoreCompleteAddress } from '@/features/session/stores/storeNames';
import type { Address, Store } from '@/features/session/types';

/**
 * Drops undefined and empty parts, but not a part made of spaces; callers trim the address for
 * that reason.
 */
const joined = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

/** The second line of a store that can be chosen. */
export function optionText({ storeId, postalCode, addresses }: Store, siteId: SiteId): string {
  const address = getStoreAddress(postalCode, addresses, siteId).trim();
  // The address goes along so that the separator can depend on it: "Main Street 1, 100", but plain
  // "100" when there is none.
  return address + getIdWithSeperator(storeId, address, addFeatureForCountry(keysForFeatureAddition.showTaxId, siteId));
}

/** The second line of a store's card. */
export function cardText({ storeId, taxId, postalCode, addresses }: Store, siteId: SiteId): string {
  const address = getStoreCompleteAddress(postalCode, addresses, siteId).trim();
  const showsStoreId = !addFeatureForCountry(keysForFeatureAddition.storeIdNotDisplay, siteId);
  const text = showsStoreId ? joined(', ', address, storeId) : address;
  if (!addFeatureForCountry(keysForFeatureAddition.showTaxId, siteId)) return text;
  // Store 100 with tax id T7 ends in "100 • T7". Where the store number was held back above, it
  // takes the place after the dot instead of the tax id.
  return joined(' • ', text, showsStoreId ? taxId : storeId);
}

/** Two letters in place of a store's picture. */
export function initialsOf(name = ''): string {
  const words = name.split(' ');
  // An index past the end yields undefined, which join turns into nothing: "c" gives "C" and an
  // empty name gives an empty text.
  const letters = words.length > 1 ? [words[0]?.[0], words.at(-1)?.[0]] : [name[0], name[1]];
  return letters.join('').toUpperCase();
}

/** The whole address, a line for each part unless separated otherwise. */
export function getCompleteStoreAddress(
  address: Address | null | undefined,
  postalCode: string | null | undefined,
  separator = '\n',
): string {
  const { addressLine1, addressLine2, city, country } = address ?? {};
  // Trims only to test for blankness; a part with content keeps its own spaces.
  const filled = (part: string | null | undefined) => (part?.trim() ? part : '');
  const lines = [addressLine1, addressLine2, postalCode, city].map(filled).filter(Boolean);
  // The separator follows every line, the last included, so the country can be appended directly.
  // Without a country the text therefore ends in a separator.
  return lines.map(line => line + separator).join('') + filled(country);
}
