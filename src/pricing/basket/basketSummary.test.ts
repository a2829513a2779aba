/*
 * Prices small baskets and checks what the summary functions make of them, market by market. A
 * basket goes from a test store through GetCartProducts, and the priced lines then go, with the
 * site and delivery details, into a summary function. Expected amounts are worked out by hand from
 * round prices, so a changed figure points to a changed rule. The later groups subtract returned
 * goods, compare the internal with the external warehouse, and cover rules that hold in single
 * markets.
 */
import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import { CountrySiteId, type Market, markets } from '@/config/markets';
import { getTaxType, TaxType } from '@/pricing/products/taxes';
import type { Product, ProductPrice } from '@/pricing/products/types';
import { PromotionType } from '@/pricing/promotions/vocabulary';
import { promotion, testStore } from '@/pricing/testStore';

import {
  GetBasketPageSummary,
  GetBasketSummary,
  GetBasketSummaryWithReturn,
  GetPricingSummaryWithReturn,
  type SummaryRequest,
} from './basketSummary';
import { GetCartProducts } from './cartPricing';
import type { BasketSummary, SplitRule } from './types';

const percent = (type: string, value: number) => ({ type, value, valueType: '%' });

/** The request for a basket of one product. */
function requestFor(market: Market, price: ProductPrice, quantity: number, more: Partial<SummaryRequest> = {}) {
  const siteId = CountrySiteId[market];
  // The store must be told about a split rule before the lines are priced. An empty rule object
  // counts as one here, since Boolean({}) is true.
  const settings = { hasSplitRule: Boolean(more.splitRule), enablePriorityCalculation: market === 'Russia' };
  const { basket } = testStore(market, [{ id: 1, categoryType: 'Beverage', price }], [], settings);
  // Pricing gets none of the extra fields. A split rule or cart details reach only the summary,
  // which picks the amounts for the warehouse from the priced lines.
  const products = GetCartProducts(basket({ 1: quantity }), { siteId, totalPriceDecimalPlaces: 2 });
  // The extras are spread last, so they win over the defaults before them.
  return { products, siteId, totalPriceDecimalPlaces: 2, ...more };
}

// Two cases of six bottles at 10, less 10 %: 9 a bottle. Main tax 20 %, sugar tax 5 %, IEPS 8 %.
test.each<[Market, number, number]>([
  ['Argentina', 135, 108],
  ['Brazil', 135, 108],
  ['Chile', 135, 108],
  ['Colombia', 135, 108],
  ['DominicanRepublic', 135, 108],
  ['Mexico', 145.8, 108], // 9 + 0.72 IEPS, and 25 % on both
  ['MexicoWholesaler', 135, 108],
  ['NewZealand', 135, 108],
  ['Poland', 136.08, 113.4], // a levy of 0.45, and 20 % on 9.45
  ['Portugal', 135, 108],
  ['Romania', 135, 108],
  ['Russia', 135, 108],
  ['Spain', 129.6, 108], // 20 % alone: the sugar tax is the external warehouse's
  ['Thailand', 135, 108],
  ['Turkey', 135, 108],
])('%s: two cases cost %p with taxes and %p without', (market, withTaxes, without) => {
  const price: ProductPrice = {
    basePrice: 10,
    saleUoms: [{ conversionMultiplierToBase: 6 }],
    tax: [percent(getTaxType(CountrySiteId[market]), 20), percent(TaxType.SUGAR, 5), percent(TaxType.IEPS, 8)],
    adjustments: [{ id: 1, type: 'ZD30', rate: -10, unit: '%', priority: 1 }],
  };
  const request = requestFor(market, price, 2);
  // Twelve bottles at 9 make 108. Where sugar tax stands beside the main tax, 25 % on that gives
  // 135.
  expect(GetBasketSummary(request).finalAmount).toBe(withTaxes);
  // The page leaves out the main tax but keeps Poland's levy: 108 + 12 x 0.45 = 113.40.
  expect(GetBasketPageSummary(request).finalAmount).toBe(without);
});

// A case of six at 10, less a fixed 4 % and a tier of 6.25 %, is 54. Taxes are on 48, because 6 are the store's welcome:
// main tax 20 % on top of IEPS 8 %, and 0.50 a bottle.
test.each(markets)('%s: a basket under percentages costs what its lines say', market => {
  const siteId = CountrySiteId[market];
  const ofA = [{ type: 'CatalogProduct', products: ['A'] }];
  // The tier works on what the fixed discount leaves: 60 less 2.40 is 57.60, and 6.25 % of that is
  // 3.60, which gives 54.
  const promotions = [
    promotion('F', PromotionType.FixedPercentDiscount, [{ buy_qty: 1 }, { fixed_discount: 4 }], ofA),
    promotion('L', PromotionType.LayeredDiscount, [{ first_layered_discount: 6.25, buy_qty: 1 }], ofA),
  ];
  const price: ProductPrice = {
    basePrice: 10,
    saleUoms: [{ conversionMultiplierToBase: 6 }],
    tax: [
      percent(getTaxType(siteId), 20),
      percent(TaxType.IEPS, 8),
      { type: TaxType.SHIPPING, value: 0.5, valueType: 'Flat' },
    ],
  };
  // The welcome discount is 10 % of the list price of 60, not of the 54 left after the promotions,
  // hence the 6.
  const { basket } = testStore(market, [{ id: 'A', price }], promotions, { welcomeDiscountPercent: 10 });
  const products = GetCartProducts(basket({ A: 1 }), { siteId, totalPriceDecimalPlaces: 2 });

  const { finalAmount } = GetBasketSummary({ products, siteId, totalPriceDecimalPlaces: 2 });
  // Outside Mexico IEPS is not charged: 48 + 9.60 + 6 x 0.50 = 60.60. In Mexico 48 x 1.08 x 1.20
  // is 62.208, and with the 3.00 it rounds to 65.21.
  expect(finalAmount).toBe(market === 'Mexico' ? 65.21 : 60.6);
  // A line's net price still contains the welcome discount, so it lies 6 above the total. The
  // comparison is to cents because the total is already rounded and the line is not.
  expect(products.cartproducts[0]?.derivedNetPrice).toBeCloseTo(showPricesWithOutTax(siteId) ? 54 : finalAmount + 6, 2);
});

/**
 * One unit costs 9 after the discount and 10.80 with VAT. Without sale units a quantity counts
 * single pieces.
 */
const plainPrice: ProductPrice = {
  basePrice: 10,
  tax: [percent(TaxType.VAT, 20)],
  adjustments: [{ id: 1, rate: -10, unit: '%' }],
};

// Turkey lists 20 and counts the 2 as savings, while MexicoWholesaler has them inside a subtotal
// of 18 and shows no savings. Net amount, tax and total must not depend on where the discount is
// shown.
test.each<[Market, Partial<BasketSummary>]>([
  ['Turkey', { subTotalValue: 20, contractualDiscount: 2, totalSave: 2, netAmount: 18, totalTaxValue: 3.6 }],
  ['MexicoWholesaler', { subTotalValue: 18, contractualDiscount: 2, totalSave: 0, netAmount: 18, totalTaxValue: 3.6 }],
])('%s shows the contractual discount in its place', (market, summary) => {
  expect(GetBasketSummary(requestFor(market, plainPrice, 2))).toMatchObject({ ...summary, finalAmount: 21.6 });
});

describe('returns', () => {
  // Two containers at 0.50 are a credit of 1.00, which appears as a negative deposit total.
  const handedBack = { id: 'crate', item: { basePriceValue: 0.5 }, quantity: 2 };
  const returnableProducts = requestFor('Turkey', plainPrice, 1).products;
  const request = requestFor('Turkey', plainPrice, 2, { cartDetails: { depositData: [handedBack] } });

  test('lower the total, and leave the credit for handed-back containers in it', () => {
    // 21.60 less 1.00 for the containers and 10.80 for the returned product
    expect(GetPricingSummaryWithReturn({ ...request, returnableProducts })).toMatchObject({
      finalAmount: 9.8,
      netAmount: 9,
      totalTaxValue: 1.8,
      depositTotal: -1,
      returns: 9,
    });
    // The page total has no VAT: 18 less 1 for the containers and 9 for the returned product. Net
    // amount and tax stay those of the sold goods, because this summary reduces only the total,
    // the deposits and the levy.
    expect(GetBasketSummaryWithReturn({ ...request, returnableProducts })).toMatchObject({
      finalAmount: 8,
      netAmount: 18,
      taxAmount: 3.6,
      returns: 9,
    });
  });

  test('take their own deposits and sugar levy along, so that the rows add up to the total', () => {
    // A bottle costs 9, with a levy of 0.90 and a deposit of 0.50. Three are sold and one comes
    // back, so two of each must remain.
    const price = { ...plainPrice, depositPrice: 0.5, tax: [percent(TaxType.VAT, 20), percent(TaxType.SUGAR, 10)] };
    const sold = requestFor('Poland', price, 3);
    const request = { ...sold, returnableProducts: requestFor('Poland', price, 1).products };

    const page = GetBasketSummaryWithReturn(request);
    expect(page).toMatchObject({ depositTotal: 1, sugarLevy: 1.8, finalAmount: 20.8 });
    // Subtotal and savings still cover all three bottles, so the returns come off here: 30 - 3 - 9
    // = 18. Levy and deposits are already reduced, and 18 + 1.80 + 1 = 20.80.
    const goods = page.subTotalValue - page.totalSave - (page.returns ?? 0);
    expect(goods + page.sugarLevy + page.depositTotal).toBeCloseTo(page.finalAmount, 9);

    // The full summary has already reduced its net amount, which includes the levy: 19.80 + 3.96 +
    // 1 = 24.76. Adding the levy row again would count it twice.
    const { netAmount, totalTaxValue, depositTotal, finalAmount } = GetPricingSummaryWithReturn(request);
    expect(finalAmount).toBe(24.76);
    expect(netAmount + totalTaxValue + depositTotal).toBeCloseTo(finalAmount, 9);
  });

  test('are missing from the summary when there are none', () => {
    // An empty list of returned lines is treated like no returns at all: the summary of the sold
    // goods comes back as it is, without the key.
    const returnless = { ...request, returnableProducts: { ...returnableProducts, cartproducts: [] } };
    expect(GetPricingSummaryWithReturn(returnless)).not.toHaveProperty('returns');
  });
});

describe('two warehouses', () => {
  const price: ProductPrice = {
    basePrice: 1,
    tax: [{ type: TaxType.ECO, value: 0.05, valueType: 'Flat' }, percent(TaxType.SUGAR, 10), percent(TaxType.VAT, 21)],
    adjustments: [{ id: 1, rate: -20, unit: '%' }],
  };
  const foods = { foods: [], beverages: null, hasMoreThanBeverage: false };
  // The two baskets differ only in `isSplit`, so under a mixed rule that flag alone moves the
  // product to the external warehouse.
  const whole = { ...foods, isSplit: false, isExternal: false };
  const split = { ...foods, isSplit: true, isExternal: false };

  test.each<[string, SplitRule, typeof whole, number]>([
    ['an internal rule', { type: 'Internal' }, whole, 1.14],
    ['an external rule', { type: 'External' }, whole, 1.16],
    ['a mixed rule and a whole basket', { type: 'Internal,External' }, whole, 1.14],
    ['a beverage of a split basket', { type: 'Internal,External' }, split, 1.16],
    ['an empty rule', {}, whole, 1.14],
  ])('%s', (_name, splitRule, splitOrderDetails, finalAmount) => {
    const request = requestFor('Spain', price, 1, { splitRule, cartDetails: { splitOrderDetails } });
    // VAT of 21 % on 0.945 gives 1.14 from the internal warehouse, and on 0.955 gives 1.16 from
    // the external one.
    expect(GetBasketSummary(request).finalAmount).toBe(finalAmount);
  });

  // 10 % of the internal 0.945 off 0.945, or off 0.955 with the taxes that the external warehouse charges apart
  test.each([
    ['Internal', 0.8505],
    ['External', 0.8605],
  ])('VAT is on what is left of the price at the %s warehouse', (type, netAmount) => {
    const fields = [{ buy_qty: 1 }, { fixed_discount: 10 }];
    const tenOff = promotion('F', PromotionType.FixedPercentDiscount, fields, [{ type: 'BrandCond', id: 1 }]);
    const { basket } = testStore('Spain', [{ id: 1, brandId: 1, price }], [tenOff], { hasSplitRule: true });
    const siteId = CountrySiteId.Spain;
    // No decimal places are passed, and the assertions below compare net amount and tax before any
    // rounding to cents.
    const products = GetCartProducts(basket({ 1: 2 }), { siteId });
    const summary = GetBasketSummary({ products, siteId, splitRule: { type } });
    expect(summary.netAmount).toBeCloseTo(2 * netAmount, 9);
    expect(summary.totalTaxValue).toBeCloseTo(2 * netAmount * 0.21, 9);
    // The line itself shows one price for both.
    expect(products.cartproducts[0]?.derivedNetPriceExternal).toBeCloseTo(2 * 0.8505, 9);
  });

  test('free goods of the external warehouse cost their eco and sugar taxes, with VAT', () => {
    const gift = { id: 'gift', price: { ...price, basePrice: 1, saleUoms: [{ conversionMultiplierToBase: 2 }] } };
    const { products, ...rest } = requestFor('Spain', price, 1, { splitRule: { type: 'External' } });
    // The gift is put straight among the basket's free products, so no promotion has to be set up
    // to earn it.
    const withGift = { ...products, freeProducts: [{ product: gift, freeProductQty: 1 }] };
    const taxOf = (isBeverage: boolean) => {
      const { totalTaxValue, netAmount } = GetBasketSummary({ ...rest, products: withGift, isBeverage });
      // Cutting to five decimals removes the noise of binary arithmetic, so that the pairs can be
      // compared exactly.
      return [totalTaxValue, netAmount].map(amount => Number(amount.toFixed(5)));
    };
    expect(taxOf(false)).toEqual([0.20055, 0.955]);
    // 2 x (0.05 + 0.10) more, with 21 % on top
    expect(taxOf(true)).toEqual([0.26355, 1.255]);
  });
});

test('a total that goes by net prices rounds each line', () => {
  const { products, ...rest } = requestFor('Colombia', { basePrice: 1 }, 1);
  const [line] = products.cartproducts;
  if (!line) throw new Error('a basket without lines');
  // Only the net prices are replaced. The other amounts still belong to a product at 1 and would
  // add up to 2, so 4.01 can only come from the net prices: 3.005 goes up to 3.01 and 1.004 down
  // to 1.00.
  const cartproducts = [3.005, 1.004].map(derivedNetPrice => ({ ...line, derivedNetPrice }));
  const request = { ...rest, products: { ...products, cartproducts } };
  expect(GetBasketSummary({ ...request, cartTotalByDerivedNetPrice: true }).finalAmount).toBe(4.01);
});

test('Brazil rounds each line, Chile counts promotional discounts as savings', () => {
  const { products, siteId } = requestFor('Brazil', { basePrice: 10.4 }, 1);
  const cartproducts = [...products.cartproducts, ...products.cartproducts];
  // Each line of 10.40 counts as 10. Rounding the sum of 20.80 instead would give 21.
  expect(GetBasketSummary({ siteId, products: { ...products, cartproducts } }).finalAmount).toBe(20);

  // The second discount works on what the first leaves: 5 off 100, then 10 % of 95, which is 9.50.
  // The first counts as contractual, the second as promotional.
  const adjustments = [
    { id: 1, type: 'ZD30', rate: -5, unit: '%' },
    { id: 2, type: 'ZD34', rate: -10, unit: '%' },
  ];
  expect(GetBasketSummary(requestFor('Chile', { basePrice: 100, adjustments }, 1))).toMatchObject({
    contractualDiscount: 5,
    totalPromoDiscount: 9.5,
    finalAmount: 85.5,
  });
});

test('New Zealand moves the contractual discount of free goods out of the promotions', () => {
  const products: Product[] = [
    { id: 'A', price: { basePrice: 10 } },
    { id: 'gift', price: plainPrice },
  ];
  const rule = promotion(
    'R',
    PromotionType.BUYXGETY,
    [{ buy_qty: 1 }, { reward_qty: 1 }, {}, { gift_product: 'gift' }],
    [{ type: 'CatalogProduct', products: ['A'] }],
  );
  // Everything but the market is the same in both runs, so a difference between the results comes
  // from the market's rules.
  const summaryIn = (market: Market) => {
    const siteId = CountrySiteId[market];
    const lines = testStore(market, products, [rule]).basket({ A: 1 });
    return GetBasketSummary({ siteId, products: GetCartProducts(lines, { siteId, products, promotions: [rule] }) });
  };
  // The gift lists at 10, of which 1 is its own contractual discount. New Zealand splits this into
  // 1 and 9, Turkey keeps 10 as promotion, and the customer pays the 10 for A either way.
  expect(summaryIn('NewZealand')).toMatchObject({ contractualDiscount: 1, totalPromoDiscount: 9, netAmount: 10 });
  expect(summaryIn('Turkey')).toMatchObject({ contractualDiscount: 0, totalPromoDiscount: 10, netAmount: 10 });
});
