/*
 * Builds the filter groups for the order history and the offers screen. getFilterTypeObj joins the
 * flags of the site with the remote ones, lets orderTypeOptionArrValue make the options, and
 * derives the control and preselection from the flags. The offers group is fixed but for its texts
 * and the selected index, so its defaultValue stays 0 whatever is selected.
 */
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';

import {
  FILTER_TYPE,
  FilterConst,
  LoyaltyTypeOptionArr,
  type OrderTypeFilter,
  orderTypeOptionArrValue,
} from './filterOptions';
import type { FilterGroup, Texts } from './filterTypes';

interface OrderTypeGroup {
  siteId: SiteId;
  translate: OrderTypeFilter['translate'] & Texts<'product_category_type' | 'OrderHistory_order_type'>;
  /** The remote flags. */
  featureFlags: Pick<
    OrderTypeFilter['featureFlags'],
    'OrderHistory_YourOrders_Tabs' | 'OrderHistory_Filter_ReturnOrders'
  >;
}

/** The order-type group of the order history. */
export function getFilterTypeObj({ siteId, translate, featureFlags }: OrderTypeGroup): FilterGroup {
  // The tests reach this call outside a component, so it must work without a React render.
  const {
    isTurkey,
    removeOrderHistoryOnlineFilter,
    showOfflineOrdersInVoice,
    isNotSelectedOrderTypeByDefault,
    allowAllOrderTypeHistoryFilter,
  } = useFeatureFlags(siteId);
  // The site's flags are written after the remote ones, so they win where names meet.
  const list = orderTypeOptionArrValue({
    translate,
    featureFlags: { ...featureFlags, showOfflineOrdersInVoice, removeOrderHistoryOnlineFilter },
  });
  // One reason is enough: remote returns alone turn radio buttons into check boxes and make the
  // chip closable.
  const severalAtOnce =
    showOfflineOrdersInVoice ||
    isTurkey ||
    allowAllOrderTypeHistoryFilter ||
    Boolean(featureFlags.OrderHistory_Filter_ReturnOrders);
  // An index into list: 0 picks the first option, -1 none.
  const selected = isNotSelectedOrderTypeByDefault ? -1 : 0;

  return {
    type: severalAtOnce ? FilterConst.Checkbox : FilterConst.Radio,
    feature: FILTER_TYPE.FILTER,
    enabled: list.length > 0,
    expanded: true,
    title: showOfflineOrdersInVoice ? translate.product_category_type : translate.OrderHistory_order_type,
    chipTitle: '',
    chipCloseIcon: severalAtOnce,
    list,
    defaultValue: selected,
    selected,
    separator: false,
    boldTitle: false,
  };
}

/** The offer-type group of the offers screen. */
export const getLoyaltyFilterTypeObj = (
  offersTexts: Parameters<typeof LoyaltyTypeOptionArr>[0],
  texts: Texts<'Rewards_Catalogue_filter_type_category'>,
  selected: number,
): FilterGroup => ({
  type: FilterConst.Checkbox,
  feature: FILTER_TYPE.FILTER,
  enabled: true,
  expanded: true,
  title: texts.Rewards_Catalogue_filter_type_category,
  chipTitle: ' ',
  chipCloseIcon: true,
  list: LoyaltyTypeOptionArr(offersTexts),
  defaultValue: 0,
  selected,
  separator: false,
  boldTitle: false,
});
