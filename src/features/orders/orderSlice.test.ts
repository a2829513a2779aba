/*
 * Runs the order actions and the delivery estimate hook against a test store, and checks what
 * lands in the state, what the caller gets and how often a failure is shown. Each test builds its
 * store with start, sets the answers by address with answerCalls, and only then sends. The mocks
 * are shared by the whole file, so start also clears the count of shown failures.
 */
import { act, renderHook } from '@testing-library/react-native';

import { item } from '@/features/basket/testShop';
import { session } from '@/features/session/session';
import type { CartItem } from '@/pricing/basket/types';
import { createReduxApi } from '@/state/calls/reduxApi';
import { showFailureAction } from '@/state/popups/overlay';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { getEstimatedPointsAction } from './estimatedPoints';
import { getAllOrdersAction, getSalesHistoryOrderDetailsAction, getSalesHistoryOrdersAction } from './history/actions';
import { useDeliveryEstimate } from './hooks/useDeliveryEstimate';
import { addNewStoreAction } from './requests';
import { getSplitOrderDecisionTableAction } from './splitRules';
import type { OrderQuery } from './types';

// Jest lifts these calls above the imports, so the modules under test already receive the
// replacements.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/api/clients/sessionCheck');
jest.mock('@/state/popups/overlay', () => {
  // One mock stands for both exports, so its count covers a failure shown either way.
  const show = jest.fn();
  return { ...jest.requireActual('@/state/popups/overlay'), showFailureAction: show, showOverlayAction: show };
});

/**
 * Both lists begin with a row called held, which lets a test tell a kept list from a replaced or
 * emptied one. slice is a function because the state has to be read again after each change.
 */
function start(productsData: CartItem[] = []) {
  // The reset drops the calls of earlier tests and the return value with them, so a thunk that
  // does nothing is put back for dispatch to run.
  const overlay = jest
    .mocked(showFailureAction)
    .mockReset()
    .mockReturnValue(() => {});
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100', postalCode: '28001' }, currentStoreId: '100' },
    order: { allOrders: [{ id: 'held' }], salesHistory: [{ id: 'held' }] },
    productCart: { productsData },
  });
  return { store, overlay, api: createReduxApi(store).dispatchApi, slice: () => store.getState().order };
}

/**
 * The total is 9 however many orders are passed, so a count taken from the metadata can't be
 * mistaken for the length of the list.
 */
const pageOf = (...orders: object[]): [number, unknown] => [200, { orders, metadata: { totalItems: 9 } }];
/**
 * An empty list gives an empty string, which is how an emptied list appears in the tables.
 */
const ids = (records: readonly { id: unknown }[]) => records.map(({ id }) => id).join();

describe('lists', () => {
  test.each([
    { loadMore: false, listed: 'new' },
    { loadMore: true, listed: 'held,new' },
  ])('a page with loadMore $loadMore gives $listed', async ({ loadMore, listed }) => {
    const { api, slice } = start();
    const page = pageOf({ id: 'new', totalPrice: 12 });
    const calls = answerCalls({ order: page, salesHistory: page });
    await api(getAllOrdersAction, { limit: 20, offset: 0, loadMore, freeGoodRewardFlag: true });
    await api(getSalesHistoryOrdersAction, { loadMore });

    // The offset of 0 and the free goods flag don't appear in the address, while a loadMore of
    // false does.
    expect(calls.mock.calls[0]?.[0].url).toBe(`order?limit=20&loadMore=${loadMore}`);
    expect([ids(slice().allOrders), ids(slice().salesHistory)]).toEqual([listed, listed]);
    // The order came with a totalPrice of 12 and no deliveryPrice, so the 12 here was filled in
    // from the total.
    expect(slice().allOrders.at(-1)?.deliveryPrice).toBe(12);
    expect(slice()).toMatchObject({ orderBatchCount: 9, salesHistoryBatchCount: 9 });
  });

  type Load = (api: ReturnType<typeof start>['api']) => Promise<unknown>;
  const orders =
    (query: OrderQuery & { freeGoodRewardFlag?: boolean }): Load =>
    api =>
      api(getAllOrdersAction, query);

  // The two strings are the ids left in allOrders and salesHistory, the number is how often a
  // failure is shown. A failed first page empties its own list and leaves the other. The further
  // page keeps its rows and is the one case here that shows a failure.
  test.each<[string, Load, string[], number]>([
    ['first page', orders({}), ['', 'held'], 0],
    ['further page', orders({ loadMore: true }), ['held', 'held'], 1],
    ['first page of the sales history', api => api(getSalesHistoryOrdersAction, {}), ['held', ''], 0],
    ['detail', api => api(getSalesHistoryOrderDetailsAction, { id: 1 }), ['held', 'held'], 0],
    ['reward page', orders({ orderType: 'REWARDS' }), ['held', 'held'], 0],
    ['query for free goods', orders({ orderType: 'REWARDS', freeGoodRewardFlag: true }), ['held', 'held'], 0],
  ])('a failed %s', async (_, load, lists, overlays) => {
    const { api, slice, overlay } = start();
    answerCalls({});
    expect(await load(api)).toBeNull();
    expect([ids(slice().allOrders), ids(slice().salesHistory)]).toEqual(lists);
    expect(overlay).toHaveBeenCalledTimes(overlays);
  });

  test.each([true, false])('a page (loadMore %p) that a newer first page has overtaken is dropped', async loadMore => {
    const { api, slice } = start();
    let arrive = () => {};
    // The held answer serves the first call only; the second call gets the page with the new order
    // at once.
    answerCalls({ order: pageOf({ id: 'new' }) }).mockImplementationOnce(async request => {
      await new Promise<void>(resolve => {
        arrive = resolve;
      });
      return { status: 200, data: { orders: [{ id: 'old' }] }, headers: {}, request };
    });
    const slow = api(getAllOrdersAction, { loadMore });
    await api(getAllOrdersAction, {});
    // Until the held call reaches the mock, arrive does nothing, so it is called only after the
    // second request has been awaited. The old page thus comes in last, when the list already
    // holds the new one.
    arrive();
    await slow;
    expect(ids(slice().allOrders)).toBe('new');
  });

  test('reward orders are listed by their items and counted as orders; free goods in stock come first', async () => {
    const { store, api, slice } = start();
    // Order 2 has no items: it adds no row to the list, yet it counts as an order.
    answerCalls({ order: pageOf({ id: 1, items: [{ id: 'a' }, { id: 'b', rewardInStock: true }] }, { id: 2 }) });
    await api(getAllOrdersAction, { orderType: 'REWARDS' });
    await api(getAllOrdersAction, { orderType: 'REWARDS', offset: 2 });
    await api(getAllOrdersAction, { orderType: 'REWARDS', freeGoodRewardFlag: true });

    // An item's id is joined to that of its order, so a of order 1 becomes a_1. The second page
    // brings the same items, which are still listed once. The count is 4, two orders from each
    // page, and not the 9 of the metadata.
    expect([ids(slice().rewardsHistory), slice().rewardOrderCount]).toEqual(['a_1,b_1', 4]);
    // b is in stock and moves ahead of a, which stands first in the order but lacks the flag and
    // so counts as out of stock.
    expect(store.getState().productCart.extraData.rewardCartProducts).toMatchObject([
      { id: 'b_1', outStock: false, isRewardProduct: true },
      { id: 'a_1', outStock: true },
    ]);
  });
});

// Internal points fall back to pointsEarned when they are null, giving 50 in the second row, but a
// 0 is a value of its own and stays 0 in the first. When nothing is known, both are null and a
// failure is shown once.
test.each([
  [{ pointsEarned: 50, internalPointsEarned: 0, externalPointsEarned: 7 }, 0, 7, 0],
  [{ pointsEarned: 50, internalPointsEarned: null }, 50, undefined, 0],
  [{ pointsEarned: null, internalPointsEarned: null, externalPointsEarned: null }, null, null, 1],
])('points of %j are %p and %p', async (answer, internal, external, overlays) => {
  const { api, slice, overlay } = start();
  const calls = answerCalls({ 'order/rewardsEstimatedPoints': [200, answer] });
  await api(getEstimatedPointsAction, { internalTotalPrice: 9.5, productIds: ['1', '2'] });
  // A price that wasn't given is sent as the word null, and the product ids are joined by commas.
  expect(calls.mock.calls[0]?.[0].url).toContain('?internalTotalPrice=9.5&externalTotalPrice=null&productIds=1,2');
  expect([slice().estimatedPoints, slice().externalEstimatedPoints]).toEqual([internal, external]);
  expect(overlay).toHaveBeenCalledTimes(overlays);
});

// The rule is found by the postal code of the current store, 28001, and not by its place in the
// list. Without a match the store holds null.
test.each([
  [[{ postalCode: '08001' }, { postalCode: '28001' }], { postalCode: '28001' }],
  [[], null],
])('of the split rules %j the store gets %j', async (rules, rule) => {
  const { api, slice } = start();
  answerCalls({ splitDecisionList: [200, rules] });
  await api(getSplitOrderDecisionTableAction);
  expect(slice()).toMatchObject({ splitDecisionData: rules, splitRule: rule });
});

test('a refused new store keeps the code of the refusal', async () => {
  answerCalls({ 'auth/addStore': [400, { errorCode: '126' }] });
  const request = { userIdType: 'phone', userId: '1', erpId: '2', taxId: '3' };
  // The body of the 400 reaches the caller as data instead of being lost in a thrown error.
  expect(await start().api(addNewStoreAction, { request })).toEqual({ success: false, data: { errorCode: '126' } });
});

describe('the delivery estimate', () => {
  const estimate = { internal: { deliveryDate: '2026-01-02' } };

  // Renders the hook around the given store. The call runs inside act, so the updates it causes
  // are applied before the answer is returned.
  async function ask(store: ReturnType<typeof start>['store'], isBFFEnabled = true) {
    const { result } = await renderHook(useDeliveryEstimate, { wrapper: appProviders(store) });
    let answer: unknown;
    await act(async () => {
      answer = await result.current.getDeliveryEstimate(isBFFEnabled);
    });
    return answer;
  }

  test('stores the dates and the minimum order of the aggregation back end', async () => {
    const { store, slice } = start();
    const deliveryDates = [{ orderCutOffTime: '2026-01-01T18:00:00Z' }];
    answerCalls({ 'delivery-services': [200, { deliveryDate: { deliveryDates }, moa: { minAmount: 100 } }] });
    expect(await ask(store)).toEqual(deliveryDates);
    // The list of dates has its own field; the one for the main API's estimate stays undefined.
    expect(slice()).toMatchObject({
      estimatedDeliveryDates: deliveryDates,
      estimatedDeliveryDate: undefined,
      moa: { minAmount: 100 },
    });
  });

  test("is that of the goods' route, whatever reward lies above them", async () => {
    // The reward comes first and has no route in its item, so the van in the address can only come
    // from the crisps.
    const { store } = start([
      { id: 'r_1', item: { isRewardProduct: true }, quantity: 1 },
      { id: 'crisps', item: item('crisps'), quantity: 1 },
    ]);
    const calls = answerCalls({ 'order/deliveryEstimate': [200, estimate] });
    await ask(store, false);
    expect(calls.mock.calls.map(([{ url }]) => url)).toEqual(['order/deliveryEstimate?storeId=100&routeTypeId=van']);
  });

  // The first two rows differ in the code alone and end alike. In the third the main API refuses
  // as well: its status is the result and null is stored.
  test.each([
    { code: undefined, status: 200, result: undefined, stored: estimate },
    { code: '120', status: 200, result: undefined, stored: estimate },
    { code: undefined, status: 401, result: 401, stored: null },
  ])(
    'after a 401 with the code $code waits for the silent sign-in and asks the main API once: $status',
    async ({ code, status, result, stored }) => {
      const { store, slice } = start();
      const calls = answerCalls({ 'delivery-services': [401, { errorCode: code }] });
      // The main API gets its answer only one timer turn later, so a request that didn't wait for
      // the sign-in would find none.
      jest.spyOn(session, 'refusalsAnswered').mockImplementation(async () => {
        await new Promise(resolve => setTimeout(resolve));
        answerCalls({ 'order/deliveryEstimate': [status, estimate] });
      });
      expect(await ask(store)).toBe(result);
      // A single request, without a routeTypeId because this basket is empty.
      expect(calls.mock.calls.map(([{ url }]) => url)).toEqual(['order/deliveryEstimate?storeId=100']);
      expect(slice().estimatedDeliveryDate).toEqual(stored);
    },
  );
});
