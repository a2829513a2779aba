/** @jest-environment node */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import type { Fault, Site } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import { productId } from '@sandbox/world/catalogue/range';

import { OrderAPI } from '@/api/services/OrderAPI';
import { checkoutAction, RewardOrderCheckoutAction } from '@/features/orders/placing/actions';
import { sentOrders, sentRewardOrders } from '@/features/orders/placing/sentOrders';
import type { PlaceOrderRequest, Warehouse } from '@/features/orders/placing/types';
import { sentTransfers, transferPointAction } from '@/features/rewards/pointsTransfer';
import { CreateRewardOrder } from '@/pricing/loyalty/rewardOrder';
import { createReduxApi } from '@/state/calls/reduxApi';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';
import { GetCurrentDateInServerFormat } from '@/utils/dates';

import { rememberList, type SentList } from './sendOnce';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables whose names
 * begin with "mock".
 */
const mockShowError = jest.fn();
jest.mock('@/state/popups/overlay', () => ({
  ...jest.requireActual('@/state/popups/overlay'),
  // Dispatching the result calls the mock as a thunk, so no overlay timers are left running. The
  // mock is read when an error is shown, by which time the constant above exists.
  showOverlayAction: () => mockShowError,
}));

const voucher = 101;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

// One server serves all tests of the file; start() resets its site, so no test builds on the
// orders of another.
beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/** An owner of several stores, signed in on a fresh phone. */
async function start() {
  const site = sandbox.siteOf('Poland');
  site.reset();
  setMarket('Poland', settingsFor('Poland', sandbox.address));
  // Emptied before the token is stored, so that the clearing can not take the new token with it.
  await StorageService.clearLocalStorage();
  const user = site.world.users[1];
  await accessToken.set(asUser(site, sandbox.address, user).TOKEN ?? '');
  const allStores = user?.customer.contact ?? [];
  const [currentStore, receiver] = allStores;
  // A transfer of points needs a store to give and another to receive.
  if (!currentStore || !receiver) throw new Error('The owner needs two stores.');
  // Gives another user a store of their own in memory, while what the phone has stored stays.
  const apiOf = (userId: string) =>
    createReduxApi(
      createTestStore({
        user: { loginstatus: true, userDetail: { customers: { id: userId } } },
        store: { currentStore, allStores },
      }),
    ).dispatchApi;
  return { site, api: apiOf('A'), apiOf, storeId: currentStore.storeId, receiverId: receiver.storeId };
}

type App = Awaited<ReturnType<typeof start>>;

/**
 * One line with a quantity of 1, so the price of the line is also the total. Two orders that
 * differ in the product alone can thus have the same price.
 */
const orderOf = (
  storeId: string,
  key: string,
  totalPrice: number,
  splitType: Warehouse = 'Internal',
): PlaceOrderRequest => ({
  orderType: 'ZOR',
  orderDate: GetCurrentDateInServerFormat(),
  subtotal: totalPrice,
  productDiscounts: 0,
  totalTax: 0,
  totalPrice,
  billingAddress: {},
  browserCart: true,
  cartItems: [
    {
      id: productId(key),
      externalId: '',
      categoryId: '',
      isPromotional: false,
      conversionMulitplierToBase: 1,
      quantity: 1,
      finalPrice: totalPrice,
      subTotal: totalPrice,
    },
  ],
  splitType,
  promotionCode: [],
  productsWithPromoPoints: [],
  shipToCustomerId: null,
  billToCustomerId: null,
  soldToCustomerId: storeId,
  alternateSoldToCustomerId: null,
  rewardItems: [],
  busModel: null,
});

/**
 * Several orders go out as the parts of one checkout.
 */
const order = (app: App, ...orders: PlaceOrderRequest[]) => app.api(checkoutAction, { request: orders });

/**
 * What differs between the things that are sent once: path takes the POST, and listPath is where
 * the app looks whether it arrived.
 */
interface Row {
  name: string;
  list: SentList<unknown>;
  path: string;
  listPath: string;
  /** Whether the user is told of a success. */
  press: (app: App) => Promise<boolean>;
}

const rows: Row[] = [
  {
    name: 'an order',
    list: sentOrders,
    path: 'main-v2/order',
    listPath: 'main-v2/order',
    press: async app => (await order(app, orderOf(app.storeId, 'crisps-salt-40', 27.5))).success,
  },
  {
    name: 'an order of rewards',
    list: sentRewardOrders,
    path: 'main-v2/order',
    listPath: 'main-v2/order',
    async press({ api, site }) {
      const { points = 0 } = site.world.rewards.catalogue.find(({ id }) => id === voucher) ?? {};
      const line = { id: voucher, quantity: 2, points, taxRate: 0 };
      const request = CreateRewardOrder([{ ...line, pointsDisplay: '', topUpPoints: 0, topUpAmountDisplay: '' }]);
      const { success, data } = await api(RewardOrderCheckoutAction, { request });
      // Two vouchers were ordered, so their codes, joined by a comma, must split into exactly 2.
      return success && data.Internal?.[0]?.voucherCode?.split(',').length === 2;
    },
  },
  {
    name: 'a transfer of points',
    list: sentTransfers,
    path: 'main/points/transfer',
    listPath: 'main/activity/history/*',
    async press({ api, storeId, receiverId }) {
      const request = {
        fromAccountId: storeId,
        toAccountId: receiverId,
        points: '7',
        identifier: 'poland::transferpoints',
      };
      const balances = await api(transferPointAction, request);
      // The call gives false on failure; a success must also bring the sender's new balance.
      return balances !== false && balances.fromAccountPoints > 0;
    },
  },
];

/**
 * Counts what reached the server, including requests that a fault then spoils.
 */
const posts = (site: Site, path: string) => site.requests('POST', path).length;

describe.each(rows)('$name', ({ list, path, listPath, press }) => {
  // With "lost" the server carries out the request but the answer never comes; with "fail" it is
  // not carried out. The app can tell them apart by the list alone, which the third fault closes.
  const lost: Fault = { method: 'POST', path, kind: 'lost' };
  const failed: Fault = { method: 'POST', path, kind: 'fail', status: 502 };
  const unlisted: Fault = { method: 'GET', path: listPath, kind: 'fail', status: 500 };

  /** Opens the screen on a day on which the same has been sent before. */
  async function open() {
    const app = await start();
    expect(await press(app)).toBe(true);
    // Comes after the first press, so the remembered list holds the earlier equal one and it can
    // not pass for the new one.
    await app.api(rememberList, list);
    // Leaves out the POST of the first press.
    return { ...app, sent: () => posts(app.site, path) - 1 };
  }

  test('that arrived without an answer is a success', async () => {
    const app = await open();
    app.site.faults = [lost];
    // The entries are evaluated from left to right, so the count is taken after the press. One
    // POST and a success mean that it was found in the list and not sent again.
    expect([await press(app), app.sent()]).toEqual([true, 1]);

    // Its note has gone: the next one is new.
    app.site.faults = [];
    expect([await press(app), app.sent()]).toEqual([true, 2]);
  });

  test('that did not arrive is a failure, and the next press sends it', async () => {
    const app = await open();
    app.site.faults = [failed];
    // The list can be read here and shows nothing new, so the app knows that sending again is
    // right.
    expect([await press(app), app.sent()]).toEqual([false, 1]);
    app.site.faults = [];
    expect([await press(app), app.sent()]).toEqual([true, 2]);
  });

  test('that can not be looked for is a failure, and is not sent before it can', async () => {
    const app = await open();
    app.site.faults = [lost, unlisted];
    // Two presses but one POST: while the list is closed, the second press may not send, since the
    // first may have arrived.
    expect([await press(app), await press(app), app.sent()]).toEqual([false, false, 1]);

    // The next visit's list holds it already.
    app.site.faults = [];
    await app.api(rememberList, list);
    // The press succeeds and the count stays at 1, although the list was remembered anew with the
    // arrived one in it.
    expect([await press(app), app.sent()]).toEqual([true, 1]);
  });
});

describe('orders', () => {
  const lost: Fault = { method: 'POST', path: 'main-v2/order', kind: 'lost' };
  const unlisted: Fault = { method: 'GET', path: 'main-v2/order', kind: 'fail', status: 500 };

  test('of two that got no answer one can have arrived, and the other one arrive later', async () => {
    const app = await start();
    await app.api(rememberList, sentOrders);
    app.site.faults = [lost];
    // Makes the server keep the first of the two parts and drop the second, while the answer to
    // both is lost.
    app.site.world.ordering.losesNextSecondPart = true;
    const first = orderOf(app.storeId, 'cola-classic-500', 20);
    const second = orderOf(app.storeId, 'crisps-salt-40', 10, 'External');
    expect(await order(app, first, second)).toMatchObject({ success: true, missingPart: 'External' });

    app.site.faults = [];
    // Sends the second part past checkoutAction, as if the first request had reached its goal
    // late.
    await app.api((_: undefined, config) => () => OrderAPI.submitOrder({ request: [second] }, config));
    // The part is found instead of sent again; being External, it leaves the internal ids empty.
    // The store then has 2 orders, not 3.
    expect(await order(app, second)).toMatchObject({ success: true, internalOrderIds: '' });
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(2);
  });

  test('an equal one from before that moves up into the page is not taken for the new one', async () => {
    const { site, storeId, ...app } = await start();
    const past = { totalPrice: 10, orderType: 'ZOR', orderDate: GetCurrentDateInServerFormat() };
    // One more than the 20 that remain below. When past-20 goes, an equal order that the
    // remembered list did not show comes into the page.
    const equal = Array.from({ length: 21 }, (_, place) => ({ ...past, id: `past-${place}` }));
    site.world.orders.set(storeId, equal);
    await app.api(rememberList, sentOrders);
    site.world.orders.set(storeId, equal.slice(0, 20));
    site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }];
    const result = await order({ site, storeId, ...app }, orderOf(storeId, 'crisps-salt-40', 10));
    // The POST was refused, so a success could come just from mistaking an old order for this one.
    expect(result).toMatchObject({ success: false });
  });

  // Each case first leaves an order unsettled, its answer lost and the list closed, then changes
  // one thing: the product, the day or the user. The price stays at 10, so price alone must not
  // decide.
  test.each<[string, { key?: string; daysLater?: number; userId?: string }]>([
    ['another basket at the same price', { key: 'crisps-paprika-40' }],
    ['the same basket after its delivery', { daysLater: 3 }],
    ["another user's basket", { userId: 'B' }],
  ])('%s is a new one', async (_, { key = 'crisps-salt-40', daysLater = 0, userId = 'A' }) => {
    const app = await start();
    await app.api(rememberList, sentOrders);
    app.site.faults = [lost, unlisted];
    await order(app, orderOf(app.storeId, 'crisps-salt-40', 10));
    app.site.faults = [];
    // Holds for the next call of Date.now alone. Three days add 259,200,000 milliseconds; with 0
    // days it gives the present time.
    jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + daysLater * 24 * 60 * 60 * 1000);
    await order({ ...app, api: app.apiOf(userId) }, orderOf(app.storeId, key, 10));
    // A second POST shows that the order was sent as a new one and not taken for the unsettled
    // one.
    expect(posts(app.site, 'main-v2/order')).toBe(2);
  });
});
