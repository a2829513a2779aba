/*
 * Tests percentage promotions from the price shown on a product to the net price of a cart line. A
 * small store is built from a few products and rules: its priced products tell what a percentage
 * would give, and its basket tells whether enough units are there to earn it. The first group
 * looks at prices alone, the second at the tiers and combinations that a basket reaches, the third
 * at the amounts taken off cart lines. Unless a test sets its own price, a unit costs 100 with 20
 * % tax, so the expected numbers can be worked out by hand.
 */
import { CountrySiteId } from '@/config/markets';
import { GetCartProducts } from '@/pricing/basket/cartPricing';
import type { Id, Product } from '@/pricing/products/types';
import { promotion, testStore } from '@/pricing/testStore';

import { getFixedPercentDiscount } from './fixedDiscounts';
import {
  checkIfLayeredCombPromoIsApplied,
  checkIfLayeredPromoIsApplied,
  GetLayeredPromotionPercentage,
} from './layeredDiscounts';
import type { AppliedLayeredTier, PromotionField, PromotionRule } from './types';
import { PromoConditionType, PromotionType } from './vocabulary';

const { Product: listed, Brand, Category, SubCategory } = PromoConditionType;

const vat = [{ type: 'VAT', value: 20, valueType: '%' }];
const product = (id: Id, more: Partial<Product> = {}): Product => ({
  id,
  externalId: `E${id}`,
  brandId: 1,
  price: { basePrice: 100, tax: vat },
  ...more,
});
/**
 * A and B share brand 1 and C stands apart in brand 2, so a basket with C shows that a foreign
 * line is not counted.
 */
const products = [product('A'), product('B'), product('C', { brandId: 2 })];

/**
 * The empty objects hold places: the code reads these values by their position in the list, so the
 * online flag has to stay seventh even though nothing stands between it and the percentage.
 */
const percentage = (
  id: Id,
  percent: number,
  buy_qty: number,
  conditions: PromotionRule['conditions'],
  online = false,
) =>
  promotion(
    id,
    PromotionType.FixedPercentDiscount,
    [{ buy_qty }, { fixed_discount: percent }, {}, {}, {}, {}, { onlineDiscount: online }],
    [...(conditions ?? [])],
  );

describe('prices under a percentage', () => {
  const ofBrand = [{ type: Brand, id: 1 }];
  const tiers = [{ first_layered_discount: '10' }, { buy_qty: '5' }];
  const layered = promotion('L', PromotionType.LayeredDiscount, tiers, ofBrand);
  // The thresholds of 5 play no part in this group, because a price is worked out for a product
  // before any quantity is known.
  const rules = [percentage('N', 10, 5, ofBrand, true), percentage('F', 20, 5, ofBrand), layered];

  // Both markets take 100 down to 90, 72 and 64.8, each percentage off what the one before it
  // left. Turkey shows these net prices, while Russia shows them with 20 % tax: 90 becomes 108, 72
  // becomes 86.4 and 64.8 becomes 77.76.
  test.each<[keyof typeof CountrySiteId, number, number, number]>([
    ['Turkey', 90, 72, 64.8],
    ['Russia', 108, 86.4, 77.76],
  ])('%s: online, then ordinary, then layered', (market, online, ordinary, tier) => {
    const promotions = testStore(market, products, rules).priced[0]?.discount.promotion;
    expect(promotions?.onlineFixedDiscount?.fixedPricing).toMatchObject({ price: online, isOnlineFixedPromo: true });
    expect(promotions?.fixedDiscount?.fixedPricing).toMatchObject({ price: ordinary, isOnlineFixedPromo: false });
    expect(promotions?.layered?.layeredPricing).toMatchObject([{ price: tier, qty: '5', discountPercent: '10' }]);
  });

  test('the welcome discount lowers the tax alone, and a base unit has its share of the price', () => {
    // The sale unit holds six base units of 10 and so costs 60 before any discount. The price of
    // 63.6 is 54 plus the tax of 9.6, without the welcome discount taken off, and a sixth of it is
    // the unit price of 10.6.
    const sixPack = product('A', { price: { basePrice: 10, tax: vat, saleUoms: [{ conversionMultiplierToBase: 6 }] } });
    const { priced } = testStore('Russia', [sixPack], [percentage('F', 10, 1, ofBrand)], {
      welcomeDiscountPercent: 10,
    });
    // 60 less 10 % is 54; the tax is 20 % of 54 - 6.
    expect(priced[0]?.discount.promotion?.fixedDiscount?.fixedPricing).toMatchObject({
      discount: 6,
      tax: 9.6,
      price: 63.6,
      unitPrice: 10.6,
    });
  });

  // The order of the rules decides, not the size of the discount: F1 with 5 % wins over F2 with 50
  // %.
  test('of two promotions of one kind the first counts', () => {
    const { priced } = testStore('Turkey', products, [
      percentage('F1', 5, 1, ofBrand),
      percentage('F2', 50, 1, ofBrand),
    ]);
    expect(priced[0]?.discount.promotion?.fixedDiscount).toMatchObject({ promoId: 'F1', fixedPercentDiscount: 5 });
  });
});

describe('layered promotions', () => {
  // The tiers start at 10, 20 and 30 units. Each has field names of its own, which is how a
  // layered value is found wherever it stands in the list.
  const fields: PromotionField[] = [
    { first_layered_discount: 5, buy_qty: 10 },
    { second_layered_discount: 10, buy_qty_second: 20 },
    { third_layered_discount: 15, buy_qty_third: 30 },
  ];
  // The second tier now also asks for 6 units of the product whose external id is EC, which is the
  // id that the helper above gives to C.
  const needingC: PromotionField[] = [
    ...fields,
    { second_layered_condition: 6, second_layered_product_condition: 'EC' },
  ];

  // In the second case A and B make 25 units, enough for 20 but not for 30, and the 9 of C are
  // left out. In the fourth, 25 units would reach the second tier, but 5 of C are one too few, so
  // the basket falls back to the first tier and its 5 %. With nothing reached, the result
  // describes the highest tier as something to aim for.
  test.each<[string, PromotionField[], Record<string, number>, AppliedLayeredTier, number]>([
    ['nothing reached', fields, { A: 9 }, { maxPercentage: 15, applicableQty: 30, showBanner: true }, 0],
    ['lines of the brand count together', fields, { A: 20, B: 5, C: 9 }, { index: 1, qty: 20, showBanner: true }, 10],
    ['the last tier', fields, { A: 30 }, { index: 2, discountPercent: 15, showBanner: false }, 15],
    ['an extra product that is missing', needingC, { A: 25, C: 5 }, { index: 0, discountPercent: 5 }, 5],
    ['an extra product that is there', needingC, { A: 25, C: 6 }, { index: 1, discountPercent: 10 }, 10],
  ])('%s', (_name, layers, quantities, tier, percent) => {
    const rule = promotion('L', PromotionType.LayeredDiscount, layers, [{ type: Brand, id: 1 }]);
    const { priced, basket } = testStore('Turkey', products, [rule]);
    const lines = basket(quantities);
    expect(GetLayeredPromotionPercentage(lines, priced[0]?.discount.promotion)).toMatchObject(tier);
    // Despite its name this gives the percentage itself, with 0 for a basket that has earned
    // nothing.
    expect(checkIfLayeredPromoIsApplied(lines)).toBe(percent);
  });

  test('a sale unit can count as several units', () => {
    // Each sale unit counts twice, so 4 make 8 and miss the first tier at 10, while 5 make exactly
    // 10 and earn its 5 %.
    const double = product('A', { price: { basePrice: 100, campaignMultiplier: 2 } });
    const rule = promotion('L', PromotionType.LayeredDiscount, fields, [{ type: Brand, id: 1 }]);
    const { basket } = testStore('Turkey', [double], [rule]);
    expect([4, 5].map(quantity => checkIfLayeredPromoIsApplied(basket({ A: quantity })))).toEqual([0, 5]);
  });

  test.each([
    { quantities: { A: 10, C: 4 }, percent: 0 },
    { quantities: { A: 10 }, percent: 0 },
    { quantities: { A: 10, C: 5 }, percent: 8 },
  ])('a combination of 10 A and 5 C with $quantities gives $percent %', ({ quantities, percent }) => {
    // The numbers in the quantity text belong to the conditions in their order: 10 for the list
    // with A, 5 for the list with C. Both must be met, so 10 of A with 4 of C, or with none, give
    // nothing.
    const rule = promotion(
      'K',
      PromotionType.LayeredAndPercentageDiscount,
      [{ buy_quantity: '10,5', percentage: 8 }],
      [
        { type: listed, products: ['A'] },
        { type: listed, products: ['C'] },
      ],
    );
    const { priced, basket } = testStore('Turkey', products, [rule]);
    const lines = basket(quantities);
    // The third priced product is C, so the quantity reported is its own 5 out of the pair, and
    // the price is 100 less 8 %. An unmet combination gives an empty object.
    const reached = GetLayeredPromotionPercentage(lines, priced[2]?.discount.promotion);
    expect(reached).toEqual(percent ? expect.objectContaining({ price: 92, index: 0, qty: '5' }) : {});
    expect(checkIfLayeredCombPromoIsApplied(lines)).toBe(percent);
  });
});

describe('fixed percentages', () => {
  // Only the first cart line is returned, which is that of A. The other products matter here just
  // for the quantities they add to a threshold.
  const of = (promotions: PromotionRule[], quantities: Record<string, number>, isReturn = false) => {
    const { basket } = testStore('Turkey', products, promotions);
    return GetCartProducts(basket(quantities), { siteId: CountrySiteId.Turkey, isReturn }).cartproducts[0];
  };
  const ofBrand = [{ type: Brand, id: 1 }];

  // Five of A cost 500, so 10 % is 50. With B the brand has 5 + 7 = 12 units and meets the
  // threshold, while 5 + 6 = 11 does not. Under a product list the 5 of A stand alone against 6.
  // In the last case the brand would be enough, but no product has the subcategory that comes
  // after it.
  test.each<[string, PromotionRule['conditions'], number, Record<string, number>, number]>([
    ['lines of a brand count together', ofBrand, 12, { A: 5, B: 7 }, 50],
    ['too few', ofBrand, 12, { A: 5, B: 6, C: 9 }, 0],
    ['a product counts its own line', [{ type: listed, products: ['A', 'B'] }], 6, { A: 5, B: 7 }, 0],
    ['no threshold, no discount', ofBrand, 0, { A: 5 }, 0],
    [
      'the last condition that counts decides',
      [...ofBrand, { type: Category, id: 9 }, { type: SubCategory, id: 1 }],
      1,
      { A: 5 },
      0,
    ],
  ])('%s', (_name, conditions, needed, quantities, discount) => {
    expect(of([percentage('F', 10, needed, conditions)], quantities)).toMatchObject({
      derivedNetPrice: 500 - discount,
      derivedPromoDiscount: { fixedDiscount: discount, fixedPercentDiscount: discount ? 10 : 0 },
    });
  });

  test('the ordinary price counts when both are reached, the online one alone otherwise', () => {
    const online = percentage('N', 10, 1, ofBrand, true);
    // Two units cost 200. The online 10 % takes 20 and leaves 180, the ordinary 20 % of that takes
    // 36 and leaves 144, and the tax is 20 % of 144.
    const both = of([online, percentage('F', 20, 1, ofBrand)], { A: 2 });
    expect(both).toMatchObject({
      derivedNetPrice: 144,
      derivedTax: 28.8,
      derivedPromoDiscount: {
        fixedDiscount: 36,
        fixedPercentDiscount: 20,
        onlineFixedDiscount: 20,
        onlineFixedPercentDiscount: 10,
        isOnlineFixedDiscount: false,
      },
    });
    expect(of([online], { A: 2 })).toMatchObject({
      derivedNetPrice: 180,
      derivedPromoDiscount: { fixedDiscount: 0, fixedPercentDiscount: 0, isOnlineFixedDiscount: true },
    });
    // A return gets no promotion, so the line is back at the full 200 with 40 tax.
    expect(of([online], { A: 2 }, true)).toMatchObject({
      derivedNetPrice: 200,
      derivedTax: 40,
      derivedPromoDiscount: { onlineFixedDiscount: 0 },
    });
  });

  // The brand reaches 12 units and earns the online rule, but no product is in category 9. If the
  // two were told apart by id alone, the ordinary discount would be given along with the online
  // one.
  test('rules that share an id count by themselves', () => {
    const online = percentage('F', 10, 12, ofBrand, true);
    const ordinary = percentage('F', 20, 12, [{ type: Category, id: 9 }]);
    expect(of([online, ordinary], { A: 5, B: 7 })).toMatchObject({
      derivedPromoDiscount: { fixedDiscount: 0, onlineFixedDiscount: 50 },
    });
  });

  test('Brazil rounds each line, Poland the tax of each line', () => {
    // A case of ten: the line costs its cases, not as many single units.
    const item = { id: 'A', derivedTax: 0.333, discountedBasePriceValue: 0.1111, netPriceValue: 1.444 };
    const priceIn = (market: 'Brazil' | 'Poland', totalPriceDecimalPlaces?: number) => {
      const terms = { siteId: CountrySiteId[market], totalPriceDecimalPlaces };
      const [line] = GetCartProducts([{ id: 'A', item, quantity: 2 }], terms).cartproducts;
      return [line?.derivedTax, line?.derivedNetPrice];
    };
    // Twice 0.333 is 0.666 and twice 1.444 is 2.888. Brazil rounds both, to whole numbers when no
    // decimal places are given; Poland rounds the tax and leaves the net price as it is.
    expect(priceIn('Brazil', 2)).toEqual([0.67, 2.89]);
    expect(priceIn('Brazil')).toEqual([1, 3]);
    expect(priceIn('Poland', 2)).toEqual([0.67, 2.888]);
  });

  // Callers get zeros and false rather than null, so they need no check for an empty basket.
  test('a basket without lines has no discount', () => {
    expect(getFixedPercentDiscount([])).toMatchObject({ fixedPercentDiscount: 0, isOnlineDiscountApplied: false });
  });
});
