/** @jest-environment node */

import { suggestedOrderOf, suggestedSkusOf } from '@sandbox/world/catalogue/habits';
import { routesOf } from '@sandbox/world/catalogue/marketTerms';

import { CountrySiteId, type Market } from '@/config/markets';
import { emptyCartAction, resetExtraDataLoadingAction, updateCartAction } from '@/features/basket/actions';
import { suggestedProduct } from '@/features/basket/checks/suggestedProduct';
import { addFromCard, addProducts } from '@/features/basket/counter';
import { emptyBasket } from '@/features/basket/initialState';
import type { Conflict } from '@/features/basket/lines/oneOrder';
import type { AddedProduct } from '@/features/basket/types';
import { suggestedOrderLoaded } from '@/features/catalogue/actions';
import { handleCategoryFilter } from '@/features/catalogue/lists/categoryTypes';
import { productsToAdd, selectRules } from '@/features/catalogue/promotions/rules';
import { easyOrderLines, orderableLines } from '@/features/easyOrders/easyOrderLines';
import { splitByRouteType } from '@/features/suggestedOrder/byRouteType';
import { outcomeOfPress } from '@/features/suggestedOrder/press';
import { processIfDue } from '@/features/suggestedOrder/processing';
import { entryOf } from '@/state/global/contentEntries';
import type { RootState } from '@/state/types';
import { createTestStore } from '@/testing/createTestStore';
import { numbersFrom, openShop } from '@/testing/openShop';

import { orderRequests } from './requestList';

// Whichever way products go into the basket, they make the order that the same products make one by one.

interface Shopper extends ReturnType<typeof openShop> {
  /**
   * The market goes along with the settings because the roads need its name for their routes and
   * suggestions.
   */
  market: Market;
  settings: Parameters<typeof addFromCard>[1];
  /**
   * A seeded source of choices, so a failing seed can be repeated. Each call moves it on, which
   * means that adding or removing a call changes what follows.
   */
  number: ReturnType<typeof numbersFrom>;
}

/** Puts something into the basket, and says what it has to ask before. */
type Attempt = (replaces: boolean) => Conflict | undefined;

/**
 * An empty list gives undefined, which the roads take as having nothing to add.
 */
const from = <Entry>(entries: readonly Entry[], { number }: Shopper) => entries[number(entries.length)];

/**
 * Returns the question when the basket can't take the products as it is, and undefined when they
 * went in.
 */
const allOf =
  ({ store }: Shopper, products: readonly AddedProduct[], isSuggestedOrder = false): Attempt =>
  replaces => {
    const fit = store.dispatch(addProducts({ products, replaces, isSuggestedOrder }));
    return fit.kind === 'asks' ? fit.about : undefined;
  };

/**
 * Products out of stock are left out, since the comparison by cards refuses them.
 */
const onSale = ({ store }: Shopper) =>
  store.getState().productCart.extraData.formattedProducts.filter(({ outStock }) => !outStock);

/**
 * The order has to be loaded before it is processed, and the lines are read only after that,
 * because processing is what fills them.
 */
function suggestedLines({ store, world, currentStore, market, number }: Shopper) {
  store.dispatch(suggestedOrderLoaded(suggestedOrderOf(world, currentStore)));
  const isBeverage = number(2) === 0;
  store.dispatch(processIfDue({ isTurkey: market === 'Turkey', isBeverage }));
  return { isBeverage, lines: store.getState().productCart.extraData.suggestedOrder };
}

/**
 * Each road makes its random choices at once and returns an attempt that only adds. The attempt
 * can run twice, first asking and then replacing, and both runs must concern the same products. A
 * road returns undefined when the shop or basket offers it nothing.
 */
const roads: Record<string, (shopper: Shopper) => Attempt | undefined> = {
  'a card': shopper => {
    const item = from(onSale(shopper), shopper);
    return item && (replaces => shopper.store.dispatch(addFromCard({ id: item.id, item, replaces }, shopper.settings)));
  },

  'a plus': ({ store, number }) => {
    const { productsData } = store.getState().productCart;
    const line = productsData[number(productsData.length)];
    // The line is chosen before the attempt runs. An empty basket has none, and a reward's
    // quantity is not raised; in both cases nothing happens.
    return () => {
      if (line && !line.item?.isRewardProduct)
        store.dispatch(updateCartAction({ id: line.id, quantity: line.quantity + 12 }));
      return undefined;
    };
  },

  'a redeemed reward': shopper => {
    const item = from(onSale(shopper), shopper);
    if (!item) return undefined;
    const { categoryType, routeTypeId } = item;
    // The ending '_7' marks the line as a reward for ordersOfCards, which has no other way to
    // tell.
    const reward = { id: `${item.id}_7`, categoryType, routeTypeId, isRewardProduct: true, quantity: 2 };
    return () => {
      // Nobody is asked for a reward: it waits for an order that it can go with.
      shopper.store.dispatch(addFromCard({ id: reward.id, item: reward, freeGoodRewardFlag: true }, shopper.settings));
      return undefined;
    };
  },

  'a past order': shopper => {
    const catalogue = shopper.store.getState().productCart.extraData.formattedProducts;
    // Takes about one product in forty. The quantity of 1.5 sends a fraction through the
    // conversion of past orders before the basket sees it.
    const items = catalogue.filter(() => shopper.number(40) === 0).map(({ id }) => ({ id, quantity: 1.5 }));
    return allOf(shopper, orderableLines(easyOrderLines({ items }, catalogue, false), false));
  },

  'the suggested order of a banner': shopper => {
    const { market, number, store } = shopper;
    const { isBeverage, lines } = suggestedLines(shopper);
    const usesRouteTypes = market === 'Mexico' || market === 'Chile';
    const categories = routesOf(market).map(({ id }) => ({ routeTypeId: id }));
    const entries = splitByRouteType(categories, lines, store.getState().promotion.promotionRules, 2);
    // Half of the time no entry is picked, so the press is also tried without a suggested order of
    // its own.
    const entry = number(2) === 0 ? undefined : entries[number(entries.length)];
    const outcome = outcomeOfPress(
      { isBeverage, suggestedOrder: entry && { ...entry, isAtLeastOneInBasket: false }, isPicked: true },
      {
        market: { isTurkey: market === 'Turkey', isMexico: market === 'Mexico', usesRouteTypes, categoryCount: 2 },
        lines,
      },
    );
    // An 'add' takes the lines that the outcome names, and 'fillCategory' the items of the picked
    // entry. Any other outcome adds nothing, so there is no attempt.
    if (outcome.kind === 'add') return allOf(shopper, outcome.lines, true);
    return outcome.kind === 'fillCategory' ? allOf(shopper, outcome.suggestedOrder.order.items, true) : undefined;
  },

  'the suggested order of the tab': shopper => {
    const { lines } = suggestedLines(shopper);
    // The undefined in front stands for no chosen route, as null does for no chosen type in the
    // next line.
    const routeTypeId = from([undefined, ...routesOf(shopper.market).map(({ id }) => id)], shopper);
    const type = from([null, 'SNACK', 'BEVERAGE'], shopper);
    return allOf(
      shopper,
      handleCategoryFilter(CountrySiteId[shopper.market], [...lines], type, true, { routeTypeId }),
      true,
    );
  },

  'all products of a promotion': shopper => {
    const rule = from(selectRules(shopper.store.getState()), shopper);
    if (!rule) return undefined;
    const offered = productsToAdd(onSale(shopper), [rule], [entryOf({ id: 'banner', promotionID: rule.id })]);
    // The quantity is taken out of the product and passed beside it, in the shape that addProducts
    // expects.
    return allOf(
      shopper,
      offered.map(({ quantity, ...product }) => ({ id: product.id, product, quantity })),
    );
  },

  'the suggestion before the checkout': shopper => {
    const { sku: skus } = suggestedSkusOf(shopper.market);
    const state = shopper.store.getState();
    // The suggested SKUs are put into a copy of the state, so the shop's own store stays as it was
    // for the roads that follow.
    const found = suggestedProduct(
      { ...state, product: { ...state.product, suggestedSKUs: { skus } } },
      { ...shopper.settings, language: 'en' },
    );
    if (!found || state.productCart.productsData.length === 0) return undefined;
    return () => {
      // It is offered only with a basket that takes it.
      expect(allOf(shopper, [{ id: found.id, product: found, quantity: 2 }])(false)).toBeUndefined();
      return undefined;
    };
  },

  'a restart':
    ({ store, load }) =>
    () => {
      // The reset comes first, so that load fills the extra data anew while the basket already has
      // its lines.
      store.dispatch(resetExtraDataLoadingAction());
      load();
      return undefined;
    },
};

/**
 * Sorts nested arrays from the inside out by their JSON text, so 10 comes before 9; only a fixed
 * order matters, not a numerical one. Objects are returned untouched, including arrays within
 * them.
 */
const sorted = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(sorted).sort((a, b) => (JSON.stringify(a) < JSON.stringify(b) ? -1 : 1));
  return value;
};

/**
 * The roads add products in different orders, so the lists are sorted. The date is blanked because
 * the two sides are built at different moments.
 */
const ordersOf = (state: RootState) =>
  orderRequests(state, { paymentType: 'Cash' }, false).map(request => ({
    ...request,
    orderDate: '',
    cartItems: sorted(request.cartItems),
    promotionCode: sorted(request.promotionCode),
    productsWithPromoPoints: sorted(request.productsWithPromoPoints),
  }));

/** The orders that the same quantities make when each product is added by its card. */
function ordersOfCards({ store, settings }: Shopper) {
  // The second store shares everything but the basket, of which only the catalogue data and its
  // loading state are kept.
  const { productCart, ...slices } = store.getState();
  const { extraData, dataLoaded, productsData } = productCart;
  const other = createTestStore({ ...slices, productCart: { ...emptyBasket, extraData, dataLoaded } });
  const catalogue = new Map(extraData.formattedProducts.map(product => [product.id, product]));
  const isReward = (id: unknown) => String(id).endsWith('_7');
  // Rewards go last, because a reward waits for an order that it can go with. The list is copied
  // since sort works in place and would change the state.
  for (const { id, item: held, quantity } of [...productsData].sort(
    (a, b) => Number(isReward(a.id)) - Number(isReward(b.id)),
  )) {
    // A reward is not in the catalogue under its own id, so the held item is used, with the
    // quantity of its line.
    const item = isReward(id) ? { ...held, quantity } : catalogue.get(id);
    if (!item || item.outStock) throw new Error(`${id} can't be ordered.`);
    // The basket already holds these products together, so adding them one by one must not raise a
    // question.
    expect(other.dispatch(addFromCard({ id, item, freeGoodRewardFlag: isReward(id) }, settings))).toBeUndefined();
    // The card decides its own first quantity, so the held one is set afterwards.
    other.dispatch(updateCartAction({ id, quantity }));
  }
  return ordersOf(other.getState());
}

/**
 * Five markets with two kinds of store each make ten groups.
 */
const stores = (['Turkey', 'Mexico', 'Chile', 'Spain', 'Poland'] as const).flatMap(market =>
  ['SNACK,BEVERAGE', 'BEVERAGE'].map(userCategoryType => ({ market, userCategoryType })),
);

describe.each(stores)('$market, a store of $userCategoryType', ({ market, userCategoryType }) => {
  // It reads shop when called, so it can only be used inside a test, after beforeAll has opened
  // the shop.
  const shopper = (seed: number): Shopper => ({
    ...shop,
    market,
    number: numbersFrom(seed),
    settings: {
      siteId: CountrySiteId[market],
      isMexico: market === 'Mexico',
      usesRouteTypes: market === 'Mexico' || market === 'Chile',
    },
  });
  let shop: ReturnType<typeof openShop>;
  beforeAll(() => {
    // The shop is opened once for the group. Between runs only the cart is emptied, so other
    // state, such as a loaded suggested order, carries over.
    shop = openShop(market, { userCategoryType });
  });

  test.each(Object.keys(roads))('%s', name => {
    for (let seed = 1; seed <= 2; seed++) {
      const user = shopper(seed);
      const { dispatch, getState } = shop.store;
      dispatch(emptyCartAction());
      // Up to three random roads come first, so the named road also meets a basket that is already
      // filled.
      const before = Array.from({ length: user.number(4) }, () => from(Object.keys(roads), user) ?? name);
      for (const road of [...before, name]) {
        const attempt = roads[road]?.(user);
        const held = getState().productCart;
        if (!attempt?.(false)) continue;
        // Compared by identity: a question must leave the basket state untouched, not merely
        // equal.
        expect(getState().productCart).toBe(held);
        // Half of the questions are answered with a replacement, which must then go through; after
        // the others the basket stays as it was.
        if (user.number(2) === 0) expect(attempt(true)).toBeUndefined();
      }
      // The seed and the earlier roads stand on both sides only so that a failure prints them.
      expect({ seed, before, orders: ordersOf(getState()) }).toEqual({ seed, before, orders: ordersOfCards(user) });
      // Outside Turkey the second part is false for each line, giving texts like 'R1,false', so
      // only the route type counts there. In Turkey the category type must agree too.
      const deliveries = getState().productCart.productsData.map(({ item }) =>
        [item?.routeTypeId, market === 'Turkey' && item?.categoryType].join(),
      );
      // An empty basket gives a set of size 0, which passes as well.
      expect(new Set(deliveries).size).toBeLessThan(2);
    }
  });
});
