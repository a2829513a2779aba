/*
 * Checks which orders orderRequests makes of a basket: their amounts, the fields that depend on
 * the market, and the division into two orders. The helper requests sets the market, builds a
 * store around a recomputed basket and passes its state on, so the tests differ only in basket and
 * situation. The amounts rest on one product ordered twice, while the split basket is built by
 * running cart actions on the test shop. Expectations use toMatchObject, so a field that must be
 * missing is asserted separately.
 */
import { CountrySiteId, type Market } from '@/config/markets';
import { updateCartAction, updateFreeProductsFromYListPromotionCartAction } from '@/features/basket/actions';
import { emptyBasket } from '@/features/basket/initialState';
import { recompute } from '@/features/basket/lines/recompute';
import { item, run, shop } from '@/features/basket/testShop';
import type { ProductCartState } from '@/features/basket/types';
import type { OrderState } from '@/features/orders/types';
import type { BasketProduct, CartItem } from '@/pricing/basket/types';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { type OrderChoices, orderRequests } from './requestList';

/**
 * The internal and external values differ in both date and points, so an expectation of 7 or 9
 * points, or of the 2nd or the 5th of January, shows which side the order was built from. A
 * situation's order is spread over these values and replaces whole fields, not parts of them.
 */
const estimates: Partial<OrderState> = {
  estimatedDeliveryDate: {
    internal: { deliveryDate: '2030-01-02', routeId: 'R1', locationId: 'W1' },
    external: { deliveryDate: '2030-01-05' },
  },
  estimatedPoints: 7,
  externalEstimatedPoints: 9,
};

interface Situation {
  order?: Partial<OrderState>;
  choices?: OrderChoices;
  isBFFEnabled?: boolean;
  businessModelCode?: string;
}

/**
 * The market has to be set before orderRequests runs, because that function takes its site from
 * the environment and not from an argument.
 */
function requests(market: Market, productCart: Partial<ProductCartState>, situation: Situation = {}) {
  const { order, choices = {}, isBFFEnabled = false, businessModelCode } = situation;
  setMarket(market);
  const basket = { ...emptyBasket, ...productCart };
  // The free products chosen from a list are kept under cartProducts in the state, but recompute
  // expects them as selectedFreeProducts beside the basket's own fields.
  const content = { ...basket, selectedFreeProducts: basket.cartProducts.freeProductsFromYList };
  // The recomputed fields are spread last, so they win over those of the empty basket.
  // orderRequests reads the derived lists, such as foodsProducts, and without this step they would
  // not match productsData.
  const store = createTestStore({
    productCart: { ...basket, ...recompute(content, basket.extraData, CountrySiteId[market]) },
    order: { ...estimates, ...order },
    store: { currentStore: { storeId: '100', businessModelCode } },
    global: { featureFlags: [{ uid: `FF.${market}.Order.TotalPriceDecimalPlaces`, enable: '2' }] },
  });
  return orderRequests(store.getState(), choices, isBFFEnabled);
}

/**
 * The amounts are chosen to tell apart when summed. In Poland two of them give a tax of 2 × 2 = 4,
 * a discount of 2 × (1 + 0.25) = 2.5, a deposit of 2 × 3 = 6 and a sugar levy of 2 × 0.5 = 1.
 */
const drink: BasketProduct = {
  id: 'drink',
  routeTypeId: 'van',
  listPriceValue: 10,
  listPriceValueExternal: 9,
  netPriceValue: 11,
  contractualDiscount: 1,
  contractualDiscountExternal: 0.5,
  welcomeDiscount: 0.25,
  derivedTax: 2,
  derivedTaxExternal: 1.5,
  derivedIEPSTax: 0.75,
  intermediateExternalTax: 0.125,
  sugarTaxOnListPrice: 0.5,
  depositPrice: 3,
  discount: { contractualDiscount: { percent: 9.5, value: 1 } },
};
const two = (product: BasketProduct): CartItem[] => [{ id: product.id ?? '', item: product, quantity: 2 }];
const productsData = two(drink);
const external = { order: { splitRule: { type: 'External' } } };

// Each row lists subtotal, tax, discount and final price. They add up with the deposit of 6 and
// the levy of 1: Poland has 19 + 4 - 2.5 + 6 + 1 = 27.5. New Zealand moves the agreed discount of
// 2 into the subtotal, so the final price stays. Mexico adds 2 × 0.75 = 1.5 to the tax. Spain's
// external row needs another 2 × 0.125 = 0.25 to reach 26.25.
test.each<[string, Market, Situation, number[]]>([
  ['the agreed discount is a discount', 'Poland', {}, [19, 4, 2.5, 27.5]],
  ['the agreed discount is within the subtotal', 'NewZealand', {}, [17, 4, 0.5, 27.5]],
  ['the special tax is a tax', 'Mexico', {}, [19, 5.5, 2.5, 29]],
  ['the external twins, and the taxes without a field', 'Spain', external, [17, 3, 1, 26.25]],
])('%s (%s)', (_, market, situation, [subTotal, tax, discountedPrice, finalPrice]) => {
  expect(requests(market, { productsData }, situation)).toMatchObject([
    {
      cartItems: [{ quantity: 2, subTotal, tax, discountedPrice, finalPrice, depositPrice: 6, sugarLevy: 1 }],
      subtotal: subTotal,
      totalTax: tax,
      productDiscounts: discountedPrice,
      totalPrice: finalPrice,
    },
  ]);
});

test('racks and returns are credited, containers count once, and rewards are no lines', () => {
  // These are amounts for one crate, and each drink comes with two. Two drinks therefore make 4
  // crates, with a subtotal of 4 × 1.25 = 5 and a final price of 4 × 1.5 = 6.
  const crate = { id: 'crate', quantity: 2, subTotal: 1.25, finalPrice: 1.5, tax: 0.25 };
  const inCrates = { ...drink, depositInfo: Object.assign([], [crate]) };
  const [order] = requests('Poland', {
    productsData: [...two(inCrates), ...two({ id: '7_55', isRewardProduct: true, orderNumber: 'R55' })],
    depositData: [...two({ id: 'rack', basePriceValue: 4, basePrice: '4 zł' }), ...two({ id: 'box', depositPrice: 1 })],
    productReturns: [{ id: 'old', item: drink, quantity: 1 }],
  });
  expect(order?.cartItems).toMatchObject([
    { id: 'drink', finalPrice: 27.5 },
    { id: 'crate', type: 'deposit', quantity: 4, subTotal: 5, finalPrice: 6, tax: 1 },
    { id: 'rack', basePrice: '4 zł', subTotal: -8, finalPrice: -8 },
    { id: 'box', finalPrice: -2 },
    { id: 'old', isReturnItem: true, quantity: 1, finalPrice: -13.75, tax: -2, depositPrice: -3, sugarLevy: 0.5 },
  ]);
  // The total is 27.5 - 8 - 2 - 13.75 = 3.75. The crates' 6 is not added, nor is their tax of 1:
  // the total tax is 4 from the drinks less 2 for the returned one. The reward '7_55' is sent as
  // item '7' outside the cart items.
  expect(order).toMatchObject({ totalPrice: 3.75, totalTax: 2, rewardItems: [{ itemId: '7', orderNumber: 'R55' }] });
});

const card = { paymentId: 'pi_1', cardLast4Digits: '4242' };
const route = { routeId: 'R1', routeTypeId: 'van', locationId: 'W1' };

// The last column names the keys that must not occur at all. In the second row 'Credit' becomes an
// empty paymentType that is still sent, while a note of blanks is left out.
test.each<[Market, Situation, object, string[]]>([
  [
    'Poland',
    { choices: { paymentType: 'Cash', orderNote: ' Ring ' } },
    { paymentType: 'NT00', customerRemarksText: 'Ring' },
    ['routeId'],
  ],
  [
    'Poland',
    { choices: { paymentType: 'Credit', orderNote: ' ' }, isBFFEnabled: true },
    { paymentType: '', ...route, cartItems: [{ discountedPercentage: 10 }] },
    ['customerRemarksText'],
  ],
  [
    'Colombia',
    { isBFFEnabled: true },
    { cartItems: [{ discountedPercentage: 0 }] },
    ['paymentType', 'paymentMethodCode'],
  ],
  ['Brazil', {}, route, []],
  [
    'Mexico',
    { choices: { stripePaymentObject: card }, isBFFEnabled: true },
    { paymentTransactionId: 'pi_1', paymentMethodCode: 'DIGITAL_PAYMENT' },
    ['routeId'],
  ],
  ['Mexico', { isBFFEnabled: true, businessModelCode: 'ZPP' }, route, []],
  ['Spain', external, { splitType: 'External', estimatedDeliveryDate: '2030-01-05', estimatedPoints: 9 }, []],
])('fields of %s, case %#', (market, situation, fields, absent) => {
  const [order = {}] = requests(market, { productsData }, situation);
  expect(order).toMatchObject({ ...fields, useNetAmount: true });
  // The check is for the key itself, so a field that is present with the value undefined fails
  // too.
  expect(absent.filter(field => field in order)).toEqual([]);
});

// The total of 27.5 shows the internal prices; the external ones would give 26.25 as in Spain. In
// the second part the order has no external date, so the internal one must be used.
test("Turkey's beverages are external at internal prices, and take the internal date where there is no other", () => {
  const basket = {
    productsData: productsData.map(line => ({ ...line, item: { ...line.item, categoryType: 'BEVERAGE' } })),
  };
  expect(requests('Turkey', basket)).toMatchObject([
    { splitType: 'External', totalPrice: 27.5, estimatedDeliveryDate: '2030-01-05' },
  ]);
  const order = { estimatedDeliveryDate: { internal: { deliveryDate: '2030-01-02' } } };
  expect(requests('Turkey', basket, { order })).toMatchObject([{ estimatedDeliveryDate: '2030-01-02' }]);
});

describe('a split basket', () => {
  const situation = {
    order: { splitRule: shop.extraData.splitRule },
    choices: { paymentType: 'Cash', orderNote: 'Ring' },
  };
  // The choice is an action like the others and runs last in each basket, after the lines that
  // earn the gift.
  const choice = updateFreeProductsFromYListPromotionCartAction({
    selectedFreeProducts: [{ product: { id: 'nuts', quantity: 1 }, freeProductQty: 1, promoId: 'choice' }],
  });
  const add = (id: string, product: BasketProduct, quantity: number) =>
    updateCartAction({ id, item: product, quantity });
  // Gives one list of gift ids for each order, so an order without gifts shows up as an empty
  // list.
  const gifts = (basket: ProductCartState) =>
    requests('Spain', basket, situation).map(({ cartItems }) =>
      cartItems.filter(line => line.isPromotional).map(({ id }) => id),
    );

  test('is two orders, each with its own gifts, date and points; only the first says how it is paid', () => {
    const basket = run(shop, add('crisps', item('crisps'), 5), add('cola', item('cola'), 4), choice);
    const [first, second] = requests('Spain', basket, situation);
    expect(first).toMatchObject({ splitType: 'Internal', totalPrice: 55, estimatedPoints: 7, paymentType: 'Cash' });
    expect(second).toMatchObject({ splitType: 'External', totalPrice: 88, estimatedDeliveryDate: '2030-01-05' });
    expect(second).not.toHaveProperty('paymentType');
    expect(second).not.toHaveProperty('customerRemarksText');
    expect(gifts(basket)).toEqual([['nuts'], ['cola']]);
  });

  test('a gift that was chosen for its beverages is ordered with them', () => {
    // The crisps are turned into a beverage here, so they go into the second order, and the chosen
    // nuts must follow them although the bought nuts stay in the first.
    const earner = { ...item('crisps'), categoryType: 'BEVERAGE' };
    expect(gifts(run(shop, add('nuts', item('nuts'), 6), add('crisps', earner, 5), choice))).toEqual([[], ['nuts']]);
  });
});
