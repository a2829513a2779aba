/*
 * Asks the catalogue and the suggested-order service over real HTTP, against one sandbox that is
 * started once and shared by the tests. Each test signs in through shopIn, in a market of its own,
 * and then compares answers or changes the world through the bench.
 */
import { createHash } from 'node:crypto';
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';

import type { Market } from '@/config/markets';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/**
 * The headers are the union of what the different back ends look for, so the same ask works for
 * any path of the market.
 */
function shopIn(market: Market) {
  const site = sandbox.siteOf(market);
  const { API_KEY, API_SITE_ID, TOKEN, STOREID } = asUser(site, sandbox.address);
  const headers = {
    'x-api-key': API_KEY,
    siteId: API_SITE_ID,
    storeId: STOREID,
    platform: 'mobile',
    'country-name': market,
    'okta-accesstoken': `${TOKEN}`,
    authorization: `Bearer ${TOKEN}`,
  };
  // A body turns the request into a POST; without one it is a GET. The answer is parsed as JSON
  // whatever its status, so refusals must be JSON too.
  async function ask(path: string, body?: object) {
    const answer = await fetch(`${sandbox.address}/${market}/${path}`, {
      headers,
      ...(body && { method: 'POST', body: JSON.stringify(body) }),
    });
    return { status: answer.status, body: await answer.json() };
  }
  return { world: site.world, storeId: STOREID, ask };
}

test("another owner's store is refused", async () => {
  const { world, ask } = shopIn('Chile');
  expect((await ask(`main/promotion/rule?storeId=${world.users[1]?.customer.contact[0]?.storeId}`)).status).toBe(404);
});

test('the cache of suggested orders holds only what was stored under the digest of its request', async () => {
  const { storeId, ask } = shopIn('Poland');
  const query = `{ productsByQuery(products:{StoreID:"${storeId}"}) { products { productId } } }`;
  // The hashed text is spelled out by hand, which pins the order of the keys and the absence of
  // spaces that the service relies on.
  const digest = createHash('sha256')
    .update(`{"data":{"query":${JSON.stringify(query)}}}`)
    .digest('hex');
  const miss = { status: 404, body: { statusCode: 404 } };

  // This must come before the matching request. Its digest is wrong, so nothing may be kept under
  // "other" or under the right digest, and both lookups miss.
  await ask('suggested-orders/suggestedorder?sha256hash=other', { query });
  expect(await ask('suggested-orders/so?sha256hash=other')).toEqual(miss);
  expect(await ask(`suggested-orders/so?sha256hash=${digest}`)).toEqual(miss);

  const direct = await ask(`suggested-orders/suggestedorder?sha256hash=${digest}`, { query });
  expect(JSON.stringify(direct)).toContain('suggestedUnits');
  // The query does not name herosFlag, so the service has to leave it out.
  expect(JSON.stringify(direct)).not.toContain('herosFlag');
  expect(await ask(`suggested-orders/so?sha256hash=${digest}`)).toEqual(direct);
});

test('the bench sells a product out', async () => {
  const product = { id: '1001', outStock: true };
  // The product has to be changed before the inventory is read. Other products may surround it in
  // the answer, hence arrayContaining.
  await fetch(`${sandbox.address}/bench/Portugal/catalogue`, { method: 'PUT', body: JSON.stringify({ product }) });
  const { body } = await shopIn('Portugal').ask('main/product/inventory');
  expect(body).toEqual({ products: expect.arrayContaining([product]) });
});
