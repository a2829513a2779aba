/*
 * Builds the query of the order history from the groups of a filter sheet. It starts from the
 * current request, or from the default one when clearing, and lays the fields of each enabled
 * group over it in order, so a later group wins over an earlier one. Each kind of group has a
 * helper that returns only the fields it decides; a field returned as undefined overwrites the old
 * value and is taken out at the end. Flags decide whether ticked boxes mean order types or
 * categories, and whether an order type is sent at all.
 */
import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { FilterConst } from '@/filters/filterOptions';
import type {
  CalendarGroup,
  CheckboxGroup,
  FilterGroup,
  FilterValue,
  RadioGroup,
  SortOption,
} from '@/filters/filterTypes';
import { DateFormat, type DateTime } from '@/utils/dateTime';
import { RemoveReference } from '@/utils/lists';

/** The query of the order history. Dates are written YYYY-MM-DD. */
export interface HistoryRequest {
  limit?: number;
  sortBy?: SortOption['sort'];
  orderType?: FilterValue | FilterValue[];
  status?: string;
  categoryType?: FilterValue | FilterValue[];
  from?: string;
  till?: string;
}

interface HistoryFlags {
  isMexicoLayoutAvailable?: boolean;
  showOfflineOrdersInVoice?: boolean;
  OrderHistory_YourOrders_Tabs?: boolean;
  OrderHistory_Filter_ReturnOrders?: boolean;
  allowAllOrderTypeHistoryFilter?: boolean;
}

interface DateTimeFunctions {
  dateTime: typeof DateTime;
  /** The date so many months ago, in the common era. */
  subtractMonths: (months: number) => string;
}

/** What the request falls back to while no order type is ticked. */
interface OrderStatusRequest {
  withReturn?: HistoryRequest;
  withoutReturn?: HistoryRequest;
}

interface HistoryFilter {
  requests?: {
    currentRequest?: HistoryRequest;
    orderStatusRequest?: OrderStatusRequest;
    defaultRequest?: HistoryRequest;
  };
  /**
   * Empty entries are allowed and skipped, like groups that are not enabled.
   */
  filterArray?: readonly (FilterGroup | null | undefined)[];
  clearFilter?: boolean;
  featureFlags?: HistoryFlags;
  dateTimeFunc: DateTimeFunctions;
}

/** The request that the filter sheet asks for; the given requests stay as they are. */
export function createHistoryFilterRequest({
  requests: { currentRequest = {}, orderStatusRequest = {}, defaultRequest = {} } = {},
  filterArray = [],
  clearFilter = false,
  featureFlags = {},
  dateTimeFunc,
}: HistoryFilter): HistoryRequest {
  let request = clearFilter ? defaultRequest : currentRequest;
  // Clearing ignores the groups altogether, whatever is still ticked in them.
  for (const group of clearFilter ? [] : filterArray) {
    if (!group?.enabled) continue;
    if (group.type === FilterConst.Radio) {
      request = { ...request, ...chosenOption(group, featureFlags) };
    } else if (group.type === FilterConst.Calendar) {
      // Both dates are reset first, so a calendar without a complete choice removes the old period
      // instead of keeping it.
      request = { ...request, from: undefined, till: undefined, ...chosenDates(group, dateTimeFunc) };
    } else if (group.type === FilterConst.Checkbox) {
      request = { ...request, ...tickedOptions(group, featureFlags, orderStatusRequest) };
    }
  }

  // This has to come after the loop, because a radio group, ticked boxes or a fallback may have
  // put an order type back.
  if (featureFlags.showOfflineOrdersInVoice || (featureFlags.OrderHistory_YourOrders_Tabs && clearFilter)) {
    request = { ...request, orderType: undefined };
  }
  // Takes the fields without a value out, which a query would send as "undefined".
  return RemoveReference(request);
}

function chosenOption({ feature, list, selected = -1 }: RadioGroup, flags: HistoryFlags): HistoryRequest {
  const option = list[selected];
  // Without a chosen option this is undefined, which removes the current sort order rather than
  // keeping it.
  if (feature === FilterConst.Sort) return { sortBy: option?.sort };
  if (flags.showOfflineOrdersInVoice) return {};
  const all = flags.isMexicoLayoutAvailable || flags.allowAllOrderTypeHistoryFilter ? ORDER_MODE.ALL : undefined;
  return { orderType: option?.value ?? all };
}

function chosenDates(
  { selected = -1, startDate, endDate }: CalendarGroup,
  { dateTime, subtractMonths }: DateTimeFunctions,
): HistoryRequest {
  const today = dateTime();
  switch (selected) {
    case -1:
      // Own days count only when both ends are given; a start alone means no period.
      return startDate && endDate ? { from: startDate, till: endDate } : {};
    case 0:
      // A month has 28 to 31 days, so the last day needs no padding: in February 2024 the period
      // ends on 2024-02-29.
      return { from: today.format('GGGG-MM-01'), till: today.format('GGGG-MM-') + today.daysInMonth() };
    case 1:
      return { from: subtractMonths(3), till: today.format(DateFormat.GGGG_MM_DD) };
    case 2:
      return { from: subtractMonths(6), till: today.format(DateFormat.GGGG_MM_DD) };
    default:
      return {};
  }
}

function tickedOptions({ list }: CheckboxGroup, flags: HistoryFlags, fallback: OrderStatusRequest): HistoryRequest {
  // An option without a filter type adds nothing to the list, even when it is selected.
  const ticked = list.filter(option => option.isSelected).flatMap(({ filterType }) => filterType ?? []);
  const field = flags.showOfflineOrdersInVoice ? 'categoryType' : 'orderType';

  if (flags.OrderHistory_YourOrders_Tabs) {
    if (ticked.length === 0) return { status: ORDER_STATUS.EMPTY, [field]: '' };
    // Everything ticked means no restriction, so an empty value is sent in place of the full list.
    return { [field]: ticked.length === list.length ? '' : ticked };
  }
  if (ticked.length === 0) {
    // Spreading a missing fallback gives an empty object, and then the order type of the current
    // request stays.
    return { ...(flags.OrderHistory_Filter_ReturnOrders ? fallback.withReturn : fallback.withoutReturn) };
  }
  // Values that are neither online, offline nor return, such as "snack", give no order type here
  // and are sent as a list.
  return orderTypeAndStatus(ticked) ?? { status: ORDER_STATUS.EMPTY, [field]: ticked };
}

/** The order service takes one order type and, for returns among other orders, a status. */
function orderTypeAndStatus(ticked: readonly FilterValue[]): HistoryRequest | undefined {
  const online = ticked.includes(ORDER_MODE.ONLINE);
  const offline = ticked.includes(ORDER_MODE.OFFLINE);
  const returned = ticked.includes(ORDER_STATUS.RETURN);
  // Returns alone have an order type of their own, so they need no status; beside other orders the
  // status marks them.
  if (!online && !offline) return returned ? { status: ORDER_STATUS.EMPTY, orderType: ORDER_MODE.RETURN } : undefined;

  const status = returned ? ORDER_STATUS.RETURN : ORDER_STATUS.EMPTY;
  if (online && offline) return { status, orderType: ORDER_MODE.ALL };
  return { status, orderType: online ? ORDER_MODE.ONLINE : ORDER_MODE.OFFLINE };
}
