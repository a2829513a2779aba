/*
 * Checks what a store earns from its promotions: free goods, gifts to choose from a list, and
 * points. Small builders make the rules, `testStore` prices a catalogue under them and turns
 * quantities by product id into a basket, and the same rules then go to the function under test
 * together with that basket. Promotions on one listed product are asked for by product and line
 * quantity, while those that count several lines are asked for by basket. Expected numbers follow
 * from the prices and brands in `products`, so a change there shifts many cases.
 */
import type { Id, Product } from '@/pricing/products/types';
import { promotion, testStore } from '@/pricing/testStore';

import { GetFreeProductsByCart, GetFreeProductsByProduct } from './freeGoods';
import { GetFreeProductsFromYList } from './giftChoices';
import { GetPointsByCart, GetPointsByProduct } from './promotionPoints';
import type { PromotionField, PromotionRule } from './types';
import { PromoConditionType, PromotionType } from './vocabulary';

/**
 * Renamed because `Product` is already the imported type.
 */
const { Product: listed, Brand, ProductSizeCond, ProudctCombinationCondition } = PromoConditionType;

/**
 * A and B share a brand, C has another, and only A has a size. The cup and the pen have neither
 * brand nor price, since they serve only as gifts.
 */
const products: Product[] = [
  { id: 'A', brandId: 1, productSize: 'L', price: { basePrice: 30 } },
  { id: 'B', brandId: 1, price: { basePrice: 10 } },
  { id: 'C', brandId: 2, price: { basePrice: 1 } },
  { id: 'cup' },
  { id: 'pen' },
];
const ofBrand = [{ type: Brand, id: 1 }];

/**
 * Here `more` is one further field of the promotion, such as its limit; in `spend` it changes the
 * rule itself.
 */
const buyGet = (id: Id, gift: Id, conditions: PromotionRule['conditions'], more: PromotionField = {}, buy_qty = 6) =>
  promotion(
    id,
    PromotionType.BUYXGETY,
    [{ buy_qty }, { reward_qty: 1 }, {}, { gift_product: gift }, more],
    [...(conditions ?? [])],
  );

/**
 * The catalogue is passed twice, to price the basket and to look the gifts up, so a test that
 * alters it affects both. The result is cut down to gift id, units and promotion id.
 */
const earnedIn = (rules: PromotionRule[], quantities: Record<string, number>, catalogue = products, withTax = false) =>
  GetFreeProductsByCart(testStore('Turkey', catalogue, rules).basket(quantities), rules, catalogue, withTax).map(
    ({ product, freeProductQty, promoId }) => [product.id, freeProductQty, promoId],
  );

// A line of 25 holds four full sixes, which the limit of 3 cuts to three gifts; a limit of 0 is no
// limit, so all four stay. Below 6 there is no record at all, hence undefined and not 0.
test.each([
  { quantity: 5, limit: 3, free: undefined },
  { quantity: 6, limit: 3, free: 1 },
  { quantity: 25, limit: 3, free: 3 },
  { quantity: 25, limit: 0, free: 4 },
])('buy 6 get 1, at most $limit: a line of $quantity earns $free', ({ quantity, limit, free }) => {
  const rule = buyGet('R', 'cup', [{ type: listed, products: ['A'] }], { max_allowed_items: limit });
  const { priced } = testStore('Turkey', products, [rule]);
  expect(GetFreeProductsByProduct(quantity, priced[0]?.discount.promotion)?.freeProductQty).toBe(free);
  // The basket function leaves out a promotion on a listed product even when the line has earned
  // it, because the call by product reports it already.
  expect(earnedIn([rule], { A: quantity })).toEqual([]);
});

/**
 * One set is 2 of A and 3 of B, and both must be in the basket.
 */
const combination = (id: Id, gift: Id) =>
  promotion(
    id,
    PromotionType.ProductCombinationDiscount,
    [{ reward_qty: 1 }, {}, { gift_product: gift }],
    [
      {
        type: ProudctCombinationCondition,
        productsCombinationData: [
          { id: 'A', quantity: 2 },
          { id: 'B', quantity: 3 },
        ],
      },
    ],
  );

/**
 * With `isForAll` the whole basket counts towards the amount and no condition is needed. `more`
 * overrides properties of the rule, such as its end.
 */
const spend = (id: Id, purchaseAmount: number, conditions: PromotionRule['conditions'], isForAll = false, more = {}) =>
  promotion(
    id,
    PromotionType.BuyXAmountGetYItem,
    [{ purchaseAmount }, { reward_qty: 1 }, {}, {}, {}, { gift_product: 'cup' }, { withOutCondition: isForAll }],
    [...(conditions ?? [])],
    more,
  );

// In the first case A and B make 7 units and one gift; the 9 of C would have raised that to two.
// With 5 of A and 7 of B, both products allow two sets, and two combinations with the same gift
// merge into one record of 4 under the first promotion's id. Spending 3 × 30 + 10 reaches 100
// exactly, which is enough. The list needs 5 units and gets 3 + 2 from two products, neither of
// which would do alone.
test.each<[string, PromotionRule[], Record<string, number>, unknown[]]>([
  ['lines of a brand count together', [buyGet('R', 'cup', ofBrand)], { A: 3, B: 4, C: 9 }, [['cup', 1, 'R']]],
  ['too few of the brand', [buyGet('R', 'cup', ofBrand)], { A: 2, B: 3 }, []],
  ['a combination by its scarcest product', [combination('K', 'cup')], { A: 5, B: 7 }, [['cup', 2, 'K']]],
  ['a combination with a short product', [combination('K', 'cup')], { A: 1, B: 7 }, []],
  ['half a combination', [combination('K', 'cup')], { A: 5 }, []],
  [
    'combinations with the same gift',
    [combination('K1', 'cup'), combination('K2', 'cup')],
    { A: 5, B: 7 },
    [['cup', 4, 'K1']],
  ],
  ['an amount spent on a brand', [spend('M', 100, ofBrand)], { A: 4, C: 99 }, [['cup', 1, 'M']]],
  ['an amount spent on anything', [spend('M', 100, [], true)], { A: 3, C: 10 }, [['cup', 1, 'M']]],
  ['an amount too late', [spend('M', 100, [], true, { endDate: '2021-01-01' })], { A: 99 }, []],
  [
    'a list that is counted together',
    [
      promotion(
        'L',
        PromotionType.ProductListDiscount,
        [{ buy_qty: 5 }, { reward_qty: 2 }, { gift_product: 'pen' }],
        [{ type: listed, products: ['C', 'A'] }],
      ),
    ],
    { A: 3, C: 2 },
    [['pen', 2, 'L']],
  ],
])('%s', (_name, rules, quantities, free) => {
  expect(earnedIn(rules, quantities)).toEqual(free);
});

// The price of 90 misses the 100 that is needed, but with 20% tax it is 108, so only the last
// argument decides.
test('an amount can count with its tax', () => {
  const taxed = [
    { id: 'A', price: { basePrice: 90, tax: [{ type: 'VAT', value: 20, valueType: '%' }] } },
    { id: 'cup' },
  ];
  const rules = [spend('M', 100, [], true)];
  expect(earnedIn(rules, { A: 1 }, taxed)).toEqual([]);
  expect(earnedIn(rules, { A: 1 }, taxed, true)).toEqual([['cup', 1, 'M']]);
});

// Both rules count the same six units: the first does not use them up for the second.
describe('a second promotion on a brand', () => {
  const rules = [buyGet('R1', 'cup', ofBrand), buyGet('R2', 'pen', ofBrand)];

  test('gives its own gift', () => {
    expect(earnedIn(rules, { A: 6 })).toEqual([
      ['cup', 1, 'R1'],
      ['pen', 1, 'R2'],
    ]);
  });

  // In all three cases only the second promotion drops out, and the first still gives its cup. The
  // changed products and rules are copies, so the shared lists stay as they are for other tests.
  test('gives nothing while its gift is out of stock, where the store has no such product, or after its end', () => {
    const soldOut = products.map(product => (product.id === 'pen' ? { ...product, outStock: true } : product));
    const withoutPens = products.filter(({ id }) => id !== 'pen');
    expect(earnedIn(rules, { A: 6 }, soldOut)).toEqual([['cup', 1, 'R1']]);
    expect(earnedIn(rules, { A: 6 }, withoutPens)).toEqual([['cup', 1, 'R1']]);
    const ended = rules.map(rule => (rule.id === 'R2' ? { ...rule, endDate: '2021-01-01' } : rule));
    expect(earnedIn(ended, { A: 6 })).toEqual([['cup', 1, 'R1']]);
  });
});

describe('gifts to choose', () => {
  // Each 5 units of the brand give 2 units to choose, up to 4 in all.
  const choose = (id: Id, ...giftProducts: Id[]) =>
    promotion(
      id,
      PromotionType.BuyXGetYFromList,
      [{ buy_qty: 5 }, { reward_qty: 2 }, { max_allowed_items: 4 }, {}, {}, { giftProducts }],
      [...ofBrand],
    );
  const offersFor = (
    rules: PromotionRule[],
    quantity: number,
    choices?: Parameters<typeof GetFreeProductsFromYList>[3],
  ) => GetFreeProductsFromYList(testStore('Turkey', products, rules).basket({ A: quantity }), rules, products, choices);

  // Each gift on offer carries the full 2 units, because the store may take them all of one kind;
  // they are not shared out beforehand. The pen appears under both promotions, told apart by
  // promotion id.
  test('are offered with all units each, and each promotion offers its own', () => {
    const offers = offersFor([choose('Y1', 'cup', 'pen'), choose('Y2', 'pen')], 5);
    expect(offers.map(({ promoId, freeProducts }) => [promoId, ...freeProducts.map(free => free.product.id)])).toEqual([
      ['Y1', 'cup', 'pen'],
      ['Y2', 'pen'],
    ]);
    expect(offers[0]).toMatchObject({
      freeProductQty: 2,
      selectedFreeProductsCount: 0,
      freeProducts: [{ freeProductQty: 2 }, {}],
    });
    expect(offersFor([choose('Y1', 'cup')], 4)).toEqual([]);
  });

  // Five of A meet the product condition and the brand condition, 2 units for each. They are
  // joined into one offer of 4, with the two gifts listed once.
  test('are one choice where a promotion is reached by two conditions', () => {
    const rule = { ...choose('Y1', 'cup', 'pen'), conditions: [{ type: listed, products: ['A'] }, ...ofBrand] };
    expect(offersFor([rule], 5)).toMatchObject([{ promoId: 'Y1', freeProductQty: 4, freeProducts: [{}, {}] }]);
  });

  // At 9 units the offer is still 2, equal to the two cups chosen, so they stay. At 10 it grows to
  // 4 and the choice is emptied, not topped up. It is emptied too when the promotion no longer
  // offers the cup.
  test('a choice stays as long as it adds up and is offered', () => {
    const rules = [choose('Y1', 'cup')];
    const chosen = offersFor(rules, 5).map(offer => ({
      ...offer,
      selectedFreeProducts: [{ product: { id: 'cup', quantity: 2 }, freeProductQty: 2 }],
    }));
    expect(offersFor(rules, 9, chosen)[0]?.selectedFreeProductsCount).toBe(2);
    expect(offersFor(rules, 10, chosen)[0]).toMatchObject({ freeProductQty: 4, selectedFreeProducts: [] });
    expect(offersFor([choose('Y1', 'pen')], 9, chosen)[0]?.selectedFreeProducts).toEqual([]);
  });
});

describe('points', () => {
  // `multi_list` makes the listed products count together; without it each is counted on its own
  // line.
  const points = (conditions: PromotionRule['conditions'], maxAllowPoint?: number, multi_list = false) =>
    promotion(
      'P',
      PromotionType.BxGyPoints,
      [{ buy_qty: 4 }, { point: 10 }, {}, {}, { maxAllowPoint }, { multi_list }],
      [...(conditions ?? [])],
    );

  // The limit is on how many times the points are given, not on the points: 20 units hold five
  // fours, cut to three, so 30 points instead of 50.
  test.each([
    { quantity: 3, most: 3, earned: undefined },
    { quantity: 9, most: 3, earned: 20 },
    { quantity: 20, most: 3, earned: 30 },
    { quantity: 20, most: undefined, earned: 50 },
  ])('10 for each 4, at most $most times: a line of $quantity earns $earned', ({ quantity, most, earned }) => {
    const { priced } = testStore('Turkey', products, [points([{ type: listed, products: ['A'] }], most)]);
    expect(GetPointsByProduct(quantity, priced[0]?.discount.promotion)?.freeRewardPoints).toBe(earned);
  });

  // B has no size, so only A counts for size L. The list names C before A, yet the ids come back
  // as A, C. The last case is empty although 9 units are enough, because a product alone is left
  // to `GetPointsByProduct`.
  test.each<[string, PromotionRule, Record<string, number>, unknown[]]>([
    ['a brand', points(ofBrand), { A: 2, B: 3 }, [{ productIds: ['A', 'B'], promoRewardPoints: 10 }]],
    ['a size', points([{ type: ProductSizeCond, id: 'L', name: 'L' }]), { A: 4, B: 4 }, [{ productIds: ['A'] }]],
    [
      'a list',
      points([{ type: listed, products: ['C', 'A'] }], undefined, true),
      { A: 3, C: 1 },
      [{ productIds: ['A', 'C'], promoRewardPoints: 10 }],
    ],
    ['a product alone', points([{ type: listed, products: ['A'] }]), { A: 9 }, []],
  ])('of %s', (_name, rule, quantities, earned) => {
    const lines = testStore('Turkey', products, [rule]).basket(quantities);
    expect(GetPointsByCart(lines, [rule])).toMatchObject(earned);
    expect(GetPointsByCart(lines, [rule])).toHaveLength(earned.length);
  });
});
