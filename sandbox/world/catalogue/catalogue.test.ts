/*
 * Checks the sandbox's catalogue against the app's own pricing code: what the tables promise must
 * come out of the real price and basket functions. A first group runs for each market on one
 * shared world, which its tests only read; the later tests make a world of their own, because some
 * change orders or the catalogue. `storeOf` finds the store and `inTheApp` prices its products as
 * that market's app would.
 */
import { createWorld, type World } from '@sandbox/world/world';

import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, markets } from '@/config/markets';
import type { Store } from '@/features/session/types';
import { GetBasketSummary } from '@/pricing/basket/basketSummary';
import { GetCartProducts } from '@/pricing/basket/cartPricing';
import { generateSplitDecisionRule } from '@/pricing/basket/warehouses';
import { updateProductItem } from '@/pricing/products/localisedProduct';
import type { OrderProduct } from '@/pricing/products/types';
import { PromotionType } from '@/pricing/promotions/vocabulary';
import { testStore } from '@/pricing/testStore';

import { changeProduct } from './catalogue';
import { offers, welcomeOffer } from './offers';
import { pricedProductsOf } from './pricedProducts';
import { depositsOf, productsOf } from './products';
import { bannersOf, rulesOf } from './promotions';
import { productId } from './range';

function storeOf(world: World, owner: number, place = 0): Store {
  // Owner numbers go up in steps of 101, so 101 is user 0, 202 is user 1 and 808 is user 7.
  // `place` counts the owner's stores from 0.
  const store = world.users[Math.floor(owner / 100) - 1]?.customer.contact[place];
  if (!store) throw new Error('There is no such store.');
  return store;
}

/** The catalogue as the market's app gets to see it, and the rules that its basket knows. */
function inTheApp(world: World, store: Store) {
  const siteId = CountrySiteId[world.market];
  // Here the products arrive with their discounts worked out and need only the local money format,
  // so the basket gets no rules.
  if (world.market === 'Mexico') {
    const money = { siteId, currencyType: 'es-MX', currencyCode: 'MXN' };
    return { priced: pricedProductsOf(world, store).map(product => updateProductItem(product, money)), promotions: [] };
  }
  const promotions = rulesOf(world, store.storeId);
  const { priced } = testStore(world.market, productsOf(world, store), promotions, {
    hasSplitRule: world.splitRules.length > 0,
    returnAllowed: true,
    enablePriorityCalculation: useFeatureFlags(siteId).enablePriorityCalculation,
    depositProducts: depositsOf(world.market),
  });
  return { priced, promotions };
}

function brokenValues(value: unknown): string[] {
  const broken: string[] = [];
  // The replacer sees each value before JSON drops `undefined` or turns `NaN` into null. A field
  // that is merely absent passes; the word "undefined" inside a text, or a blank such as `{buy}`
  // left unfilled, does not.
  JSON.stringify(value, (name, each) => {
    if (/NaN|undefined|Infinity|\{\w+\}/.test(typeof each === 'object' ? '' : String(each ?? ''))) broken.push(name);
    return each;
  });
  return broken;
}

describe.each(markets)('%s', market => {
  const world = createWorld(market);
  const siteId = CountrySiteId[market];
  const store = storeOf(world, 101);

  test('every product has a price, and every text its values', () => {
    // This store has the welcome discount and the highest percentages in `storeTerms`, so it takes
    // other paths than the first store.
    const third = storeOf(world, 202, 2);
    const { priced } = inTheApp(world, third);
    expect(priced.filter(({ netPriceValue, displayName }) => !(netPriceValue > 0 && displayName))).toEqual([]);
    expect(brokenValues([priced, bannersOf(world, store.storeId), bannersOf(world, third.storeId)])).toEqual([]);
  });

  test('each running promotion is reached with at most a dozen cases', () => {
    const { priced, promotions } = inTheApp(world, store);
    const ids = rulesOf(world, store.storeId).map(({ id }) => id);
    const inStock = (wanted: readonly unknown[]) => priced.find(({ id, outStock }) => !outStock && wanted.includes(id));

    const reached = offers.filter(({ id, type, scope }) => {
      // Each part of a combination becomes a list of its own, so one product of every part lands
      // in the basket. Otherwise any one product of the condition will do.
      const lists = scope.conditions.flatMap(
        ({ products, productsCombinationData }) =>
          productsCombinationData?.map(part => [part.id]) ?? [products ?? scope.articles.map(article => article.id)],
      );
      const items = (lists.length > 0 ? lists : [[productId('tortilla-chili-150')]]).flatMap(
        list => inStock(list) ?? [],
      );
      // A fixed discount shows on the product itself, without a basket.
      if (type === PromotionType.FIXED) return items[0]?.discount.promotion?.fixed?.promoId === id;
      // Twelve in all: one product gets 12, a pair gets 6 each.
      const lines = items.map((item: OrderProduct) => ({ id: item.id, item, quantity: 12 / items.length }));
      const products = GetCartProducts(lines, { siteId, promotions, products: priced });
      expect(GetBasketSummary({ products, siteId, totalPriceDecimalPlaces: 2 }).finalAmount).toBeGreaterThan(0);
      return products.promoIds.includes(id);
    });
    // The order counts too, so `rulesOf` has to follow the order of `offers`, and an ended offer
    // must not be reached.
    expect(reached.map(({ id }) => id)).toEqual(ids.filter(id => !offers.find(offer => offer.id === id)?.hasEnded));
  });
});

test('there is an offer of every type', () => {
  expect(new Set([...offers, welcomeOffer].map(({ type }) => type))).toEqual(new Set(Object.values(PromotionType)));
});

test('the welcome discount ends with the first order, and owner 808 has no promotions', () => {
  const world = createWorld('Mexico');
  const store = storeOf(world, 202, 2);
  // A function, so that the products are made anew after the order is added.
  const welcome = () => pricedProductsOf(world, store)[0]?.discount.welcomeDiscount;
  expect(welcome()).toMatchObject({ percent: 10, promoId: welcomeOffer.id });
  world.orders.set(store.storeId, [{ id: '1' }]);
  expect(welcome()).toBeUndefined();
  expect(rulesOf(world, storeOf(world, 808).storeId)).toEqual([]);
});

test('each of the split rules has a store', () => {
  const world = createWorld('Spain');
  const stores = [storeOf(world, 202, 2), storeOf(world, 101), storeOf(world, 202)];
  // The stores stand in the order of the rules, so a new rule needs a store here.
  expect(stores.map(store => generateSplitDecisionRule(world.splitRules, store))).toEqual(world.splitRules);
});

test('only an away-from-home store pays for crates', () => {
  const world = createWorld('Turkey');
  const deposit = (store: Store) =>
    inTheApp(world, store).priced.find(({ id }) => id === productId('cola-classic-500'))?.depositPrice;
  // Both stores look at the same product, so the difference comes from the store.
  expect([deposit(storeOf(world, 101)), deposit(storeOf(world, 202, 2))]).toEqual([0, 99]);
});

test('the large catalogue has 5,000 products under 500 rules, and takes changes', () => {
  const world = createWorld('Poland');
  const store = storeOf(world, 101);
  world.catalogue.isLarge = true;
  changeProduct(world.catalogue, '1001', { basePrice: 9 });
  // The second change must keep the price of the first, as the last check shows.
  changeProduct(world.catalogue, '1001', { outStock: true });

  const products = productsOf(world, store);
  const ids = new Set(products.map(({ id }) => id));
  const rules = rulesOf(world, store.storeId);
  // Sets count each id once, so a repeated id would make the number too small.
  expect([ids.size, new Set(rules.map(({ id }) => id)).size]).toEqual([5000, 500]);
  expect(rules.flatMap(({ conditions }) => conditions?.[0]?.products ?? []).filter(id => !ids.has(id))).toEqual([]);
  expect(products[0]).toMatchObject({ outStock: true, price: { basePrice: 9 } });
});
