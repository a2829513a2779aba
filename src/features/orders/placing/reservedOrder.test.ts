/** @jest-environment node */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import type { Fault } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import { endReservation } from '@sandbox/world/rewards/placing';

import { updateCartAction } from '@/features/rewards/bag/actions';
import { CreateRewardOrder, CreateRewardUpdate } from '@/pricing/loyalty/rewardOrder';
import { createReduxApi } from '@/state/calls/reduxApi';
import { rememberList } from '@/state/sending/sendOnce';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { RewardOrderCheckoutAction } from './actions';
import { endReservedOrderAction, settleReservedOrderAction } from './reservedOrder';
import { sentRewardOrders } from './sentOrders';

/**
 * One server serves the whole file. The tests stay independent because reserve resets the Turkish
 * site and clears the device's storage each time.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

const update = 'main/order/update';
const address = { name: 'Ana', city: 'Ankara' };
/**
 * The server answers with a 502, whereas the fault made by lost lets the request take effect and
 * drops only the answer.
 */
const failing = (method: string, path: string): Fault => ({ method, path, kind: 'fail', status: 502 });

/** A Turkish store whose 250 points are held by an order that waits for its payment. */
async function reserve(...faults: Fault[]) {
  const site = sandbox.siteOf('Turkey');
  site.reset();
  setMarket('Turkey', settingsFor('Turkey', sandbox.address));
  // An order or a note left by an earlier test would otherwise be settled by the checkout below.
  await StorageService.clearLocalStorage();
  await StorageService.clearEncryptedStorage();
  await accessToken.set(asUser(site, sandbox.address).TOKEN ?? '');
  const shop = site.world.users[0]?.customer.contact[0];
  const reward = site.world.rewards.catalogue.find(({ id }) => id === 107);
  if (!shop || !reward) throw new Error('Turkey has no such store or reward.');
  // The site and the store start from the same balance, and the order takes all of it: the shop
  // reads 0 while the order holds its points, and 250 again once it is cancelled.
  shop.points = 250;
  const store = createTestStore({
    user: { loginstatus: true, userRewardPoints: 250, userRewardPointsCalled: true },
    store: { currentStore: shop },
  });
  const { dispatchApi: api } = createReduxApi(store);
  const { id, points } = reward;
  const line = { id, points, taxRate: 20, quantity: 1, pointsDisplay: '', topUpPoints: 0, topUpAmountDisplay: '' };
  const request = CreateRewardOrder([line], null, null, { enabled: true, pointsPerCurrencyUnit: 0.35 }, 250);
  // As every checkout does, and its last screen.
  await api(settleReservedOrderAction);
  await api(rememberList, sentRewardOrders);
  // The faults are active only during the checkout itself. The steps before it need working
  // answers, and so does whatever the test does afterwards.
  site.faults = faults;
  await api(RewardOrderCheckoutAction, { request, address });
  site.faults = [];
  // The order is read from the server's world and not from the app's answer, because in one case
  // that answer is lost.
  const [order] = site.world.rewardOrders.get(shop.storeId)?.slice(-1) ?? [];
  const orderNumber = String(order?.orderNumber);
  return {
    site,
    shop,
    store,
    api,
    orderNumber,
    // Read anew at each call, so it shows the status after the settlement.
    status: () => order?.orderStatus,
    endServer: (isPaid: boolean) => endReservation(site.world, shop, orderNumber, isPaid),
    // A status of undefined stands for a cancelled payment. The fault covers this one call, so the
    // next checkout can tell the end again.
    async end(status: string | undefined, fault?: Fault) {
      site.faults = fault ? [fault] : [];
      await api(endReservedOrderAction, CreateRewardUpdate({ orderNumber }, { status }));
      site.faults = [];
    },
    // Any change raises the bag's edition. The held order then no longer belongs to the present
    // bag and has to be ended instead of paid.
    changeBag: () => store.dispatch(updateCartAction({ id: 107, item: null, quantity: 1 })),
  };
}

type App = Awaited<ReturnType<typeof reserve>>;

const lost = (method: string, path: string): Fault => ({ method, path, kind: 'lost' });

// The columns after the event are the settlement, the order's status and the balance. With
// 'success' and a failing update, the device has noted the end before sending it; the next
// checkout finds that note, tells it again, and the order becomes Delivered with 0 points left. In
// the second row the GET fault also keeps the app from looking the order up, so it must be found
// later by its note.
test.each<[string, (app: App) => unknown, 'free' | 'unpaid', string, number, Fault[]?]>([
  ['its payment page was left', () => {}, 'unpaid', 'Received', 0],
  ['its own answer was lost', () => {}, 'unpaid', 'Received', 0, [lost('POST', 'main-v2/order'), failing('GET', '*')]],
  ['its payment page was left, and the bag changed', app => app.changeBag(), 'free', 'Cancelled', 250],
  ['it was cancelled', app => app.end(undefined), 'free', 'Cancelled', 250],
  ['it was cancelled in vain', app => app.end(undefined, failing('POST', update)), 'free', 'Cancelled', 250],
  ['its end was told without an answer', app => app.end('failed', lost('POST', update)), 'free', 'Cancelled', 250],
  ['it was paid, and nobody could be told', app => app.end('success', failing('POST', update)), 'free', 'Delivered', 0],
  ['the back end knows that it was paid', app => app.endServer(true), 'unpaid', 'Delivered', 0],
  ['the back end has given it up', app => app.endServer(false), 'free', 'Cancelled', 250],
])('the checkout after a reserved order: %s', async (_, happen, kind, status, balance, faults = []) => {
  const app = await reserve(...faults);
  await happen(app);
  expect(await app.api(settleReservedOrderAction)).toMatchObject({
    kind,
    ...(kind === 'unpaid' && { order: { orderNumber: app.orderNumber, points: 250, address } }),
  });
  expect([app.status(), app.shop.points]).toEqual([status, balance]);
  // A free settlement has also loaded the balance, so the app must agree with the server.
  if (kind === 'free') expect(app.store.getState().user.userRewardPoints).toBe(balance);
});

// The rows follow the order of the calls: look the order up, tell its end, load the balance. When
// only the balance fails, the end is already noted as told, so the second try just loads the
// balance.
test.each([
  ['the order', 'GET', 'main-v2/order'],
  ['its end', 'POST', update],
  ['the balance', 'GET', 'main/points/*'],
])('without an answer about %s nothing is free, and the next checkout settles it', async (_, method, path) => {
  const app = await reserve();
  // With an unchanged bag the order would come back as unpaid, and neither its end nor the balance
  // would be asked for.
  app.changeBag();
  app.site.faults = [failing(method, path)];
  expect(await app.api(settleReservedOrderAction)).toEqual({ kind: 'failed' });
  app.site.faults = [];
  expect(await app.api(settleReservedOrderAction)).toEqual({ kind: 'free' });
  expect(app.store.getState().user.userRewardPoints).toBe(250);

  // Settled once and for all.
  app.site.log = [];
  expect(await app.api(settleReservedOrderAction)).toEqual({ kind: 'free' });
  // With nothing remembered and the balance loaded, the settlement answers without a single
  // request.
  expect(app.site.log).toEqual([]);
});
