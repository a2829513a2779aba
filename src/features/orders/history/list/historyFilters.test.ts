/*
 * Checks how the groups of a filter sheet turn into an order history request. Most cases pass one
 * group through a small helper, which merges it over a shared current request holding January 2023
 * dates, so that both replaced and surviving fields show up. The date cases freeze the clock and
 * switch the calendar settings, and undo both afterwards. Some expectations are strict on purpose:
 * they fail when a field is left behind with the value undefined.
 */
import { getFilterTypeObj } from '@/filters/filterGroups';
import type { CalendarGroup, CheckboxGroup, FilterGroup, RadioGroup } from '@/filters/filterTypes';
import { OrderSortOptionArr } from '@/filters/sorting';
import { DateTime, setupDateTime } from '@/utils/dateTime';

import { createHistoryFilterRequest, type HistoryRequest } from './historyFilters';

/**
 * The stub answers with text such as "3 months ago", so a case shows which number of months was
 * asked for without any date arithmetic.
 */
const dateTimeFunc = { dateTime: DateTime, subtractMonths: (months: number) => `${months} months ago` };
const defaultRequest: HistoryRequest = { limit: 20, sortBy: 'desc', orderType: 'ZOR' };
/**
 * The two fallbacks differ in status and order type, so a case with nothing ticked reveals which
 * of them was used.
 */
const requests = {
  currentRequest: { ...defaultRequest, from: '2023-01-01', till: '2023-01-31' },
  defaultRequest,
  orderStatusRequest: { withReturn: { status: 'return', orderType: 'ALL' }, withoutReturn: { orderType: 'ZOR' } },
};

const apply = (group: FilterGroup, featureFlags = {}) =>
  createHistoryFilterRequest({ requests, filterArray: [group], featureFlags, dateTimeFunc });

const open = { enabled: true, expanded: true };

/**
 * The list holds four boxes, and ticking all four is what counts as "everything" under tabs.
 */
const ticked = (...values: string[]): CheckboxGroup => ({
  ...open,
  type: 'checkbox',
  list: ['ZOR', 'OFFLINE', 'return', 'snack'].map((filterType, id) => ({
    id,
    filterType,
    isSelected: values.includes(filterType),
  })),
});

const calendar: CalendarGroup = { ...open, type: 'calendar', list: [], selected: -1 };

describe('order types ticked', () => {
  const tabs = { OrderHistory_YourOrders_Tabs: true };
  const returns = { OrderHistory_Filter_ReturnOrders: true };

  // The tabs flag is looked at first and passes the ticked values on as a list, while the other
  // rows reduce them to one order type and a status. ZOR with OFFLINE becomes ALL, and a ticked
  // return adds the status only when one of those two is ticked as well.
  test.each([
    [[], {}, { orderType: 'ZOR' }],
    [[], returns, { status: 'return', orderType: 'ALL' }],
    [['ZOR', 'OFFLINE', 'return'], returns, { status: 'return', orderType: 'ALL' }],
    [['ZOR', 'OFFLINE'], returns, { status: '', orderType: 'ALL' }],
    [['ZOR'], returns, { status: '', orderType: 'ZOR' }],
    [['OFFLINE'], returns, { status: '', orderType: 'OFFLINE' }],
    [['return'], returns, { status: '', orderType: 'RETURN' }],
    [['ZOR', 'return'], returns, { status: 'return', orderType: 'ZOR' }],
    [['OFFLINE', 'return'], returns, { status: 'return', orderType: 'OFFLINE' }],
    [[], tabs, { status: '', orderType: '' }],
    [['ZOR', 'return'], tabs, { orderType: ['ZOR', 'return'] }],
    [['ZOR', 'OFFLINE', 'return', 'snack'], tabs, { orderType: '' }],
  ])('%j with %j', (values, flags, expected) => {
    expect(apply(ticked(...values), flags)).toEqual({ ...requests.currentRequest, ...expected });
  });

  test('categories take the place of the order type where offline orders are invoices', () => {
    // The order type is taken out of the expectation, because the strict comparison would reject
    // even an undefined one.
    const { orderType, ...others } = requests.currentRequest;
    expect(apply(ticked('snack'), { showOfflineOrdersInVoice: true })).toStrictEqual({
      ...others,
      status: '',
      categoryType: ['snack'],
    });
  });
});

describe('dates', () => {
  beforeEach(() => {
    // Months count from zero here, so today is 10 February 2024, a leap year, and the current
    // month must end on the 29th.
    jest.useFakeTimers({ now: new Date(2024, 1, 10) });
    setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  });
  afterEach(() => {
    jest.useRealTimers();
    setupDateTime({});
  });

  // A start without an end gives no period at all, and the January dates of the current request
  // must go too.
  test.each<[string, Partial<CalendarGroup>, Pick<HistoryRequest, 'from' | 'till'>]>([
    ['the current month', { selected: 0 }, { from: '2024-02-01', till: '2024-02-29' }],
    ['three months', { selected: 1 }, { from: '3 months ago', till: '2024-02-10' }],
    ['six months', { selected: 2 }, { from: '6 months ago', till: '2024-02-10' }],
    ['own days', { startDate: '2024-01-02', endDate: '2024-01-05' }, { from: '2024-01-02', till: '2024-01-05' }],
    ['a start alone', { startDate: '2024-01-02', endDate: '' }, {}],
  ])('%s, in the common era', (_, chosen, dates) => {
    expect(apply({ ...calendar, ...chosen })).toStrictEqual({ ...defaultRequest, ...dates });
  });
});

test('one choice each of sort order and order type', () => {
  const sort: RadioGroup = { ...open, type: 'radio', feature: 'sort', list: OrderSortOptionArr({}), selected: 1 };
  const orderType = getFilterTypeObj({ siteId: 7, translate: {}, featureFlags: {} });
  const filter = { requests, filterArray: [sort, orderType], dateTimeFunc };
  expect(createHistoryFilterRequest(filter)).toMatchObject({ sortBy: 'asc', orderType: 'ZOR' });

  // An index of -1 finds no option, so the order type is dropped, unless a flag makes ALL the
  // answer for no choice.
  const noneChosen = { ...filter, filterArray: [{ ...orderType, selected: -1 }] };
  expect(createHistoryFilterRequest(noneChosen)).not.toHaveProperty('orderType');
  expect(createHistoryFilterRequest({ ...noneChosen, featureFlags: { isMexicoLayoutAvailable: true } })).toMatchObject({
    orderType: 'ALL',
  });
});

// The same calendar, if enabled, would remove the January dates, since it has no period chosen.
test('a disabled group changes nothing', () => {
  expect(apply({ ...calendar, enabled: false })).toEqual(requests.currentRequest);
});

test('clearing gives the default request, without its order type under tabs', () => {
  const cleared = { requests, filterArray: [ticked('OFFLINE')], clearFilter: true, dateTimeFunc };
  expect(createHistoryFilterRequest(cleared)).toEqual(defaultRequest);
  expect(
    createHistoryFilterRequest({ ...cleared, featureFlags: { OrderHistory_YourOrders_Tabs: true } }),
  ).toStrictEqual({ limit: 20, sortBy: 'desc' });
  // The cleared request starts out as this very object, so removing the order type must happen on
  // a copy.
  expect(defaultRequest).toHaveProperty('orderType', 'ZOR');
});
