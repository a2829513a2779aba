/*
 * Tests the transfer of points between stores over HTTP, against one sandbox shared by all the
 * tests here. ownerIn signs in as an owner and returns ready calls along with the ids of a store
 * for each case. The tests then look at the answer and at what moved, in the histories or in the
 * balances. Transfers stay in effect from one test to the next, so balances are compared with
 * those read just before and not with fixed numbers.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';

import { CountryIdentifierForTransferPoint, CountrySiteId, type Market } from '@/config/markets';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

/** The owner of three stores, who moves points away from the first. */
function ownerIn(market: Market) {
  const site = sandbox.siteOf(market);
  // The order of the users matters: the second one signs in, and the first lends a store that the
  // owner has no right to.
  const [stranger, owner] = site.world.users;
  const { API_KEY, API_SITE_ID, TOKEN, STOREID: storeId } = asUser(site, sandbox.address, owner);
  const headers = { 'x-api-key': API_KEY, siteId: API_SITE_ID, storeId, platform: 'mobile' };
  // The headers come after init and replace any it brings, so a caller cannot add its own this
  // way.
  const ask = (path: string, init?: RequestInit) =>
    fetch(`${sandbox.address}/${market}/main/${path}`, {
      ...init,
      headers: { ...headers, 'okta-accesstoken': `${TOKEN}` },
    });
  const stores = owner?.customer.contact ?? [];
  // The first store is left out because the points come from it, and a transfer needs another
  // store as its goal.
  const idOf = (kind: string) => stores.slice(1).find(({ permissions }) => permissions === kind)?.storeId;
  const ids = { own: storeId, CE: idOf('CE'), DO: idOf('DO'), foreign: stranger?.customer.contact[0]?.storeId };
  const request = {
    fromAccountId: storeId,
    toAccountId: ids.CE,
    points: '7',
    identifier: `${CountryIdentifierForTransferPoint[CountrySiteId[market]]}::transferpoints`,
  };
  return {
    ids,
    ask,
    stores,
    // A function and not a list, since the points have to be read anew after a transfer.
    balances: () => stores.map(({ points }) => points),
    // Each case changes a request that is otherwise valid, so a refusal can be put down to that
    // one change.
    transfer: (changes?: object) =>
      ask('points/transfer', { method: 'POST', body: JSON.stringify({ ...request, ...changes }) }),
  };
}

test('a transfer heads the histories of both stores', async () => {
  const { ids, ask, transfer } = ownerIn('Spain');
  // With limit=1 the newest entry alone comes back, so an older transfer cannot satisfy the test.
  const newest = async (id?: string) => (await ask(`activity/history/${id}?limit=1`)).json();
  expect(await (await transfer()).json()).toMatchObject({ success: true });
  expect([await newest(ids.own), await newest(ids.CE)]).toMatchObject([
    { data: [{ tags: 'Transfer Out', points: -7, metadata: { ToStoreUser: ids.CE } }], totalCount: 1 },
    { data: [{ tags: 'Transfer In', points: 7, metadata: { FromStoreUser: ids.own } }], totalCount: 1 },
  ]);
});

// Most refusals still answer with status 200 and show in the body alone, so the test checks both.
// A store of someone else is the exception, with 404.
test.each([
  { to: 'CE', changes: { points: '0' }, status: 200 },
  { to: 'CE', changes: { points: '1.5' }, status: 200 },
  { to: 'CE', changes: { points: '99999999' }, status: 200 },
  { to: 'CE', changes: { identifier: 'elsewhere::transferpoints' }, status: 200 },
  { to: 'own', changes: {}, status: 200 },
  { to: 'DO', changes: {}, status: 200 },
  { to: 'foreign', changes: {}, status: 404 },
] as const)('a transfer to the $to store with $changes moves nothing', async ({ to, changes, status }) => {
  const { ids, balances, transfer } = ownerIn('Spain');
  const before = balances();
  const answer = await transfer({ toAccountId: ids[to], ...changes });
  expect(answer.status).toBe(status);
  expect(await answer.json()).not.toMatchObject({ success: true });
  expect(balances()).toEqual(before);
});

test('in Russia points go only to a store of the same tax id', async () => {
  const { ids, stores, transfer } = ownerIn('Russia');
  // The same request succeeds first, which shows that the changed tax id alone makes the second
  // one fail.
  expect(await (await transfer()).json()).toMatchObject({ success: true });
  // This changes the store in the running sandbox and is not undone, so a later test in the
  // Russian market would meet the new tax id.
  for (const store of stores) if (store.storeId === ids.CE) store.taxId = 'another';
  expect(await (await transfer()).json()).toMatchObject({ success: false });
});
