import { useEnv } from '@/config/build';
import { CountrySiteId, marketOf, type SiteId, siteNumber } from '@/config/markets';
import { mapValues } from '@/utils/values';

import { flagsByAddition, flagsByMarket, flagsByRemoval } from './featureFlagSources';
import {
  type AddedFeature,
  addFeatureForCountryObject,
  keysForFeatureAddition,
  type RemovedFeature,
  removeFeatureFromCountryObject,
} from './featureTables';

export type FeatureFlags = Readonly<
  Record<
    | keyof typeof flagsByMarket
    | keyof typeof flagsByAddition
    | keyof typeof flagsByRemoval
    | 'includePromotionKeysInOrderRequest',
    boolean
  >
>;

export function addFeatureForCountry(
  feature: AddedFeature,
  siteId: SiteId,
  vanSalesStore = false,
  orderBffOn = false,
): boolean {
  const site = siteNumber(siteId);
  // The types rule a feature without a row out, but the answer for it is agreed.
  if (!addFeatureForCountryObject[feature]?.includes(site)) return false;

  // Orders carry their delivery route under conditions that differ by market.
  switch (feature) {
    case keysForFeatureAddition.isPlaceOrderCountryFeatureInternal:
      return orderBffOn && (vanSalesStore || site !== CountrySiteId.Mexico);
    case keysForFeatureAddition.isPlaceOrderCountryFeatureExternal:
      return site !== CountrySiteId.Mexico || (vanSalesStore && orderBffOn);
    default:
      return true;
  }
}

/** True where the market lacks the feature. */
export function removeFeatureFromCountry(feature: RemovedFeature, siteId: SiteId): boolean {
  return removeFeatureFromCountryObject[feature]?.includes(siteNumber(siteId)) ?? false;
}

const flagsMade = new Map<string, FeatureFlags>();

/** A plain function, for reducers and prices as well: each record is made once, because every price asks for it. */
export function useFeatureFlags(siteId: SiteId, vanSalesStore = false, orderBffOn = false): FeatureFlags {
  const market = marketOf(siteId);
  const key = `${market} ${vanSalesStore} ${orderBffOn}`;
  let flags = flagsMade.get(key);
  if (!flags) {
    flags = Object.freeze({
      ...mapValues(flagsByMarket, only => only === market),
      ...mapValues(flagsByAddition, feature => addFeatureForCountry(feature, siteId, vanSalesStore, orderBffOn)),
      ...mapValues(flagsByRemoval, feature => removeFeatureFromCountry(feature, siteId)),
      includePromotionKeysInOrderRequest: false, // no market has it
    });
    flagsMade.set(key, flags);
  }
  return flags;
}

/** The flags of this build's market. The checkout alone knows the two arguments. */
export const useLocalFeatureFlag = (vanSalesStore = false, orderBffOn = false) =>
  useFeatureFlags(useEnv().API_SITE_ID, vanSalesStore, orderBffOn);

/** Markets whose registration shows the consent check boxes. */
export const consentCountrySiteID: Readonly<Record<number, true>> = { [CountrySiteId.Poland]: true };
