/*
 * Runs small baskets through pricedParts and joinedParts, and compares the internal order, the
 * external order and the joined basket that is shown. The cases cover gifts, percentages, points
 * and gifts to choose, mostly where a split changes what is earned. Crisps always land in the
 * internal order and cola in the external one once the basket is split.
 */
import { CountrySiteId } from '@/config/markets';
import type { Id, Product } from '@/pricing/products/types';
import type { PromotionField, PromotionRule, YListFreeGoods } from '@/pricing/promotions/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion, testStore } from '@/pricing/testStore';

import { joinedParts, pricedParts } from './pricedParts';
import type { CartPricing } from './types';

const products: Product[] = [
  { id: 'crisps', categoryType: 'SNACK', price: { basePrice: 10 } },
  { id: 'cola', categoryType: 'BEVERAGE', price: { basePrice: 10 } },
  { id: 'nuts', categoryType: 'SNACK', price: { basePrice: 5 } },
];
/**
 * In the cases below one cola leaves the basket whole, while two split it.
 */
const splitRule = { split: 'Y', type: 'Internal,External', hasMoreThanBeverage: 2 };

const listed = (...ids: Id[]) => ({ type: PromoConditionType.Product, products: ids });
const onBoth = (type: string, fields: PromotionField[]) => promotion('P', type, fields, [listed('crisps', 'cola')]);

/**
 * Prices one rule over the given quantities, and adds the joined view as `shown`.
 */
function parts(rule: PromotionRule, quantities: Record<Id, number>, selectedFreeProducts: YListFreeGoods[] = []) {
  const promotions = [rule];
  const lines = testStore('Spain', products, promotions, { hasSplitRule: true }).basket(quantities);
  const context = { siteId: CountrySiteId.Spain, promotions, products, splitRule, selectedFreeProducts };
  const priced = pricedParts(lines, context);
  return { ...priced, shown: joinedParts(lines, priced) };
}

/**
 * Writes gifts as text such as "1 nuts, 2 cola"; an order that is missing or earns none gives an
 * empty string.
 */
const unitsOf = (priced: CartPricing | undefined) =>
  [...(priced?.freeProducts ?? []), ...(priced?.selectedFreeProductsFromYList ?? [])]
    .map(({ product, freeProductQty }) => `${freeProductQty} ${product.id}`)
    .join(', ');

/**
 * Counts the whole basket's amount, as it names no products.
 */
const forAmount = promotion(
  'P',
  PromotionType.BuyXAmountGetYItem,
  [{ purchaseAmount: 120 }, { reward_qty: 1 }, {}, {}, {}, { gift_product: 'nuts' }, { withOutCondition: true }],
  [],
);
const upToFive = onBoth(PromotionType.ProductListDiscount, [
  { buy_qty: 2 },
  { reward_qty: 1 },
  { gift_product: 'nuts' },
  { max_allowed_items: 5 },
]);

// At 10 each, 7 and 7 come to 140 together but only 70 per order, so the gift for 120 is lost.
// With 3 and 13 the cola order reaches 130 by itself. In the last row 20 crisps would earn 10 but
// stop at 5, and 8 cola earn 4, so 9 are shown although one order is limited to 5.
test.each<[string, PromotionRule, number, number, string[]]>([
  ['that only the whole basket earns', forAmount, 7, 7, ['', '', '']],
  ['that one order earns', forAmount, 3, 13, ['', '1 nuts', '1 nuts']],
  ['that both orders earn, each up to its maximum', upToFive, 20, 8, ['5 nuts', '4 nuts', '9 nuts']],
])('a gift %s', (_, rule, crisps, cola, expected) => {
  const { internal, external, shown } = parts(rule, { crisps, cola });
  expect([internal, external, shown].map(unitsOf)).toEqual(expected);
});

test('a percentage on snacks with drinks ends where the basket is split, and each order has its own points', () => {
  const combination = promotion(
    'P',
    PromotionType.LayeredAndPercentageDiscount,
    [{ buy_quantity: '1,1' }, { percentage: 10 }],
    [listed('crisps'), listed('cola')],
  );
  const discounts = (cola: number) =>
    parts(combination, { crisps: 1, cola }).shown.cartproducts.map(
      ({ derivedPromoDiscount }) => derivedPromoDiscount.layeredCombination,
    );
  // With one cola the basket stays whole, and 10% of 10 is 1 on each line. The second cola splits
  // it, and neither order holds both lists any more.
  expect([discounts(1), discounts(2)]).toEqual([
    [1, 1],
    [0, 0],
  ]);

  const points = onBoth(PromotionType.BxGyPoints, [{ buy_qty: 2 }, { point: 5 }]);
  const { internal, external, shown } = parts(points, { crisps: 2, cola: 4 });
  const earned = [internal, external, shown].map(priced =>
    priced?.productsWithPromoPoints?.map(entry => `${entry.products} ${entry.points}`),
  );
  // Two crisps earn 5 points once and four cola earn them twice. The joined view keeps an entry
  // per order and does not add them up.
  expect(earned).toEqual([['crisps 5'], ['cola 10'], ['crisps 5', 'cola 10']]);
});

describe('gifts to choose that both orders earn', () => {
  const choice = onBoth(PromotionType.BuyXGetYFromList, [
    { buy_qty: 2 },
    { reward_qty: 1 },
    {},
    {},
    {},
    { giftProducts: ['nuts', 'cola'] },
  ]);
  const quantities = { crisps: 4, cola: 6 };
  // Priced without a choice first, since the choice has to carry the promotion id of a real offer.
  const [offer, ...others] = parts(choice, quantities).shown.freeProductsFromYList ?? [];

  function choosing(...units: [id: Id, quantity: number][]) {
    // Stops with a clear message, where reading the promotion id of a missing offer would fail
    // obscurely.
    if (!offer) throw new Error('Nothing is offered.');
    const selectedFreeProducts = units.map(([id, quantity]) => ({
      product: { id, quantity },
      promoId: offer.promoId,
      freeProductQty: quantity,
    }));
    return parts(choice, quantities, [{ ...offer, selectedFreeProducts }]);
  }

  test('are one offer, whose choice goes out with both', () => {
    // 4 crisps earn 2 units and 6 cola earn 3, offered together as 5.
    expect([offer?.freeProductQty, others]).toEqual([5, []]);
    const { internal, external, shown } = choosing(['nuts', 3], ['cola', 2]);
    // The internal order takes its 2 units from the start of the choice; the nut and the 2 cola
    // that remain go to the external one.
    expect([internal, external, shown].map(unitsOf)).toEqual(['2 nuts', '1 nuts, 2 cola', '3 nuts, 2 cola']);
    expect(shown.freeProductsFromYList).toMatchObject([{ freeProductQty: 5, selectedFreeProductsCount: 5 }]);
    // What is shown as chosen is the next recomputation's choice.
    expect(parts(choice, quantities, shown.freeProductsFromYList).shown).toEqual(shown);
  });

  test('are chosen anew when the choice does not add up', () => {
    // Three units are chosen where five are due, so none of them is kept.
    expect(unitsOf(choosing(['nuts', 3]).shown)).toBe('');
  });
});
