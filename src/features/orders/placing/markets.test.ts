/** @jest-environment node */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import { settingsFor } from '@sandbox/settings';
import { depositsOf } from '@sandbox/world/catalogue/products';
import { productId } from '@sandbox/world/catalogue/range';
import { renderHook, waitFor } from '@testing-library/react-native';

import { noBody, outcome } from '@/api/outcome';
import { OrderAPI } from '@/api/services/OrderAPI';
import { CountrySiteId, type Market, markets } from '@/config/markets';
import { updateCartAction, updateDepositCartAction } from '@/features/basket/actions';
import { useCatalogueLoading } from '@/features/catalogue/hooks/loading/useCatalogueLoading';
import { sumOf } from '@/pricing/amounts';
import { GetOrderProduct } from '@/pricing/products/orderProduct';
import { createReduxApi } from '@/state/calls/reduxApi';
import { getFeatureFlagAction } from '@/state/global/loaders';
import { accessToken } from '@/state/storage/accessToken';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { orderRequests } from './requestList';
import { sentOrders, soughtOrders } from './sentOrders';
import type { PlaceOrderRequest } from './types';

/**
 * One server serves all the tests here, which is why each basket begins by resetting the site of
 * its market.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/** A gift, a tier, a fixed and an online percentage, a price cut, points, a combination, and sugared drinks. */
const mixture = {
  'crisps-paprika-40': 4,
  'chocolate-milk-45': 6,
  'crackers-cheese-250': 3,
  'popcorn-butter-90': 3,
  'cola-classic-500': 3,
  'energy-original-250': 3,
  'water-still-500': 4,
  'cola-classic-2000': 2,
  'soda-orange-1500': 2,
};

/** A store with its catalogue loaded as in the app, and a mixed basket with a return and, where they exist, racks. */
async function filledBasket(market: Market, owner = 0, place = 0) {
  // The reset has to come before the world is read. Poland is ordered from in several tests, and
  // the last one counts on starting without orders.
  const site = sandbox.siteOf(market);
  site.reset();
  setMarket(market, settingsFor(market, sandbox.address));
  const user = site.world.users[owner];
  const currentStore = user?.customer.contact[place];
  // `owner` and `place` are positions in lists, so a market with fewer users or stores ends here
  // with a clear message and not in a later step.
  if (!currentStore) throw new Error('There is no such store.');
  const config = { ...asUser(site, sandbox.address, user), STOREID: currentStore.storeId };
  await accessToken.set(config.TOKEN ?? '');

  const store = createTestStore({ user: { loginstatus: true }, store: { currentStore } });
  // The flags are loaded into the store before the catalogue hook runs.
  await createReduxApi(store).dispatchApi(getFeatureFlagAction);
  // Only experiments that are on by default count as features. The same list goes to the providers
  // and decides below which back end the request is written for.
  const features = Object.keys(site.world.experiments).filter(key => site.world.experiments[key]?.defaultValue);
  // The hook is rendered only for what it loads into the store. Its own result is not used, so it
  // can be unmounted once the priced products are there.
  const { unmount } = renderHook(useCatalogueLoading, { wrapper: appProviders(store, features) });
  // A function and not a value, because the store replaces its state: each call has to read the
  // newest list, above all while waiting.
  const priced = () => store.getState().productCart.extraData.formattedProducts;
  await waitFor(() => expect(priced()).not.toHaveLength(0));
  unmount();

  const item = (key: string) => priced().find(({ id }) => id === productId(key));
  for (const [key, quantity] of Object.entries(mixture)) {
    store.dispatch(updateCartAction({ id: productId(key), item: item(key), quantity }));
  }
  // The return is made from the product that the catalogue links to the cola. Without that link
  // the basket would lack a return and the test would prove less, so it throws.
  const returned = item('cola-classic-500')?.returnProduct;
  if (!returned) throw new Error('The store can give nothing back.');
  store.dispatch(updateDepositCartAction({ id: returned.id, item: returned, quantity: 2, isReturn: true }));
  // At most one rack is added, and a market without deposits skips the loop.
  for (const rack of depositsOf(market).slice(0, 1)) {
    const pricing = { siteId: CountrySiteId[market], currentLanguageCode: 'en', currencyFormat: String };
    const change = { id: `deposit_${rack.id}`, item: GetOrderProduct(rack, pricing), quantity: 3 };
    store.dispatch(updateDepositCartAction({ ...change, isDepositInfoRack: true }));
  }

  const isBFFEnabled = features.includes('order-b2b-bff');
  // The shown total and the request are both read from the finished basket, before anything is
  // sent, so they can be compared with each other.
  return {
    site,
    storeId: currentStore.storeId,
    shown: store.getState().productCart.summaryDataValues.checkoutSummary.finalAmount,
    request: orderRequests(store.getState(), { paymentType: 'Credit' }, isBFFEnabled),
    list: async () => (await sentOrders.load(config, 20))?.map(({ content }) => content),
    send: (request: object[]) => outcome(OrderAPI.submitOrder({ request, isBFFEnabled }, config), noBody),
  };
}

/**
 * Each entry is a market, the position of the user and the position of that user's store. `as
 * const` keeps the entries as tuples, which lets the test spread them as arguments.
 */
const stores = [
  ...markets.map(market => [market, 0, 0] as const),
  // With a welcome discount; in Turkey with crates, in Spain without a second warehouse.
  ...(['Turkey', 'Spain', 'Mexico', 'Poland'] as const).map(market => [market, 1, 2] as const),
];

test.each(stores)('%s (owner %i): a mixed basket is taken, at the total that was shown', async (...who) => {
  const { site, request, shown, send, list } = await filledBasket(...who);
  expect(await send(request)).toMatchObject({ ok: true });
  // Where an order whose answer was lost is looked for.
  expect(await list()).toEqual(expect.arrayContaining(soughtOrders(request, {}).parts.map(({ content }) => content)));

  // The smallest step of a total: 2 decimal places give 0.01. A basket may become several orders,
  // each rounded by itself, so their sum may differ from the shown total by one step. The factor
  // 1.001 leaves room for floating-point error.
  const unit = 10 ** -Number(site.world.featureFlags['Order.TotalPriceDecimalPlaces']);
  expect(Math.abs(sumOf(request, ({ totalPrice }) => totalPrice) - shown)).toBeLessThanOrEqual(unit * 1.001);
});

test('the order service names the rule that a request breaks, and books the one that keeps them', async () => {
  const { site, storeId, request, send } = await filledBasket('Poland');
  const [order] = request;
  const [line, ...others] = order?.cartItems ?? [];
  if (!order || !line) throw new Error('Nothing is ordered.');
  // Changes the first line only and keeps the others. That line is a sold product, since those
  // come first in `cartItems`.
  const withLine = (change: object) => ({ cartItems: [{ ...line, ...change }, ...others] });
  // Each entry breaks one thing in an order that is otherwise kept whole, so the message can be
  // tied to its rule. A tax of 0, for example, no longer fits the final price that was computed
  // with the tax.
  const broken: [Partial<PlaceOrderRequest>, RegExp][] = [
    [withLine({ quantity: 1.5 }), /whole/],
    [withLine({ id: '1' }), /catalogue/],
    [withLine({ tax: 0 }), /finalPrice/],
    [withLine({ isPromotional: true }), /gift/],
    [withLine({ isReturnItem: true }), /return/],
    [{ totalPrice: order.totalPrice + 1 }, /totalPrice/],
    [{ paymentTransactionId: 'pi_none' }, /authorisation/],
  ];
  for (const [change, rule] of broken) {
    expect(await send([{ ...order, ...change }])).toMatchObject({
      status: 400,
      data: { msg: expect.stringMatching(rule) },
    });
  }
  // The refused attempts all come before the valid one, so that the count of 0 orders below shows
  // that none of them was booked.
  expect(await send([order, order, order])).toMatchObject({ status: 400 });
  expect(site.world.orders.size).toBe(0);

  // Read anew at each call, since the booking changes it. A store without a credit entry counts as
  // having used 0.
  const used = () => site.world.credits.get(storeId)?.used ?? 0;
  // Has to be read before the order is sent, because the check is on the difference and not on
  // what the store had used already.
  const before = used();
  await send(request);
  expect(used() - before).toBeCloseTo(order.totalPrice);
  expect(site.world.orders.get(storeId)?.[0]?.items).toHaveLength(order.cartItems.length);
});
