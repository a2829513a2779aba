/*
 * Renders basket, checkout and catalogue cards against a real test store and checks what a user or
 * a test tool would find: the order of prices, test ids, credited amounts and opened details.
 * `show` sets the market, makes the store and renders, and gives back a getter for the basket. Two
 * deposit rules are checked without a screen or with a product made for the purpose.
 */
import 'react-native-gesture-handler/jestSetup';

import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { CountrySiteId, type Market } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { GetOrderDeposit } from '@/features/basket/deposits/depositProduct';
import { takesDeposits } from '@/features/basket/deposits/takesDeposits';
import { item, run, shop } from '@/features/basket/testShop';
import { ProductCarouselCard } from '@/features/catalogue/components/cards/ProductCarouselCard';
import { ProductTextContainer } from '@/features/catalogue/components/cards/ProductTextContainer';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';

import { BasketProductCard } from './lines/BasketProductCard';
import { CheckoutDepositCard } from './lines/CheckoutDepositCard';
import { CheckoutProductCard } from './lines/CheckoutProductCard';
import { SplitOrderSummaryList } from './totals/SplitOrderSummaryList';

// Jest lifts this above the imports, so the cards get an empty navigation object and need no
// navigator.
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));

const translate = namedTexts();
/**
 * Formats without rounding, so a floating point remainder in an amount would show up in the
 * expected text.
 */
const currencyFormat = (amount: unknown) => `$${amount}`;
/**
 * Gives the texts in the order of the tree, which lets a test check the order as well as the
 * values.
 */
const textsOf = (id: RegExp) => screen.getAllByTestId(id).map(text => text.props.children);

/**
 * The market is set before the store is made and the element is drawn. The returned function reads
 * the store anew at each call, so it also sees changes made by later events.
 */
function show(element: ReactElement, market: Market = 'Spain', productCart = shop) {
  setMarket(market);
  const store = createTestStore({ productCart });
  render(element, { wrapper: appProviders(store) });
  return () => store.getState().productCart;
}

// The same three prices are expected in both markets but in another order, and a case of one unit
// shows just its price.
test.each([
  ['Spain', 12, ['txt_basket_product_detail_price', 'unit_per_case_text', 'price_per_unit_text']],
  ['Poland', 12, ['price_per_unit_text', 'txt_basket_product_detail_price', 'unit_per_case_text']],
  ['Poland', 1, ['txt_basket_product_detail_price']],
] as const)('the prices of a line in %s, %d to the case', (market, conversionMultiplierToBase, order) => {
  const data = { id: 'crisps', product: { ...item('crisps'), conversionMultiplierToBase } };
  show(<BasketProductCard data={data} testID="1" translate={translate} currentLanguageCode="en" />, market);
  // The pattern takes in the three price ids with the suffix of `testID`, and comparing whole
  // arrays fails on a wrong order too.
  expect(screen.getAllByTestId(/(price|_per_\w+_text)_1$/).map(text => text.props.testID)).toEqual(
    order.map(id => `${id}_1`),
  );
});

test('every card names the size of the pack for tests', () => {
  const product = { ...item('crisps'), displaySize: '45g' };
  const line = { data: { id: 'crisps', product, quantity: 1 }, testID: '1' };
  const common = { translate, currentLanguageCode: 'en', currencyFormat };
  show(
    <>
      <ProductTextContainer {...common} data={{ ...product, testID: '1' }} />
      <ProductCarouselCard {...common} products={[[product]]} />
      <BasketProductCard {...common} {...line} />
      <CheckoutProductCard {...common} {...line} />
    </>,
  );
  // Four matches mean that each card shows the size once. The carousel's id is fixed, while the
  // others end in the given "1".
  expect(screen.getAllByText('45g').map(size => size.props.testID)).toEqual([
    'item_title_text_1',
    'carousel-card-name',
    'txt_basket_product_left_detail_title_1',
    'txt_checkout_product_left_detail_title_1',
  ]);
});

test('a line of the suggested order has no bin, and leaves the basket alone', () => {
  const line = { id: 'crisps', product: item('crisps'), quantity: 2, herosFlag: 'Y' };
  // The line is put in `soWithQuantity` only, and the basket's products start empty.
  const basket = show(
    <BasketProductCard isSuggestedOrder data={line} testID="1" translate={translate} currentLanguageCode="en" />,
    'Spain',
    { ...shop, extraData: { ...shop.extraData, soWithQuantity: [line] } },
  );
  const field = screen.getByTestId('vw_text_input_increment_counter_card');
  fireEvent.changeText(field, '7');
  fireEvent(field, 'blur');
  // The typed 7 must land in the suggested order, while `productsData` stays empty.
  expect(basket()).toMatchObject({ productsData: [], extraData: { soWithQuantity: [{ quantity: 7 }] } });
  expect(screen.queryByTestId('pressable_bin_image_to_delete')).toBeNull();
  expect(screen.getByText('SuggestedProduct_TryThis')).toBeOnTheScreen();
});

// In floating point 3 times 1.1 is 3.3000000000000003, so "$3.3" shows that the total is rounded.
// A negative price is credited as 0, not as -6.
test.each([
  [1.1, ' - $3.3'],
  [-2, ' - $0'],
])('three racks at %d are credited as "%s"', (basePrice, total) => {
  const product = GetOrderDeposit({ id: 'rack', price: { basePrice } }, 'en', currencyFormat);
  show(<CheckoutDepositCard data={{ product, quantity: 3 }} currencyFormat={currencyFormat} testID="rack" />);
  expect(textsOf(/^total_price_text_rack/)).toEqual([total]);
});

// Both rows for Turkey are away from home, so there the product makes the difference. The rows for
// Spain change the product and the kind of store together.
test.each([
  ['Spain', 'crisps', false, true],
  ['Spain', 'cola', true, false],
  ['Turkey', 'cola', true, true],
  ['Turkey', 'crisps', true, false],
] as const)('in %s a basket of %s (away from home: %s) takes deposits: %s', (market, id, isAfhStore, takes) => {
  // `run` applies one action to the shop's state, which gives a basket with a single line.
  const basket = run(shop, updateCartAction({ id, item: item(id), quantity: 1 }));
  expect(takesDeposits(basket, isAfhStore, CountrySiteId[market])).toBe(takes);
});

test('a split order lists only the details that it has, once they are opened', () => {
  show(
    <SplitOrderSummaryList
      translate={translate}
      currencyFormat={currencyFormat}
      subTotal={10}
      totalContractualDiscount={0}
      totalPromotionalDiscount={2}
      totalTax={null}
      finalAmount={8}
      freeGoodRewardFlag
      isFreeGoodsPresent
    />,
  );
  // Closed, only the subtotal and the final amount are listed.
  expect(textsOf(/^product_summary_value_\d/)).toEqual(['$10', '$8']);
  fireEvent.press(screen.getByText('Checkout_view_more_details'));
  // Opening adds "$10", "- $2" and a single "$0", though both a discount of 0 and a tax of null
  // were passed.
  expect(textsOf(/^product_summary_value_\d/)).toEqual(['$10', '$10', '- $2', '$0', '$8']);
});
