/*
 * Puts the list hook and the detail hook through the shared `testLists` cases, each wrapped so
 * that its list is called `entries` beside its `loadState`.
 */
import { catalogueOf, priced, run, shop } from '@/features/basket/testShop';
import { testLists } from '@/testing/listTables';

import { useEasyOrder } from './useEasyOrder';
import { useEasyOrderDetail } from './useEasyOrderDetail';

// Replaces `send` alone and keeps the rest of the module real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the past orders',
    useList() {
      const { ordersList: entries, loadState } = useEasyOrder();
      return { entries, loadState };
    },
    answer: { order: [200, { orders: [{ id: 1 }], metadata: { totalItems: 1 } }] },
  },
  {
    name: 'a past order',
    state: {
      global: { featureFlags: [{ uid: 'FF.Poland.Order.EasyOrders', enable: 'true' }] },
      productCart: run(shop, catalogueOf(priced)),
    },
    // The id 7 must match the answered order, and cola must be in the catalogue, or `lines` stays
    // empty.
    useList() {
      const { lines: entries, loadState } = useEasyOrderDetail(7);
      return { entries, loadState };
    },
    answer: { 'salesHistory/7': [200, { orders: [{ id: 7, items: [{ id: 'cola', quantity: 1 }] }] }] },
  },
]);
