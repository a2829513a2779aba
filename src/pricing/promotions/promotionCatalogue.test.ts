/*
 * Tests how rules are matched with a store's products, its content and its orders. Two rules are
 * shared by the tests: one for a brand, which finds its products through the catalogue, and one
 * that lists its products by id. Tests that need more fields spread them into copies, so the
 * shared rules stay as they are.
 */
import type { Product } from '@/pricing/products/types';
import { promotion, testStore } from '@/pricing/testStore';

import { setOnlineFixedDiscountConfig } from './onlinePromotions';
import { addQuantityForEligiblePromotion, GetPromotionProduct, GetPromotionsProductIds } from './promotionCatalogue';
import { GetPromotionKeysForOrder } from './promotionKeys';
import { PromoConditionType, PromotionType } from './vocabulary';

const { Product: listed, Brand, ProudctCombinationCondition } = PromoConditionType;

/**
 * A is out of stock, B has no display order and C has no brand, so the brand rule finds A and B
 * while the list rule names C and B.
 */
const products: Product[] = [
  { id: 'A', brandId: 1, routeTypeId: 1, outStock: true },
  { id: 'B', brandId: 1, routeTypeId: 2, displayOrder: null },
  { id: 'C', routeTypeId: 2, displayOrder: 1 },
];
const { priced } = testStore('Turkey', products);
const ofBrand = promotion(1, PromotionType.LayeredDiscount, [], [{ type: Brand, id: 1 }]);
const ofList = promotion(2, PromotionType.BUYXGETY, [{ buy_qty: 6 }], [{ type: listed, products: ['C', 'B'] }]);

test('the products of the promotions that the content shows, in stock first', () => {
  const shown = (...ids: number[]) =>
    GetPromotionProduct(
      priced,
      [ofBrand, ofList],
      ids.map(promotionID => ({ promotionID })),
    ).map(({ id }) => id);
  // B belongs to both rules but is shown once. C leads with its display order of 1, B follows
  // without one, and A comes last because it is out of stock.
  expect(shown(1, 2)).toEqual(['C', 'B', 'A']);
  expect(shown(2)).toEqual(['C', 'B']);
  expect(shown()).toEqual([]);
  // The route type drops A from the brand rule and leaves B. The list keeps its written order, and
  // B stays in twice because this function does not remove duplicates.
  expect(GetPromotionsProductIds([{ ...ofBrand, routeTypeId: 2 }, ofList], priced)).toEqual(['B', 'C', 'B']);
});

test('what the card of a promotion puts into the basket', () => {
  const combination = promotion(
    3,
    PromotionType.ProductCombinationDiscount,
    [],
    [{ type: ProudctCombinationCondition, productsCombinationData: [{ id: 'A', quantity: 2 }] }],
  );
  // The threshold of 6 is given without checking that the rule lists A. The combination gives the
  // 2 units of its part for A, and a layered promotion has no quantity to add.
  const quantities = [ofList, combination, ofBrand].map(rule => addQuantityForEligiblePromotion([rule], 'A'));
  expect(quantities).toEqual([6, 2, 0]);
});

test('the external ids of the promotions that applied, a tier with its own benefit', () => {
  const benefits = [{ benefitsexternalId: 'b0' }, { benefitsexternalId: 'b1' }, { benefitsexternalId: 'b2' }];
  const rules = [
    { ...ofBrand, externalId: 'x1', benefits },
    { ...ofList, externalId: 'x2', benefits },
  ];
  const promotions = { buyXGetY: { promoId: 2 }, layered: { promoId: 1 }, bXgYPoints: { promoId: 9 } };
  // Promotion 9 has not applied and leaves no key. The tier index of 2 picks b2 for the layered
  // promotion only; the other one takes its first benefit. The order follows the promotions of the
  // line, not the rules.
  expect(GetPromotionKeysForOrder(promotions, new Set([1, 2]), rules, 2)).toMatchObject({
    externalIds: ['x2', 'x1'],
    benefits: ['b0', 'b2'],
  });
  expect(GetPromotionKeysForOrder(promotions, new Set([2]), rules, 2).externalIds).toEqual(['x2']);
});

test('content that hides its banner marks the promotion, and no content takes the mark away', () => {
  // The marks are written onto the rules themselves, so the test works on copies.
  const rules = { promotions: [{ ...ofBrand }, { ...ofList }] };
  setOnlineFixedDiscountConfig(
    [
      { promotionID: 1, hideBanner: true },
      { promotionID: 2, hideBanner: false },
    ],
    rules,
  );
  setOnlineFixedDiscountConfig([{ promotionID: 1, hideBanner: false }], rules);
  expect(rules.promotions.map(({ isOnlineFixedPromo }) => isOnlineFixedPromo)).toEqual([true, undefined]);
});
