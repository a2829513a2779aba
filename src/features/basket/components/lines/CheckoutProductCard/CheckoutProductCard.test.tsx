/*
 * Renders the checkout card against a test store and checks its texts: first their order in
 * several markets, then the struck price at two quantities.
 */
import { render, screen } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { item, run, shop } from '@/features/basket/testShop';
import type { BasketProduct } from '@/pricing/basket/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';

import { CheckoutProductCard } from './CheckoutProductCard';

const translate = namedTexts({
  Product_Tax: 'VAT',
  Product_Per_Units: 'per',
  Product_Case: 'case',
  OrderView_product_catalogue_units_per_case: 'unit',
  Basket_Deposit_Amount: 'deposit',
  Product_Out_Of_Stock: 'out',
});

/**
 * The same id and quantity go into the store's cart and into `data`, so the card finds them in
 * agreement. The default total of 24 differs from the case price of $12, so the two cannot be
 * mistaken for each other.
 */
function draw(market: Market, product: BasketProduct, quantity = 1, derivedNetPrice = 24) {
  setMarket(market);
  const id = product.id ?? '';
  const store = createTestStore({ productCart: run(shop, updateCartAction({ id, item: product, quantity })) });
  const common = { translate, currencyFormat: (amount: unknown) => `$${amount}`, currentLanguageCode: 'en' };
  render(<CheckoutProductCard {...common} testID="1" data={{ id, product, quantity, derivedNetPrice }} />, {
    wrapper: appProviders(store),
  });
  return screen.getByTestId('vw_checkout_product_left_detail_1');
}

/**
 * Has no units per case, so the card counts it as one unit and draws no unit price.
 */
const cola = {
  id: 'case',
  displayName: 'Cola',
  displaySize: '1 l',
  netPrice: '$12',
  discountedBasePriceValue: 2,
  VAT: 8,
};
const inCases = { ...cola, conversionMultiplierToBase: 6 };

// Texts are joined without spaces: "$126 per case" is the price $12 followed by "6 per case".
// Mexico shows no tax although the VAT is 8.
test.each<[Market, BasketProduct, string]>([
  ['Spain', { ...inCases, depositPrice: 3 }, 'Cola 1 l$12+$3 deposit8% VAT6 per case$2/unit'],
  ['Poland', inCases, 'Cola 1 l$2/unit8% VAT$126 per case'],
  ['Poland', { ...cola, outStock: true }, 'Cola 1 l$128% VATout'],
  ['Mexico', cola, 'Cola 1 l$12'],
])('%s, case %#', (market, product, text) => {
  expect(draw(market, product)).toHaveTextContent(text);
  expect(screen.getByTestId('txt_checkout_product_price_1')).toHaveTextContent('$24');
});

// The usual price and the struck one share a test id, so counting its matches tells whether a
// price was struck.
test.each([
  [6, 1],
  [12, 2],
])('%i pieces show %i prices: a tier that is reached strikes the usual one', (quantity, prices) => {
  draw('Spain', item('nuts'), quantity);
  expect(screen.getAllByTestId('total_price_text_1')).toHaveLength(prices);
});
