import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import type { StoreLocation } from '@/features/session/types';
import type { SplitRule } from '@/pricing/basket/types';
import { SplitType } from '@/pricing/basket/warehouses';

const hasSplitRules = (market: Market) => useFeatureFlags(CountrySiteId[market]).hasSplitRules;

const internalId = (market: Market) => `W${CountrySiteId[market]}`;
const nearWholesaler = 'X1';
const farWholesaler = 'X2';

/** No wholesaler delivers here. */
const outskirts = '28850';

/** Owner 101 falls under the rule of its warehouses, a third store under that of its postal code, others under the general one. */
export function supplyOf(market: Market, storeId: string, owner: number, place: number) {
  const location: StoreLocation[] = [
    { locationId: internalId(market), locationType: 'Internal', accountCode: storeId },
  ];
  if (!hasSplitRules(market)) return { location };
  const locationId = owner === 101 ? nearWholesaler : farWholesaler;
  location.push({ locationId, locationType: 'External', accountCode: storeId });
  return { location, ...(place === 2 && { postalCode: outskirts }) };
}

export function createSplitRules(market: Market): SplitRule[] {
  if (!hasSplitRules(market)) return [];
  const forNobody = { postalCode: '', internalWareHouseId: '', externalWareHouseId: '', generalRule: 'N' };
  const divided = { ...forNobody, split: 'Y', type: SplitType.INTERNAL_EXTERNAL };
  return [
    {
      ...forNobody,
      splitDecisionObjId: '1',
      postalCode: outskirts,
      split: 'N',
      type: SplitType.INTERNAL,
      hasMoreThanBeverage: null,
    },
    {
      ...divided,
      splitDecisionObjId: '2',
      internalWareHouseId: internalId(market),
      externalWareHouseId: nearWholesaler,
      hasMoreThanBeverage: 3,
    },
    {
      ...divided,
      splitDecisionObjId: '3',
      generalRule: 'Y',
      internalWareHouse: 'Y',
      externalWareHouse: 'Y',
      hasMoreThanBeverage: 6,
    },
  ];
}
