import { permissions, ROUTE_TYPE_VAN_SALES } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { type ByMarket, CountrySiteId, type Market } from '@/config/markets';
import type { Store } from '@/features/session/types';

import { createStore, taxIdOf } from './stores';
import { townAt } from './towns';

/** The owner whose first store has no trouble, and each of the others one. */
export const troubledOwner = 950;

interface Trouble {
  /** Of the store. */
  name: string;
  /** Everywhere, unless it says otherwise. */
  isIn?: (market: Market) => boolean;
  store?: Partial<Store>;
  /** Amounts are shares of the limit. */
  credit?: { used: number; overdue?: number; block?: 'Y' };
  /** Where there are bonus rewards, Home congratulates on one. */
  isBonusDue?: boolean;
  /** Under a tax id of its own, whose check is not over yet. */
  hasOwnPapers?: boolean;
  delivery?: 'none' | 'cut-off passed';
}

/** In the market's money, where stores buy on credit. */
export const creditLimits: ByMarket<number | undefined> = {
  Colombia: undefined,
  Brazil: undefined,
  Spain: undefined,
  Turkey: 40_000,
  Russia: undefined,
  Portugal: 1_000,
  NewZealand: undefined,
  DominicanRepublic: undefined,
  Romania: undefined,
  Mexico: 20_000,
  MexicoWholesaler: undefined,
  Thailand: undefined,
  Poland: 4_000,
  Chile: 950_000,
  Argentina: 1_300_000,
};

const hasCredit = (market: Market) => creditLimits[market] !== undefined;

const isTurkey = (market: Market) => useFeatureFlags(CountrySiteId[market]).isTurkey;

const troubles: readonly Trouble[] = [
  { name: 'Sales block', store: { salesBlockStatus: true } },
  { name: 'No returns', store: { returnAllowed: false, image: null }, isBonusDue: true },
  { name: 'Credit low', isIn: hasCredit, credit: { used: 0.88 } },
  { name: 'Credit very low', isIn: hasCredit, credit: { used: 0.98 } },
  { name: 'Credit exhausted', isIn: hasCredit, credit: { used: 1 } },
  { name: 'Credit blocked', isIn: hasCredit, store: { creditBlock: 'yes' }, credit: { used: 0.35, block: 'Y' } },
  {
    name: 'Credit overdue (AFH)',
    isIn: isTurkey,
    store: { afhStore: true },
    credit: { used: 0.95, overdue: 0.1 },
  },
  {
    name: 'Credit blocked (CE)',
    isIn: market => market === 'Chile',
    store: { creditBlock: 'yes', permissions: permissions.CE },
    credit: { used: 0.35, block: 'Y' },
  },
  { name: 'Odd nickname', store: { nickName: 'Salt & <Pepper>' } },
  { name: 'No points', store: { points: 0, image: null } },
  { name: 'Credit terms', isIn: market => market === 'Mexico', store: { paymentsTermCode: 'Z030' } },
  { name: 'Cash terms', isIn: market => market === 'Poland', store: { paymentsTermCode: 'NT00' } },
  { name: 'No delivery date', isIn: market => market === 'Colombia', delivery: 'none' },
  { name: 'Cut-off passed', isIn: market => market === 'Chile', delivery: 'cut-off passed' },
  { name: 'Van sales', isIn: market => market === 'Brazil', store: { routeType: ROUTE_TYPE_VAN_SALES } },
  { name: 'No route type', isIn: market => market === 'Brazil', store: { routeType: null } },
  { name: 'Credit unused', isIn: hasCredit, credit: { used: 0 } },
  { name: 'Credit over the limit', isIn: hasCredit, credit: { used: 1.1 } },
  {
    name: 'Credit overdue and hidden (AFH)',
    isIn: isTurkey,
    store: { afhStore: true, showCredit: false },
    credit: { used: 0.85, overdue: 0.2 },
  },
  {
    name: 'Not verified',
    isIn: market => useFeatureFlags(CountrySiteId[market]).isJiraStatusAPICall,
    hasOwnPapers: true,
  },
];

const troublesIn = (market: Market) => troubles.filter(({ isIn }) => isIn?.(market) ?? true);

/** Eight in all at least, so that the pickers offer their search. */
const fewestStores = 8;

export const unverifiedTaxId = (market: Market) => taxIdOf(market, troubledOwner + 1);

export function troubledStores(market: Market): Partial<Store>[] {
  const own = troublesIn(market);
  const taxId = unverifiedTaxId(market);
  return Array.from({ length: Math.max(own.length + 1, fewestStores) }, (_, place) => {
    const trouble = own[place - 1];
    const town = townAt(market, place);
    const { addresses } = createStore(market, troubledOwner, place);
    return {
      ...(town && { postalCode: town.postalCode, addresses: { ...addresses, city: town.city } }),
      ...(trouble && { ...trouble.store, name: trouble.name, storeName: trouble.name }),
      ...(trouble?.hasOwnPapers && { taxId, VATNumber: taxId }),
    };
  });
}

/** An id has one digit for the place, so from the eleventh store on it counts into the owner's number. */
export const troubleAt = (market: Market, { owner, place }: { owner: number; place: number }) =>
  troublesIn(market)[(owner - troubledOwner) * 10 + place - 1];
