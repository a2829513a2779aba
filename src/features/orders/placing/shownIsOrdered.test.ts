/** @jest-environment node */
import { articles, productId } from '@sandbox/world/catalogue/range';

import { markets } from '@/config/markets';
import {
  addProductsAction,
  emptyCartAction,
  updateDepositCartAction,
  updateFreeProductsFromYListPromotionCartAction,
} from '@/features/basket/actions';
import { promotionMarksOf } from '@/features/basket/lines/promotionMarks';
import type { ProductCartState } from '@/features/basket/types';
import { sumOf } from '@/pricing/amounts';
import type { Id } from '@/pricing/products/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion } from '@/pricing/testStore';
import type { createTestStore } from '@/testing/createTestStore';
import { numbersFrom, openShop } from '@/testing/openShop';

import { orderRequests } from './requestList';
import type { PlaceOrderRequest } from './types';

/** Every seventh product: snacks and beverages, which reach together what a split takes apart. */
const mixed = (first: number) => articles.filter((_, place) => place % 7 === first).map(({ id }) => id);
/**
 * The single condition of a promotion: it counts only the products named here.
 */
const listed = (products: Id[]) => ({ type: PromoConditionType.Product, products });
/**
 * The first product is the fixed gift of 'gifts', the other three are what 'choice' offers to pick
 * from.
 */
const [gift, ...gifts] = ['crisps-salt-40', 'popcorn-caramel-35', 'can-cola-330', 'can-orange-330'].map(productId);
/**
 * Each promotion takes another remainder of `mixed`, so no place of the range counts for two of
 * them: places 0, 7, 14 feed 'gifts' and 1, 8, 15 feed 'choice'. Remainders 4 to 6 earn nothing
 * here.
 */
const acrossKinds = [
  promotion(
    'gifts',
    PromotionType.ProductListDiscount,
    [{ buy_qty: 4 }, { reward_qty: 1 }, { gift_product: gift }, { max_allowed_items: 5 }],
    [listed(mixed(0))],
  ),
  promotion(
    'choice',
    PromotionType.BuyXGetYFromList,
    [{ buy_qty: 5 }, { reward_qty: 1 }, {}, {}, {}, { giftProducts: gifts }],
    [listed(mixed(1))],
  ),
  promotion(
    'points',
    PromotionType.BxGyPoints,
    [{ buy_qty: 5 }, { point: 7 }, {}, {}, {}, { multi_list: true }],
    [listed(mixed(2))],
  ),
  promotion(
    'combination',
    PromotionType.LayeredAndPercentageDiscount,
    [{ buy_quantity: '1,1' }, { percentage: 10 }],
    [listed(mixed(3).slice(0, 9)), listed(mixed(3).slice(9))],
  ),
];

/**
 * Fills the store's basket from the seed: products first, then perhaps a return, and last a choice
 * among the gifts that those products have earned.
 */
function fillBasket({ dispatch, getState }: ReturnType<typeof createTestStore>, seed: number): void {
  const number = numbersFrom(seed);
  const onSale = getState().productCart.extraData.formattedProducts.filter(({ outStock }) => !outStock);
  // A product can be drawn more than once and then has several entries with the same id. The check
  // drops the undefined that an index without a product gives.
  const products = Array.from({ length: 1 + number(14) }, () => onSale[number(onSale.length)]).flatMap(product =>
    product ? [{ id: product.id, product, quantity: 1 + number(12) }] : [],
  );
  // All seeds of a market share one store, so what the last one left has to go first.
  dispatch(emptyCartAction());
  dispatch(addProductsAction({ products }));
  const returned = products[0]?.product.returnProduct;
  if (returned && number(3) === 0) {
    dispatch(updateDepositCartAction({ id: returned.id, item: returned, quantity: 1, isReturn: true }));
  }
  // Read from the state only now, because the offers depend on the products added above.
  for (const { freeProducts, freeProductQty, promoId } of getState().productCart.cartProducts.freeProductsFromYList ??
    []) {
    // Splits the offer between its first two products: with 5 to give and 2 picked, the first gets
    // 2 and the second 3. A share of 0 is left out, and so is a share without a product, which
    // leaves that part of the offer unclaimed.
    const picked = number(freeProductQty + 1);
    const selectedFreeProducts = [picked, freeProductQty - picked].flatMap((quantity, place) => {
      const product = freeProducts[place]?.product;
      return product && quantity > 0 ? [{ product: { ...product, quantity }, promoId, freeProductQty: quantity }] : [];
    });
    dispatch(updateFreeProductsFromYListPromotionCartAction({ selectedFreeProducts }));
  }
}

/**
 * Adds up gifts of the same product, since basket and orders may divide them into different lines.
 * Ids become text, so 2 of 5 and 1 of '5' make { '5': 3 }.
 */
function unitsById(gifts: readonly { id: Id | null | undefined; quantity: number }[]) {
  const units: Record<string, number> = {};
  for (const { id, quantity } of gifts) units[String(id)] = (units[String(id)] ?? 0) + quantity;
  return units;
}

/**
 * What the basket tells its user, in the same shape as `heldBy`. Chosen gifts are added to
 * `freeProductsCount`, which is expected to count the earned ones only.
 */
function shownBy({ cartProducts, promoRewardPoints, freeProductsCount }: ProductCartState) {
  const { cartproducts, freeProducts, selectedFreeProductsFromYList: chosen = [] } = cartProducts;
  const earned = [...cartproducts.flatMap(({ freeProduct }) => freeProduct ?? []), ...freeProducts];
  const gifts = [...earned, ...chosen].map(({ product, freeProductQty }) => ({
    id: product.id,
    quantity: freeProductQty,
  }));
  return {
    gifts: unitsById(gifts),
    giftCount: freeProductsCount + sumOf(chosen, ({ freeProductQty }) => freeProductQty),
    points: promoRewardPoints,
  };
}

/**
 * Takes all orders of a basket together, so a split one is compared as a whole.
 */
function heldBy(requests: readonly PlaceOrderRequest[]) {
  const gifts = requests.flatMap(({ cartItems }) => cartItems.filter(({ isPromotional }) => isPromotional));
  const points = requests.flatMap(({ productsWithPromoPoints }) => productsWithPromoPoints);
  return {
    gifts: unitsById(gifts),
    giftCount: sumOf(gifts, ({ quantity }) => quantity),
    points: sumOf(points, entry => entry.points),
  };
}

test.each(markets)('%s: what random baskets show is what their orders hold', market => {
  const { store, hasSplitRule, unit } = openShop(market, { promotions: acrossKinds });
  let splitBaskets = 0;
  // Where baskets can split, more of them are needed to see enough that do.
  for (let seed = 1; seed <= (hasSplitRule ? 60 : 20); seed++) {
    fillBasket(store, seed);
    const { productCart } = store.getState();
    const requests = orderRequests(store.getState(), {}, false);
    if (requests.length > 1) splitBaskets += 1;

    // The seed stands on both sides only to name the failing basket in the message.
    expect({ seed, ...heldBy(requests) }).toEqual({ seed, ...shownBy(productCart) });
    const total = productCart.summaryDataValues.checkoutSummary.finalAmount;
    // Rounding each order by itself may move the sum by one unit. The extra thousandth absorbs
    // binary fractions: with a unit of 0.01, 1.01 - 1 is slightly more than 0.01.
    expect(Math.abs(sumOf(requests, ({ totalPrice }) => totalPrice) - total)).toBeLessThanOrEqual(unit * 1.001);
    for (const { product, layeredDiscountPercent } of productCart.cartProducts.cartproducts) {
      // The percentage worked out for a product's display has to be the one on its basket line,
      // where none is null and not undefined.
      const { layeredPrice } = promotionMarksOf({ id: '', ...product }, productCart);
      expect(layeredPrice.discountPercent ?? null).toBe(layeredDiscountPercent);
    }
  }
  // Guards the test itself: with a split rule, at least ten of the 60 baskets must have become
  // several orders, or the comparison would say little about splitting.
  expect(splitBaskets > 9).toBe(hasSplitRule);
});
