import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import type { HistoryTab, OrderLine, OrderRecord } from '@/features/orders/types';
import type { FilterUpdate } from '@/filters/filterTypes';
import { applyFilterUpdate } from '@/hooks/multiFilter/groups';
import { namedTexts } from '@/testing/namedTexts';
import { useTranslation } from '@/translations/useTranslation';
import { DateTime, setupDateTime } from '@/utils/dateTime';
import { jsonToQueryString } from '@/utils/queryStrings';

import { lineFigures } from './detail/lineFigures';
import { GetOrderHistoryProduct } from './detail/orderLines';
import { orderSummary } from './detail/orderSummary';
import { preparedOrder } from './detail/preparedOrder';
import { historyGroups } from './list/historyGroups';
import { firstTabOf, type HistorySetting, historyList } from './list/historyList';
import { type OrderSetting, orderRow } from './list/orderRow';
import { orderWeeks } from './list/orderWeeks';

// The date settings are shared by the whole module, and the chart test changes them, so they are
// put back after each test.
afterEach(() => setupDateTime({ currentLanguageCode: 'en', isLunarCalendar: false }));

describe('source and query', () => {
  const tabs = { OrderHistory_YourOrders_Tabs: true };
  const returns = { OrderHistory_Filter_ReturnOrders: true };
  // The two fields work separately: permission picks the usual order type, while storeType helps
  // decide between sales history and order list. Brazil with storeType alone therefore still asks
  // for ZOR.
  const ce = { storeType: 'CE', permission: 'CE' };
  // The index is the position of a group in the sheet: sort order, period, then order types. The
  // last exists only where historyGroups adds it.
  const oldestFirst: FilterUpdate = { index: 0, type: 'radio', item: { sequence: 2 } };
  const thisMonth: FilterUpdate = { index: 1, type: 'calendar', item: { id: 1 } };
  const type = (id: number): FilterUpdate => ({ index: 2, type: 'checkbox', item: { id, sequence: id } });
  // Today is held at 15 February 2024, which makes the current month end on the 29th. The
  // properties of DateTime are copied onto the replacement so that it can stand in for the
  // original.
  const calendar = { dateTime: Object.assign(() => DateTime('2024-02-15'), DateTime), subtractMonths: String };

  // Rows that pick only a sort order or a period check that the kinds of order listed at the
  // opening survive. In Brazil with the CE permission, sorting keeps OFFLINE, while ticking box 1
  // replaces it with ZOR. Romania sends categories, and its two ticked values arrive as one text
  // joined by a comma.
  test.each<[Market, Partial<HistorySetting> & { tab?: HistoryTab }, FilterUpdate[], string]>([
    ['Brazil', {}, [], 'orderList desc&orderType=ZOR'],
    ['Brazil', ce, [], 'orderList desc&orderType=OFFLINE'],
    ['Brazil', ce, [oldestFirst], 'orderList asc&orderType=OFFLINE'],
    ['Brazil', ce, [type(1)], 'orderList desc&orderType=ZOR'],
    ['Brazil', { storeType: 'CE' }, [], 'orderList desc&orderType=ZOR'],
    ['Brazil', {}, [oldestFirst], 'orderList asc&orderType=ZOR'],
    ['Thailand', {}, [oldestFirst], 'orderList asc&orderType=ZOR'],
    ['Spain', ce, [oldestFirst], 'salesHistory asc'],
    ['Brazil', {}, [oldestFirst, type(2)], 'orderList asc&orderType=OFFLINE'],
    ['Russia', {}, [oldestFirst], 'orderList asc'],
    ['Russia', { storeType: 'CE' }, [], 'salesHistory desc'],
    ['Chile', {}, [thisMonth], 'orderList desc&orderType=ALL&from=2024-02-01&till=2024-02-29'],
    ['Mexico', returns, [oldestFirst], 'orderList asc&orderType=ALL'],
    ['Mexico', returns, [type(3)], 'orderList desc&orderType=RETURN'],
    ['NewZealand', returns, [], 'orderList desc&status=return&orderType=ALL'],
    ['NewZealand', returns, [type(1), type(2)], 'orderList desc&orderType=ALL'],
    ['Romania', {}, [oldestFirst], 'salesHistory asc'],
    ['Romania', {}, [type(1), type(2)], 'salesHistory desc&categoryType=snack,beverage'],
    ['Turkey', tabs, [oldestFirst], 'orderList asc&orderType=ZOR'],
    ['Turkey', { ...tabs, tab: 'delivered' }, [], 'salesHistory desc'],
    ['Turkey', { ...tabs, tab: 'delivered' }, [type(2)], 'salesHistory desc&orderType=SALES REP'],
    ['Argentina', { ...tabs, ...ce }, [], 'salesHistory desc'],
  ])('%s %j, chosen %j: %s', (market, own, choices, expected) => {
    const siteId = CountrySiteId[market];
    const setting = { features: useFeatureFlags(siteId), ...own };
    const tab = own.tab ?? firstTabOf(setting);
    const initial = historyGroups(setting, tab, siteId, useTranslation(siteId, 'en', {}));
    // No choice means no groups at all, as when a tab opens. A single choice applies the whole
    // sheet, including the groups nobody touched, and each further choice builds on the result of
    // the one before.
    const applied = choices.length > 0 ? choices.reduce(applyFilterUpdate, initial) : [];
    const { source, query } = historyList(setting, tab, applied, calendar);
    // The start that all queries share is cut down to a space to keep the table readable. The
    // replacement matches only a limit of 20 placed first, so another limit or order of fields
    // fails every row.
    expect(source + decodeURIComponent(jsonToQueryString(query)).replace('?limit=20&sortBy=', ' ')).toBe(expected);
  });
});

/**
 * The case's own fields are spread last and so win over these defaults.
 */
const settingIn = (market: Market, own: Partial<OrderSetting>): OrderSetting => ({
  siteId: CountrySiteId[market],
  texts: namedTexts(),
  languageCode: 'en',
  hasTabs: false,
  tab: 'ZOR',
  currencyFormat: amount => (amount === undefined ? '' : `$${amount}`),
  pointFormat: String,
  ...own,
});

/**
 * The three dates lie one day apart and the two point totals differ, so an expected value tells
 * which field was used.
 */
const delivered: OrderRecord = {
  id: 1,
  sourceOrderId: 'so-1',
  orderStatus: 'Delivered',
  orderType: 'ZOR',
  orderDate: '2024-03-01',
  estimatedDeliveryDate: '2024-03-02',
  deliveryDate: '2024-03-03',
  deliveryPrice: 12,
  itemCount: 3,
  estimatedPoints: 20,
  deliveredPoints: 18,
};
/**
 * Amounts of a return are negative. The count of -1 must read as one product in the singular, and
 * the half point shows that -18.5 becomes -18 and not -19.
 */
const credit = { orderStatus: 'Return', deliveryPrice: -12, itemCount: -1, deliveredPoints: -18.5 };
/**
 * Still in progress, yet expected as delivered in Brazil, because only Poland follows the orders
 * of sales representatives.
 */
const salesRep = { orderType: 'Sales Rep', orderStatus: 'In Progress' };
const onDeliveredTab = { hasTabs: true, tab: 'delivered' } as const;

/**
 * The market, what differs in the order, what differs in the setting, and the part of the result
 * to compare.
 */
type Case = [Market, Partial<OrderRecord>, Partial<OrderSetting>, object];

// Spain's row gives the permission in lower case and must still be recognised. Argentina's row on
// the Delivered tab takes the delivery date, 3 March, for its invoice, where Brazil takes the
// order date, 1 March. The type "zor" is not read as online, since that comparison minds the case.
test.each<Case>([
  ['Brazil', salesRep, {}, { orderStatus: 'delivered', isDeliveredOrdersTab: false, invoiceDate: '01/03/2024' }],
  ['Poland', salesRep, {}, { orderStatus: 'In Progress', displayOrderStatusBoolean: true }],
  ['DominicanRepublic', { orderStatus: 'IN-TRANSIT' }, {}, { orderStatus: 'delivered' }],
  ['Colombia', { orderStatus: 'IN-TRANSIT' }, {}, { orderStatus: 'IN-TRANSIT' }],
  ['Spain', {}, { permission: 'ce' }, { displayOrderStatusBoolean: false, isDeliveredOrdersTab: true }],
  ['Spain', credit, {}, { displayOrderStatusBoolean: true, price: '$12', totalProducts: '1 product_label' }],
  ['NewZealand', credit, {}, { price: '- $12', onlineOrder: 'Order_Content_Returned_Order', invoiceBtnVisible: false }],
  ['Argentina', {}, onDeliveredTab, { displayOrderStatusBoolean: false, invoiceDate: '03/03/2024' }],
  ['Turkey', { orderStatus: 'x' }, onDeliveredTab, { displayOrderStatusBoolean: true, orderStatus: 'delivered' }],
  [
    'Brazil',
    { orderType: 'zor', invoiceDownload: true },
    {},
    { onlineOrder: 'Order_Content_Sales_Rep', invoiceBtnVisible: false },
  ],
])('the row in %s of %j, %j', (market, order, own, expected) => {
  // Only the listed fields are compared, so new fields on the row break nothing here.
  expect(orderRow({ ...delivered, ...order }, settingIn(market, own))).toMatchObject(expected);
});

const card = { cardType: 'visa', paymentTransactionCardLastFourDigits: '4242' };
/**
 * Points_Keys is a JSON list inside a text and holds the Polish forms of the word for points; two
 * promotional points must pick "punkty".
 */
const polish = {
  languageCode: 'pl_PL',
  texts: {
    ...useTranslation(0, 'en', {}).Translate,
    Order_Content_Total: 'Razem',
    Order_Content_Points: 'punktów',
    Points_Keys: '["pkt","punkt","punkty","punktów"]',
  },
};

// An order under way shows the expected date, 2 March, and a delivered one the actual date, 3
// March. The same credit is titled and totalled differently by market: New Zealand speaks of a
// credit and puts the minus before the currency, while Brazil leaves the amount as formatted. A
// card type without its last digits still gives a payment, but no card.
test.each<Case>([
  [
    'Brazil',
    { orderStatus: 'In Progress' },
    {},
    { delivery: { date: '02/03/2024' }, points: { value: '20 Order_Content_Pts' }, payment: undefined },
  ],
  ['Brazil', { orderStatus: 'Blocked' }, {}, { delivery: undefined, points: { value: '20 Order_Content_Pts' } }],
  ['Brazil', {}, { permission: 'DO' }, { delivery: { date: '03/03/2024' }, points: undefined }],
  ['Brazil', credit, {}, { total: '$-12', id: { label: 'Order_Content_Order_Id:' } }],
  [
    'NewZealand',
    credit,
    {},
    {
      title: 'Order_Content_Your_Credit_From 01/03/2024',
      total: '- $12',
      hasReturnsHeading: true,
      payment: undefined,
      points: { kind: 'deducted', value: '-18 Order_Content_Pts' },
    },
  ],
  [
    'Thailand',
    credit,
    {},
    {
      title: 'Order_Content_Your_Order_From 01/03/2024',
      hasReturnsHeading: false,
      id: { label: 'Order_Content_Credit_Note_Id:' },
    },
  ],
  ['NewZealand', card, {}, { payment: { card: { lastDigits: '4242' } } }],
  ['NewZealand', { cardType: 'visa' }, {}, { payment: { card: undefined } }],
  ['Chile', salesRep, {}, { status: 'delivered', delivery: undefined }],
  ['Mexico', salesRep, {}, { delivery: { label: 'Order_Content_Expected_Delivery:' } }],
  ['Portugal', {}, { hasTabs: true }, { status: undefined, id: undefined }],
  [
    'Portugal',
    {},
    onDeliveredTab,
    { status: 'delivered', delivery: undefined, title: 'Order_Content_Your_Order_From 03/03/2024' },
  ],
  [
    'Turkey',
    { orderType: 'OTHER' },
    { hasTabs: true },
    { status: 'Delivered', delivery: undefined, id: { value: 'so-1' }, points: undefined },
  ],
  ['Poland', { promotionalPoint: 2 }, polish, { points: { value: 'Razem: 20 punktów', fromPromotions: '2 punkty' } }],
  ['Poland', {}, {}, { points: { value: 'Order_Content_Total: 18 Order_Content_Points', fromPromotions: undefined } }],
])('the summary in %s of %j', (market, order, own, expected) => {
  expect(orderSummary({ ...delivered, ...order }, settingIn(market, own))).toMatchObject(expected);
});

// The last two columns are the price and the quantity. An accepted quantity of 0 falls back to the
// ordered 10, and an offline order in Mexico shows the 4 fulfilled. Spain shows the subtotal of 9,
// but a subtotal of 0 gives way to the price of 12.
test.each<[Market, Partial<OrderLine>, Partial<OrderRecord>, string, number]>([
  ['Brazil', {}, {}, '$12', 6],
  ['Brazil', { acceptedQuantity: 0, IsDeposit: true }, {}, '- $12', 10],
  ['Brazil', { quantity: -10 }, { orderStatus: 'Return' }, '- $12', 10],
  ['Spain', {}, {}, '$9', 6],
  ['Spain', { subTotal: 0 }, {}, '$12', 6],
  ['Mexico', {}, { orderType: 'offline' }, '$12', 4],
])('the card in %s of a line %j of %j shows %s for %i', (market, own, order, price, quantity) => {
  const siteId = CountrySiteId[market];
  const sent = {
    id: 1,
    isPromotional: false,
    quantity: 10,
    acceptedQuantity: 6,
    quantityFulfilled: 4,
    finalPrice: 12,
    subTotal: 9,
    ...own,
  };
  // The line goes through the same conversion as in the detail first, because lineFigures reads
  // fields such as hasSubTotal that the raw line lacks.
  const line = GetOrderHistoryProduct(sent, 'en', amount => `$${amount}`, order.orderStatus, order.orderType, siteId);
  expect(lineFigures(line, order, siteId)).toMatchObject({ price, quantity });
});

test("the detail takes case sizes from the catalogue under either spelling, and leaves the list's order alone", () => {
  // One id occurs twice, as an ordinary and as a promotional line, so matching by id alone has to
  // cope with duplicates.
  const lines = [
    { id: 'case' },
    { id: 'piece' },
    { id: 'priced' },
    { id: 'gone' },
    { id: 'case', isPromotional: true },
  ];
  // Every line brings its own size of 6 under converstionMultiplierToBase, so a 6 in the result
  // means that the catalogue was not used.
  const order = { id: 1, items: lines.map(line => ({ ...line, converstionMultiplierToBase: 6 })) };
  // The text also records the sequence of the items, so sorting them in place would be noticed as
  // well as a changed field.
  const before = JSON.stringify(order);
  const catalogue = [
    { id: 'case', price: { saleUoms: [{ conversionMultiplierToBase: 12 }] } },
    { id: 'piece' },
    // As the products service may send them.
    { id: 'priced', conversionMultiplierToBase: 8 },
  ];
  const shown = preparedOrder(order, catalogue).items?.map(line =>
    GetOrderHistoryProduct(line, 'en', String, '', '', 0),
  );
  // The two "case" lines end up side by side, and only the second carries the 12. "piece" is in
  // the catalogue without a size and loses its 6, whereas "gone" is not in the catalogue and keeps
  // it.
  expect(shown?.map(line => [line.id, line.conversionMultiplierToBase])).toEqual([
    ['case', undefined],
    ['case', 12],
    ['piece', undefined],
    ['priced', 8],
    ['gone', 6],
  ]);
  expect(JSON.stringify(order)).toBe(before);
});

test('the weeks of the chart run from Sunday over New Year, also where years are shown in the Buddhist era', () => {
  // With these settings displayed years are 543 higher, so week bounds written that way would
  // match none of the orders.
  setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  // The amounts of 1000 must all stay out: one order is a year too early, one falls on the
  // Saturday before the first week, one was not delivered and one is expected on the Sunday after
  // the last week. A cancelled order counts, and the order without a price adds nothing.
  const orders = [
    { deliveryDate: '2023-12-28', deliveryPrice: 1000 },
    { deliveryDate: '2024-11-23', deliveryPrice: 1000 },
    { deliveryDate: '2024-11-24', deliveryPrice: '0.1' },
    { deliveryDate: '2024-11-30', deliveryPrice: 0.2, orderStatus: 'Cancelled' },
    { deliveryDate: '2024-12-28', deliveryPrice: 5, estimatedDeliveryDate: '2024-12-29' },
    { deliveryDate: '2024-12-28', deliveryPrice: 1000, orderStatus: 'Not Delivered' },
    { deliveryDate: '2024-12-29', deliveryPrice: 7 },
    { estimatedDeliveryDate: '2025-01-04', deliveryPrice: 1 },
    { estimatedDeliveryDate: '2025-01-05', deliveryPrice: 1000 },
    { deliveryDate: '2025-01-01' },
  ].map((order, id) => ({ id, ...order }));
  // 2 January 2025 is a Thursday, so the last bar starts on Sunday 29 December and the first on 24
  // November.
  const { sixWeekOrderHistory, graphTitleDateRange } = orderWeeks(orders, DateTime('2025-01-02'));
  // The first bar adds the text "0.1" to 0.2 and must give exactly 0.3, which plain floating-point
  // addition would miss. The order delivered on 28 December stays in the week of the 22nd despite
  // its later expected date, and the last bar is 7 plus the expected 1.
  expect(sixWeekOrderHistory.map(({ label, value }) => `${label} ${value}`)).toEqual([
    '24/11 0.3',
    '01/12 0',
    '08/12 0',
    '15/12 0',
    '22/12 5',
    '29/12 8',
  ]);
  // The range names the Sundays of the first and last week, not today, and shows 2024 as 2567.
  expect(graphTitleDateRange).toBe('24/11/2567 - 29/12/2567');
});
