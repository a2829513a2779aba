import { testLists } from '@/testing/listTables';

import { useOrderContent } from './OrderContentView/useOrderContent';
import { useOrderHistory } from './OrderHistoryView/useOrderHistory';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the order history',
    useList() {
      const { orders: entries, isEmpty: saysEmpty } = useOrderHistory();
      return { entries, saysEmpty };
    },
    answer: { order: [200, { orders: [{ id: 1 }], metadata: { totalItems: 1 } }] },
  },
  {
    name: 'an order',
    market: 'Russia',
    useList() {
      const { orderDetail } = useOrderContent({ orderId: 7, selectedTab: 'delivered' });
      return { entries: orderDetail ? [orderDetail] : [], saysEmpty: false };
    },
    answer: { 'salesHistory/7': [200, { orders: [{ id: 7 }] }] },
  },
]);
