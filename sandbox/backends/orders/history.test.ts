/*
 * Checks the order list, the sales history and the invoices, mostly over HTTP against a running
 * sandbox. `shopIn` signs a user in and hands out both the calls and the sandbox's own world, so a
 * test can set data directly and read the effect through the API, or the other way round. The test
 * over all markets needs no server and makes fresh worlds.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';
import { hasOrderForNextDelivery } from '@sandbox/world/orders/orders';
import { historyOf } from '@sandbox/world/orders/pastOrders/pastOrders';
import { createWorld } from '@sandbox/world/world';
import dayjs from 'dayjs';

import { type Market, markets } from '@/config/markets';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  // One sandbox serves all tests and keeps what they change. The tests that use it each take
  // another market, so that the orders set for Spain don't disturb the others.
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/**
 * `owner` is the place of a user in the market's list; another number gives a stranger to the
 * first one's store.
 */
function shopIn(market: Market, owner = 0) {
  const site = sandbox.siteOf(market);
  const { API_KEY, API_SITE_ID, TOKEN, STOREID: storeId } = asUser(site, sandbox.address, site.world.users[owner]);
  const headers = { 'x-api-key': API_KEY, siteId: API_SITE_ID, storeId, platform: 'mobile' };
  const ask = (path: string) =>
    fetch(`${sandbox.address}/${market}/main/${path}`, { headers: { ...headers, 'okta-accesstoken': `${TOKEN}` } });
  // `ask` sends the API's own headers, while `signedIn` carries the same token as a bearer, for
  // addresses fetched outside that API.
  return { world: site.world, storeId, ask, signedIn: { headers: { authorization: `Bearer ${TOKEN}` } } };
}

// Each row has a path, the expected ids as letters in their order, and the number of matches
// before paging. `limit=2&offset=2` shows only b, yet the total stays 3. The sales history runs by
// delivery day, the latest first: a on the 6th, r on the 5th, b on the 3rd.
test.each([
  ['order?limit=2', 'cb', 3],
  ['order?status=DELIVERED&sortBy=asc&orderType=ALL', 'ab', 2],
  ['order?from=2026-01-02&till=2026-01-02', 'b', 1],
  ['order?orderType=ZOR', 'ca', 2],
  ['order?orderType=OFFLINE&status=return', 'rb', 2],
  ['order?orderType=RETURN', 'r', 1],
  ['order?orderType=E-ORDER,SALES REP', 'cba', 3],
  ['salesHistory', 'arb', 3],
  ['salesHistory?limit=2&offset=2', 'b', 3],
  ['salesHistory?enableReturn=false&from=2026-01-05', 'a', 1],
  ['salesHistory?categoryType=beverage', 'a', 1],
  ['salesHistory/b', 'b', 1],
])('%s lists %s of %i', async (path, ids, totalItems) => {
  const { world, storeId, ask } = shopIn('Spain');
  const order = (id: string, orderStatus: string, orderType: string, ordered: number, delivered?: number) => ({
    id,
    orderStatus,
    orderType,
    orderDate: `2026-01-0${ordered}`,
    deliveryDate: delivered ? `2026-01-0${delivered}` : undefined,
  });
  // The statuses of a and b differ in letter case on purpose of the filter for DELIVERED, which
  // has to find both. Order c has no delivery day and stays out of the sales history.
  world.pastOrders.set(storeId, [
    { ...order('a', 'Delivered', 'E-ORDER', 1, 6), categoryType: ['SNACK', 'BEVERAGE'] },
    order('b', 'delivered', 'SALES REP', 2, 3),
    order('c', 'In Progress', 'ZOR', 3),
    order('r', 'Return', 'CREDIT NOTE', 4, 5),
  ]);
  // The arrays must agree in length and order, so an order too many fails as well.
  expect(await (await ask(path)).json()).toMatchObject({
    orders: [...ids].map(id => ({ id })),
    metadata: { totalItems },
  });
});

test.each(markets)('the past orders of %s differ, add up, and leave today to the checkout', market => {
  const world = createWorld(market);
  const stores = world.users.slice(0, 3).flatMap(({ customer }) => customer.contact);
  const histories = stores.map(store => historyOf(world, store));
  expect(histories.map(({ length }) => length)).toEqual([50, 48, 46, 0, 52]);

  const orders = histories.flat();
  expect(new Set(orders.map(({ id }) => id)).size).toBe(orders.length);
  for (const { items = [], totalPrice, orderDate } of orders) {
    const bought = items.filter(({ isPromotional }) => !isPromotional);
    expect(new Set(bought.map(({ id }) => id)).size).toBe(bought.length);
    // An item without a final price turns the sum into NaN and fails the test, where 0 would hide
    // it. Promotional items count in the sum, though not in the check for duplicates above.
    expect(items.reduce((sum, { finalPrice = Number.NaN }) => sum + finalPrice, 0)).toBeCloseTo(Number(totalPrice));
    expect(dayjs(orderDate).isBefore(dayjs(), 'day')).toBe(true);
  }
  // Even when the past orders stand in for the current ones, none may count as an order for the
  // next delivery.
  world.orders = world.pastOrders;
  expect(stores.some(({ storeId }) => hasOrderForNextDelivery(world, storeId))).toBe(false);
});

test('a delivery on the bench moves an order into the sales history and brings its points once', async () => {
  const { world, ask } = shopIn('Brazil');
  const [open] = (await (await ask('order')).json()).orders;
  // A function, as the balance has to be read anew after the deliveries.
  const balance = () => world.users[0]?.customer.contact[0]?.points ?? 0;
  const before = balance();
  const deliver = () => fetch(`${sandbox.address}/bench/Brazil/orders/${open.id}/delivered`, { method: 'POST' });
  await deliver();
  // The second call must add nothing: the balance below may rise by the estimated points once, not
  // twice.
  await deliver();
  expect((await (await ask('salesHistory')).json()).orders[0]).toMatchObject({ id: open.id, orderStatus: 'Delivered' });
  expect(balance() - before).toBe(open.estimatedPoints);
});

test("an invoice is a PDF for its store's user alone", async () => {
  const { ask, signedIn } = shopIn('NewZealand');
  const [invoiced, without] = (await (await ask('salesHistory')).json()).orders;
  const linkOf = async (number: string) => (await ask(`getInvoicePdfDownloadLink?orderNumber=${number}`)).json();
  expect(await linkOf(without.orderNumber)).toEqual({ success: false });

  const { invoiceDownloadUrl: url } = await linkOf(invoiced.orderNumber);
  // `[^]*` also runs across line breaks, which a dot would not. The total has to stand as readable
  // text in the file.
  expect(await (await fetch(url, signedIn)).text()).toMatch(new RegExp(`^%PDF[^]*${invoiced.totalPrice}[^]*%%EOF`));
  const stranger = shopIn('NewZealand', 1);
  expect((await fetch(url, stranger.signedIn)).status).toBe(401);
  expect((await fetch(url)).status).toBe(401);
  expect((await stranger.ask(`salesHistory/${invoiced.id}`)).status).toBe(404);
});
