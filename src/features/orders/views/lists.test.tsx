/*
 * Runs the shared list tests on the order history and on the single order, each wrapped to return
 * entries and a load state.
 */
import { testLists } from '@/testing/listTables';

import { useOrderContent } from './OrderContentView/useOrderContent';
import { useOrderHistory } from './OrderHistoryView/useOrderHistory';

// Only `send` is replaced; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the order history',
    useList() {
      const { orders: entries, loadState } = useOrderHistory();
      return { entries, loadState };
    },
    answer: { order: [200, { orders: [{ id: 1 }], metadata: { totalItems: 1 } }] },
  },
  {
    name: 'an order',
    market: 'Russia',
    // The single order is wrapped in an array to fit the list tests. The answer must carry id 7,
    // as the hook picks the order by the requested id.
    useList() {
      const { orderDetail, loadState } = useOrderContent({ orderId: 7, selectedTab: 'delivered' });
      return { entries: orderDetail ? [orderDetail] : [], loadState };
    },
    answer: { 'salesHistory/7': [200, { orders: [{ id: 7 }] }] },
  },
]);
