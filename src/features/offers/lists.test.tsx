/*
 * Runs the offers hook through the shared list tests, with network sending mocked and one in-stock
 * reward as the answer for Chile.
 */
import { testLists } from '@/testing/listTables';

import { useOffersView } from './hooks/useOffersView';

// Only send is replaced; the module's other exports stay real, so code that imports them keeps
// working.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the offers',
    market: 'Chile',
    useList() {
      const { loyaltyRewards: entries, loadState } = useOffersView();
      return { entries, loadState };
    },
    answer: { rewards: [200, { items: [{ id: 1, inStock: true }] }] },
  },
]);
