/*
 * Drives the mounted CatalogueLoading against a store, a stubbed back end and a fake clock, and
 * checks when products and promotions are loaded anew. The tests open a shop, let the first
 * loading run, then cause an event: a return to the app, a promotion message, a sign-out or a new
 * day. They compare the store and the number of product calls before and after it. An order under
 * way is played by a symbol in the shared ordersUnderWay set, which holds renewal back until it is
 * cleared and the day is looked at again.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { shopAnswers } from '@/features/basket/testShop';
import type { CatalogueLoadingHandle } from '@/features/catalogue/hooks/loading/CatalogueContext';
import { ordersUnderWay } from '@/features/checkout/ordersUnderWay';
import { logoutAction } from '@/features/session/signIn/signIn';
import { toasts } from '@/hooks/toasts/toasts';
import { network } from '@/platform/network';
import { unasked } from '@/state/calls/unasked';
import { news } from '@/state/notifications/news';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { CatalogueLoading } from './CatalogueLoading';

// Only send is replaced, so the rest of that module runs as it does in the app and each call ends
// at the mock.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

// The clock stands ten minutes before local midnight, so a few minutes more or less decide whether
// the day has changed.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 4, 9, 23, 50) }));
// The set belongs to its module and outlives a test. A symbol left in it would make lookAtDay
// return early in the next one.
afterEach(() => {
  ordersUnderWay.clear();
  jest.useRealTimers();
});

/**
 * Gives each body the status 200. A test can then spread these answers and override single
 * addresses, for instance with [500].
 */
const answers = Object.fromEntries(
  Object.entries(shopAnswers).map(([address, body]) => [address, [200, body]] as const),
);
/**
 * The async form lets promises settle between timers, and act has React apply what they changed
 * before the test goes on.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Each step of the loading follows from what the last one has drawn. */
async function finish() {
  // Five steps of 200 ms make one second in all. A single jump of a second would not give React a
  // chance to draw between the steps.
  for (let step = 0; step < 5; step++) await pass(200);
}

/**
 * Product calls stand for whole loadings here: one call for the products is counted as one load.
 */
const loadsOf = (backEnd: ReturnType<typeof answerCalls>) =>
  backEnd.mock.calls.filter(([{ url }]) => url.startsWith('product')).length;

/**
 * Filled when open() renders the component. Through it the tests call lookAtDay and
 * isReadyForOrder as another component would.
 */
const loading = createRef<CatalogueLoadingHandle>();

/** A shop that has chosen and filled its basket today. */
function open() {
  // Basket and category choice get the current time as their date, so neither has expired when the
  // shop opens.
  setMarket('Turkey');
  const backEnd = answerCalls(answers);
  const changed = new Date().toISOString();
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100', userCategoryType: 'SNACK,BEVERAGE' }, currentStoreId: '100' },
    product: { selectedCategoryType: 'SNACK', categoryTypeExpirationDate: changed },
    productCart: { productsData: [{ id: 'crisps', item: {}, quantity: 1 }], expirationDate: changed },
  });
  render(<CatalogueLoading ref={loading} />, { wrapper: appProviders(store) });
  return { store, backEnd };
}

/**
 * One row of the table below: how long the user is away, what happens meanwhile, and what is
 * expected.
 */
interface Return {
  minutes: number;
  /**
   * An order is put under way just before the return, so that lookAtDay finds it and leaves basket
   * and prices alone.
   */
  isOrdering?: boolean;
  /** Only the connection was away. */
  isAtWork?: boolean;
  /**
   * Whether the basket is emptied, the choice dropped, the toast raised and the products loaded
   * once more.
   */
  isNew: boolean;
}

// From 23:50, five minutes lead to 23:55 on the same day and twenty to 00:10 on the next. Only a
// return to the app on the next day, with no order under way, renews anything.
test.each<[string, Return]>([
  ['the user comes back on the same day', { minutes: 5, isNew: false }],
  ['the user comes back on the next day', { minutes: 20, isNew: true }],
  [
    'the user comes back on the next day, while an order is on its way',
    { minutes: 20, isOrdering: true, isNew: false },
  ],
  ['the connection comes back on the next day', { minutes: 20, isAtWork: true, isNew: false }],
])('%s: what becomes of basket, choice and prices', async (_, { minutes, isOrdering, isAtWork, isNew }) => {
  // The reset drops calls counted in an earlier row, since the expectation below is on the full
  // list of toasts.
  const raise = jest.spyOn(toasts, 'raise').mockReset();
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const connections = new Set<(isConnected: boolean) => void>();
  jest.spyOn(network, 'listen').mockImplementation(listener => {
    connections.add(listener);
    return () => connections.delete(listener);
  });
  const becomes = (state: AppStateStatus) =>
    act(async () => {
      // Only one kind of listener hears of the change, so a returning connection can be told apart
      // from a returning app.
      if (isAtWork) for (const listener of connections) listener(state === 'active');
      else for (const listener of listeners) listener(state);
    });
  const { store } = open();
  await pass(1000);

  // Answers are set up again after the first loading, so that only calls made from here on are
  // counted.
  const backEnd = answerCalls(answers);
  await becomes('background');
  await pass(minutes * 60_000);
  if (isOrdering) ordersUnderWay.add(Symbol('checkout'));
  await becomes('active');
  await finish();
  const { product, productCart } = store.getState();
  expect([productCart.productsData.length, product.selectedCategoryType]).toEqual(isNew ? [0, ''] : [1, 'SNACK']);
  expect(raise.mock.calls.map(([{ type }]) => type)).toEqual(isNew ? ['basketExpireToastBanner'] : []);
  expect(loadsOf(backEnd)).toBe(isNew ? 1 : 0);
  // Holds in each row: whether or not anything was renewed, the list must end up ready to show.
  expect(productCart.dataLoaded.formattedProductsLoaded).toBe(true);
});

// Message one arrives during the first loading and adds no load, message two adds one, and message
// three waits for the order. The day has not changed, so the third load comes from the message
// that was held back.
test('a new promotion has all loaded anew, after an order that is on its way, and the basket stays', async () => {
  const { store, backEnd } = open();
  const tell = () => act(async () => news.tell('promotions'));
  await tell();
  await finish();
  expect(loadsOf(backEnd)).toBe(1); // it was on its way

  await tell();
  await finish();
  expect(loadsOf(backEnd)).toBe(2);

  ordersUnderWay.add(Symbol('checkout'));
  await tell();
  await finish();
  expect(loadsOf(backEnd)).toBe(2);
  ordersUnderWay.clear();
  await act(async () => loading.current?.lookAtDay());
  await finish();
  expect(loadsOf(backEnd)).toBe(3);
  const { productsData, dataLoaded } = store.getState().productCart;
  expect([productsData.length, dataLoaded.formattedProductsLoaded]).toEqual([1, true]);
});

// With no answers at all the products are asked for three times within the wait. When only the
// rules fail, one product call is enough. Either way the old prices must survive whole.
test.each([
  { failing: 'all of them', left: {}, loads: 3 },
  { failing: 'the rules', left: { ...answers, 'promotion/rule': [500] as const }, loads: 1 },
])('a basket keeps its promotions when new ones can not be loaded: $failing', async ({ left, loads }) => {
  const { store } = open();
  await finish();
  // Lengths of the four lists that prices rest on, and whether the overlay still covers the
  // screen.
  const priced = () => {
    const { product, promotion, productCart, overlay } = store.getState();
    const { formattedProducts, allPromotionalProducts } = productCart.extraData;
    const lists = [product.products, promotion.promotionRules.promotions, allPromotionalProducts, formattedProducts];
    return [...lists.map(list => list?.length), overlay.showOverlay];
  };
  const before = priced();
  // The number of promotional products is left open, but any.Number still fails for a missing
  // list, whose length would be undefined.
  expect(before).toEqual([3, 5, expect.any(Number), 3, false]);

  const backEnd = answerCalls(left);
  await act(async () => news.tell('promotions'));
  await pass(10_000);
  await finish();
  expect(loadsOf(backEnd)).toBe(loads);
  expect(priced()).toEqual(before);
});

/** How many products there are, and promotion rules. */
const counts = ({ store }: ReturnType<typeof open>) => {
  const { product, promotion } = store.getState();
  return [product.products?.length, promotion.promotionRules.promotions?.length];
};

test('new promotions that come while an order is on its way leave its prices alone until it is placed', async () => {
  const shop = open();
  await finish();
  answerCalls({ ...answers, product: [200, { products: [] }], 'promotion/rule': [200, { promotions: [] }] });
  // The message comes while no order is under way, and the order starts in the same step, before
  // an answer can arrive. The loaded lists must therefore be withheld at the end of the loading
  // too.
  await act(async () => {
    news.tell('promotions');
    ordersUnderWay.add(Symbol('checkout'));
  });
  await finish();
  expect(counts(shop)).toEqual([3, 5]);
  ordersUnderWay.clear();
  await act(async () => loading.current?.lookAtDay());
  await finish();
  expect(counts(shop)).toEqual([0, 0]);
});

test('a new promotion counts for an order while its content is on its way', async () => {
  const shop = open();
  await finish();
  // One rule fewer than before, so 5 becoming 4 shows that the new rules have arrived.
  const promotions = shopAnswers['promotion/rule'].promotions.slice(1);
  const backEnd = answerCalls({ ...answers, content: 'silence', 'promotion/rule': [200, { promotions }] });
  // The second round shows that content still unanswered from the first does not block another
  // load.
  for (const load of [1, 2]) {
    await act(async () => unasked(() => news.tell('promotions')));
    await finish();
    expect([loadsOf(backEnd), counts(shop), loading.current?.isReadyForOrder()]).toEqual([load, [3, 4], true]);
  }
  // After a further minute the shop is still ready, and content has been asked for once per
  // message, with no repeats.
  await pass(60_000);
  await finish();
  expect(loading.current?.isReadyForOrder()).toBe(true);
  expect(backEnd.mock.calls.filter(([{ url }]) => url.startsWith('content'))).toHaveLength(2);
  // Nobody has asked for it.
  expect(backEnd.mock.calls.map(([{ isUnasked }]) => isUnasked)).not.toContain(false);
});

test.each([
  { event: 'another message has it loaded again', happen: () => news.tell('promotions') },
  { event: 'its user signs out', happen: ({ store }: ReturnType<typeof open>) => store.dispatch(logoutAction()) },
  {
    event: 'another day has all loaded anew',
    // Moves the clock to the start of the next day by hand, then looks at the day as a return to
    // the app would.
    happen() {
      jest.setSystemTime(new Date(2030, 4, 10));
      loading.current?.lookAtDay();
    },
  },
])('what a new promotion has loaded comes late and replaces nothing, when $event meanwhile', async ({ happen }) => {
  const shop = open();
  await finish();
  const empty = { product: [200, { products: [] }], 'promotion/rule': [200, { promotions: [] }] } as const;
  const backEnd = answerCalls({ ...answers, ...empty });
  // The quick answer is taken before it is wrapped. Calls already waiting keep it, and so still
  // bring empty lists after answerCalls has been used again below.
  const answer = backEnd.getMockImplementation();
  backEnd.mockImplementation(async call => {
    await new Promise(resolve => setTimeout(resolve, 10_000));
    if (!answer) throw new Error('Nobody answers');
    return answer(call);
  });
  await act(async () => news.tell('promotions'));
  expect(loadsOf(backEnd)).toBe(1);

  answerCalls(answers);
  await act(async () => void happen(shop));
  await finish();
  // Measured rather than written out, as the three events need not leave the same counts. It is
  // taken about one second after the message, and the late answers fall due at ten, within the
  // wait that follows.
  const before = counts(shop);
  await pass(10_000);
  await finish();
  expect(counts(shop)).toEqual(before);
});
