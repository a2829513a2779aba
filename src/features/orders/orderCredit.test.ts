/*
 * Puts the order credit loader through the shared loader table, with a limit of 500 as its answer.
 */
import { testLoaders } from '@/testing/loaderTables';

import { getOrderCreditAction } from './orderCredit';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLoaders([
  {
    name: 'the credit',
    load: api => api(getOrderCreditAction),
    address: 'order/credit',
    answer: { credit: { limit: 500 } },
  },
]);
