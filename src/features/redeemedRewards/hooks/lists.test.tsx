/*
 * Hands the redeemed rewards hook to `testLists`, its rows renamed to `entries`, with an answer of
 * one order that holds one item.
 */
import { testLists } from '@/testing/listTables';

import { useYourRewardsView } from './useYourRewardsView';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the redeemed rewards',
    useList() {
      const { rewardsHistory: entries, loadState } = useYourRewardsView();
      return { entries, loadState };
    },
    answer: { order: [200, { orders: [{ id: 1, items: [{ id: 2 }] }], metadata: { totalItems: 1 } }] },
  },
]);
