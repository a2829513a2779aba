/*
 * Runs the loading hooks of the catalogue against a network that answers only when told to, and
 * checks what ends up in the state. The function open prepares a signed-in app for store "1" and
 * keeps its requests waiting. A test then settles them letter by letter, which puts the order, the
 * failures and the store in its hands, and compares what shown sums up. Timers are fake, so
 * pricing and new tries go on only when a test moves the clock.
 */
import { act, renderHook } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import type { Market } from '@/config/markets';
import { languagesOf } from '@/content/languages';
import { updateCartAction } from '@/features/basket/actions';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { selectPricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { updateSplitRuleAction } from '@/features/orders/splitRules';
import { session } from '@/features/session/session';
import { logoutAction } from '@/features/session/signIn/signIn';
import { fetchStoreSuccess, setCurrentStore } from '@/features/session/stores/stores';
import * as orderProduct from '@/pricing/products/orderProduct';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion } from '@/pricing/testStore';
import { requestConfig } from '@/state/calls/requestConfig';
import { isUnasked, unasked } from '@/state/calls/unasked';
import { currentStoreId } from '@/state/currentStoreId';
import { setCurrentLanguageAction, storeContentLoaded } from '@/state/global/actions';
import { entryOf } from '@/state/global/contentEntries';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useCatalogueLoading } from './useCatalogueLoading';
import { useProduct } from './useProduct';
import { useProductLoader } from './useProductLoader';
import { usePromotion } from './usePromotion';

// RequestFailure stays the real class, so the failures made below are of the same class that the
// loading code can import.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// The real function still does the pricing; the wrapper lets the tests count how many products
// were priced.
jest.mock('@/pricing/products/orderProduct', () => {
  const actual = jest.requireActual('@/pricing/products/orderProduct');
  return { ...actual, GetOrderProduct: jest.fn(actual.GetOrderProduct) };
});

/**
 * One letter for each path makes a string such as "PRC" a whole sequence of answers. In Mexico B
 * stands in for both P and R, because its products arrive with their discounts.
 */
const calls = {
  P: 'product',
  R: 'promotion/rule',
  C: 'content',
  S: 'splitDecisionList',
  B: 'products',
  T: 'categories/list',
};
type Call = keyof typeof calls;

/**
 * The dates lie far apart, so the banner is current on whatever day the tests run.
 */
const banner = (promotionID: string) =>
  entryOf({
    id: promotionID,
    promotionID,
    tags: ['Promotions'],
    StartDate: '2020-01-01',
    EndDate: '2120-01-01',
  });

/** Store "1" pays 100 and has promotion "F1" and a welcome discount of 1 %, store "2" 200, "F2" and 2 %. */
function bodyOf(call: Call, storeId: string) {
  const price = Number(storeId) * 100;
  const id = `F${storeId}`;
  const product = { id: 'A', subCategoryId: '5' };
  const percentage = promotion(
    id,
    PromotionType.FixedPercentDiscount,
    [{ buy_qty: 1 }, { fixed_discount: 10 }],
    [{ type: PromoConditionType.Product, products: ['A'] }],
  );
  const welcome = promotion('W', PromotionType.WelcomeDiscount, [{ percentageDiscount: Number(storeId) }], []);
  // This is what pricing P by the rules of R comes to. The products service sends it ready-made,
  // so all markets can be held against the same expected values.
  const discount = {
    promotion: { fixedDiscount: { promoId: id } },
    welcomeDiscount: { percent: Number(storeId), promoId: 'W' },
  };
  // The content names the promotions of both stores and adds one banner that has ended, and the
  // split list names both postal codes. A right result for store "1" therefore shows that the
  // others were sorted out: its banners are just "F1".
  return {
    P: { products: [{ ...product, price: { basePrice: price } }] },
    B: { products: [{ ...product, basePriceValue: price, discount }] },
    R: { promotions: [percentage, welcome] },
    C: { data: [banner('F1'), banner('F2'), { ...banner(id), id: 'over', EndDate: '2021-01-01' }] },
    S: ['1', '2'].map(postalCode => ({ postalCode, split: 'Y' })),
    T: { data: [{ routeTypeId: `van ${storeId}` }] },
  }[call];
}

/** The catalogue is priced in slices, each in a task of its own; without time, just the next. */
const price = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * The postal code equals the store's id, so a split rule in the state tells which store it was
 * chosen for.
 */
const storeOf = (storeId: string, permissions = 'CEDO') => ({ storeId, permissions, postalCode: storeId });

/**
 * Each call resets the shared mocks and points send at a new waiting list. A test that opens
 * several apps must finish with one before it opens the next, since later requests of the first
 * would land in the list of the second.
 */
function open(market: Market, permissions?: string, hasRouteTypes = false) {
  setMarket(market);
  jest.mocked(orderProduct.GetOrderProduct).mockClear();
  let waiting: { path: string; storeId?: string; end: (body?: unknown) => void }[] = [];
  jest
    .mocked(send)
    .mockReset()
    .mockImplementation(
      ({ url, method, headers }) =>
        new Promise((resolve, reject) => {
          // A body ends the request with status 200, and no body lets it fail.
          const end = (data: unknown) =>
            data
              ? resolve({ status: 200, data, headers: {}, request: { url, method } })
              : reject(new RequestFailure('Lost'));
          // The query is cut off to match the paths in calls. The store id from the headers tells
          // apart equal requests made for different stores.
          waiting.push({ path: url.replace(/\?.*/, ''), storeId: headers.storeId, end });
        }),
    );
  const featureFlags = [{ uid: `FF.${market}.ProductCatalog.UseCategoriesAPI`, enable: String(hasRouteTypes) }];
  const store = createTestStore({ user: { loginstatus: true }, global: { featureFlags } });
  // The store is current before the hooks first render, so their first effects already find it.
  store.dispatch(setCurrentStore(storeOf('1', permissions), null));
  const { result } = renderHook(
    () => ({ ...useCatalogueLoading(), ...useProductLoader(), ...usePromotion(), ...useProduct() }),
    {
      wrapper: appProviders(store, market === 'Mexico' ? ['products-b2b-bff'] : []),
    },
  );

  return {
    store,
    // A function, because result.current is replaced with each render and a kept copy would go
    // stale.
    hooks: () => result.current,
    // Sorted, so that expectations do not depend on the order in which the hooks ask.
    asked: () => waiting.map(({ path }) => path).sort(),
    changeTo: (...to: Parameters<typeof storeOf>) =>
      act(async () => store.dispatch(setCurrentStore(storeOf(...to), '1'))),
    /** One after the other: a capital letter answers its call, a small one lets it fail. */
    async answer(letters: string, storeId = '1', body: (...call: Parameters<typeof bodyOf>) => unknown = bodyOf) {
      for (const letter of letters) {
        const call = letter.toUpperCase() as Call;
        // Of several equal requests the oldest is taken. In "pPRC" the small letter thus fails the
        // first load of the products, and the capital one answers the second.
        const asked = waiting.find(one => one.path === calls[call] && one.storeId === storeId);
        // A letter without a waiting request breaks the test at once, so each string also proves
        // that its calls were made.
        if (!asked) throw new Error(`Store ${storeId} has not asked for ${calls[call]}`);
        // Taken off the list before it is settled, so that the same call made again in response is
        // found as a new one.
        waiting = waiting.filter(one => one !== asked);
        await act(async () => asked.end(letter === call ? body(call, storeId) : undefined));
        // Products are checked in one task, listed in the next, and then priced.
        await act(() => jest.advanceTimersByTimeAsync(1));
        await price();
      }
    },
    shown() {
      if (result.current.isLoading) return 'loading';
      const { productCart, global } = store.getState();
      const { formattedProducts, welcomeDiscount, splitRule } = productCart.extraData;
      const [product] = formattedProducts;
      // Keys without a value become undefined, which toEqual passes over. An expected object can
      // therefore leave out what must be missing, and a welcome discount of 0 counts as none.
      return {
        price: product?.basePriceValue,
        promotion: product?.discount.promotion?.fixedDiscount?.promoId,
        welcome: welcomeDiscount?.percent || undefined,
        banners: global.promotionsContent?.data?.map(({ id }) => id).join() || undefined,
        split: splitRule?.postalCode,
      };
    },
  };
}

const allOf = (store: number) => ({ price: store * 100, promotion: `F${store}`, welcome: store, banners: `F${store}` });

/**
 * All permutations: each letter in turn goes first, before every order of the rest. "BC" gives
 * "BC" and "CB", "PRC" gives six and "PRCS" twenty-four.
 */
const orders = (letters: string): string[] =>
  letters.length < 2
    ? [letters]
    : [...letters].flatMap(first => orders(letters.replace(first, '')).map(rest => first + rest));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The number says how often GetOrderProduct must run for the one product of the catalogue. It is 0
// in Mexico, where the service sends the prices.
describe.each<[Market, string, number]>([
  ['Poland', 'PRC', 1],
  ['Spain', 'PRCS', 1],
  ['Mexico', 'BC', 0],
])('in %s', (market, letters, pricings) => {
  const loaded = (store: number) => ({ ...allOf(store), split: market === 'Spain' ? String(store) : undefined });

  test.each(orders(letters))('answers in the order %s price the catalogue once', async order => {
    const app = open(market);
    expect(app.shown()).toBe('loading');
    await app.answer(order);
    expect(app.shown()).toEqual(loaded(1));
    expect(app.asked()).toEqual([]);
    expect(app.store.getState().productCart.dataLoaded.allPromotionalProductsLoaded).toBe(true);
    expect(app.store.getState().user.isWelcomeDiscountFlowExecuted).toBe(true);
    expect(orderProduct.GetOrderProduct).toHaveBeenCalledTimes(pricings);
  });

  test.each([...letters, ...letters.toLowerCase()])('"%s" for the last store changes nothing', async late => {
    // The old answer comes once before those of the new store and once after them. A small letter
    // makes it a late failure.
    for (const isLast of [false, true]) {
      const app = open(market);
      // Everything but the late call is answered. With "PRC" and "r", store "1" gets P and C, and
      // its R is still open when the store changes.
      await app.answer(letters.replace(late.toUpperCase(), ''));
      await app.changeTo('2');
      if (!isLast) await app.answer(late);
      expect(app.shown()).toBe('loading');
      await app.answer(letters, '2');
      if (isLast) await app.answer(late);
      expect(app.shown()).toEqual(loaded(2));
    }
  });
});

// The letters are the calls that the second store makes and how they end. A "CE" store in Poland
// or Spain asks for no rules, so it shows a bare price; in Mexico it keeps its promotion and
// welcome discount but has no banner. An empty object means that nothing is shown, yet the loading
// is over.
test.each<[Market, string, string, object]>([
  ['Poland', 'CEDO', 'pRC', { welcome: 2 }],
  ['Poland', 'CEDO', 'PrC', { price: 200 }],
  ['Poland', 'CEDO', 'PRc', { ...allOf(2), banners: undefined }],
  ['Poland', 'CE', 'PC', { price: 200 }],
  ['Spain', 'CE', 'PC', { price: 200 }],
  ['Mexico', 'CEDO', 'bC', {}],
  ['Mexico', 'CEDO', 'Bc', { ...allOf(2), banners: undefined }],
  ['Mexico', 'CE', 'BC', { ...allOf(2), banners: undefined }],
])(
  'in %s a %s store with the answers %s ends loaded, with nothing of the last store',
  async (market, type, letters, shown) => {
    for (const order of orders(letters)) {
      const app = open(market);
      // The first store is loaded in full, so that any value the second one failed to clear would
      // show up.
      await app.answer(market === 'Mexico' ? 'BC' : `PRC${market === 'Spain' ? 'S' : ''}`);
      await app.changeTo('2', type);
      await app.answer(order, '2');
      expect(app.shown()).toEqual(shown);
      expect(app.asked()).toEqual([]);
      expect(app.store.getState().productCart.dataLoaded.allPromotionalProductsLoaded).toBe(true);
    }
  },
);

test.each<[Market, string]>([
  ['Poland', 'pPRC'],
  ['Mexico', 'bBC'],
])(
  'in %s a load that fails after a newer one has begun is forgotten when that one succeeds',
  async (market, letters) => {
    const app = open(market);
    // The promise is dropped with void. It can end only after the answers below, so an act that
    // waited for it would never return.
    await act(async () => void (market === 'Mexico' ? app.hooks().getAllProductsBFF() : app.hooks().getAllProducts()));
    await app.answer(letters);
    // If the failure were still noted, this would send a new request, and the list of open ones
    // would not be empty.
    act(() => app.hooks().askAgain());
    expect([app.shown(), app.asked()]).toEqual([allOf(1), []]);
  },
);

test("a store without rules is priced without the last store's, and waits for no content", async () => {
  const app = open('Poland');
  await app.answer('PRC');
  await app.changeTo('2');
  // The content of store "2" stays unanswered on purpose: the result below must no longer be
  // "loading".
  await app.answer('P', '2');
  await app.answer('R', '2', () => ({ promotions: [] }));
  expect(app.shown()).toEqual({ price: 200 });
});

test.each<[Market, string, string]>([
  ['Poland', 'pRC', 'PRC'],
  ['Poland', 'prc', 'PRC'],
  ['Poland', 'PrC', 'R'],
  ['Poland', 'PRc', 'C'],
  ['Poland', 'Prc', 'CR'],
  ['Mexico', 'bc', 'BC'],
])('in %s, after the answers %s, %s is asked for again when there is a reason to', async (market, first, repeated) => {
  const app = open(market);
  await app.answer(first);
  expect(app.asked()).toEqual([]);
  // The second time finds the calls already on their way and must not double them.
  for (let tries = 0; tries < 2; tries++) act(() => app.hooks().askAgain());
  expect(app.asked()).toEqual([...repeated].map(call => calls[call as Call]).sort());
  await app.answer(repeated);
  act(() => app.hooks().askAgain());
  expect([app.shown(), app.asked()]).toEqual([allOf(1), []]);
});

type App = ReturnType<typeof open>;

// The first row interrupts nothing and serves as the measure for the others. Price and promotion
// come from different answers: new products alone give 200 with "F1" still in force, and new rules
// alone give 100 with "F2".
test.each<[string, (app: App) => unknown, unknown, Market?]>([
  ['no change', () => undefined, allOf(1)],
  [
    'another store',
    async app => {
      await app.changeTo('2');
      await app.answer('PRC', '2');
    },
    allOf(2),
  ],
  [
    'the same store with other rights',
    async app => {
      await app.changeTo('1', 'CE');
      await app.answer('PC');
    },
    { price: 100 },
  ],
  [
    'a new load of the products',
    async app => {
      await act(async () => void app.hooks().getAllProducts());
      await app.answer('P', '1', call => bodyOf(call, '2'));
    },
    { ...allOf(1), price: 200 },
  ],
  [
    'new promotions',
    async app => {
      await act(async () => void app.hooks().getAllProductPromotions('1'));
      await app.answer('R', '1', call => bodyOf(call, '2'));
    },
    { ...allOf(2), price: 100 },
  ],
  ['no split rule', app => act(() => void app.store.dispatch(updateSplitRuleAction())), allOf(1), 'Spain'],
  ['a sign-out', app => act(() => void app.store.dispatch(logoutAction())), 'loading'],
])('%s in the middle of a pricing: no old prices are stored', async (_, interrupt, shown, market = 'Poland') => {
  const app = open(market);
  // Each look at the clock takes longer than a slice may.
  let time = Date.now();
  // Each reading moves the clock on by 20 milliseconds, so a slice is over after one product.
  jest.spyOn(Date, 'now').mockImplementation(() => (time += 20));
  // The products are answered last, when all else that a pricing needs is there, so it begins with
  // that answer.
  await app.answer(market === 'Spain' ? 'RCSP' : 'RCP', '1', (...call) => {
    const body = bodyOf(...call);
    if (!('products' in body)) return body;
    // The single product becomes three, A, B and C, so that the pricing needs several slices and
    // can be broken into.
    return { products: ['A', 'B', 'C'].flatMap(id => body.products?.map(product => ({ ...product, id }))) };
  });
  // One of three products is priced: the interruption below falls in the middle.
  expect(orderProduct.GetOrderProduct).toHaveBeenCalledTimes(1);

  const products = () => app.store.getState().productCart.extraData.formattedProducts;
  // A set tells lists apart by identity, so each newly stored list is kept, even one that is
  // replaced at once.
  const stored = new Set([products()]);
  app.store.subscribe(() => stored.add(products()));
  await interrupt(app);
  // What was ended begins anew.
  for (let times = 0; times < 2; times++) await price(10);
  expect(app.shown()).toEqual(shown);
  // At most one filled list may have been stored, and it must be the one that is there at the end.
  // Old prices that appeared only briefly would be a second one. After a sign-out there must be
  // none.
  expect([...stored].filter(({ length }) => length > 0)).toEqual(products().length > 0 ? [products()] : []);
});

test('a reward in the basket has the redeemed ones loaded, for which no screen begins anew', async () => {
  const app = open('Poland');
  await app.answer('PRC');
  const [product] = app.store.getState().productCart.extraData.formattedProducts;
  if (!product) throw new Error('The catalogue is empty.');
  const item = { ...product, isRewardProduct: true };
  await act(async () => void app.store.dispatch(updateCartAction({ id: 'A', quantity: 1, item })));
  expect(jest.mocked(send).mock.lastCall).toMatchObject([{ url: expect.stringMatching(/^order/), isUnasked: true }]);
});

test('a failed split list is asked for again, and new rules need no new one', async () => {
  const app = open('Spain');
  // The first calls are still waiting here, so this must not add any. A doubled one would stay in
  // the list checked after the answers.
  act(() => app.hooks().askAgain());
  await app.answer('PRCs');
  // Without the split list the catalogue in Spain stays in loading, and the failed call is not
  // repeated by itself.
  expect([app.shown(), app.asked()]).toEqual(['loading', []]);
  act(() => app.hooks().askAgain());
  await app.answer('S');
  act(() => app.hooks().askAgain());
  expect([app.shown(), app.asked()]).toEqual([{ ...allOf(1), split: '1' }, []]);

  await act(async () => void app.hooks().getAllProductPromotions('1'));
  expect(app.shown()).toBe('loading');
  // Only R is answered, so the end of the loading shows that the split list from before is used
  // again.
  await app.answer('R', '1', call => bodyOf(call, '2'));
  expect(app.shown()).toEqual({ ...allOf(2), price: 100, split: '1' });
});

test("route types are the store's own, outlast a failed load, and no order goes without them", async () => {
  const app = open('Chile', undefined, true);
  const routeTypes = () => app.store.getState().product.categoriesLoadedFromAPI.map(({ routeTypeId }) => routeTypeId);
  await app.answer('PRCt');
  // The catalogue has its answers, but without route types no order may be made.
  expect([routeTypes(), app.hooks().isReadyForOrder()]).toEqual([[], false]);

  // The promise is kept and not awaited here, because it ends only once the route types below are
  // answered. The braces in act keep it from being returned and waited for.
  let prepared: Promise<boolean> | undefined;
  act(() => {
    prepared = app.hooks().prepareForOrder();
  });
  expect(app.asked()).toEqual(['categories/list']);
  await app.answer('T');
  expect([await prepared, routeTypes()]).toEqual([true, ['van 1']]);

  // This time there are route types already, and the failed load must leave them and the readiness
  // alone.
  await act(async () => void app.hooks().loadAllCategories());
  await app.answer('t');
  expect([routeTypes(), app.hooks().isReadyForOrder()]).toEqual([['van 1'], true]);

  await app.changeTo('2');
  // The old route types go with the change of store, before any answer for the new one.
  expect(routeTypes()).toEqual([]);
  await app.answer('PRCT', '2');
  expect([routeTypes(), app.hooks().isReadyForOrder()]).toEqual([['van 2'], true]);
});

test('later content publishes the banners again, and prices again only when it marks a rule as online', async () => {
  const app = open('Poland');
  await app.answer('PRc');
  // The banner arrives through the state, since the request for content has failed. It changes
  // what is shown but no price, so the count stays at one.
  act(() => void app.store.dispatch(storeContentLoaded([banner('F1')], { refresh: true })));
  expect(app.shown()).toEqual(allOf(1));
  expect(orderProduct.GetOrderProduct).toHaveBeenCalledTimes(1);

  // A hidden banner marks "F1" as an online promotion. That changes the rule itself, so the
  // product is priced a second time.
  act(() => void app.store.dispatch(storeContentLoaded([{ ...banner('F1'), hideBanner: true }], { refresh: true })));
  await price();
  expect(orderProduct.GetOrderProduct).toHaveBeenCalledTimes(2);
  const { promotion: rules, productCart } = app.store.getState();
  expect(productCart.extraData.allPromotionalProducts?.[0]).toMatchObject({ isOnlineFixedPromo: true });
  // toBe asks for the very same array; a copy with equal rules would not pass.
  expect(productCart.extraData.promotionRules).toBe(rules.promotionRules);
});

test("a user who works on for a store that left the account is not without the store's content for good", async () => {
  const app = open('Poland');
  await app.answer('PRC');
  // The account now has only store "2", while the user goes on in store "1", whose content is
  // asked for once more.
  const only = { ...storeOf('2'), default: true };
  await act(async () => void app.store.dispatch(fetchStoreSuccess([only], {}, requestConfig(app.store.getState()))));
  expect([currentStoreId(app.store.getState()), app.asked()]).toEqual(['1', ['content']]);
  await app.answer('c');
  // The failure is recorded and not answered with a further request, which would go on without
  // end.
  expect([app.store.getState().global.storeContentLoad, app.asked()]).toEqual(['failed', []]);
});

describe('a new promotion', () => {
  /** All is loaded, and a message tells of more. */
  async function openWithNews(market: Market, isLocked = () => false) {
    const app = open(market);
    await app.answer(market === 'Mexico' ? 'BC' : 'PRC');
    // This forgets the calls of the first load but keeps the fake network, so the calls counted
    // later belong to the news alone.
    jest.mocked(send).mockClear();
    act(() =>
      unasked(() => {
        app.hooks().loadNews(isLocked);
        // The mark must still be set after loadNews returns, for whatever else runs in the same
        // call.
        expect(isUnasked()).toBe(true);
      }),
    );
    // With the content answered, the tests below meet only the calls for products and promotions.
    await app.answer('C');
    return app;
  }

  // Each try asks only for what is still missing: after "pR" the rules are kept and P alone is
  // repeated. The prices change when the last part has come.
  test.each<[Market, string[]]>([
    ['Poland', ['pr', 'PR']],
    ['Poland', ['pR', 'p', 'P']],
    ['Poland', ['Pr', 'r', 'R']],
    ['Mexico', ['b', 'b', 'B']],
  ])('in %s counts after the tries %j, which nobody has asked for', async (market, tries) => {
    const app = await openWithNews(market);
    for (const letters of tries) {
      expect(app.asked()).toEqual([...letters].map(letter => calls[letter.toUpperCase() as Call]).sort());
      await app.answer(letters, '1', call => bodyOf(call, '2'));
      // Three seconds are enough for the pause before the next try to pass.
      await price(3000);
    }
    expect([app.shown(), app.asked()]).toEqual([allOf(2), []]);
    expect(jest.mocked(send).mock.calls.map(([{ isUnasked }]) => isUnasked)).not.toContain(false);
  });

  test('leaves the lists as they are until its prices are made, but not for another store', async () => {
    const app = await openWithNews('Poland');
    const listed = () => selectPricedProducts(app.store.getState()).map(product => product.basePriceValue);
    const seen: number[][] = [];
    const stop = app.store.subscribe(() => seen.push(listed()));
    await app.answer('RP', '1', call => bodyOf(call, '2'));
    // An emptied list would appear here as an empty string. The set shows that the lists went from
    // 100 to 200 with nothing in between.
    expect(new Set(seen.map(String))).toEqual(new Set(['100', '200']));
    stop();

    await act(async () => void app.hooks().getAllProductPromotions('1'));
    // A load that was asked for does show as loading, yet the priced list stays until the store
    // changes.
    expect([app.shown(), listed()]).toEqual(['loading', [200]]);
    await app.changeTo('2');
    expect(listed()).toEqual([]);
  });

  test('is tried again only once a session that had run out is renewed', async () => {
    const app = await openWithNews('Poland');
    let renew = () => {};
    const renewal = new Promise<void>(resolve => {
      renew = resolve;
    });
    // The first two looks at the session get a promise that stays open until renew is called.
    jest.spyOn(session, 'refusalsAnswered').mockReturnValueOnce(renewal).mockReturnValueOnce(renewal);
    await app.answer('pr');
    // Ten seconds are far more than a usual pause takes, so it is the open session that holds the
    // next try back.
    await price(10_000);
    expect(app.asked()).toEqual([]);
    renew();
    await price(1000);
    expect(app.asked()).toEqual([calls.P, calls.R]);
  });

  test('is given up after three tries, for another user, and while an order is on its way', async () => {
    const app = await openWithNews('Poland');
    // After the third failure the same ten seconds bring no fourth try, and the old prices stay.
    for (const letters of ['pr', 'pr', 'pr']) {
      await app.answer(letters);
      await price(10_000);
    }
    expect([app.shown(), app.asked()]).toEqual([allOf(1), []]);

    const left = await openWithNews('Poland');
    await left.answer('pr');
    act(() => void left.store.dispatch(logoutAction()));
    await price(10_000);
    expect(left.asked()).toEqual([]);

    let isOrdering = false;
    // The lock is passed as a function and asked when a try is due. It can therefore close after
    // the news has begun to load, as it does here.
    const busy = await openWithNews('Poland', () => isOrdering);
    await busy.answer('pr');
    isOrdering = true;
    await price(10_000);
    expect(busy.asked()).toEqual([]);
  });
});

describe('another language', () => {
  const choose = (app: App, market: Market, languageCode: string) =>
    act(async () => {
      const language = languagesOf(market).find(row => row.languageCode === languageCode);
      app.store.dispatch(setCurrentLanguageAction(language));
    });
  // The title exists in one language only, so the content itself shows which language it was
  // loaded for.
  const contentIn = (language: string) => () => ({ data: [{ ...banner('F1'), title: { [language]: 'News' } }] });

  test("that is chosen while the store's content is on its way gets its content, and so do the documents", async () => {
    const app = open('Poland');
    await choose(app, 'Poland', 'en');
    // The content was asked for before the choice of English and comes in Polish, so it does not
    // settle the new language.
    await app.answer('PRC', '1', (call, store) => (call === 'C' ? contentIn('pl_PL')() : bodyOf(call, store)));
    // The store's content in the new language, and everyone's.
    expect(app.asked()).toEqual(['content', 'content']);
    await app.answer('CC', '1', contentIn('en'));
    expect(app.store.getState().global.locales).toMatchObject({
      contentData: ['en'],
      contentDataWithToken: ['en'],
    });
    expect([app.shown(), app.asked()]).toEqual([allOf(1), []]);
  });

  test('whose content could not be loaded is asked for once, and again when there is a reason to', async () => {
    const app = open('Poland');
    await app.answer('PRC', '1', (call, store) => (call === 'C' ? contentIn('pl_PL')() : bodyOf(call, store)));
    await choose(app, 'Poland', 'en');
    expect(app.asked()).toEqual(['content', 'content']);
    await app.answer('cc');
    // The failed content leaves the prices and banners as they were, and nothing is repeated until
    // askAgain is called.
    expect([app.shown(), app.asked()]).toEqual([allOf(1), []]);
    for (let tries = 0; tries < 2; tries++) act(() => app.hooks().askAgain());
    expect(app.asked()).toEqual(['content', 'content']);
    await app.answer('CC', '1', contentIn('en'));
    act(() => app.hooks().askAgain());
    expect(app.asked()).toEqual([]);
  });

  test('brings the names of products that their service prices', async () => {
    const app = open('Mexico');
    // The service sends both names, but the state keeps the one of the language in use. A new
    // language therefore needs a new load of the products.
    const nuts = { id: 'A', subCategoryId: '5', displayName: { en: 'Nuts', es_MX: 'Nueces' }, discount: {} };
    const name = () => app.store.getState().productCart.extraData.formattedProducts[0]?.displayName;
    // With both titles in it, this content also covers English, so the second change below asks
    // for the products alone.
    const content = { title: { en: 'News', es_MX: 'Novedades' } };
    const answers = (call: string) => (call === 'B' ? { products: [nuts] } : { data: [content] });
    await choose(app, 'Mexico', 'es_MX');
    await app.answer('BCC', '1', answers);
    expect([name(), app.asked()]).toEqual(['Nueces', []]);
    await choose(app, 'Mexico', 'en');
    expect(app.asked()).toEqual(['products']);
    await app.answer('B', '1', answers);
    expect([name(), app.asked()]).toEqual(['Nuts', []]);
  });
});

// The choice of beverages survives a change of store only if the new store has that type. With
// "SNACK" alone it becomes empty, with "SNACK,BEVERAGE" it stays.
test.each([
  ['SNACK', ''],
  ['SNACK,BEVERAGE', 'BEVERAGE'],
])('a Turkish store of %s finds the choice of beverages as "%s"', async (userCategoryType, kept) => {
  const { store } = open('Turkey');
  await act(async () => {
    store.dispatch(updateCategoryTypeAction({ categoryType: 'BEVERAGE' }));
    store.dispatch(setCurrentStore({ ...storeOf('2'), userCategoryType }, '1'));
  });
  const { product, productCart } = store.getState();
  // The choice is held in the product state and in the basket state, and both must follow the new
  // store.
  expect([product.selectedCategoryType, productCart.selectedCategoryType]).toEqual([kept, kept]);
});
