/*
 * Checks how market and remote flags together shape the order-type filter. The group tests call
 * getFilterTypeObj with a site id, and the last one calls OrderTypeOptionArr directly to see the
 * single options.
 */
import { CountrySiteId, type Market } from '@/config/markets';

import { getFilterTypeObj } from './filterGroups';
import { OrderTypeOptionArr } from './filterOptions';

const translate = {
  Order_Content_Online_Mode: 'Online',
  Order_Content_Offline_Mode: 'Offline',
  Returned_Order_or_Credit_Note: 'Returns',
  product_category_type_snacks: 'Snacks',
  product_category_type_beverages: 'Beverages',
  product_category_type: 'Category',
  OrderHistory_order_type: 'Order type',
};

// Colombia has radio buttons, so none of the conditions for check boxes holds there. Romania's
// title 'Category' comes with showOfflineOrdersInVoice, which by itself also brings check boxes.
test.each<[Market, object]>([
  ['Colombia', { type: 'radio', chipCloseIcon: false, title: 'Order type' }],
  ['Turkey', { type: 'checkbox', chipCloseIcon: true, title: 'Order type' }],
  ['Romania', { type: 'checkbox', chipCloseIcon: true, title: 'Category' }],
])('the order-type group of %s', (market, expected) => {
  expect(getFilterTypeObj({ siteId: CountrySiteId[market], translate, featureFlags: {} })).toMatchObject(expected);
});

// Both sites get the same two flags, so the different lists come from the site.
test('returns make it a group of check boxes, and Romania filters by category whatever the flags say', () => {
  const featureFlags = { OrderHistory_Filter_ReturnOrders: true, OrderHistory_YourOrders_Tabs: true };
  expect(getFilterTypeObj({ siteId: '7', translate, featureFlags })).toMatchObject({
    type: 'checkbox',
    list: [{ value: 'E-ORDER' }, { value: 'SALES REP' }, { value: 'ALL' }],
  });
  expect(getFilterTypeObj({ siteId: '18', translate, featureFlags })).toMatchObject({
    list: [{ value: 'snack' }, { value: 'beverage' }],
  });
});

// Each row gives the flags, whether the chip can be closed, and the options as id, label,
// filterType and value in one string. Ids follow the final list: without the online option,
// Offline moves from 2 to 1.
test.each([
  [{}, false, ['1 Online ZOR ZOR', '2 Offline OFFLINE OFFLINE']],
  [{ removeOrderHistoryOnlineFilter: true }, false, ['1 Offline OFFLINE OFFLINE']],
  [
    { OrderHistory_YourOrders_Tabs: true, OrderHistory_Filter_ReturnOrders: true },
    true,
    ['1 Online E-ORDER E-ORDER', '2 Offline SALES REP SALES REP', '3 Returns return ALL'],
  ],
])('order types with %j', (flags, closable, expected) => {
  const options = OrderTypeOptionArr(translate, flags);
  expect(options.map(({ id, label, filterType, value }) => `${id} ${label} ${filterType} ${value}`)).toEqual(expected);
  for (const option of options) expect(option).toMatchObject({ chipCloseIcon: closable, isSelected: false });
});
