/*
 * Puts two reward lists through the shared list tests. Each case reduces its hooks to the entries
 * and the load state, and both get the same answer of one reward.
 */
import { useRewardItem } from '@/features/home/hooks/useRewardItem';
import { testLists } from '@/testing/listTables';

import { useRewardCatalogue } from './useRewardCatalogue';
import { useRewardCatalogueFilter } from './useRewardCatalogueFilter';

// Only the sending is replaced; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const answer: { rewards: [number, object] } = { rewards: [200, { items: [{ id: 1, points: 1, inStock: true }] }] };

testLists([
  {
    name: "the catalogue's screen",
    // The filter hook does the loading, while the entries come from the store through the other
    // hook.
    useList() {
      const { loadState } = useRewardCatalogueFilter();
      return { entries: useRewardCatalogue().rewardsList, loadState };
    },
    answer,
  },
  {
    name: 'the rewards on Home',
    state: { user: { userRewardPointsCalled: true } },
    useList() {
      const { allRewardsChunk: entries, loadState } = useRewardItem();
      return { entries, loadState };
    },
    answer,
  },
]);
