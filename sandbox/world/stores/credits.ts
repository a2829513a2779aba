import type { User } from '@sandbox/world/session/users';

import type { Market } from '@/config/markets';

import { ownerAndPlace } from './stores';
import { creditLimits, troubleAt } from './troubledStores';

/** What a store may owe the maker, and does. */
export interface StoreCredit {
  limit: number;
  used: number;
  overdue: number;
  block: 'Y' | 'N';
}

/** How much of its limit an owner's first store has used, the second one, and so on. */
const usedShares = [0.35, 0.85, 0.6];

/** Of a store that owes nothing yet. */
export const unusedCredit = (market: Market): StoreCredit => ({
  limit: creditLimits[market] ?? 0,
  used: 0,
  overdue: 0,
  block: 'N',
});

/** The credit of each store by its id, under which its payer is known too. */
export const createCredits = (market: Market, users: readonly User[]): Map<string, StoreCredit> =>
  new Map(
    users.flatMap(({ customer }) =>
      customer.contact.map(({ storeId }, place) => {
        const limit = creditLimits[market] ?? 0;
        const {
          used = usedShares[place] ?? 0,
          overdue = 0,
          block = 'N' as const,
        } = troubleAt(market, ownerAndPlace(storeId))?.credit ?? {};
        return [storeId, { limit, used: Math.round(limit * used), overdue: limit * overdue, block }] as const;
      }),
    ),
  );
