/*
 * Takes bags of rewards through the whole checkout: cart lines, the split between points and
 * money, the order request and the payload for the payment page. One table checks the same bag at
 * each of these stages, so a change in rounding or order shows where it arises. The remaining
 * tests cover the display texts, the fields an order may leave out, the cash total, and whose name
 * and address end up in which payload.
 */
import { GetCurrentDateInServerFormat } from '@/utils/dates';

import { soldToRequestPayloadZorv } from './buyer';
import { GetCartRewards, GetCashRewardTotal, GetCheckoutRewardPoints } from './checkout';
import { getRewardFormattedData } from './formattedReward';
import { createPGOrder } from './paymentGatewayOrder';
import { CreateRewardOrder, CreateRewardUpdate } from './rewardOrder';

/**
 * Has no conversion rate; the expected amounts show that a missing rate counts as one unit of
 * money per point.
 */
const on = { enabled: true, currencyType: 'en-US', currencyCode: 'USD', pointsLabel: 'pts' };

type Line = [id: string, points: number, taxRate: number, quantity: number];

/** Each reward carries what the catalogue worked out for it alone, which the checkout must not take over. */
const bagOf = (lines: Line[]) =>
  GetCartRewards(
    lines.map(([id, points, taxRate, quantity]) => ({
      id,
      quantity,
      item: getRewardFormattedData({ id, rewardId: `R${id}`, points, taxRate }, 0, on),
    })),
  );

/**
 * The lower tax rate stands first, so that sorting by rate is visible. The bag costs 300 + 2 × 500
 * = 1300 points.
 */
const two: Line[] = [
  ['B', 300, 10, 1],
  ['A', 500, 20, 2],
];

// In the first case A, at 20%, takes all 1000 points, and B's 300 are paid as 300 plus 10% tax,
// 330. In the third, 37 points are short: 37 × 0.35 = 12.95, plus 18% tax of 2.331, makes 15.281,
// which only the order's text rounds to 15.28.
test.each<{
  name: string;
  bag: Line[];
  balance: number;
  /**
   * Left out and null differ: null turns the missing points into an amount of 0.
   */
  rate?: number | null;
  /**
   * Id, points and money of each line, highest tax rate first. An undefined amount means that
   * points cover the whole line.
   */
  paid: unknown[];
  /**
   * The points taken from the balance, then the money as a text with two decimals.
   */
  order: unknown[];
  /**
   * Only the fields named here are compared.
   */
  gateway: object;
}>([
  {
    name: 'points go to the highest tax rate',
    bag: two,
    balance: 1000,
    paid: [
      ['A', 1000, undefined],
      ['B', 0, 330],
    ],
    order: [1000, '330.00'],
    gateway: { totalNetAmount: 300, totalTaxAmount10: 30, totalTaxAmount20: 0, totalPosAmount: 330 },
  },
  {
    name: 'enough points',
    bag: two,
    balance: 5000,
    paid: [
      ['A', 1000, undefined],
      ['B', 300, undefined],
    ],
    order: [1300, '0.00'],
    gateway: { totalNetAmount: 0, totalTaxAmount: 0, totalPosAmount: 0, totalPaidPoints: 1300 },
  },
  {
    name: 'every decimal is kept',
    bag: [['A', 137, 18, 1]],
    balance: 100,
    rate: 0.35,
    paid: [['A', 100, 15.281]],
    order: [100, '15.28'],
    gateway: { totalNetAmount: 12.95, totalTaxAmount18: 2.331, totalPosAmount: 15.281, conversionRate: 0.35 },
  },
  {
    name: 'no points, three rates, and two lines of one rate',
    bag: [
      ['A', 10, 10, 1],
      ['B', 10, 18, 1],
      ['C', 10, 20, 1],
      ['D', 20, 10, 1],
    ],
    balance: 0,
    paid: [
      ['C', 0, 12],
      ['B', 0, 11.8],
      ['A', 0, 11],
      ['D', 0, 22],
    ],
    order: [0, '56.80'],
    gateway: { totalTaxAmount20: 2, totalTaxAmount18: 1.8, totalTaxAmount10: 3, totalTaxAmount: 6.8 },
  },
  {
    name: 'the gateway rounds to four places',
    bag: [['A', 1, 18, 1]],
    balance: 0,
    rate: 0.12345,
    paid: [['A', 0, 0.145671]],
    order: [0, '0.15'],
    gateway: { items: [{ rewardId: 'RA', netLineAmount: 0.1235, taxLineAmount: 0.0222, totalAmount: 0.145671 }] },
  },
  {
    name: 'a conversion value of null asks for no money',
    bag: two,
    balance: 1100,
    rate: null,
    paid: [
      ['A', 1000, undefined],
      ['B', 100, 0],
    ],
    order: [1100, '0.00'],
    gateway: { totalPosAmount: 0, totalPaidPoints: 1100, conversionRate: 0 },
  },
])('$name', ({ bag, balance, rate: pointsPerCurrencyUnit, paid, order, gateway }) => {
  // Bag and lines are frozen, so sorting in place or writing to a line throws instead of quietly
  // changing the caller's cart.
  const rewards = Object.freeze(bagOf(bag).map(line => Object.freeze(line)));
  const settings = { ...on, pointsPerCurrencyUnit };
  const { lines } = GetCheckoutRewardPoints(rewards, settings, balance);
  expect(lines.map(line => [line.id, line.topUpPoints, line.topUpAmount])).toEqual(paid);

  // The order gets the bag itself and has to arrive at the same split as the checkout did.
  const [request] = CreateRewardOrder(rewards, null, null, settings, balance);
  expect([request.isResereved, request.pointDeduction, request.topUpPaymentAmount]).toEqual([true, ...order]);
  // Cart items keep the order of the bag, unlike the priced lines, which are sorted by tax rate.
  expect(request.cartItems).toMatchObject(
    bag.map(([id, points, taxRate, quantity]) => ({
      id,
      taxRate,
      pointsPerItem: points,
      totalPoints: points * quantity,
    })),
  );
  // The payment page gets the priced lines, because it reads their top-up fields and does not work
  // them out itself.
  expect(createPGOrder({ cartRewards: lines, pointsPerCurrencyUnit })).toMatchObject(gateway);
});

// With 1100 points B lacks 200, which cost 220 with tax. With none, A costs 1200 and B 330,
// together 1530. Without the top-up the full points are shown, even above the balance.
test.each([
  [false, 1000, /^1,300 pts$/, /^300 pts$/],
  [true, 1100, /^1,100 pts \+ 220\u00a0\$$/, /^100 pts \+ 220\u00a0\$$/],
  [true, 0, /^1,530\s\$$/, /^330\s\$$/],
])('the texts with the top-up %s and %i points', (enabled, balance, total, lastLine) => {
  const { totalAmountDisplay, lines } = GetCheckoutRewardPoints(bagOf(two), { ...on, enabled }, balance);
  expect(totalAmountDisplay).toMatch(total);
  // The second line is B, as A has the higher tax rate.
  expect(lines[1]?.totalPointDisplay).toMatch(lastLine);
});

// `toStrictEqual` also tells a missing key from one that is undefined, so a value that was not
// given must leave no key behind.
test('an order has only the fields that it was given', () => {
  const offer = [{ id: 7, quantity: 1, points: 0 }];
  const plain = {
    orderType: 'REWARDS',
    orderDate: GetCurrentDateInServerFormat(),
    totalPoints: 0,
    browserCart: true,
    cartItems: [{ id: 7, quantity: 1, deliveryMethod: 'Shipment' }],
  };
  expect(CreateRewardOrder(offer)).toStrictEqual([plain]);
  // A vendor id of 0 and an empty list of terms are values that were given, so they stay; the
  // empty settings and the balance of 0 add nothing.
  expect(CreateRewardOrder(offer, 0, { city: 'Cali' }, {}, 0, [], { beneficiaryName: 'Ana' })).toStrictEqual([
    { ...plain, vendorId: 0, soldTo: { city: 'Cali' }, termsAccepted: [], beneficiary: { beneficiaryName: 'Ana' } },
  ]);
  expect(CreateRewardUpdate({ orderNumber: '1' }, { qelOrderId: 'Q' })).toEqual({
    orderId: '1',
    QELOrderId: 'Q',
    errors: null,
  });
});

// 50 × 2 + 20 × 1 = 120; the product's value of 9 is left out.
test('only cash rewards count as cash', () => {
  const line = (rewardType: string, value: number, quantity: number) => ({ id: value, rewardType, value, quantity });
  expect(GetCashRewardTotal([line('cash', 50, 2), line('cash', 20, 1), line('product', 9, 1)])).toBe(120);
});

describe('the buyer', () => {
  const user = { userIdMobile: '555', fullName: 'Ece' };
  // The blanks around some values are deliberate: the results must come out trimmed.
  const addresses = { addressLine1: ' Main 1 ', addressLine2: 'Back', city: 'Izmir', province: 'Konak' };
  const store = { storeId: '1', companyName: 'Corner', VATNumber: 'V', buildingNumber: '9', addresses };
  const home = { name: 'Home', addressLine1: 'Side 2', city: 'Ankara', province: ' Mamak ' };

  test.each([
    [false, { city: 'Izmir' }],
    [true, home],
  ])('is the store wherever the reward goes (own address: %s)', (isSelected, place) => {
    // The store's own row is selected whenever the other one is not, so the first case finds no
    // chosen address and takes the city from the store.
    const choices = [
      { isDefault: true, isSelected: !isSelected },
      { isSelected, data: home },
    ];
    // The chosen address supplies its own fields, city included, while `addressLine` and
    // `subProvince` still come from the store.
    expect(soldToRequestPayloadZorv(choices, user, store)).toEqual({
      ...place,
      phoneNumber: '555',
      fullName: 'Corner',
      addressLine: 'Main 1\nBack',
      taxNo: 'V',
      customerId: '1',
      companyName: 'Corner',
      subProvince: 'Konak',
    });
  });

  test('has the delivery address on the payment page', () => {
    // The empty `IDNumber` gives way to the order's. The district does not: an address is given,
    // so its missing district becomes empty instead of "Elsewhere".
    const orderDetail = { orderNumber: 'Q1', customerAddress: { IDNumber: 'ID', district: 'Elsewhere' } };
    expect(
      createPGOrder({ userDetail: user, selectedStore: store, orderDetail, IDNumber: '', customAddress: home }),
    ).toMatchObject({
      QELOrderId: 'Q1',
      customer: { customerId: '1', citizenshipId: 'ID', taxNo: 'V', taxOffice: '' },
      customerAddress: { fullName: 'Home', subProvince: 'Mamak', addressLine: 'Side 2', district: '', aptNumber: '9' },
    });
  });
});
