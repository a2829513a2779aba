/*
 * Runs the catalogue's loaders against a test store, with the sending of requests replaced by
 * canned answers. A table of rows puts each loader through the shared checks of `testLoaders`; the
 * tests after it cover what is particular to single loaders, such as stock, deposits, highlighted
 * sub-categories, staleness and the cache of suggested orders. `open` sets the market, the answers
 * and the store for a test, and hands back the dispatcher and the requests made. Calling
 * `answerCalls({})` later on takes the answers away, which is how the tests make a load fail.
 */
import { useEnv } from '@/config/build';
import type { Market } from '@/config/markets';
import type { Store } from '@/features/session/types';
import { createReduxApi } from '@/state/calls/reduxApi';
import { showFailureAction } from '@/state/popups/overlay';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { type LoaderRow, testLoaders } from '@/testing/loaderTables';
import { setMarket } from '@/testing/setMarket';
import { createHashCode } from '@/utils/hashes';

import { getCategoryList, getProductCategoryList } from './categories/loaders';
import { getAllProductsAction, getAllProductsBFFAction, getBrandAction } from './products/loaders';
import { getDepositAction, getFavouriteProductsAction, getProductReturnsAction } from './products/sideLists';
import { getAllProductPromotionsAction } from './promotions/loaders';
import { createPayload, getCountryName, loadSuggestedOrderAction } from './suggestions/suggestedOrder';
import { getSuggestedSKUsAction } from './suggestions/suggestedSkus';

// Only `send` is replaced; the module's other exports stay real, so the loaders' own request
// building is under test.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// The mock still runs the real action, so the state changes as usual while the calls can be
// counted.
jest.mock('@/state/popups/overlay', () => {
  const overlay = jest.requireActual('@/state/popups/overlay');
  return { ...overlay, showFailureAction: jest.fn(overlay.showFailureAction) };
});

const service = 'https://suggestions.test/';
/**
 * The flag carries an address in `enable`, and the requests for suggested orders are expected to
 * go there.
 */
const featureFlags = [{ uid: 'FF.Poland.Config.KVD_URL', enable: service }];
const product = { id: '1', categoryId: '4', subCategoryId: '5', brandId: '7' };
const lines = [{ productId: '7', suggestedUnits: 2 }];
const suggested = { data: { productsByQuery: { statusCode: 200, products: lines } } };
/**
 * The second sub-category has no name on purpose: the test of the filters below expects no entry
 * for it.
 */
const categories = [
  {
    categoryID: '4',
    subCategories: [{ subCategoryId: '5', subCategoryName: { en: 'Crisps' } }, { subCategoryId: '6' }],
  },
];

const rows: LoaderRow[] = [
  { name: 'products', load: api => api(getAllProductsAction, {}), address: 'product', answer: { products: [product] } },
  {
    name: 'priced products',
    load: api => api(getAllProductsBFFAction, {}),
    address: 'products',
    answer: { products: [product] },
  },
  {
    name: 'brands',
    load: api => api(getBrandAction),
    address: 'product/brand',
    answer: [{ brandId: '7' }],
    takes: ['[]'],
  },
  {
    name: 'favourites',
    load: api => api(getFavouriteProductsAction),
    address: 'favorites',
    answer: { products: [product] },
  },
  { name: 'deposits', load: api => api(getDepositAction, {}), address: 'product', answer: { products: [product] } },
  {
    name: 'returnable products',
    load: api => api(getProductReturnsAction, {}),
    address: 'returnable/products',
    answer: { products: ['7'] },
    takes: ['{}', 'products'],
  },
  {
    name: 'suggested SKUs',
    load: api => api(getSuggestedSKUsAction),
    address: 'suggested-sku',
    answer: { sku: [product] },
  },
  {
    name: 'route types',
    load: api => api(getCategoryList, {}),
    address: 'categories/list',
    answer: { data: [{ routeTypeId: '1' }] },
  },
  {
    name: 'categories',
    load: api => api(getProductCategoryList, { numMinutesToStale: 1 }),
    address: 'products/categories',
    answer: { categories },
  },
  {
    name: 'promotion rules',
    load: api => api(getAllProductPromotionsAction, { storeId: '100' }),
    address: 'promotion/rule',
    answer: { promotions: [{ id: 'P1' }] },
    takes: ['null', '{}', 'promotions'],
  },
  {
    name: 'the suggested order',
    // Without the cache the full address of the service is asked at once; the row below starts
    // with the cache at `so`.
    load: api => api(loadSuggestedOrderAction, { cacheFirst: false, withHeroes: false }),
    address: `${service}suggestedorder`,
    answer: suggested,
    takes: ['data.productsByQuery.products'],
  },
  {
    name: 'the cached suggested order',
    load: api => api(loadSuggestedOrderAction, { cacheFirst: true, withHeroes: false }),
    address: 'so',
    answer: suggested,
    takes: ['{}', 'data.productsByQuery.products'],
  },
];
// No screen reads `suggestedOrderLoading`, and no load ends it.
testLoaders(
  rows.map(row => ({ ...row, state: { global: { featureFlags }, product: { suggestedOrderLoading: true } } })),
);

/**
 * The market is set before the store is created and anything is loaded. Clearing the mock forgets
 * the calls of earlier tests but keeps its implementation, so overlays are counted per test.
 * `calls` is a function because the requests are made only after `open` has returned.
 */
function open(answers: Parameters<typeof answerCalls>[0], market: Market = 'Poland', current: Partial<Store> = {}) {
  setMarket(market);
  jest.mocked(showFailureAction).mockClear();
  const backEnd = answerCalls(answers);
  const store = createTestStore({ global: { featureFlags }, store: { currentStore: { storeId: '100', ...current } } });
  return { ...store, api: createReduxApi(store).dispatchApi, calls: () => backEnd.mock.calls.map(([call]) => call) };
}

// Only Poland with v2 goes by the inventory, and then the products' own flags no longer count:
// product 1 becomes sold out, matched as the number 1, and product 2, which the inventory does not
// list, becomes available. If the inventory fails, neither is sold out. In the other two cases the
// products' own flags stand.
test.each<[Market, string, boolean, boolean[]]>([
  ['Poland', 'v2', true, [true, false]],
  ['Poland', 'v2', false, [false, false]],
  ['Poland', 'v1', true, [false, true]],
  ['Mexico', 'v2', true, [false, true]],
])('in %s with %s, an inventory that answers (%s) leaves as sold out %j', async (market, version, answers, soldOut) => {
  // The third product has no category and is missing from the result, which is why two flags are
  // expected for three products.
  const products = [{ ...product, outStock: false }, { ...product, id: '2', outStock: true }, { id: '3' }];
  const inventory = { products: [{ id: 1, outStock: true }] };
  const { api, calls } = open(
    { product: [200, { products }], 'product/inventory': [answers ? 200 : 500, inventory] },
    market,
  );
  expect((await api(getAllProductsAction, { version }))?.map(({ outStock }) => outStock)).toEqual(soldOut);
  // Wherever the inventory is asked, it must be at the API's base address. Where it is not asked
  // at all, the filtered list is empty as well.
  expect(calls().filter(({ url, baseURL }) => url === 'product/inventory' && baseURL !== useEnv().API_URL)).toEqual([]);
});

// Long lists would block the screen if they were handled in one go, so the work is split over
// timers, and the fake clock shows where the splits are.
test.each<[string, LoaderRow['load']]>([
  ['products', api => api(getAllProductsAction, {})],
  ['priced products', api => api(getAllProductsBFFAction, {})],
])('%s are checked and listed in tasks of their own, so that taps come through', async (_, load) => {
  jest.useFakeTimers();
  const body = { products: [product] };
  const { api, getState } = open({ product: [200, body], products: [200, body] });
  // This is not awaited, because the load can not end before the clock is moved on below.
  load(api);
  const isListed = async (milliseconds: number) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return !getState().product.loading;
  };
  // The next task is due at once, the one after it a millisecond later.
  expect([await isListed(0), await isListed(1)]).toEqual([false, true]);
  // The tests that follow await their loads, which would hang on a clock that nobody moves.
  jest.useRealTimers();
});

// The whole state is compared, so the failed load must also put back any mark of loading or
// failure that it set on its way.
test('priced products that are to be kept stay when others can not be loaded, and nobody hears of it', async () => {
  const { api, getState } = open({ products: [200, { products: [product] }] });
  await api(getAllProductsBFFAction, {});
  const before = getState();
  // Without this, two empty catalogues would be equal and the test would prove nothing.
  expect(before.productCart.extraData.formattedProducts).toHaveLength(1);
  answerCalls({});
  await api(getAllProductsBFFAction, { mayReplace: () => true });
  expect(getState()).toEqual(before);
});

// Sub-category 8 is an alternate one of the product, while 9 belongs to no product and must be
// left out. Arrays have to match in length here, so an extra entry would fail the test.
test('the metadata of priced products says which sub-categories are highlighted', async () => {
  const metadata = { highlightedDisplayCategories: [{ subCategoryId: '8', name: 'New' }, { subCategoryId: '9' }] };
  const products = [{ ...product, alternateSubCategories: [{ subCategoryId: '8' }] }];
  const { api, getState } = open({ products: [200, { products, metadata }] });
  await api(getAllProductsBFFAction, {});
  expect(getState().product).toMatchObject({
    allHighlightedSubCategories: [{ subCategoryName: 'New' }],
    displayHighlightedSubCategories: [{ item: { subCategoryName: 'New' } }],
  });
});

// The types are matched whatever their case: "snack" and "BEVERAGE" each land in the list of their
// kind, and the common list stays null. The crate is recognised by its product type and kept
// apart.
test('a Turkish store of both kinds gets two lists, and an away-from-home store its deposits apart', async () => {
  const crate = { id: '3', productType: 'Deposit' };
  const products = [
    { ...product, categoryType: 'snack' },
    { ...product, id: '2', subCategoryId: '6', categoryType: 'BEVERAGE' },
    crate,
  ];
  const { api, getState } = open({ product: [200, { products }] }, 'Turkey');
  await api(getAllProductsAction, { categoryType: 'BEVERAGE,SNACK', isAfhStore: true });
  expect(getState().product).toMatchObject({
    depositsProduct: [crate],
    allSubCategories: null,
    snacksSubCategories: [{ subCategoryId: '5' }],
    beveragesSubCategories: [{ subCategoryId: '6' }],
  });
  // The key 0 holds the filters for all beverages, beside those of sub-category 6.
  expect(Object.keys(getState().product.beveragesProductFilters)).toEqual(['0', '6']);
});

// Of the quantities "0", none, "abc" and "2" only the last is a number above zero, so one product
// of four counts as a deposit. The catalogue itself keeps all four, both after that load and after
// the failed one.
test('a failed load of deposits leaves the catalogue alone; an away-from-home store gets only those that it holds', async () => {
  const products = ['0', undefined, 'abc', '2'].map((depositQuantity, id) => ({
    ...product,
    id,
    price: { depositQuantity },
  }));
  const { api, getState } = open({ product: [200, { products }] }, 'Spain', { afhStore: true });
  await api(getAllProductsAction, {});
  expect(await api(getDepositAction, {})).toEqual([products[3]]);
  answerCalls({});
  expect(await api(getDepositAction, {})).toBeUndefined();
  expect(getState().product).toMatchObject({ loading: false, products });
});

// The second load falls within the minute for which the categories are fresh, so no further
// request goes out. The filters start empty because they are made from products; once these are
// there, sub-category 5 offers their brand 7.
test("the service's categories are asked for once while they are fresh, and get their filters when the products come", async () => {
  const { api, getState, calls } = open(
    { 'products/categories': [200, { categories }], products: [200, { products: [product] }] },
    'Mexico',
  );
  await api(getProductCategoryList, { numMinutesToStale: 1 });
  await api(getProductCategoryList, { numMinutesToStale: 1 });
  expect(calls()).toHaveLength(1);
  expect(getState().productCategories.productFilters).toEqual({ 0: [], 5: [] });
  await api(getAllProductsBFFAction, {});
  expect(getState().productCategories.productFilters[5]).toMatchObject([{ items: [{ id: '7' }] }]);
});

// The payload's hash is part of the request's address, so a single changed blank would ask for
// another cache entry. That is why the indentation is spelled out as numbers of spaces.
test.each([
  [false, ''],
  [true, 'herosFlag'],
])('the query for the suggested order, byte for byte (heroes: %s)', (withHeroes, heroLine) => {
  // Without heroes the last field is an empty text, but its line stays, as twelve spaces.
  const fields = [
    'batchId',
    'productId',
    'suggestedUnits',
    'displayRank',
    'NRouteType',
    'CIDRoute',
    'DSchedStartTime',
    heroLine,
  ];
  const expected: (readonly [number, string])[] = [
    [0, ''],
    [6, '{'],
    [8, 'productsByQuery(products:{StoreID:"1\\2", CountryName:"New Zealand"}) {'],
    [10, 'responseMessage'],
    [10, 'statusCode'],
    [10, 'products {'],
    ...fields.map(field => [12, field] as const),
    [10, '}'],
    [8, '}'],
    [6, '}'],
    [4, ''],
  ];
  const query = expected.map(([spaces, text]) => ' '.repeat(spaces) + text).join('\n');
  expect(createPayload('1\\2', getCountryName(17), withHeroes)).toEqual({ data: { query } });
});

// These names are written into the query and therefore into its hash, so their spelling is part of
// what the service is asked.
test('the suggested-order service has its own names for some markets', () => {
  expect([7, 20, 26, 25, 99].map(getCountryName)).toEqual([
    'Colombia',
    'Dominican Republic',
    'Mexico',
    'Poland',
    'Columbia',
  ]);
});

// A miss is a 404 whose body says "404" too; only then is the order asked for by a POST. A 404
// with an empty body is a failure: null and one overlay. An answer of 200 can still hold a refusal
// in its inner status, which gives an empty list and an overlay, again without a POST.
test.each<[string, [number, unknown], unknown, number, number]>([
  ['holds the answer', [200, suggested], lines, 0, 0],
  ['misses', [404, { statusCode: '404' }], lines, 1, 0],
  ['is not found', [404, {}], null, 0, 1],
  ['holds a refusal', [200, { data: { productsByQuery: { statusCode: 500 } } }], [], 0, 1],
])('when the cache %s', async (_case, so, result, posts, overlays) => {
  // The POST answers with 201 and without the outer `data` that wraps the cache's answer, and the
  // lines must be found all the same.
  const { api, calls } = open({ so, [`${service}suggestedorder`]: [201, suggested.data] });
  expect(await api(loadSuggestedOrderAction, { cacheFirst: true, withHeroes: true })).toEqual(result);

  const payload = createPayload('100', 'Poland', true);
  // Both requests carry the same hash, made from the whole payload, so that the POST concerns the
  // very query that the cache was asked for.
  const query = `?sha256hash=${createHashCode(payload)}`;
  const [asked, ...posted] = calls();
  expect(asked).toMatchObject({
    baseURL: service,
    url: `so${query}`,
    headers: { 'country-name': 'Poland' },
    timeout: 15_000,
  });
  const post = {
    method: 'POST',
    url: `${service}suggestedorder${query}`,
    data: payload.data,
    timeout: 15_000,
    isUnasked: false,
    headers: { 'content-type': 'application/json', authorization: '' },
  };
  // With zero posts the expected list is empty, so this also proves that nothing was sent after
  // the cache's answer.
  expect(posted).toEqual(Array(posts).fill(post));
  expect(showFailureAction).toHaveBeenCalledTimes(overlays);
});

// The store starts with categories of the same store id, as after an earlier load.
test('the categories that stand stay while newer ones are on their way, and when those do not come', async () => {
  answerCalls({});
  const store = createTestStore({
    store: { currentStore: { storeId: '100' } },
    productCategories: { categories, storeId: '100' },
  });
  // The promise is kept instead of awaited, so that the next line sees the state while the request
  // is under way. The load then resolves to false, and only `loading` has changed.
  const load = createReduxApi(store).dispatchApi(getProductCategoryList, { numMinutesToStale: 1 });
  expect(store.getState().productCategories).toMatchObject({ categories, loading: true });
  expect(await load).toBe(false);
  expect(store.getState().productCategories).toMatchObject({ categories, loading: false });
});
