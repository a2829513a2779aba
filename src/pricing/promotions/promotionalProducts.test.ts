/*
 * Checks which products a promotion is bound to, and with which gift, by running
 * `GetPromotionalProducts` on one rule at a time against a small catalogue. The table of cases
 * goes through `boundTo`, which reduces the result to product ids; the tests after it look at
 * dates, list order, gifts and the welcome discount. No test writes to the shared catalogue, so
 * their order doesn't matter.
 */
import type { Id, Product } from '@/pricing/products/types';
import { promotion } from '@/pricing/testStore';

import { GetPromotionalProducts } from './promotionalProducts';
import type { PromotionField, PromotionRule } from './types';
import { PromoConditionType, PromotionType } from './vocabulary';

/**
 * Renamed because `Product` is already the imported type here.
 */
const { Product: listed, Brand, Category, ProductSizeCond, ProudctCombinationCondition } = PromoConditionType;

/**
 * B shares its brand with A but is out of stock, C shares category and size with A, and A alone
 * has a route. `gone` has no attributes, so no brand or category can find it, just a list or a
 * gift that names it.
 */
const products: Product[] = [
  { id: 'A', brandId: 1, categoryId: 5, productSize: 'L', routeTypeId: 2 },
  { id: 'B', brandId: 1, outStock: true },
  { id: 'C', brandId: 2, categoryId: 5, productSize: 'L' },
  { id: 'gone', outStock: true },
];

/**
 * Values are found by position: for `BUYXGETY` the gift stands at index 3, so the empty record has
 * to keep index 2 filled.
 */
const giftFields = (gift: Id): PromotionField[] => [{ buy_qty: 6 }, { reward_qty: 1 }, {}, { gift_product: gift }];
/**
 * Keeps order and repeats. An omitted `now` arrives as undefined, which lets the current time take
 * over.
 */
const boundTo = (rule: PromotionRule, now?: number) =>
  GetPromotionalProducts({ promotions: [rule] }, products, now).promotionalProducts.map(({ productId }) => productId);

// In the route case, category 5 finds A and C, but C has no route and drops out. In the last case,
// brand 1 finds A and B, and the rule's own `productId` is spread over both bindings, hence C
// twice.
test.each<[string, PromotionRule, (Id | null)[]]>([
  [
    'a brand binds its products out of stock too',
    promotion(1, PromotionType.BUYXGETY, giftFields('C'), [{ type: Brand, id: 1 }]),
    ['A', 'B'],
  ],
  [
    'a gift out of stock binds nothing',
    promotion(1, PromotionType.BUYXGETY, giftFields('gone'), [{ type: Brand, id: 1 }]),
    [],
  ],
  [
    'a list binds what is in stock',
    promotion(1, PromotionType.BUYXGETY, giftFields('C'), [{ type: listed, products: ['C', 'B', 'A', 'X'] }]),
    ['C', 'A'],
  ],
  [
    'a percentage stays on products out of stock',
    promotion(1, PromotionType.FixedPercentDiscount, [], [{ type: listed, products: ['B', 'A'] }]),
    ['B', 'A'],
  ],
  [
    'two conditions bind a product twice, in a fixed order',
    promotion(
      1,
      PromotionType.LayeredDiscount,
      [],
      [
        { type: ProductSizeCond, name: 'L' },
        { type: Category, id: 5 },
      ],
    ),
    ['A', 'C', 'A', 'C'],
  ],
  [
    'a list that is counted together binds as a whole',
    promotion(
      1,
      PromotionType.ProductListDiscount,
      [{}, {}, { gift_product: 'C' }],
      [{ type: listed, products: ['A', 'B'] }],
    ),
    ['A', 'B'],
  ],
  [
    'each list of a layered combination needs a product in stock',
    promotion(
      1,
      PromotionType.LayeredAndPercentageDiscount,
      [],
      [
        { type: listed, products: ['A'] },
        { type: listed, products: ['B'] },
      ],
    ),
    [],
  ],
  [
    'a combination needs all its products in stock',
    promotion(
      1,
      PromotionType.ProductCombinationDiscount,
      [{}, {}, { gift_product: 'C' }],
      [{ type: ProudctCombinationCondition, productsCombinationData: [{ id: 'C' }, { id: 'A' }] }],
    ),
    ['C', 'A'],
  ],
  [
    'a promotion of the whole basket has no product',
    promotion(
      1,
      PromotionType.BuyXAmountGetYItem,
      [{}, {}, {}, {}, {}, { gift_product: 'C' }, { withOutCondition: true }],
      [],
    ),
    [null],
  ],
  [
    'a route leaves out products of other routes',
    promotion(1, PromotionType.LayeredDiscount, [], [{ type: Category, id: 5 }], { routeTypeId: 2 }),
    ['A'],
  ],
  [
    'a rule that is bound already keeps its product',
    Object.assign(promotion(1, PromotionType.LayeredDiscount, [], [{ type: Brand, id: 1 }]), { productId: 'C' }),
    ['C', 'C'],
  ],
])('%s', (_name, rule, ids) => {
  expect(boundTo(rule)).toEqual(ids);
});

test('a promotion runs from its first to its last moment', () => {
  const dates = { startDate: '2024-05-01T00:00:00Z', endDate: '2024-05-31T23:59:59Z' };
  const rule = promotion(1, PromotionType.LayeredDiscount, [], [{ type: Category, id: 5 }], dates);
  // Category 5 finds two products in stock and this type needs no gift, so an empty list can come
  // from the dates alone.
  const isBoundAt = (time: string) => boundTo(rule, Date.parse(time)).length > 0;
  expect(isBoundAt('2024-04-30T23:59:59Z')).toBe(false);
  expect(isBoundAt('2024-05-01T00:00:00Z')).toBe(true);
  expect(isBoundAt('2024-06-01T00:00:00Z')).toBe(false);
  // A missing end date means that the promotion doesn't run, not that it runs on without end.
  expect(boundTo({ ...rule, endDate: null })).toEqual([]);
});

test('the products of the second list of a layered combination say so', () => {
  const rule = promotion(
    1,
    PromotionType.LayeredAndPercentageDiscount,
    [],
    [
      { type: listed, products: ['A'] },
      { type: listed, products: ['C'] },
    ],
  );
  // `conditionOrder` is the index of the condition that lists the product, and the gift is `true`
  // because this type needs none.
  expect(GetPromotionalProducts({ promotions: [rule] }, products).promotionalProducts).toMatchObject([
    { productId: 'A', conditionOrder: 0, freeProduct: true },
    { productId: 'C', conditionOrder: 1, freeProduct: true },
  ]);
});

test('a gift to choose is one of those in stock', () => {
  // `giftProducts` is read at index 5, hence the empty records before it.
  const fields = [{ buy_qty: 6 }, { reward_qty: 1 }, {}, {}, {}, { giftProducts: ['C', 'gone', 'A'] }];
  const rule = promotion(1, PromotionType.BuyXGetYFromList, fields, [{ type: Brand, id: 2 }]);
  // Brand 2 finds C alone. The gifts keep the order of the rule's list, with `gone` dropped, and a
  // product may be its own gift.
  expect(GetPromotionalProducts({ promotions: [rule] }, products).promotionalProducts).toMatchObject([
    { productId: 'C', freeProduct: [{ id: 'C' }, { id: 'A' }] },
  ]);
});

test('the welcome discount has no dates', () => {
  // The end date is long past, which would keep the rule from being bound to products, but the
  // welcome discount is looked up without a date check.
  const rule = promotion('W', PromotionType.WelcomeDiscount, [{ percentageDiscount: '10' }], [], {
    endDate: '2021-01-01',
  });
  const { welcomeDiscount } = GetPromotionalProducts({ promotions: [rule] }, products);
  // The percentage is sent as text and comes out as a number.
  expect(welcomeDiscount).toEqual({ percent: 10, promoId: 'W' });
  expect(GetPromotionalProducts(undefined, products).welcomeDiscount).toEqual({ percent: 0, promoId: null });
});
