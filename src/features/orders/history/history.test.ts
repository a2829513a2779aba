/*
 * Checks, market by market, which amount an order shows, which figures a line gets, and in which
 * sections the lines are listed. Each row of the first two tables changes some fields of a base
 * record, while the third runs one fixed set of lines through several markets and statuses.
 * Nothing is mocked, so a change to a market's flags can make rows fail. String serves as the
 * money format, which leaves plain numbers as text.
 */
import { Order_Sections } from '@/config/codes/orderVocabulary';
import { CountrySiteId, type Market } from '@/config/markets';
import type { OrderLine, OrderRecord } from '@/features/orders/types';

import { GetOrderHistoryProduct, type OrderHistoryProduct } from './detail/orderLines';
import { GetFormattedOrderHistoryProducts } from './detail/orderSections';
import { UpdateDeliveryPrice } from './orderAmounts';

// The base order has a total of 100, a net total of 90 and a subtotal of 80, so the result tells
// which one was picked. Brazil needs both the switch and a status past "in progress" to show 90,
// and Spain leaves its subtotal when that is 0. The last row sends its total as text and must
// still give the number 100, since toBe does not convert.
test.each<[Market, Partial<OrderRecord>, boolean, number]>([
  ['Colombia', {}, false, 90],
  ['Brazil', {}, false, 100],
  ['Brazil', {}, true, 90],
  ['Brazil', { orderStatus: 'in progress' }, true, 100],
  ['Spain', {}, false, 80],
  ['Spain', { subtotal: 0 }, false, 100],
  ['Poland', {}, false, 90],
  ['Poland', { totalNetPrice: 0, totalPrice: '100' }, false, 100],
])('an order in %s with %j, net prices %p, shows %i', (market, own, net, amount) => {
  const order = { id: 1, orderStatus: 'Delivered', totalPrice: 100, totalNetPrice: 90, subtotal: 80, ...own };
  expect(UpdateDeliveryPrice([order], CountrySiteId[market], net)[0]?.deliveryPrice).toBe(amount);
});

// The base line has a final price of -12, a net price of 10 and a subtotal of 9, so "12" also
// shows that the sign is dropped. For Mexico, 12 over the 2 accepted gives a unit price of 6, and
// a quantity of 0 gives 0.
test.each<[Market, Partial<OrderLine>, Partial<OrderHistoryProduct>]>([
  ['Brazil', {}, { unitPrice: '3', finalPrice: '12', finalNetPrice: '12', subTotal: '9', hasSubTotal: true }],
  ['Brazil', { isPromotional: undefined }, { unitPrice: '0', finalPrice: '0', hasSubTotal: false }],
  [
    'Brazil',
    { quantity: -3, acceptedQuantity: -3, rejectedQuantity: -1 },
    { quantity: 3, acceptedQuantity: 3, rejectedQuantity: -1 },
  ],
  ['Brazil', { basePrice: 1.1, converstionMultiplierToBase: 3, conversionMultiplierToBase: 6 }, { listPrice: '3.3' }],
  ['Brazil', { subTotal: -9, isReturn: true }, { subTotal: '9', hasSubTotal: true }],
  ['Colombia', {}, { finalNetPrice: '10' }],
  ['Poland', {}, { finalNetPrice: '10', subTotal: '10' }],
  ['Poland', { finalNetPrice: 0 }, { finalNetPrice: '12' }],
  ['Mexico', { acceptedQuantity: 2 }, { unitPrice: '6' }],
  ['Mexico', { quantity: 0 }, { unitPrice: '0' }],
])('a line in %s with %j shows %j', (market, own, shown) => {
  const line = {
    id: 1,
    isPromotional: false,
    quantity: 4,
    unitPrice: 3,
    finalPrice: -12,
    finalNetPrice: 10,
    subTotal: 9,
    ...own,
  };
  // Only the fields named in a row are compared. The switch for net prices keeps its default,
  // which is off.
  expect(GetOrderHistoryProduct(line, 'en', String, 'delivered', 'zor', CountrySiteId[market])).toMatchObject(shown);
});

/**
 * Each line stands for one case of the placings. "removed" has no accepted or rejected quantity,
 * so all 4 count as missing wherever quantities decide.
 */
const lines: OrderLine[] = [
  { id: 'part', quantity: 10, acceptedQuantity: 6, rejectedQuantity: 2 },
  { id: 'refused', quantity: 10, rejectedQuantity: 10 },
  { id: 'gift', quantity: 1, isPromotional: true },
  { id: 'added', quantity: 1, additionalItemStatus: true },
  { id: 'removed', quantity: 4, removeStatus: true },
  { id: 'back', quantity: 1, acceptedQuantity: 1, isReturn: true },
];

// An expected text is the section's name followed by its line ids, with the missing quantity after
// a colon. In Spain "part" is listed three times, with 10 - (6 + 2) = 2 missing. "in progress" is
// not an accepted status, so quantities play no part there. "gift" moves to the front except in
// Mexico, which keeps the order of the lines.
test.each<[Market, string, boolean, string[]]>([
  ['Mexico', 'delivered', true, ['DELIVERED part refused gift back', 'ADDED added', 'REMOVED removed']],
  [
    'NewZealand',
    'delivered',
    true,
    ['DELIVERED gift part refused added back', 'ADDED', 'REJECTED', 'OUTOFSTOCK removed:4', 'RETURN'],
  ],
  [
    'Spain',
    'Partially Accepted',
    true,
    ['DELIVERED gift part back', 'ADDED added', 'REJECTED part refused', 'OUTOFSTOCK part:2 removed:4', 'RETURN'],
  ],
  [
    'Spain',
    'in progress',
    true,
    ['DELIVERED gift part refused removed back', 'ADDED added', 'REJECTED', 'OUTOFSTOCK', 'RETURN'],
  ],
  [
    'Spain',
    'delivered',
    false,
    ['DELIVERED gift part refused added removed', 'ADDED', 'REJECTED', 'OUTOFSTOCK', 'RETURN back'],
  ],
])('sections in %s of an order that is %s, missing goods apart %p', (market, status, apart, expected) => {
  const sections = GetFormattedOrderHistoryProducts(
    lines,
    'en',
    status,
    'ZOR',
    String,
    CountrySiteId[market],
    false,
    apart,
  );
  // Looks up the name of each section by its id, so the expected texts do not depend on the values
  // of the ids.
  const listed = sections.map(({ id, data }) =>
    [
      Object.entries(Order_Sections).find(([, value]) => value === id)?.[0],
      ...data.map(line => (line.isOutOfStock ? `${line.id}:${line.outOfStockQuantity}` : line.id)),
    ].join(' '),
  );
  expect(listed).toEqual(expected);
});
