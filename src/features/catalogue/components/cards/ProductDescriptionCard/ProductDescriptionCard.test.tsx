/*
 * Renders the description card in a chosen market against a real test store and compares the
 * visible texts, joined into one line, with an expected string. A row of the first table gives a
 * market, changes to a plain product and a few settings; the rowsOf helper turns them into store
 * state, a render and that line. Since the whole line is compared, a row that is superfluous,
 * absent or out of order fails the test. The second table puts a layered product in the basket to
 * see the card follow the quantity.
 */
import { render, screen } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { item, shop } from '@/features/basket/testShop';
import type { OrderProduct, ProductDiscount } from '@/pricing/products/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';
import { shownTexts } from '@/testing/shownTexts';

import { ProductDescriptionCard } from './ProductDescriptionCard';

// Prints the bare number behind a dollar sign, so the expected rows show the amount exactly as the
// card passed it on: 18 gives $18, and 4.75 gives $4.75.
jest.mock('@/hooks/formats/useCurrencyFormatter', () => ({
  useCurrencyFormatter: () => ({ currencyFormat: (amount: number) => `$${amount}` }),
}));

const translate = namedTexts({
  Product_Per_Units: 'units',
  Product_Case: '/case',
  OrderView_product_catalogue_unit: 'unit',
  OrderView_product_catalogue_layered_tag_message: 'Up to {discount}%',
  Product_contractual_discount_label: 'Yours',
  Product_proof_layered_discount: '{discount}% from {qty}',
  Product_proof_recommended_selling_label: 'Sell at',
  Product_proof_per_unit: 'each',
  Product_proof_sugar_levy: 'Levy',
  Product_proof_included_label: 'in',
  Product_proof_not_included_label: 'extra',
  Product_proof_vat_label: 'VAT',
});

/**
 * The prices are words, so that an expected row tells which field was shown. With a multiplier of
 * 1, no VAT and no discount, the card has only the net price to say in Spain.
 */
const plain: OrderProduct = {
  ...item('crisps'),
  displayName: 'Crisps',
  discount: {},
  VAT: 0,
  conversionMultiplierToBase: 1,
  netPrice: 'net',
  netPriceExternal: 'net outside',
  listPrice: 'list',
  listPriceExternal: 'list outside',
  listPriceWithTax: 'taxed',
  discountedBasePriceValue: 2,
};
const ofTwelve = { conversionMultiplierToBase: 12 };
const agreed = (percent: number) => ({ discount: { contractualDiscount: { value: 1, percent } } });
/**
 * The same pricing stands both under the promotion and directly under the discount. With true, the
 * table expects the message and the $18 to go, while the unit price of $1.5 stays.
 */
function fixed(isOnlineFixedPromo: boolean): { discount: ProductDiscount } {
  const fixedPricing = { price: 18, unitPrice: 1.5, isOnlineFixedPromo };
  const promotion = { fixedDiscount: { fixedPricing, promo: { type: '', message: { en: 'Less' } } } };
  return { discount: { promotion, fixedDiscount: { fixedDiscountPricing: fixedPricing, promoFields: [] } } };
}
const levied = { VAT: 23, sugarTax: { value: 0.25, percent: 0 } };

interface Setting {
  permission?: string;
  split?: string;
  hasLevy?: boolean;
  quantity?: number;
}

/**
 * The market is set before the store is built and the card drawn, so that both see it. The first
 * text is cut off because it is the product's name, which the card draws in every case.
 */
function rowsOf(market: Market, product: OrderProduct, { permission, split, hasLevy, quantity }: Setting) {
  setMarket(market);
  const store = createTestStore({
    productCart: shop,
    order: { splitRule: split ? { split: 'Y', type: split } : undefined },
    global: { featureFlags: [{ uid: `FF.${market}.Product.IncludeSugarTax`, enable: String(!!hasLevy) }] },
  });
  // A quantity of 0 or none leaves the basket as the shop has it.
  if (quantity) store.dispatch(updateCartAction({ id: product.id, item: product, quantity }));
  const card = { product, testID: 1, translate, permission };
  render(<ProductDescriptionCard {...card} currentLanguageCode="en" />, { wrapper: appProviders(store) });
  return shownTexts(screen.toJSON()).slice(1).join(' | ');
}

// The rows differ by market as well as by product: 7.456 is expected as 7.46% in Spain and as
// -7.46% in Chile. With the split set to External, Turkey shows the outside prices and no
// contractual label. A permission of 'ce' leaves just the units per case, even on a product with a
// discount, a levy and VAT.
test.each<[Market, Partial<OrderProduct>, Setting, string]>([
  ['Spain', {}, {}, 'net'],
  ['Spain', { ...ofTwelve, displaySize: '40 g' }, {}, '40 g | net | 12 units/case | $2/unit'],
  ['Spain', { ...ofTwelve, ...agreed(5), ...levied }, { permission: 'ce', hasLevy: true }, '12 units/case'],
  ['Spain', agreed(7.456), {}, 'Yours | 7.46% | net'],
  ['Chile', agreed(7.456), {}, 'Yours | -7.46% | net | taxed'],
  ['Portugal', agreed(7.456), {}, 'Yours | 7.46% | net | list'],
  ['Turkey', agreed(5), { split: 'External' }, 'net outside | list outside'],
  ['Mexico', { ...agreed(5), VAT: 16 }, {}, 'Yours | -5% | net | taxed'],
  ['Poland', { ...ofTwelve, ...agreed(12) }, {}, 'Yours | -12% | $2 / unit | net | list | 12 units/case'],
  ['Poland', {}, {}, 'net'],
  ['Colombia', { ...ofTwelve, ...fixed(false) }, {}, 'Less | $18 | net | 12 units/case | $1.5/unit'],
  ['Turkey', fixed(false), {}, 'Less | $18 | list'],
  ['Colombia', { ...ofTwelve, ...fixed(true) }, {}, 'net | 12 units/case | $1.5/unit'],
  ['Spain', { suggestedRetailSellingPrice: '$3' }, {}, 'net | Sell at | $3 | each'],
  ['Spain', levied, {}, 'net | VAT | 23%'],
  ['Spain', levied, { split: 'Internal' }, 'net | VAT | 23% | extra'],
  ['Poland', levied, { hasLevy: true }, 'net | Levy | $0.25 | in | VAT | 23% | extra'],
])('%s, row %#', (market, changes, setting, rows) => {
  // The merge is shallow, so a discount in the changes replaces the empty one as a whole.
  expect(rowsOf(market, { ...plain, ...changes }, setting)).toBe(rows);
});

// At 0 the card advertises the tier, 5% from 12. Once 12 are in the basket, that offer gives way
// to -5% and the reduced price of $4.75.
test.each([
  [0, 'Up to 5% | 5% from 12 | net'],
  [12, '-5% | $4.75 | net'],
])('with %d of a layered product in the basket', (quantity, rows) => {
  const { id, discount } = item('nuts');
  const { layered } = discount.promotion ?? {};
  // The message becomes 'More', which neither expected row contains: the label has to come from
  // the percentage and not from the message.
  const named = { layered: { ...layered, promo: layered?.promo && { ...layered.promo, message: { en: 'More' } } } };
  const product = { ...plain, id, discount: { ...discount, promotion: named } };
  expect(rowsOf('Spain', product, { quantity })).toBe(rows);
});
