import { testLoaders } from '@/testing/loaderTables';

import { getOrderCreditAction } from './orderCredit';

jest.mock('@/api/send', () => ({ ...jest.requireActual('@/api/send'), send: jest.fn() }));

testLoaders([
  {
    name: 'the credit',
    load: api => api(getOrderCreditAction),
    address: 'order/credit',
    answer: { credit: { limit: 500 } },
  },
]);
