/*
 * Prices made-up products through GetOrderProduct and checks the numbers, texts and nested objects
 * that come out. Prices, taxes and adjustments are small enough to check by hand, and the market
 * chooses which rules apply to them. The priced helper joins a product and its settings for the
 * tests here, so a test states just what differs from a plain product. The table covers the order
 * of discounts, levies and taxes; the tests after it cover a hidden discount, returned products
 * and deposits.
 */
import { CountrySiteId, type Market } from '@/config/markets';

import { GetOrderProduct } from './orderProduct';
import type { ProductPricing } from './productPricing';
import { TaxType } from './taxes';
import type { OrderProduct, Product, ProductPrice } from './types';

/**
 * The value is in percent points, so 20 means a fifth of the taxed price. A flat amount needs
 * another valueType, as the eco tax of the Spanish case has.
 */
const percent = (type: string, value: number) => ({ type, value, valueType: '%' });
/**
 * The multiplier is the number of base units in one case: at 10 a unit, soldBy(6) gives a list
 * price of 60.
 */
const soldBy = (conversionMultiplierToBase: number) => [{ name: 'Case', code: 'CS', conversionMultiplierToBase }];
const vat20 = [percent(TaxType.VAT, 20)];

/**
 * Settings and extra product fields are spread last, so they replace the defaults. The id 1
 * matters to promotions, which name the product by it. String as the currency format leaves
 * amounts bare, which is why a net price of 60 is expected as the text '60'.
 */
function priced(market: Market, price: ProductPrice, settings: Partial<ProductPricing> = {}, more?: Partial<Product>) {
  const product = { id: 1, displayName: { en: ' Nuts ' }, price, ...more };
  const pricing = { siteId: CountrySiteId[market], currentLanguageCode: 'en', currencyFormat: String };
  return GetOrderProduct(product, { ...pricing, ...settings });
}

// Rows hold a name, a market, the price as sent, settings and the expected fields. In the Russian
// welcome case 10% of 10 is 1, so tax is 20% of 9, or 1.8 a unit and 10.8 a case, yet the net
// price is 60 + 10.8 because the discount stays in. In Mexico IEPS is 8 on 100, and VAT is 16% of
// 108, or 17.28, which makes 125.28 a unit. In Poland 20% off 10 leaves 8, the levy adds 0.8, and
// VAT is 23% of 8.8.
test.each<[string, Market, ProductPrice, Partial<ProductPricing>, Partial<OrderProduct>]>([
  [
    'a case of six without taxes',
    'Colombia',
    { basePrice: 10, saleUoms: soldBy(6) },
    {},
    {
      basePriceValue: 10,
      basePriceValueExternal: 10,
      discountedBasePriceValue: 10,
      discountedBasePriceValueExternal: 10,
      listPriceValue: 60,
      listPriceValueExternal: 60,
      netPriceValue: 60,
      totalPrice: 60,
      totalPriceExternal: 0,
      netPrice: '60',
      VAT: 0,
    },
  ],
  [
    'a catalogue with prices per case',
    'Colombia',
    { basePrice: 60, saleUoms: soldBy(6) },
    { priceWithConversionMultiplier: true },
    { basePriceValue: 10, listPriceValue: 60, netPriceValue: 60, requestObject: { basePrice: 60, discounts: [] } },
  ],
  [
    'tax after the welcome discount, which stays in the price',
    'Russia',
    { basePrice: 10, saleUoms: soldBy(6), tax: vat20 },
    { welcomeDiscountPercent: 10 },
    { welcomeDiscount: 6, welcomeDiscountExternal: 6, derivedTax: 10.8, netPriceValue: 70.8, VAT: 20 },
  ],
  [
    'prices without tax',
    'Turkey',
    { basePrice: 10, saleUoms: soldBy(6), tax: vat20, adjustments: [{ id: 'A1', rate: -10, unit: '%' }] },
    {},
    {
      totalDiscount: 6,
      contractualDiscount: 6,
      discountedBasePriceValue: 9,
      netPriceValue: 54,
      totalPrice: 64.8,
      listPriceWithTaxValue: 72,
      idAgreement: 'A1',
    },
  ],
  [
    'taxes on top of IEPS, all of it per case',
    'Mexico',
    { basePrice: 100, saleUoms: soldBy(2), tax: [percent(TaxType.IEPS, 8), percent(TaxType.VAT, 16)] },
    {},
    {
      derivedIEPSTax: 16,
      derivedTax: 34.56,
      discountedBasePriceValue: 125.28,
      netPriceValue: 250.56,
      listPriceWithTaxValue: 250.56,
    },
  ],
  [
    'two warehouses: eco and sugar tax within the price, or apart',
    'Spain',
    {
      basePrice: 1,
      tax: [
        { type: TaxType.ECO, value: 0.05, valueType: 'Flat' },
        percent(TaxType.SUGAR, 10),
        percent(TaxType.VAT, 21),
      ],
      adjustments: [{ id: 1, rate: -20, unit: '%' }],
    },
    { hasSplitRule: true },
    {
      basePriceValue: 1.05,
      basePriceValueExternal: 1,
      sugarTax: { value: 0.105, percent: 10 },
      contractualDiscount: 0.105,
      netPriceValue: 0.945,
      derivedTax: 0.19845,
      totalPrice: 1.14345,
      contractualDiscountExternal: 0.2,
      netPriceValueExternal: 0.8,
      intermediateExternalTax: 0.155,
      derivedTaxExternal: 0.20055,
      totalPriceExternal: 1.15555,
    },
  ],
  [
    'a sugar levy within the price',
    'Poland',
    {
      basePrice: 10,
      tax: [percent(TaxType.SUGAR, 10), percent(TaxType.VAT, 23)],
      adjustments: [{ id: 1, rate: -20, unit: '%' }],
    },
    {},
    { listPriceValue: 10.8, sugarTaxOnListPrice: 0.8, netPriceValue: 8.8, derivedTax: 2.024, totalPrice: 10.824 },
  ],
  [
    'discounts by priority',
    'Russia',
    { basePrice: 100, adjustments: [{ id: 1, rate: -10, unit: '%', priority: 1 }] },
    { enablePriorityCalculation: true },
    {
      netPriceValue: 90,
      idAgreement: undefined,
      requestObject: {
        basePrice: 100,
        discounts: [{ discountAmount: 10, netSum: 90, discountPercentage: -10, priority: 1 }],
      },
    },
  ],
  ['no price at all', 'Portugal', {}, {}, { listPriceValue: 0, netPriceValue: 0, conversionMultiplierToBase: 1 }],
])('%s (%s)', (_name, market, price, settings, prices) => {
  // Only the fields that a row lists are compared, but their numbers must match exactly. In the
  // Spanish case the internal price is 1.05 less 10% (the agreed 20% less 10% sugar tax), or
  // 0.945; the external one is 0.8 plus 0.155 of eco and sugar tax, so its VAT is 21% of 0.955.
  expect(priced(market, price, settings)).toMatchObject(prices);
});

test('Brazil and New Zealand take the contractual discount off without showing it', () => {
  const adjustments = [{ id: 1, rate: -10, unit: '%' }];
  // The two fields share a name but not a source: the outer one is the amount taken off a sale
  // unit, the inner one has passed through the market's rule for showing it.
  const { contractualDiscount, discount } = priced('Brazil', { basePrice: 10, adjustments });
  expect([contractualDiscount, discount.contractualDiscount]).toEqual([1, { value: 0, percent: 0 }]);
});

test('a returned product has its own unit and no promotion', () => {
  const price = { basePrice: 2, saleUoms: soldBy(6), returnUoms: soldBy(3), depositsData: [{ depositId: 'D1' }] };
  // The promotion is tied to the product by productId 1, and its own id 9 is what the sale is
  // expected to report as promoId.
  const promotionalProducts = [
    { id: 9, productId: 1, actions: [{ type: 'PerDisDiscount', fields: [{ buy_qty: 1 }] }] },
  ];
  const settings = { returnAllowed: true, promotionalProducts };
  const { unitMultiplier, discount, returnProduct } = priced('Thailand', price, settings, { allowedInMultiplesOf: 4 });
  expect([unitMultiplier, discount.promotion?.fixedDiscount?.promoId]).toEqual([4, 9]);
  // The return unit holds 3 base units, so the list price is 2 × 3 = 6, not the 12 of a case. The
  // multiple of 4 binds sales only.
  expect(returnProduct).toMatchObject({ unitMultiplier: 1, listPriceValue: 6, depositPrice: 0 });
  expect(returnProduct?.discount.promotion?.fixedDiscount).toEqual({});
});

// The three rows describe the same container at 0.1 a unit. With 21% VAT one unit costs 0.121 and
// a case of four 0.484; two containers double that. In the last row 0.4 is already the price of
// the case, so it must not be multiplied by 4 again.
test.each([
  { basePrice: 0.1, multiplier: 1, priceWithConversionMultiplier: false, finalPrice: 0.121, depositPrice: 0.242 },
  { basePrice: 0.1, multiplier: 4, priceWithConversionMultiplier: false, finalPrice: 0.484, depositPrice: 0.968 },
  { basePrice: 0.4, multiplier: 4, priceWithConversionMultiplier: true, finalPrice: 0.484, depositPrice: 0.968 },
])('two containers at $basePrice, sold by $multiplier, cost a deposit of $depositPrice', row => {
  const { basePrice, multiplier, priceWithConversionMultiplier, finalPrice, depositPrice } = row;
  const container = {
    id: 5,
    externalId: 'D1',
    price: { basePrice, saleUoms: soldBy(multiplier), tax: [percent('VAT', 21)] },
  };
  // The ratio is the number of containers. No container has the second id, so that entry must add
  // neither a price nor a line to depositInfo.
  const depositsData = [
    { depositId: 'D1', ratio: 2 },
    { depositId: 'unknown', ratio: 1 },
  ];
  const settings = { priceWithConversionMultiplier, depositProducts: [container] };
  const product = priced('Spain', { basePrice: 1, depositsData }, settings);
  expect(product).toMatchObject({ depositPrice, depositInfo: [{ externalId: 'D1', quantity: 2, finalPrice }] });
});
