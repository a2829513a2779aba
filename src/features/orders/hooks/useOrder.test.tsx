/*
 * Tests useOrder against a real store with only the sending of requests replaced, so the actions,
 * reducers and matching of earlier orders run together. A test opens a signed-in shop with a
 * filled basket and rewards bag, calls the hook's functions and then checks the requests sent and
 * the state left behind. Several tests change the answers between two presses to play an order
 * that arrived although its answer was lost. The last table checks the confirmation steps
 * directly, without the hook.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { send } from '@/api/clients/send';
import { CountrySiteId, type Market } from '@/config/markets';
import { updateCartAction, updateDepositCartAction } from '@/features/basket/actions';
import { catalogueOf, item, run, shop } from '@/features/basket/testShop';
import { checkoutAction, RewardOrderCheckoutAction } from '@/features/orders/placing/actions';
import { type ConfirmedOrder, confirmationSteps } from '@/features/orders/placing/confirmationSteps';
import { clearOrderedAction } from '@/features/orders/placing/placeOrder';
import { orderRequests } from '@/features/orders/placing/requestList';
import { updateCartAction as updateBagAction, updateFormattedRewardsAction } from '@/features/rewards/bag/actions';
import { CLEAR_STORES } from '@/features/session/actionTypes';
import { logoutAction } from '@/features/session/signIn/signIn';
import { rewardPointsLoaded } from '@/features/session/stores/points';
import { updateAllStoresData } from '@/features/session/stores/stores';
import { StorageService } from '@/state/storage/StorageService';
import type { AppStore } from '@/state/store';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { testLoaders } from '@/testing/loaderTables';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';
import { GetCurrentDateInServerFormat } from '@/utils/dates';

import { useOrder } from './useOrder';

// The rest of the module stays real, so that just the network call is replaced.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * Without the second argument estimatedPoints is undefined, as for an answer that names no points.
 */
const created = (orderId: string, estimatedPoints?: number) => ({ orderId, estimatedPoints });

// What got no answer in one test would be held back in the next.
beforeEach(() => StorageService.clearLocalStorage());

// Both entries answer the list of orders with an empty one, so no earlier order can be taken for
// the one being sent.
testLoaders([
  {
    name: 'an order',
    load: async api => (await api(checkoutAction, { request: [] })).success,
    address: 'POST order',
    isTold: true,
    others: { 'GET order': [200, { orders: [] }] },
    answer: { Internal: [created('1')] },
    scope: 'signIn',
  },
  {
    name: 'an order of rewards',
    load: async api => (await api(RewardOrderCheckoutAction, { request: [] })).success,
    address: 'POST order',
    others: { 'GET order': [200, { orders: [] }] },
    answer: { Internal: [created('1')] },
    scope: 'signIn',
  },
]);

/**
 * The split rule parts this basket in two: crisps and the deposit rack are Internal, cola is
 * External. The quantities 1 and 3 differ so that later tests can tell the lines apart.
 */
const splitBasket = run(
  shop,
  updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 1 }),
  updateCartAction({ id: 'cola', item: item('cola'), quantity: 3 }),
  updateDepositCartAction({ id: 'deposit_rack', item: { id: 'rack', basePriceValue: 1 }, quantity: 1 }),
);

/**
 * The bag in open holds two of these, so a reward order costs 2 × 50 = 100 points.
 */
const kettle = { id: '101', points: 50, taxRate: 0, pointsDisplay: '50', topUpPoints: 0, topUpAmountDisplay: '' };

/**
 * The answers object is passed on as it is, not copied, and some tests add to it later to change
 * what the next request gets.
 */
function open(answers: Parameters<typeof answerCalls>[0], features: string[] = []) {
  setMarket('Spain');
  const calls = answerCalls(answers).mock.calls;
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100', permissions: 'CEDO' }, currentStoreId: '100' },
    productCart: splitBasket,
    order: { splitRule: shop.extraData.splitRule },
    rewardCart: { rewardsData: [{ id: '101', item: kettle, quantity: 2 }] },
    reward: { loyaltyRewards: [{ id: '301' }] },
  });
  const { result } = renderHook(useOrder, { wrapper: appProviders(store, features) });
  // A function, because calls grows as the test goes on. A request body is itself an array, so it
  // is wrapped once for flatMap to unwrap, and each POST stays one entry.
  const posted = () => calls.flatMap(([{ method, data }]) => (method === 'POST' ? [data] : []));
  return { store, calls, posted, order: result.current };
}

describe('the basket', () => {
  // With fake timers, place can move the clock on by 500 ms without a real wait.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Places the basket once and reports what is left of it. Without an answer the request is left
  // unanswered, which stands for a lost connection.
  async function place(answer?: [number, unknown?]) {
    const { store, posted, order } = open(answer ? { 'POST order': answer } : {});
    const placement = await act(() => order.handleOrderCheckout({}));
    if (!placement) throw new Error('Nothing was sent.');
    // The hook's checkout gives back a placement, and this separate action takes what was ordered
    // out of the basket. The clock moves on before the state is read, so that delayed effects have
    // happened.
    act(() => {
      store.dispatch(clearOrderedAction(placement));
      jest.advanceTimersByTime(500);
    });
    // Even a failed order is posted once and not repeated by itself.
    expect(posted()).toHaveLength(1);
    const { productCart, overlay } = store.getState();
    // Products come first and deposits after them, the order in which the expectations below list
    // the ids.
    const left = [...productCart.productsData, ...(productCart.depositData ?? [])].map(({ id }) => id);
    return { ...placement, left, error: overlay.errorMsg };
  }

  // The limit of 1500 has to come back as the amount of dailyLimit.
  const limit = { internalMaximumOrderLimitPerDay: 1500 };
  const generic = 'authenticate.something_went_wrong';

  // An empty message marks the cases that must report the daily limit instead of an error text.
  // The code 420 counts both as text and as a number, and a 400 is a failure even when its body
  // names an order.
  test.each<[string, [number, unknown?] | undefined, string]>([
    ['200 without ids', [200, { Internal: [{}], External: [], msg: 'CREDITBLOCKED' }], 'order.credit_blocked'],
    ['204', [204], generic],
    ['400', [400, { Internal: [created('1')] }], generic],
    ['401', [401], generic],
    ['"420"', [422, { errorCode: '420', ...limit }], ''],
    ['420', [422, { errorCode: 420, ...limit }], ''],
    ['500', [500], generic],
    ['no answer', undefined, generic],
  ])('stays after %s', async (_, answer, message) => {
    const { result, left, error } = await place(answer);
    // With a message, the spread of false adds nothing; with an empty one, the amount 1500 is
    // expected as well.
    expect(result).toMatchObject({ success: false, ...(!message && { dailyLimit: { amount: 1500 } }) });
    expect([left, error]).toEqual([['crisps', 'cola', 'deposit_rack'], message]);
  });

  // The last column is what stays in the basket. Two Internal orders without an External one still
  // count as the whole basket, while a single Internal order leaves the cola behind, and a single
  // External one leaves the crisps and the rack.
  test.each([
    [{ Internal: [created('1', 0.1)], External: [created('2', 0.2)] }, '1', '2', []],
    [{ Internal: [created('1'), created('2')] }, '1,2', '', []],
    [{ Internal: [created('1')], External: [] }, '1', '', ['cola']],
    [{ External: [created('2')] }, '', '2', ['crisps', 'deposit_rack']],
  ])('loses what became an order, case %#', async (body, internalOrderIds, externalOrderIds, kept) => {
    const { result, left, error, order } = await place([200, body]);
    expect(result).toMatchObject({ success: true, internalOrderIds, externalOrderIds });
    // An error is shown exactly when something was kept, although the result itself is a success.
    expect([left, Boolean(error)]).toEqual([kept, kept.length > 0]);
    // The placement tells of both product lines even when just one part became an order; the
    // deposit is not a line of its own.
    expect(order.lines.flat()).toHaveLength(2);
  });

  // A null location must not stop the order, and the postal code still has to reach monitoring.
  test('is ordered for a store whose account names no warehouses', async () => {
    const { store, order } = open({ 'POST order': [200, { Internal: [created('1'), created('2')] }] });
    setMarket('Spain', { ENVIRONMENT: 'production' });
    store.dispatch(updateAllStoresData([{ storeId: '100', location: null, postalCode: '08001' }]));
    const placement = await act(() => order.handleOrderCheckout({}));
    expect(placement?.result.success).toBe(true);
    expect(globalThis.monitoringReports).toContainEqual(['setUserData', 'PostalCode', '08001']);
  });

  test('is emptied for a user who signed out meanwhile', async () => {
    const { store, posted, order } = open({ order: [200, { Internal: [created('1'), created('2')] }] });
    // Not awaited, so that the sign-out can happen while the order is under way.
    const placing = order.handleOrderCheckout({});
    // Waits until the request has gone out; an earlier sign-out would test an order that was never
    // sent.
    await waitFor(() => expect(posted()).toHaveLength(1));
    await act(async () => {
      store.dispatch(logoutAction());
      store.dispatch({ type: CLEAR_STORES });
      const placement = await placing;
      if (placement) store.dispatch(clearOrderedAction(placement));
    });
    expect(store.getState().productCart.productsData).toEqual([]);
  });
});

describe('rewards', () => {
  // The balance becomes the 5 that the server names, not a figure worked out from the order. The
  // feature flag sends the request for dates to the delivery service, and that request comes last
  // because the hook waits for the balance first.
  test('an order loads the balance, and the delivery dates from where the market has them', async () => {
    const { store, calls, posted, order } = open(
      { order: [200, { Internal: [created('9')] }], 'points/100': [200, { points: 5 }] },
      ['bff-delivery-service'],
    );
    expect(await act(() => order.handleRewardOrderCheckout())).toMatchObject({ success: true });
    expect(posted()).toMatchObject([[{ totalPoints: 100, cartItems: [{ id: '101', quantity: 2 }] }]]);
    expect(store.getState().user.userRewardPoints).toBe(5);
    expect(calls.at(-1)?.[0].url).toBe('delivery-services?storeId=100');
  });

  // The body of a refusal must reach the caller whole, as it can name the rewards concerned.
  // Without an answer the data is an empty object, not undefined.
  test.each<[[number, unknown] | undefined, object]>([
    [[400, { errorCode: '450', errors: [{ id: '101' }] }], { errorCode: '450', errors: [{ id: '101' }] }],
    [[500, { errorCode: '460' }], { errorCode: '460' }],
    [undefined, {}],
  ])('a refusal keeps its body, case %#', async (answer, data) => {
    const { order } = open(answer ? { order: answer } : {});
    const result = await act(() => order.handleRewardOrderCheckout());
    expect([result?.success, result?.data]).toEqual([false, data]);
  });

  // The points request gets no answer here, so the balance is 1250 − 100 = 1150 by local
  // reckoning. The flag userRewardPointsCalled stays false, which lets the balance be asked for
  // again.
  test('what an order costs goes off the balance at once, which is asked for again when it does not come', async () => {
    const { store, order } = open({ order: [200, { Internal: [created('9')] }] });
    store.dispatch(rewardPointsLoaded({ points: 1250 }));
    await act(() => order.handleRewardOrderCheckout());
    expect(store.getState()).toMatchObject({
      user: { userRewardPoints: 1150, userRewardPointsCalled: false },
      store: { currentStore: { points: 1150 } },
    });
  });

  test('who orders the same bag for somebody else before the first answer hears where that one goes, and pays once', async () => {
    const { store, posted, order } = open({ order: [200, { Internal: [created('9')] }] });
    store.dispatch(rewardPointsLoaded({ points: 1250 }));
    // Both calls start before either is awaited, so the second finds the first still unanswered.
    const presses = ['shop', 'bank'].map(vendorId => order.handleRewardOrderCheckout(vendorId));
    const results = await act(() => Promise.all(presses));
    // The second press shares the first one's order, which goes to "shop", so its result is marked
    // as going elsewhere than "bank". With one request sent, 100 points are taken once.
    expect(results.map(result => result?.data.Internal?.[0]?.goesElsewhere)).toEqual([undefined, true]);
    expect([posted().length, store.getState().user.userRewardPoints]).toEqual([1, 1150]);
  });

  test('an order empties the bag without waiting for the balance', async () => {
    const { store, order } = open({ order: [200, { Internal: [created('9')] }] });
    // Taken before the mock is replaced, since the new implementation passes order requests on to
    // it.
    const answerOrder = jest.mocked(send).getMockImplementation();
    // Requests other than those for orders get a promise that never settles, so the balance never
    // comes.
    jest
      .mocked(send)
      .mockImplementation(call => (call.url.startsWith('order') && answerOrder?.(call)) || new Promise(() => {}));
    // Not awaited, because the call goes on waiting for the balance after the bag is empty.
    order.handleRewardOrderCheckout();
    await waitFor(() => expect(store.getState().rewardCart.rewardsData).toEqual([]));
  });

  // The code is searched for in the serialised rewards, so the test does not depend on the field
  // that holds it.
  test('an offer gets its code', async () => {
    const { store, order } = open({ order: [200, { Internal: [{ orderId: '9', voucherCode: 'ABC' }] }] });
    await act(() => order.createLoyaltyOfferOrder('301'));
    expect(JSON.stringify(store.getState().reward.loyaltyRewards)).toContain('ABC');
  });
});

describe('what arrived, and was not confirmed, is not ordered again', () => {
  /** The basket's orders as the back end lists them. */
  const listed = ({ getState }: AppStore) =>
    orderRequests(getState(), {}, false).map(({ cartItems: items, ...order }, place) => ({
      ...order,
      id: place + 1,
      items,
    }));

  test('when some of the basket has sold out since', async () => {
    // Empty at first, so the first press gets no answer; the list of orders is added before the
    // second.
    const answers = {};
    const { store, posted, order } = open(answers);
    const orders = listed(store);
    expect(await act(() => order.handleOrderCheckout({}))).toMatchObject({ result: { success: false } });
    Object.assign(answers, { 'GET order': [200, { orders }] });
    // With cola sold out, a request built now would differ from the one sent, yet the earlier
    // order must still be recognised and no second one posted.
    store.dispatch(catalogueOf([item('crisps'), { ...item('cola'), outStock: true }]));
    expect(await act(() => order.handleOrderCheckout({}))).toMatchObject({ result: { success: true } });
    expect(posted()).toHaveLength(1);
  });

  // The first press pays by card and the second chooses cash. Since the order found is the first
  // one, the result, the lines and the remembered payment method all follow the card press, with
  // the sold-out cola still in its lines.
  test('and is told of as it was sent', async () => {
    const answers = {};
    const { store, order } = open(answers);
    const orders = listed(store);
    await act(() => order.handleOrderCheckout({ stripePaymentObject: { cardLast4Digits: '4242' } }));
    Object.assign(answers, { 'GET order': [200, { orders }] });
    store.dispatch(catalogueOf([item('crisps'), { ...item('cola'), outStock: true }]));
    expect(await act(() => order.handleOrderCheckout({ paymentType: 'Cash' }))).toMatchObject({
      isAsFirstChosen: true,
      result: { isPaidByCard: true },
      order: { isPaidByCard: true, lines: [[{ quantity: 1 }], [{ quantity: 3 }]] },
    });
    expect(store.getState().store.currentStore.lastOrderPaymentMethod).toBe('CARD');
  });

  // The two parts turn up one after the other. The second press finds the Internal one and reports
  // External as missing; the third finds that too and tells of it with the first choice, Credit,
  // although Cash was pressed. One request is sent in all.
  test('and the part of a split one that is listed later is told of as it was sent, too', async () => {
    const answers = {};
    const { store, posted, order } = open(answers);
    const orders = listed(store);
    // Lists the first so many parts: 0 for none, 1 for Internal, 2 for both.
    const list = (parts: number) => Object.assign(answers, { 'GET order': [200, { orders: orders.slice(0, parts) }] });
    list(0);
    const press = async (paymentType: string) => {
      const placement = await act(() => order.handleOrderCheckout({ paymentType }));
      // Removes the part that was found, so the next press starts from what is left of the basket.
      if (placement) store.dispatch(clearOrderedAction(placement));
      return placement;
    };
    expect(await press('Credit')).toMatchObject({ result: { success: false } });
    list(1);
    expect(await press('Credit')).toMatchObject({ result: { missingPart: 'External' }, isAsFirstChosen: false });
    list(2);
    expect(await press('Cash')).toMatchObject({
      result: { success: true, externalOrderIds: '2' },
      isAsFirstChosen: true,
      order: { paymentType: 'Credit', lines: [[{ quantity: 3 }]] },
    });
    expect(posted()).toHaveLength(1);
  });

  // With 1250 the loaded balance does not yet contain the order, so 100 points come off; with 1150
  // it already does, and nothing more may be taken. Both end at 1150.
  test.each([1250, 1150])(
    'and its points go off the balance once, which was %d before the second press',
    async points => {
      const answers = {};
      const { store, order } = open(answers);
      store.dispatch(rewardPointsLoaded({ points: 1250 }));
      const items = store.getState().rewardCart.rewardsData;
      // Gets no answer, so the points are still unspent as far as the app knows.
      await act(() => order.handleRewardOrderCheckout());
      const orders = [{ id: '7', orderDate: GetCurrentDateInServerFormat(), items }];
      Object.assign(answers, { 'GET order': [200, { orders }] });
      store.dispatch(rewardPointsLoaded({ points }));
      expect(await act(() => order.handleRewardOrderCheckout())).toMatchObject({ success: true });
      expect(store.getState().user.userRewardPoints).toBe(1150);
    },
  );

  // The bag holds two rewards when it is sent, and just 101 is in stock at the second press. The
  // listed order with both must still be matched.
  test('when some of the bag has sold out since', async () => {
    const answers = {};
    const { store, posted, order } = open(answers);
    store.dispatch(updateBagAction({ id: '102', item: { ...kettle, id: '102' }, quantity: 1 }));
    const items = store.getState().rewardCart.rewardsData;
    expect(await act(() => order.handleRewardOrderCheckout())).toMatchObject({ success: false });
    const orders = [{ id: '7', orderDate: GetCurrentDateInServerFormat(), items }];
    Object.assign(answers, { 'GET order': [200, { orders }] });
    store.dispatch(updateFormattedRewardsAction({ formattedRewards: [{ ...kettle, inStock: true }] }));
    expect(await act(() => order.handleRewardOrderCheckout())).toMatchObject({ success: true });
    expect(posted()).toHaveLength(1);
  });

  // A success without an order number is not enough by itself, so the order is looked up in the
  // list, where it is found.
  test('when the answer lacks the number of the order, and no word refuses it', async () => {
    const { store, posted, order } = open({
      'POST order': [200, { Internal: [{ orderId: null, estimatedPoints: 3 }], External: [] }],
      // A getter, so the list is worked out at each request: empty before the POST, filled after
      // it. It must not be read before open has returned, as store and posted have no value until
      // then.
      get 'GET order'() {
        return [200, { orders: posted().length > 0 ? listed(store) : [] }] as const;
      },
    });
    expect(await act(() => order.handleOrderCheckout({}))).toMatchObject({ result: { success: true } });
  });
});

test.each<[Market, Partial<ConfirmedOrder>, RegExp[]]>([
  ['Colombia', { points: 12.2 }, [/^on 02\/01\/2030$/, /^in cash$/, /order_details/, /^13 points$/]],
  ['Colombia', { points: 5, permission: 'do', deliveryDate: undefined }, [/^undefined$/, /^in cash$/, /order_details/]],
  ['Mexico', { isPaidByCard: true }, [/text_card$/, /^on 02/, /order_details/]],
  ['Russia', { paymentDescription: null }, [/^on \{deliveryDate\}$/, /payment_description_text$/, /order_details/]],
  ['Spain', { hasSplitRule: true, isSplit: true }, [/snack\n.*beverage$/, /^in cash$/, /order_details/]],
  ['NewZealand', { points: 1 }, [/main_text$/, /^in cash$/, /order_details/, /text_format$/]],
])('the steps after an order in %s, case %#', (market, differences, descriptions) => {
  const texts = {
    ...namedTexts(),
    ConfirmOrderModal_delivery_description_text: 'on {deliveryDate}',
    ConfirmOrderModal_points_description_text: '{earnedPoints} points',
  };
  const usual = { points: 0, isSplit: false, hasSplitRule: false, isPaidByCard: false };
  // The differences come last, so an explicit undefined removes the usual delivery date.
  const order = { ...usual, deliveryDate: '2030-01-02', paymentDescription: 'in cash', ...differences };
  const steps = confirmationSteps(order, {
    texts,
    siteId: CountrySiteId[market],
    languageCode: 'en',
    pointFormat: String,
  });
  // String turns a missing description into "undefined", which the second case expects for an
  // order without a date.
  expect(steps.map(({ description }) => String(description))).toEqual(
    descriptions.map(each => expect.stringMatching(each)),
  );
});
