/** @jest-environment node */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import type { Fault } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import { productId } from '@sandbox/world/catalogue/range';
import { pointsAccountOf } from '@sandbox/world/points/points';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { OrderAPI } from '@/api/services/OrderAPI';
import { responseStatus } from '@/config/codes/responseStatus';
import { updateCartAction } from '@/features/basket/actions';
import { item, run, shop } from '@/features/basket/testShop';
import { useOrderPages } from '@/features/orders/hooks/useOrderPages';
import { checkoutAction, RewardOrderCheckoutAction } from '@/features/orders/placing/actions';
import { listedOrder, sentOrders, sentRewardOrders, soughtOrders } from '@/features/orders/placing/sentOrders';
import type { PlaceOrderRequest, Warehouse } from '@/features/orders/placing/types';
import type { OrderList } from '@/features/orders/types';
import { useRewardHistoryPages } from '@/features/redeemedRewards/hooks/useRewardHistoryPages';
import { updateCartAction as updateBagAction } from '@/features/rewards/bag/actions';
import { sentTransfers, transferPointAction } from '@/features/rewards/pointsTransfer';
import { logoutAction } from '@/features/session/signIn/signIn';
import { CreateRewardOrder } from '@/pricing/loyalty/rewardOrder';
import { createReduxApi } from '@/state/calls/reduxApi';
import { accessToken } from '@/state/storage/accessToken';
import { type KeptNote, StorageService } from '@/state/storage/StorageService';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { numbersFrom } from '@/testing/openShop';
import { setMarket } from '@/testing/setMarket';
import { GetCurrentDateInServerFormat } from '@/utils/dates';
import { DateTime } from '@/utils/dateTime';

import { forgetShown, HOUR, mayHaveArrived, rememberList, type SentList, sendOnce } from './sendOnce';

/**
 * Jest moves the mock below above the imports, and lets its factory use an outer variable only if
 * the name begins with `mock`. The factory reads it inside the inner arrow, so the constant is set
 * by the time anything is shown.
 */
const mockShowError = jest.fn();
jest.mock('@/state/popups/overlay', () => ({
  ...jest.requireActual('@/state/popups/overlay'),
  // Only the opening of an overlay is replaced, by a thunk that records the reason; the rest of
  // the module stays real, so the reducers and actions of the store work as usual.
  showOverlayAction: (reason: unknown) => () => mockShowError(reason),
}));

/**
 * One server serves the whole file. Tests stay apart because `start` resets its site and clears
 * the phone's storage, so a test that skips `start` would see what the previous one left.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // The phone's own requests need its native side; the runtime keeps those of Node under this name.
  globalThis.fetch = Reflect.get(globalThis, 'originalfetch');
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());
// Takes back the spies on `Date.now` and `sentOrders.load`; without it the standing clock of one
// test would reach the next.
afterEach(() => jest.restoreAllMocks());

/** An owner of several stores, signed in on a fresh phone, whose market has every kind of reward. */
async function start() {
  // Tests that check the total number of orders of the store, as with `toHaveLength(2)`, rely on
  // this reset and not on a count taken before.
  const site = sandbox.siteOf('Colombia');
  site.reset();
  setMarket('Colombia', settingsFor('Colombia', sandbox.address));
  await StorageService.clearLocalStorage();
  // More than two stores are needed, as the first one sends and the next two receive points. The
  // check below fails at once where the world has no such owner.
  const user = site.world.users.find(({ customer }) => customer.contact.length > 2);
  // Kept as a function because `wait` signs in anew after it has moved the clock.
  const signIn = () => accessToken.set(asUser(site, sandbox.address, user).TOKEN ?? '');
  await signIn();
  const allStores = user?.customer.contact ?? [];
  const [currentStore, receiver, otherReceiver] = allStores;
  if (!currentStore || !receiver || !otherReceiver) throw new Error('The owner needs three stores.');
  // A transfer counts as a success only if the sender's balance is above 0 afterwards. From 5000,
  // the few transfers of 7 points in a test stay far from that edge.
  currentStore.points = 5000;
  otherReceiver.permissions = 'CEDO';

  // Each call makes a new store with the same stores and basket. Two of them for the same user
  // share no Redux state, so they can stand for the same person before and after signing out.
  const storeOf = (userId: string) =>
    createTestStore({
      user: { loginstatus: true, userDetail: { customers: { id: userId } } },
      store: { currentStore, allStores },
      productCart: run(shop, updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 2 })),
    });
  const store = storeOf('A');
  return {
    site,
    store,
    api: createReduxApi(store).dispatchApi,
    // Makes a new store at every call, also for the user who is already signed in. What was
    // dispatched to `store` is not seen there.
    apiOf: (userId: string) => createReduxApi(storeOf(userId)).dispatchApi,
    currentStore,
    storeId: currentStore.storeId,
    receivers: [receiver.storeId, otherReceiver.storeId],
    async wait(hours: number) {
      // The argument is worked out once the spy is in place, and a new spy still calls the real
      // clock, so the first wait counts from the real time and a second one adds to the first.
      // Afterwards the clock stands still: `wait(0)` moves nothing but stops it.
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * HOUR);
      await signIn();
    },
  };
}

type App = Awaited<ReturnType<typeof start>>;

/**
 * Builds an order of one product without tax or discount, so one price can serve as line price,
 * subtotal and total. Two orders with the same key, price and store are thus equal in all that a
 * list could compare, which many tests need.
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
      isReturnItem: false,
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
 * Several orders in one call are the parts of one split order. Only `api` is asked of the app, so
 * that a test can send as another user.
 */
const order = (app: Pick<App, 'api'>, ...orders: PlaceOrderRequest[]) => app.api(checkoutAction, { request: orders });

/**
 * What a test needs to know of one way of sending: how to press, how to count what arrived, and
 * which requests to disturb. Where `path` and `listPath` are equal, the method of the fault tells
 * sending (POST) from reading the list (GET).
 */
interface Sending {
  list: SentList<unknown>;
  path: string;
  listPath: string;
  /** Whether the user is told of a success. */
  press(app: App, isOther?: boolean): Promise<boolean>;
  /** How many the back end has. */
  count(app: App): number;
}

const ofBasket = { list: sentOrders, path: 'main-v2/order', listPath: 'main-v2/order' };

/**
 * Makes the sending for one reward; `vendorId` and `soldTo` are what sets cash and a gift apart
 * from a voucher. All of them share one list and one count, so a test must compare with the count
 * from before.
 */
const redeems = (id: number, { vendorId, soldTo }: { vendorId?: string; soldTo?: object } = {}) => ({
  list: sentRewardOrders,
  path: 'main-v2/order',
  listPath: 'main-v2/order',
  async press({ api, site }: App) {
    // The price comes from the world's catalogue, so the request agrees with the back end. An id
    // that is not in the catalogue would quietly cost 0 points.
    const { points = 0 } = site.world.rewards.catalogue.find(reward => reward.id === id) ?? {};
    const line = { id, quantity: 2, points, taxRate: 0, pointsDisplay: '', topUpPoints: 0, topUpAmountDisplay: '' };
    const request = CreateRewardOrder([line], vendorId, soldTo);
    return (await api(RewardOrderCheckoutAction, { request })).success;
  },
  count: ({ site, storeId }: App) => site.world.rewardOrders.get(storeId)?.length ?? 0,
});

/**
 * `satisfies` checks every entry against `Sending` but keeps the literal keys, from which `Kind`
 * is derived. A plain annotation would turn `Kind` into any string, and the table of expected
 * counts would no longer be checked.
 */
const sendings = {
  'an order': {
    ...ofBasket,
    press: async app => (await order(app, orderOf(app.storeId, 'crisps-salt-40', 10))).success,
    count: ({ site, storeId }) => site.world.orders.get(storeId)?.length ?? 0,
  },
  'a split order': {
    ...ofBasket,
    // The two parts differ in warehouse and product. A success that names a missing part counts as
    // no success here, because the user has not been told that the whole order stands.
    async press(app) {
      const parts = [
        orderOf(app.storeId, 'cola-classic-500', 20),
        orderOf(app.storeId, 'crisps-salt-40', 20, 'External'),
      ];
      const result = await order(app, ...parts);
      return result.success && !result.missingPart;
    },
    // A whole split order leaves two orders at the back end, so 4 orders count as 2. If only one
    // part arrived, the count would be off by a half and the comparison would fail.
    count: ({ site, storeId }) => (site.world.orders.get(storeId)?.length ?? 0) / 2,
  },
  'a voucher': redeems(101),
  'a gift': redeems(106, { soldTo: { city: 'Tunja' } }),
  cash: redeems(118, { vendorId: 'Punto Cerca' }),
  'a transfer': {
    list: sentTransfers,
    path: 'main/points/transfer',
    listPath: 'main/activity/history/*',
    // `isOther` picks the second receiver, with the same amount, so that only the receiver tells
    // the two transfers apart.
    async press({ api, storeId, receivers }, isOther) {
      const toAccountId = receivers[isOther ? 1 : 0] ?? '';
      const identifier = 'columbia::transferpoints';
      const request = { fromAccountId: storeId, toAccountId, points: '7', identifier };
      const balances = await api(transferPointAction, request);
      return balances !== false && balances.fromAccountPoints > 0;
    },
    // Counts the sender's rows of -7, whoever received them. The amount must stay in step with the
    // '7' of the request in `press`, or the count stays 0.
    count: ({ site, currentStore }) =>
      pointsAccountOf(site.world, currentStore).filter(({ points }) => points === -7).length,
  },
} satisfies Record<string, Sending>;

type Kind = keyof typeof sendings;

/** Shows the orders and the redeemed rewards, as the user sees them. */
async function seeHistories({ store }: App) {
  // Both hooks run in the app's own store, and the wait ends only when both lists have loaded.
  // Unmounting earlier could leave the orders or rewards unseen, and the expected count of 2 after
  // the history depends on their having been seen.
  const { wrapper } = inScreen(store);
  const list: OrderList = { source: 'orderList', query: { orderType: 'ZOR', sortBy: 'desc', limit: 20 } };
  const { result, unmount } = await renderHook(() => [useOrderPages(list), useRewardHistoryPages()], { wrapper });
  await waitFor(() => expect(result.current.every(({ loadState }) => loadState === 'loaded')).toBe(true));
  await act(async () => unmount());
}

/**
 * What happens between the lost press and the next one. The keys are part of the test titles and
 * are the columns of the table below.
 */
const between = {
  nothing() {},
  'the history': seeHistories,
  'another basket and back'({ store }: App) {
    // The basket starts with 2, goes to 3 and returns to 2, so its content is the same at both
    // presses. The expected 2 thus comes from the change itself: a basket that was touched in
    // between is a new one.
    for (const quantity of [3, 2]) {
      store.dispatch(updateCartAction({ id: 'crisps', quantity }));
      store.dispatch(updateBagAction({ id: 1, quantity }));
    }
  },
  // Reads the storage anew and then asks for the list, so the lost sending has to be recognised by
  // what was stored. Every kind is expected to stay at 1.
  async 'a restart'(app: App, { list }: Sending) {
    await StorageService.cloneToCache();
    await app.api(rememberList, list);
  },
  'an hour': ({ wait }: App) => wait(1.1),
  // This transfer adds a row of its own to the count. The 2 in the table is therefore the lost one
  // plus this one, and the next press adds none; after an hour the same 2 means that the next
  // press did send again.
  async 'one to someone else'(app: App, { press }: Sending) {
    expect(await press(app, true)).toBe(true);
  },
};

type Between = keyof typeof between;
/** How many the back end has at the end: 1 where the next press finds what the user believes to have failed. */
const expected: Record<Kind, Partial<Record<Between, number>>> = {
  'an order': { nothing: 1, 'the history': 2, 'another basket and back': 2, 'a restart': 1, 'an hour': 1 },
  'a split order': { nothing: 1, 'the history': 2, 'another basket and back': 2, 'a restart': 1, 'an hour': 1 },
  'a voucher': { nothing: 1, 'the history': 2, 'another basket and back': 2, 'a restart': 1, 'an hour': 1 },
  'a gift': { nothing: 1, 'the history': 2, 'a restart': 1 },
  cash: { nothing: 1, 'another basket and back': 2, 'a restart': 1 },
  'a transfer': { nothing: 1, 'the history': 1, 'a restart': 1, 'an hour': 2, 'one to someone else': 2 },
};

const kinds = Object.keys(sendings).filter((name): name is Kind => name in sendings);
const isBetween = (name: string): name is Between => name in between;
/**
 * Flattens the table into one row for each pair, 26 in all. A pair that has no count in the table
 * isn't run, so a new event is tested only for the kinds that get a number for it.
 */
const cells = kinds.flatMap(kind =>
  Object.entries(expected[kind]).flatMap(([event, count]) => (isBetween(event) ? [{ kind, event, count }] : [])),
);

/** The answer gets lost, and the list can't be had either: the user is told of a failure. */
async function lose(app: App, { list, path, listPath, press }: Sending) {
  // The list must be remembered before the faults are set, since afterwards it can't be read. It
  // is what the next press compares with to see that something new has arrived.
  await app.api(rememberList, list);
  app.site.faults = [
    { method: 'POST', path, kind: 'lost' },
    { method: 'GET', path: listPath, kind: 'fail', status: 500 },
  ];
  expect(await press(app)).toBe(false);
  app.site.faults = [];
}

// With nothing in between, the lost press leaves 1, the next finds it and stays at 1, and the
// third makes 2. After the history the next press sends, which gives 2, and the third gives 3.
test.each(cells)('$kind arrived without an answer, then $event, then the same again: $count', async row => {
  const { kind, event, count } = row;
  const sending: Sending = sendings[kind];
  const app = await start();
  const before = sending.count(app);
  await lose(app, sending);
  await between[event](app, sending);
  // The elements of an array are worked out from left to right, so the count is read after the
  // press has ended. The same holds for the other pairs of this form.
  expect([await sending.press(app), sending.count(app) - before]).toEqual([true, count]);
  // The note has gone: the next one is new.
  expect([await sending.press(app), sending.count(app) - before]).toEqual([true, count + 1]);
});

describe.each(['an order', 'a gift', 'a transfer'] as const)('%s', kind => {
  const sending: Sending = sendings[kind];
  const { list, path, listPath, press, count } = sending;
  const lost: Fault = { method: 'POST', path, kind: 'lost' };
  const failed: Fault = { method: 'POST', path, kind: 'fail', status: 502 };
  const unlisted: Fault = { method: 'GET', path: listPath, kind: 'fail', status: 500 };

  /** On a day on which the same has been sent before. */
  async function open() {
    // The success at the start puts an equal sending on the list, of which the user knows. Every
    // test below therefore also shows that this older one is not taken for the answer to a later
    // press.
    const app = await start();
    expect(await press(app)).toBe(true);
    const before = count(app);
    return { ...app, sent: () => count(app) - before };
  }

  test('that arrived without an answer is a success, also when the list from before comes late or at the second try', async () => {
    const app = await open();
    app.site.faults = [unlisted];
    // The list fails here, before the press. The next line leaves only the POST disturbed, so the
    // list can be had at the second try.
    await app.api(rememberList, list);
    app.site.faults = [lost];
    expect([await press(app), app.sent()]).toEqual([true, 1]);

    app.site.faults = [lost, { method: 'GET', path: listPath, kind: 'late', seconds: 0.3 }];
    // Not awaited on purpose: the press has to begin while the list from before is still on its
    // way.
    app.api(rememberList, list);
    expect([await press(app), app.sent()]).toEqual([true, 2]);
  });

  test('that did not arrive is a failure, and the next press sends it', async () => {
    const app = await open();
    app.site.faults = [failed];
    expect([await press(app), app.sent()]).toEqual([false, 0]);
    app.site.faults = [];
    expect([await press(app), app.sent()]).toEqual([true, 1]);
  });

  test('that is sent again before its answer is there gets the same answer', async () => {
    const app = await open();
    app.site.faults = [{ method: 'POST', path, kind: 'late', seconds: 0.3 }];
    const ends = [press(app)];
    // One request is from `open` and the second from the press above. Waiting for both makes sure
    // that the next press falls between the sending and its answer, where it has to share the
    // answer: two successes, one sending.
    await waitFor(() => expect(app.site.requests('POST', path)).toHaveLength(2));
    ends.push(press(app));
    expect([await Promise.all(ends), app.sent()]).toEqual([[true, true], 1]);

    app.site.faults = [];
    expect([await press(app), app.sent()]).toEqual([true, 2]);
  });

  test('is sent while the list can not be had, but not again before it can', async () => {
    const app = await open();
    app.site.faults = [unlisted];
    expect([await press(app), app.sent()]).toEqual([true, 1]);

    app.site.faults = [];
    // This press arrives and brings the count to 2. The one after it can't look at the list, so it
    // must fail without sending; a third sending would show as 3.
    await lose(app, sending);
    app.site.faults = [unlisted];
    expect([await press(app), app.sent()]).toEqual([false, 2]);
  });
});

/** As a version of the app left it that had the ids in `told` when the list could not be had. */
function ageNotes({ name }: SentList<unknown>, storeId: string): void {
  const key = `unanswered.${name}.${storeId}` as const;
  // A note with gaps gets its ids under `told`, one without gaps keeps them under `known`, and
  // `hasGaps` itself is dropped from both.
  const aged = ({ known, hasGaps, ...note }: KeptNote) => (hasGaps ? { ...note, told: known } : { ...note, known });
  StorageService.setLocalItem(key, StorageService.getLocalItem(key)?.map(aged));
}

test.each([
  ['an order', 'this version'],
  ['an order', 'an earlier version'],
  ['a gift', 'this version'],
] as const)(
  '%s that failed while nothing could be had is not taken for an equal one of that day, of which the user knows; by a note of %s',
  async (kind, version) => {
    const { list, path, listPath, press, count }: Sending = sendings[kind];
    const app = await start();
    expect(await press(app)).toBe(true);
    const before = count(app);
    await StorageService.cloneToCache();
    app.site.faults = [
      { method: 'POST', path, kind: 'fail', status: 502 },
      { method: 'GET', path: listPath, kind: 'fail', status: 500 },
    ];
    expect([await press(app), count(app) - before]).toEqual([false, 0]);
    // The failed press has to come first, as it leaves the note that is rewritten here.
    if (version === 'an earlier version') ageNotes(list, app.storeId);
    app.site.faults = [];
    // The equal one from the start is on the list now, but the user was told of it. A count of 1
    // shows that this press really sent; 0 with a success would mean that the old one was taken
    // for it.
    expect([await press(app), count(app) - before]).toEqual([true, 1]);
  },
);

test.each(['an order', 'a gift', 'a transfer'] as const)(
  '%s is sent once, however often it is pressed while the list can not be had',
  async kind => {
    const sending: Sending = sendings[kind];
    const { path, listPath, press, count } = sending;
    const app = await start();
    const before = count(app);
    const pressed = async () => [await press(app), count(app) - before];
    app.site.faults = [
      { method: 'POST', path, kind: 'lost' },
      { method: 'GET', path: listPath, kind: 'fail', status: 500 },
    ];
    // The faults stay in place for all three presses, and a lost POST does arrive. A second
    // sending would therefore show as 2, so the steady 1 proves that the later presses sent
    // nothing.
    expect([await pressed(), await pressed(), await pressed()]).toEqual([
      [false, 1],
      [false, 1],
      [false, 1],
    ]);
    // The bag's screen has a popup of its own.
    const reason = expect.objectContaining({ msg: responseStatus.MAY_HAVE_ARRIVED });
    if (kind !== 'a gift') expect(mockShowError).toHaveBeenLastCalledWith(reason);
    app.site.faults = [];
    // With the list back, the first press finds what arrived and tells of it. That settles it, so
    // the second press is a new sending.
    expect([await pressed(), await pressed()]).toEqual([
      [true, 1],
      [true, 2],
    ]);
  },
);

test.each(['a gift', 'a transfer'] as const)(
  '%s that arrived after a sign-out, of which nobody was told, is found by the next press',
  async kind => {
    const { path, press, count }: Sending = sendings[kind];
    const app = await start();
    const before = count(app);
    app.site.faults = [{ method: 'POST', path, kind: 'late', seconds: 0.3 }];
    const end = press(app);
    // The sign-out must fall after the request has left and before its late answer; without this
    // wait it could come before anything was sent.
    await waitFor(() => expect(app.site.requests('POST', path)).toHaveLength(1));
    app.store.dispatch(logoutAction());
    expect(await end).toBe(false);

    // The first store is signed out, so the next press goes through a new one for the same user.
    const later = { ...app, api: app.apiOf('A') };
    app.site.faults = [];
    expect([await press(later), count(app) - before]).toEqual([true, 1]);
    expect([await press(later), count(app) - before]).toEqual([true, 2]);
  },
);

test.each(['a gift', 'a transfer'] as const)(
  '%s that is found while its user signs out, who hears of no success, is found again',
  async kind => {
    const sending: Sending = sendings[kind];
    const { listPath, press, count } = sending;
    const app = await start();
    const before = count(app);
    await lose(app, sending);
    // Only the list is slow, so the sign-out comes while the press is still looking for the lost
    // one. Being found is not enough to settle it: the user must also have heard, hence the
    // success and the count of 1 below.
    app.site.faults = [{ method: 'GET', path: listPath, kind: 'late', seconds: 0.3 }];
    const end = press(app);
    app.store.dispatch(logoutAction());
    expect(await end).toBe(false);

    app.site.faults = [];
    expect([await press({ ...app, api: app.apiOf('A') }), count(app) - before]).toEqual([true, 1]);
  },
);

/** A basket of two products, of which one can sell out. Every other one has the same total. */
function basketOf(storeId: string, basket: number, isSoldOut: boolean): PlaceOrderRequest {
  // Odd baskets cost 20 and even ones 10 for the first product, plus 5 for the second: 25 or 15.
  // Without the second product, which can sell out, the totals are 20 or 10.
  const price = 10 + (basket % 2) * 10;
  const [first, second] = [orderOf(storeId, 'crisps-salt-40', price), orderOf(storeId, 'cola-classic-500', 5)];
  const totalPrice = first.totalPrice + second.totalPrice;
  const cartItems = [...first.cartItems, ...second.cartItems];
  return isSoldOut ? first : { ...first, cartItems, totalPrice, subtotal: totalPrice };
}

test.each([true, false])(
  'whatever gets lost, lags and changes between two presses, a basket is ordered once, and told of when it stands; a list with lines: %j',
  async tellsLines => {
    const app = await start();
    const number = numbersFrom(7);
    // A choice that is listed twice is drawn more often. The comma after `Choice` keeps the
    // compiler from reading the type parameter as a tag in a .tsx file.
    const oneOf = <Choice,>(...choices: Choice[]) => choices[number(choices.length)];
    const orders = () => app.site.world.orders.get(app.storeId) ?? [];
    const path = 'main-v2/order';
    const posts: Record<string, Fault[]> = {
      answered: [],
      lost: [{ method: 'POST', path, kind: 'lost' }],
      failed: [{ method: 'POST', path, kind: 'fail', status: 502 }],
    };
    let [basket, isSoldOut] = [0, true];
    /** The list tells of no later ones yet. */
    let listedOrders = Number.POSITIVE_INFINITY;
    let isListed = true;
    // Orders are appended, so the last 20 turned round are the newest page. `listedOrders` hides
    // the later ones first, and an infinite limit hides none.
    const newestPage = () =>
      orders()
        .slice(0, listedOrders)
        .slice(-20)
        .reverse()
        .map(listedOrder)
        .map(each => (tellsLines ? each : { ...each, products: undefined }));
    // `isListed` and `listedOrders` are read at each call, so the loop steers the list by setting
    // them. Undefined stands for a list that can't be had, which differs from an empty one.
    jest.spyOn(sentOrders, 'load').mockImplementation(async () => (isListed ? newestPage() : undefined));
    /** What the user has sent and does not know to have arrived, with its basket. */
    const unheard = new Map<string, number>();
    const ends = new Set<string>();

    function fillBasket() {
      basket += 1;
      isSoldOut = false;
      app.store.dispatch(updateCartAction({ id: 'crisps', item: item('crisps'), quantity: basket }));
    }

    /** Somebody else of the store, for the same total. */
    function orderOther() {
      // With lines, the other product tells this order apart at an equal total. Without them only
      // the total is left to do so, hence the 1 on top.
      const totalPrice = basketOf(app.storeId, basket, isSoldOut).totalPrice + (tellsLines ? 0 : 1);
      const orderDate = GetCurrentDateInServerFormat();
      const other = {
        id: `other-${orders().length}`,
        totalPrice,
        orderDate,
        items: [{ id: productId('crisps-paprika-40') }],
      };
      app.site.world.orders.set(app.storeId, [...orders(), other]);
    }

    /** Resolves whether the user sees one there that he takes for what the basket has become. */
    async function seeHistory() {
      const shown = newestPage();
      await app.api(forgetShown, { list: sentOrders, shown });
      const seen = shown.flatMap(({ id }) => unheard.get(id) ?? []);
      for (const { id } of shown) unheard.delete(id);
      // Baskets of the same parity have the same prices, so a user who sees the order of basket 3
      // may take it for that of basket 5 and not press again.
      return seen.some(each => each % 2 === basket % 2);
    }

    fillBasket();
    for (let press = 0; press < 150; press += 1) {
      isListed = oneOf(true, false) ?? true;
      if (oneOf(true, false)) await app.api(rememberList, sentOrders);
      if (oneOf(true, false, false)) orderOther();
      const [post = '', lags = false] = [oneOf('answered', 'lost', 'lost', 'failed'), oneOf(true, false)];
      app.site.faults = posts[post] ?? [];
      const before = orders().length;
      // By the next press the list has caught up.
      listedOrders = lags ? before : Number.POSITIVE_INFINITY;
      const wasThere = [...unheard.values()].includes(basket);
      const result = await order(app, basketOf(app.storeId, basket, isSoldOut));
      const made = orders().slice(before);
      // Each new order counts as unheard at first, also after a success; `isFalse` below then
      // strikes off the one that the user was told of.
      for (const { id } of made) unheard.set(String(id), basket);

      const end = `${wasThere ? 'there' : 'new'} ${post} ${isListed ? 'listed' : 'unlisted'}${lags ? ' late' : ''}: ${result.success}`;
      ends.add(end);
      const isTwice = wasThere && made.length > 0;
      // `delete` answers false for an id that is not waiting to be heard of. A success is thus
      // false if it names somebody else's order or one that the user already knew.
      const isFalse = result.success && !unheard.delete(result.internalOrderIds);
      // The round and its description are on both sides only so that a failure shows in which
      // state it happened.
      expect([press, end, isTwice, isFalse]).toEqual([press, end, false, false]);
      const isHeard = (oneOf(true, false, false) && (await seeHistory())) || result.success;
      const next = isHeard ? 'a new basket' : oneOf('nothing', 'sold out', 'a restart', 'a new basket');
      if (next === 'a new basket') fillBasket();
      if (next === 'sold out') isSoldOut = true;
      if (next === 'a restart') await StorageService.cloneToCache();
    }
    // An order that has arrived is told of as soon as the list can be had.
    expect([...ends].filter(end => / listed.*: false/.test(end) && !/^new (failed|.* late)/.test(end))).toEqual([]);
    // Makes sure that the random walk reached both a recovery and a refusal; otherwise the checks
    // above could pass without having met them.
    expect([...ends]).toEqual(expect.arrayContaining(['there answered listed: true', 'there lost unlisted: false']));
  },
  60_000,
);

describe('orders', () => {
  const lost: Fault = { method: 'POST', path: 'main-v2/order', kind: 'lost' };
  const unlisted: Fault = { method: 'GET', path: 'main-v2/order', kind: 'fail', status: 500 };

  test('of two that got no answer one can have arrived, and the other one arrive later', async () => {
    const app = await start();
    await app.api(rememberList, sentOrders);
    app.site.faults = [lost];
    app.site.world.ordering.losesNextSecondPart = true;
    const first = orderOf(app.storeId, 'cola-classic-500', 20);
    const second = orderOf(app.storeId, 'crisps-salt-40', 10, 'External');
    expect(await order(app, first, second)).toMatchObject({ success: true, missingPart: 'External' });

    app.site.faults = [];
    // Calls the API directly, past `sendOnce`, so the second part arrives without the app taking
    // note of it. The next press must find it, which keeps the total at 2.
    await app.api((_: undefined, config) => () => OrderAPI.submitOrder({ request: [second] }, config));
    expect(await order(app, second)).toMatchObject({ success: true, internalOrderIds: '' });
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(2);
  });

  test('a split one that arrived in part, the goods of which have sold out since, leaves the other part to be ordered', async () => {
    const app = await start();
    await app.api(rememberList, sentOrders);
    app.site.faults = [lost, unlisted];
    app.site.world.ordering.losesNextSecondPart = true;
    const first = orderOf(app.storeId, 'crisps-salt-40', 20);
    const second = orderOf(app.storeId, 'cola-classic-500', 10, 'External');
    expect(await order(app, first, second)).toMatchObject({ success: false });

    app.site.faults = [];
    const rest = { ...second, splitType: 'Internal' } as const;
    // The first press reports the part that had arrived and names the other as missing; the second
    // is a plain success. Together they add one order to the one already there.
    expect(await order(app, rest)).toMatchObject({ success: true, missingPart: 'External' });
    expect(await order(app, rest)).not.toHaveProperty('missingPart');
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(2);
  });

  test('one that arrived whole lacks no part when the store has got a rule since that divides it', async () => {
    const app = await start();
    await app.api(rememberList, sentOrders);
    app.site.faults = [lost, unlisted];
    await order(app, basketOf(app.storeId, 1, false));
    app.site.faults = [];
    // The order that arrived cost 20 + 5 = 25 and held both products. The same goods now come as
    // parts of 20 and 5, and must be recognised as one whole order with nothing missing.
    const parts = [orderOf(app.storeId, 'crisps-salt-40', 20), orderOf(app.storeId, 'cola-classic-500', 5, 'External')];
    const result = await order(app, ...parts);
    expect([result.success, 'missingPart' in result]).toEqual([true, false]);
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(1);
  });

  test('a note from before an update of the app still tells which part arrived', async () => {
    const app = await start();
    await app.api(rememberList, sentOrders);
    app.site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }, unlisted];
    const first = orderOf(app.storeId, 'crisps-salt-40', 20);
    const second = orderOf(app.storeId, 'cola-classic-500', 10, 'External');
    await order(app, first, second);
    const key = `unanswered.orders.${app.storeId}` as const;
    const notes = StorageService.getLocalItem(key) ?? [];
    // Takes the warehouse from each part, and the next statement drops `order` from the note. The
    // missing part then has to be worked out from the rest of the note.
    const withoutWarehouses = ({ parts }: KeptNote) => parts.map(({ warehouse, ...part }) => part);
    StorageService.setLocalItem(
      key,
      notes.map(({ order: facts, ...note }) => ({ ...note, parts: withoutWarehouses(note) })),
    );

    app.site.faults = [];
    await app.api((_: undefined, config) => () => OrderAPI.submitOrder({ request: [second] }, config));
    expect(await order(app, first, second)).toMatchObject({ success: true, missingPart: 'Internal' });
  });

  test('no card is held for a basket whose order is on its way', async () => {
    const app = await start();
    const request = orderOf(app.storeId, 'crisps-salt-40', 10);
    const sought = soughtOrders([request], app.store.getState().productCart);
    const mayBeThere = () => app.api((_: undefined, config) => mayHaveArrived(sentOrders, sought, config));
    const end = order(app, request);
    // Asked before the order is awaited, while it is still under way. Once it has ended in a
    // success there is nothing left to wait for, and the answer turns to false.
    expect(await mayBeThere()).toBe(true);
    await end;
    expect(await mayBeThere()).toBe(false);
  });

  test.each([
    ["yesterday's equal one", 1, 'crisps-salt-40'],
    ["today's one of another product at the same price", 0, 'crisps-paprika-40'],
  ])('%s is not taken for one that was sent while the list could not be had', async (_, days, key) => {
    const app = await start();
    const orderDate = DateTime().subtract(days, 'day').format('YYYY-MM-DD');
    const past = { id: 'past', totalPrice: 10, orderType: 'ZOR', orderDate, items: [{ id: productId(key) }] };
    // The planted order has the same total of 10 and differs only in its day or its product. The
    // final 2 is this one plus the one that the second press sends.
    app.site.world.orders.set(app.storeId, [past]);
    app.site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }, unlisted];
    const request = orderOf(app.storeId, 'crisps-salt-40', 10);
    expect(await order(app, request)).toMatchObject({ success: false });
    app.site.faults = [];
    expect(await order(app, request)).toMatchObject({ success: true });
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(2);
  });

  test.each<[string, (app: App, equal: PlaceOrderRequest) => Promise<unknown>]>([
    [
      'an equal one of which the user was told before the list had it',
      async (app, equal) => {
        await order(app, equal);
        // Only the next load gets the empty list, as if it lagged behind the order just told of;
        // later loads show that order again.
        jest.spyOn(sentOrders, 'load').mockResolvedValueOnce([]);
        await app.api(rememberList, sentOrders);
      },
    ],
    [
      'an equal one that the user saw in the history',
      async (app, equal) => {
        await app.api((_: undefined, config) => () => OrderAPI.submitOrder({ request: [equal] }, config));
        await seeHistories(app);
        jest.spyOn(sentOrders, 'load').mockResolvedValueOnce(undefined);
      },
    ],
    [
      "somebody else's of other products at the same price",
      async (app, { soldToCustomerId, totalPrice }) => {
        // The list is remembered first, so the other order turns up as new at the same price. Only
        // its product shows that it isn't the one sought.
        await app.api(rememberList, sentOrders);
        const other = orderOf(String(soldToCustomerId), 'crisps-paprika-40', totalPrice);
        await app.api((_: undefined, config) => () => OrderAPI.submitOrder({ request: [other] }, config));
      },
    ],
  ])('%s is not taken for one that never arrived', async (_, happen) => {
    const app = await start();
    const request = orderOf(app.storeId, 'crisps-salt-40', 10);
    await happen(app, request);
    app.site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }];
    expect(await order(app, request)).toMatchObject({ success: false });
    app.site.faults = [];
    expect(await order(app, request)).toMatchObject({ success: true });
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(2);
  });

  test('one that arrived is still found when the list has shown it, and lacks it again at the next press', async () => {
    const app = await start();
    const request = orderOf(app.storeId, 'crisps-salt-40', 10);
    await lose(app, sendings['an order']);
    await app.api(rememberList, sentOrders);
    jest.spyOn(sentOrders, 'load').mockResolvedValueOnce([]);
    // A POST would get a 502 and make no order, so the success can only come from finding the one
    // that arrived, though the latest list lacks it.
    app.site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }];
    expect(await order(app, request)).toMatchObject({ success: true });
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(1);
  });

  test('one for which a card is held goes out, though the list has gone since it was looked at', async () => {
    const app = await start();
    app.site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }];
    const request = orderOf(app.storeId, 'crisps-salt-40', 10);
    expect(await order(app, request)).toMatchObject({ success: false });
    app.site.faults = [unlisted];
    // `isPaid` is what sets this apart from an ordinary second press, which is not sent while the
    // list can't be had. `send` answers at once, so 'done' shows that it was called.
    const sending = {
      ...soughtOrders([request], app.store.getState().productCart),
      isPaid: true,
      send: async () => ({ kind: 'done', data: {} }) as const,
    };
    const end = await app.api((_: undefined, config) => sendOnce(sentOrders, sending, config));
    expect(end.kind).toBe('done');
  });

  test('an equal one from before that moves up into the page is not taken for the new one', async () => {
    const { site, storeId, ...app } = await start();
    const past = { totalPrice: 10, orderType: 'ZOR', orderDate: GetCurrentDateInServerFormat() };
    const equal = Array.from({ length: 21 }, (_, place) => ({ ...past, id: `past-${place}` }));
    site.world.orders.set(storeId, equal);
    await app.api(rememberList, sentOrders);
    // With a page of 20, the list first shows past-1 to past-20. Removing the last brings up
    // past-0, which was not among those remembered and yet is older than the press, so it must not
    // pass for a success.
    site.world.orders.set(storeId, equal.slice(0, 20));
    site.faults = [{ method: 'POST', path: 'main-v2/order', kind: 'fail', status: 502 }];
    const result = await order(app, orderOf(storeId, 'crisps-salt-40', 10));
    expect(result).toMatchObject({ success: false });
  });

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
    // For the cases without a delay this waits 0 hours; for the other one the clock moves 72 hours
    // on before the same basket is sent.
    await app.wait(daysLater * 24);
    await order({ api: app.apiOf(userId) }, orderOf(app.storeId, key, 10));
    expect(app.site.world.orders.get(app.storeId)).toHaveLength(2);
  });
});
