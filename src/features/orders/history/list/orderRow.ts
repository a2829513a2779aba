/*
 * Turns an order into the values that its row in the history displays. The setting tells the
 * market, texts, language, tab and permission, and the market's feature flags decide what is
 * visible. The price is read from deliveryPrice, the field that UpdateDeliveryPrice fills. The
 * status for display may differ from the one the order came with, so tests for a return use the
 * original, and both are handed on.
 */
import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { addFeatureForCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import {
  isReturn,
  type OrderTexts,
  onlineOrderStatus,
  productCountOf,
  shownStatus,
} from '@/features/orders/history/orderFacts';
import { GetStatusTranslate } from '@/features/orders/history/statusTexts';
import type { HistoryTab, OrderRecord } from '@/features/orders/types';
import type { MoneyFormatter } from '@/pricing/money';
import { getFormattedDateString } from '@/utils/dates';
import { removeNegativeSign } from '@/utils/values';

import { isCE } from './historyList';

/** Where an order is looked at, and by whom. */
export interface OrderSetting extends Pick<MoneyFormatter, 'currencyFormat' | 'pointFormat'> {
  siteId: SiteId;
  texts: OrderTexts;
  languageCode: string;
  hasTabs: boolean;
  /**
   * Matters only together with hasTabs; without tabs the row ignores it.
   */
  tab?: HistoryTab;
  permission?: string;
}

export const isOnDeliveredTab = ({ hasTabs, tab }: OrderSetting) => hasTabs && tab === ORDER_STATUS.DELIVERED;

/**
 * The name is looked up under the exact language code, and a null name becomes undefined.
 */
export const routeTypeFacts = ({ routeTypeName }: OrderRecord, { siteId, languageCode }: OrderSetting) => ({
  routeTypeName: routeTypeName?.[languageCode] ?? undefined,
  showRouteTypeName: addFeatureForCountry('showCategoryInOrderHistory', siteId),
  showNewDetailsLayoutInOrderHistory: addFeatureForCountry('showNewDetailsLayoutInOrderHistory', siteId),
});

function statusOf(order: OrderRecord, setting: OrderSetting) {
  const { isPoland, isDominicanRepublic, isTurkey, hideInvoiceOrderStatus, isZorvMarket } = useFeatureFlags(
    setting.siteId,
  );
  const status = shownStatus(order, { isPoland, isOnDeliveredTab: isOnDeliveredTab(setting) });
  // In the Dominican Republic an order in transit is shown as delivered; elsewhere it keeps its
  // status.
  const countsAsDelivered = isDominicanRepublic && status?.toLowerCase() === ORDER_STATUS.IN_TRANSIT;
  // On the Delivered tab shownStatus gives every order the same status, so it is displayed there
  // only in Turkey. Returns skip this rule and display theirs in every market.
  const hasStatuses = !hideInvoiceOrderStatus && !isZorvMarket && (isTurkey || !isOnDeliveredTab(setting));
  // orderStatus is the status for display, while orderDetailStatus stays as the order has it.
  return {
    orderStatus: countsAsDelivered ? ORDER_STATUS.DELIVERED : status,
    orderDetailStatus: order.orderStatus,
    displayOrderStatusBoolean: isReturn(order.orderStatus) || (hasStatuses && !!status),
    getStatusTranslate: (shown: string) => GetStatusTranslate(shown, setting.texts),
  };
}

/** What the history's row shows of an order, and the date that names its invoice. */
export function orderRow(order: OrderRecord, setting: OrderSetting) {
  const { siteId, texts, hasTabs, tab, currencyFormat } = setting;
  const features = useFeatureFlags(siteId);
  // Taken from the order's own status: on the Delivered tab a return is shown as delivered but
  // must still count as a credit.
  const isCredit = isReturn(order.orderStatus);
  const isCEStoreType = isCE(setting.permission);
  // With tabs, every tab but the online one lists invoices, also when no tab is given. This
  // decides the invoice date below: the delivery date for invoices, the order date otherwise.
  const listsInvoices = features.showOfflineOrdersInVoice || (hasTabs && tab !== ORDER_MODE.ONLINE);
  const date = getFormattedDateString(order.orderDate);
  const deliveryDate = getFormattedDateString(order.deliveryDate);
  // The amount loses its own minus before formatting, so the sign comes from here alone: a credit
  // of -12 reads "- $12" with the flag and "$12" without it.
  const sign = isCredit && features.isShowNegativeOrderPrice ? '- ' : '';

  return {
    date,
    deliveryDate,
    estimatedDeliveryDate: getFormattedDateString(order.estimatedDeliveryDate),
    isDeliveredOrdersTab: listsInvoices || (isCEStoreType && features.isSalesHistory),
    showDeliveredDate: hasTabs && tab === ORDER_MODE.ONLINE,
    hideOrderDeilveryDate: features.hideOrderDeliveryDate,
    price: sign + currencyFormat(removeNegativeSign(order.deliveryPrice)),
    showUpdatedLayoutForOrderProductPrice: addFeatureForCountry('showUpdatedLayoutForOrderProductPrice', siteId),
    totalProducts: productCountOf(order, texts),
    onlineOrder:
      isCredit && features.isReturnOrder
        ? texts.Order_Content_Returned_Order
        : onlineOrderStatus(order.orderType, texts),
    onlineOrderStatus: order.orderType,
    ...routeTypeFacts(order, setting),
    ...statusOf(order, setting),
    showInvoiceOrderCategory: features.showInvoiceOrderCategory,
    categoryDetails: {
      snacksCount: order.snackTotalCount,
      bevCount: order.bevTotalCount,
      snackTotalPrice: currencyFormat(order.snackTotalAmt),
      bevTotalPrice: currencyFormat(order.bevTotalAmt),
    },
    isCEStoreType,
    isPoland: features.isPoland,
    title: texts.View_order_button_label,
    hideViewOrderButton: features.hideViewOrderButton,
    invoiceBtnVisible: !!order.invoiceDownload && features.isAddInvoiceButtonFeature,
    invoiceBtnTitle: isCredit ? texts.View_credit_button_label : texts.View_invoice_button_label,
    invoiceDate: listsInvoices ? deliveryDate : date,
  };
}
