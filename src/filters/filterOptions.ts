/*
 * Builds the lists of choices that filter groups offer: kinds of orders, categories of products,
 * and offers with or without a discount code. Each builder pairs translated texts with the values
 * to filter by and hands the pairs to one helper, which numbers them and fills in the remaining
 * fields. For the order history, feature flags decide which list is built, what it holds and
 * whether its chips can be closed. A list starts with nothing selected, and its options are new
 * objects at each call, so a selection marked in one list doesn't show in another.
 */
import { ORDER_MODE, ORDER_STATUS, ProductCategoryType } from '@/config/codes/orderVocabulary';

import type { FilterOption, FilterValue, Texts } from './filterTypes';

/** The feature name of a filter group. */
export const FILTER_TYPE = { FILTER: 'filter' } as const;

/** Kinds of filter groups, names of their features, and translation keys of their texts. */
const FilterConstants = () =>
  ({
    YourRewardsViewSortBy: 'YourRewardsView_sort_by',
    SortedBy: 'Sorted_by',
    Date: 'date',
    YourRewardsViewType: 'YourRewardsView_type',
    YourRewardsViewNewestToOldest: 'YourRewardsView_newest_to_oldest',
    YourRewardsViewNewestPoints: 'YourRewardsView_newests_points_will_appear_at_top',
    YourOrdersViewNewestPoints: 'OrderHistory_DrpDwn_DBD_Desc',
    YourOrdersViewOldestPoints: 'OrderHistory_DrpDwn_ABD_Desc',
    YourRewardsViewOldestToNewest: 'YourRewardsView_oldest_to_newest',
    YourRewardsViewOldestPoints: 'YourRewardsView_oldest_points_will_appear_at_top',
    Radio: 'radio',
    Calendar: 'calendar',
    Checkbox: 'checkbox',
    CurrentMonth: 'current_month',
    LastThreeMonths: 'last_three_months',
    LastSixMonths: 'last_six_months',
    YourRewardsViewCash: 'YourRewardsView_cash',
    YourRewardsView_all: 'YourRewardsView_all',
    YourRewardsViewProduct: 'YourRewardsView_product',
    YourRewardsView_digital_coupon: 'YourRewardsView_digital_coupon',
    YourRewardsView_visa_cards: 'Rewards_Catalogue_filter_type_category_visa_cards',
    Voucher: 'Web_YourRewardsView_dalvero_voucher',
    PhysicalProducts: 'Web_YourRewardsView_Physical_Products',
    YourRewardsView_tangible_products: 'YourRewardsView_tangible_products',
    OrderHistory_order_type: 'OrderHistory_order_type',
    Order_Content_Online_Mode: 'Order_Content_Online_Mode',
    Order_Content_Offline_Mode: 'Order_Content_Offline_Mode',
    Sort: 'sort',
    Filter: 'filter',
    SwitchButton: 'switchButton',
    InStockOnly: 'inStockOnly',
    FilterTypeByOrderType: 'ordertype',
  }) as const;

/**
 * The function runs once, on load, so importers share one object. Its literal types let an entry
 * such as `Radio` stand where a group's `type` has to be exactly 'radio'.
 */
export const FilterConst = FilterConstants();

interface Choice {
  title: string | undefined;
  value: FilterValue;
  /** What the filter applies, where that is not the value. */
  filterType?: FilterValue;
}

/**
 * Ids and sequences count from 1 in the order of the choices. The spread has to come after
 * `filterType: choice.value`, so that a choice's own `filterType` overrides that default: returned
 * orders get ORDER_STATUS.RETURN there beside the value ORDER_MODE.ALL, while a choice without one
 * repeats its value.
 */
const filterOptions = (choices: readonly Choice[], chipCloseIcon: boolean): FilterOption[] =>
  choices.map((choice, index) => ({
    id: index + 1,
    sequence: index + 1,
    label: choice.title,
    filterType: choice.value,
    ...choice,
    chipCloseIcon,
    isSelected: false,
  }));

type OrderTypeTexts = Texts<
  'Order_Content_Online_Mode' | 'Order_Content_Offline_Mode' | 'Returned_Order_or_Credit_Note'
>;

interface OrderTypeFlags {
  removeOrderHistoryOnlineFilter?: boolean;
  OrderHistory_YourOrders_Tabs?: boolean;
  OrderHistory_Filter_ReturnOrders?: boolean;
}

/**
 * A flag that is not set counts as off, and the offline choice is there whatever the flags say.
 * With `removeOrderHistoryOnlineFilter` it moves up from id 2 to id 1, so an id alone doesn't tell
 * which kind of order is meant.
 */
export function OrderTypeOptionArr(texts: OrderTypeTexts, flags: OrderTypeFlags): FilterOption[] {
  const tabs = flags.OrderHistory_YourOrders_Tabs ?? false;
  const returns = flags.OrderHistory_Filter_ReturnOrders ?? false;

  const choices: Choice[] = [];
  if (!flags.removeOrderHistoryOnlineFilter) {
    // Tabs change only the value to filter by; the title is the same with and without them.
    choices.push({ title: texts.Order_Content_Online_Mode, value: tabs ? ORDER_MODE.E_ORDER : ORDER_MODE.ONLINE });
  }
  choices.push({ title: texts.Order_Content_Offline_Mode, value: tabs ? ORDER_MODE.SALESREP : ORDER_MODE.OFFLINE });
  if (returns) {
    choices.push({
      title: texts.Returned_Order_or_Credit_Note,
      filterType: ORDER_STATUS.RETURN,
      value: ORDER_MODE.ALL,
    });
  }
  return filterOptions(choices, tabs || returns);
}

type CategoryTexts = Texts<'product_category_type_snacks' | 'product_category_type_beverages'>;

const CategoryTypeOptionArr = (texts: CategoryTexts): FilterOption[] =>
  filterOptions(
    [
      { title: texts.product_category_type_snacks, value: ProductCategoryType.SNACK },
      { title: texts.product_category_type_beverages, value: ProductCategoryType.BEVERAGE },
    ],
    true,
  );

/**
 * `translate` has to cover the texts of both lists, since the flag picks one only when the list is
 * built.
 */
export interface OrderTypeFilter {
  translate: OrderTypeTexts & CategoryTexts;
  featureFlags: OrderTypeFlags & { showOfflineOrdersInVoice?: boolean };
}

/** Where offline orders show among the invoices, the order history is filtered by category instead of order type. */
export const orderTypeOptionArrValue = ({ translate, featureFlags }: OrderTypeFilter): FilterOption[] =>
  featureFlags.showOfflineOrdersInVoice
    ? CategoryTypeOptionArr(translate)
    : OrderTypeOptionArr(translate, featureFlags);

/**
 * `false` is a real choice here, so compare the value with `undefined` instead of testing whether
 * it is truthy.
 */
export const LoyaltyTypeOptionArr = (
  texts: Texts<'Offers_With_Discount_Code' | 'Offers_Without_Discount_Code'>,
): FilterOption[] =>
  filterOptions(
    [
      { title: texts.Offers_With_Discount_Code, value: true },
      { title: texts.Offers_Without_Discount_Code, value: false },
    ],
    true,
  );
