import { ROUTE_TYPE_VAN_SALES } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import type { Store } from '@/features/session/types';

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
  delivery?: 'none' | 'cut-off passed';
}

/** In the market's money, where stores buy on credit. */
export const creditLimits: Partial<Record<Market, number>> = {
  Mexico: 20_000,
  Poland: 4_000,
  Portugal: 1_000,
  Turkey: 40_000,
};

const hasCredit = (market: Market) => market in creditLimits;

/** A store's id has one digit for its place, so a market can have nine of these. */
const troubles: readonly Trouble[] = [
  { name: 'Sales block', store: { salesBlockStatus: true } },
  { name: 'No returns', store: { returnAllowed: false }, isBonusDue: true },
  { name: 'Credit low', isIn: hasCredit, credit: { used: 0.88 } },
  { name: 'Credit very low', isIn: hasCredit, credit: { used: 0.98 } },
  { name: 'Credit exhausted', isIn: hasCredit, credit: { used: 1 } },
  { name: 'Credit blocked', isIn: hasCredit, credit: { used: 0.35, block: 'Y' } },
  {
    name: 'Credit overdue (AFH)',
    isIn: market => useFeatureFlags(CountrySiteId[market]).isTurkey,
    store: { afhStore: true },
    credit: { used: 0.95, overdue: 0.1 },
  },
  { name: 'Credit blocked', isIn: market => market === 'Chile', store: { creditBlock: 'yes' } },
  { name: 'Odd nickname', store: { nickName: 'Salt & <Pepper>' } },
  { name: 'No points', store: { points: 0 } },
  { name: 'Credit terms', isIn: market => market === 'Mexico', store: { paymentsTermCode: 'Z030' } },
  { name: 'Cash terms', isIn: market => market === 'Poland', store: { paymentsTermCode: 'NT00' } },
  { name: 'No delivery date', isIn: market => market === 'Colombia', delivery: 'none' },
  { name: 'Cut-off passed', isIn: market => market === 'Chile', delivery: 'cut-off passed' },
  { name: 'Van sales', isIn: market => market === 'Brazil', store: { routeType: ROUTE_TYPE_VAN_SALES } },
  { name: 'No route type', isIn: market => market === 'Brazil', store: { routeType: null } },
];

const troublesIn = (market: Market) => troubles.filter(({ isIn }) => isIn?.(market) ?? true);

export const troubledStores = (market: Market): Partial<Store>[] => [
  {},
  ...troublesIn(market).map(({ name, store }) => ({ ...store, name, storeName: name })),
  // Eight in all at least, so that the pickers offer their search.
  ...Array.from({ length: 7 - troublesIn(market).length }, () => ({})),
];

export const troubleAt = (market: Market, { owner, place }: { owner: number; place: number }) =>
  owner === troubledOwner ? troublesIn(market)[place - 1] : undefined;
