import type { Market } from '@/config/markets';

import type { User } from './users';

/** What a store may owe the maker, and does. */
export interface StoreCredit {
  limit: number;
  used: number;
  overdue: number;
  block: 'Y' | 'N';
}

/** In the market's money, where stores buy on credit. */
const limits: Partial<Record<Market, number>> = { Mexico: 20_000, Poland: 4_000, Portugal: 1_000, Turkey: 40_000 };

/** How much of it an owner's first store has used, the second one, and so on. */
const usedShares = [0.35, 0.85, 0.6];

/** Of a store that owes nothing yet. */
export const unusedCredit = (market: Market): StoreCredit => ({
  limit: limits[market] ?? 0,
  used: 0,
  overdue: 0,
  block: 'N',
});

/** The credit of each store by its id, under which its payer is known too. */
export const createCredits = (market: Market, users: readonly User[]): Map<string, StoreCredit> =>
  new Map(
    users.flatMap(({ customer }) =>
      customer.contact.map(({ storeId }, place) => {
        const limit = limits[market] ?? 0;
        return [storeId, { limit, used: limit * (usedShares[place] ?? 0), overdue: 0, block: 'N' }] as const;
      }),
    ),
  );
