/*
 * Puts the order loaders through the shared testLoaders, one row of the table for each case. A row
 * names the action and its input, the address expected for it and an answer; optional entries such
 * as isSentAgain, isTold, takes and scope mark where a loader differs. Rows answered with orders
 * spread one common record, so lists, details and rewards are tried with the same page.
 */
import { testLoaders } from '@/testing/loaderTables';

import { getDeliveryDataAction, getDeliveryEstimateDateAction } from './deliveries';
import { getEstimatedPointsAction } from './estimatedPoints';
import { getAllOrdersAction, getSalesHistoryOrderDetailsAction, getSalesHistoryOrdersAction } from './history/actions';
import { getInvoiceDownloadLinkAction } from './history/detail/invoices';
import { addNewStoreAction, getRewardOrderDetailAction, updateRewardOrderAction } from './requests';
import { getSplitOrderDecisionTableAction } from './splitRules';

// Only send is replaced. The module's other exports stay real, so code that imports them from the
// same place still works.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const params = { storeId: '100' };
/**
 * The paths in takes point into this answer: orders.0.items is the item list of its first order.
 */
const page = {
  answer: { orders: [{ id: 'O1', items: [{ id: 'P1' }] }], metadata: { totalItems: 1 } },
  takes: ['{}', 'orders', 'orders.0.items'],
};
/** Its caller is told why it failed, and an unreadable answer is another reason than a lost connection. */
const request = { scope: 'signIn', takes: ['null', '{}', '[]', 'a page'] } as const;

testLoaders([
  {
    name: 'split rules',
    load: api => api(getSplitOrderDecisionTableAction),
    address: 'splitDecisionList',
    answer: [{ split: 'Y' }],
    takes: ['[]'],
  },
  {
    name: 'delivery estimate',
    load: api => api(getDeliveryEstimateDateAction, { params }),
    address: 'order/deliveryEstimate',
    answer: { internal: { deliveryDate: '2026-01-02' } },
  },
  {
    name: 'delivery dates',
    // The same action as in the row above. isBFFEnabled moves the call to another address, where
    // the dates come as a list under deliveryDate instead of one date under internal.
    load: api => api(getDeliveryEstimateDateAction, { params, isBFFEnabled: true }),
    address: 'delivery-services',
    answer: { deliveryDate: { deliveryDates: [{ orderCutOffTime: '2026-01-01T18:00:00Z' }] } },
  },
  {
    name: 'delivery data',
    // The action takes the params themselves, not wrapped in a record as for the estimate.
    load: api => api(getDeliveryDataAction, params),
    address: 'order/delivery-data',
    isSentAgain: true,
    isTold: true,
    answer: { deliveryData: [{ moa: { orderCriteria: { criteriaMet: false } } }] },
  },
  {
    name: 'estimated points',
    load: api => api(getEstimatedPointsAction, { internalTotalPrice: 10 }),
    address: 'order/rewardsEstimatedPoints',
    isSentAgain: true,
    isTold: true,
    answer: { pointsEarned: 5 },
    takes: ['{}'],
  },
  { name: 'orders', load: api => api(getAllOrdersAction, {}), address: 'order', ...page },
  { name: 'reward orders', load: api => api(getAllOrdersAction, { orderType: 'REWARDS' }), address: 'order', ...page },
  {
    name: 'free goods',
    // Shares its address with the reward orders, but orderSlice.test.ts shows its items landing in
    // the basket's extra data.
    load: api => api(getAllOrdersAction, { orderType: 'REWARDS', freeGoodRewardFlag: true }),
    address: 'order',
    ...page,
  },
  { name: 'sales history', load: api => api(getSalesHistoryOrdersAction, {}), address: 'salesHistory', ...page },
  {
    name: 'a further page of orders',
    // Here loadMore marks the further page; the reward orders in the next row pass an offset
    // instead.
    load: api => api(getSalesHistoryOrdersAction, { loadMore: true }),
    address: 'salesHistory',
    ...page,
  },
  {
    name: 'a further page of reward orders',
    load: api => api(getAllOrdersAction, { orderType: 'REWARDS', offset: 20 }),
    address: 'order',
    ...page,
  },
  {
    name: 'one order',
    load: api => api(getSalesHistoryOrderDetailsAction, { id: 'O1' }),
    address: 'salesHistory/O1',
    ...page,
  },
  {
    name: 'invoice link',
    load: api => api(getInvoiceDownloadLinkAction, { orderNumber: '1' }),
    address: 'getInvoicePdfDownloadLink',
    isSentAgain: true,
    answer: { success: true, invoiceDownloadUrl: 'invoice.pdf' },
  },
  {
    name: 'one reward order',
    // Both spreads bring their own takes and the later one would win, so the list is joined by
    // hand after them: three entries of the page and four of the request.
    load: api => api(getRewardOrderDetailAction, { orderNumber: '1' }),
    address: 'order',
    ...page,
    ...request,
    takes: [...page.takes, ...request.takes],
  },
  {
    name: 'reward order update',
    load: api => api(updateRewardOrderAction, { request: {} }),
    address: 'order/update',
    isSentAgain: true,
    answer: { success: true },
    ...request,
  },
  {
    name: 'new store',
    load: api => api(addNewStoreAction, { request: { userIdType: 'phone', userId: '1', erpId: '2', taxId: '3' } }),
    address: 'auth/addStore',
    isSentAgain: true,
    answer: { success: true },
    ...request,
  },
]);
