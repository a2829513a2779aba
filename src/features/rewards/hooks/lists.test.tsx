import { useRewardItem } from '@/features/home/hooks/useRewardItem';
import { testLists } from '@/testing/listTables';

import { useRewardCatalogue } from './useRewardCatalogue';
import { useRewardCatalogueFilter } from './useRewardCatalogueFilter';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const answer: { rewards: [number, object] } = { rewards: [200, { items: [{ id: 1, points: 1, inStock: true }] }] };

testLists([
  {
    name: "the catalogue's screen",
    useList() {
      useRewardCatalogueFilter();
      const { rewardsList: entries, isLoaded } = useRewardCatalogue();
      return { entries, saysEmpty: isLoaded && entries.length === 0 };
    },
    answer,
  },
  {
    name: 'the rewards on Home',
    state: { user: { userRewardPointsCalled: true } },
    useList: () => ({ entries: useRewardItem().allRewardsChunk, saysEmpty: false }),
    answer,
  },
]);
