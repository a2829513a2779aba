/*
 * Works out what is shown above the lines of an order: title, status, delivery, payment, total and
 * points. orderSummary puts the record together from the order and the setting it is shown in, and
 * the helpers for status, delivery, payment and points give undefined when their row is to be left
 * out. What is shown depends on the feature flags of the site and on whether the setting has tabs.
 * Statuses are compared in lower case and order types in upper case, because the case they arrive
 * in may vary.
 */
import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { permissions } from '@/config/constants/stores';
import { addFeatureForCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { isOnDeliveredTab, type OrderSetting, routeTypeFacts } from '@/features/orders/history/list/orderRow';
import {
  deliveryOf,
  isFromSalesRep,
  isReturn,
  isUnderWay,
  onlineOrderStatus,
  productCountOf,
  shownStatus,
} from '@/features/orders/history/orderFacts';
import type { OrderRecord } from '@/features/orders/types';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import { getFormattedDateString } from '@/utils/dates';
import { removeNegativeSign } from '@/utils/values';

export type OrderSummary = ReturnType<typeof orderSummary>;

const isOneOf = (value: string | undefined, ...values: (string | undefined)[]) => values.includes(value);

/** Nothing is or was delivered, and nothing is paid. */
const isClosed = ({ orderStatus }: OrderRecord) =>
  isOneOf(
    orderStatus?.toLowerCase(),
    ORDER_STATUS.CANCELLED,
    ORDER_STATUS.REJECTED,
    ORDER_STATUS.BLOCKED,
    ORDER_STATUS.RETURN,
  );

function statusOf(order: OrderRecord, setting: OrderSetting) {
  const { siteId, hasTabs } = setting;
  const { isPoland, isPortugal } = useFeatureFlags(siteId);
  const onDeliveredTab = isOnDeliveredTab(setting);
  // Without tabs the status is asked for in any market. With tabs the site needs the feature
  // ShowOrderStatus, and Portugal shows the status on the delivered tab only.
  const isShown = !hasTabs || (addFeatureForCountry('ShowOrderStatus', siteId) && (!isPortugal || onDeliveredTab));
  return isShown ? shownStatus(order, { isPoland, isOnDeliveredTab: onDeliveredTab }) : undefined;
}

function deliveryRow(order: OrderRecord, setting: OrderSetting) {
  const { isMexico, isPoland, hideOrderDeilveryDate } = useFeatureFlags(setting.siteId);
  // Where there are tabs, only the delivered one has this row.
  if (hideOrderDeilveryDate || isClosed(order) || (setting.hasTabs && !isOnDeliveredTab(setting))) return undefined;
  // Orders that come from a sales rep show their delivery in Mexico and Poland only.
  if (isFromSalesRep(order.orderType) && !isMexico && !isPoland) return undefined;
  const { label, date } = deliveryOf(order.orderStatus, order, setting.texts);
  return date ? { label, date: getFormattedDateString(date) } : undefined;
}

function paymentRow(order: OrderRecord, { siteId }: OrderSetting) {
  const { cardType, paymentTransactionCardLastFourDigits: lastDigits, orderType } = order;
  // The result has three forms: undefined for no row, a row whose card is undefined, and a row
  // with a card. The card needs both its type and its last digits, so half of the data does not
  // show.
  const isShown =
    useFeatureFlags(siteId).isShowPaymentMethodOnOrderDetails && orderType?.toUpperCase() === ORDER_MODE.ONLINE;
  return isShown && !isClosed(order)
    ? { card: cardType && lastDigits ? { cardType, lastDigits } : undefined }
    : undefined;
}

/** In Poland the points of promotions count too, and in Polish the word for points follows the number. */
function polishPoints(earned: number, promotional: number, { texts, languageCode, pointFormat }: OrderSetting) {
  // Earned points of 120.6 and promotional points of 10 make 130.6, which is cut to 130 for
  // display. With no promotional points the extra text is left out.
  const total = earned + promotional;
  const isPolish = languageCode === 'pl_PL';
  const unit = isPolish ? getPointTextForPoland(total, texts) : texts.Order_Content_Points;
  const fromPromotions = isPolish
    ? `${pointFormat(promotional)} ${getPointTextForPoland(promotional, texts, texts.Order_Content_Points)}`
    : `${promotional} ${texts.Order_Content_Points}`;
  return {
    kind: 'total' as const,
    value: `${texts.Order_Content_Total}: ${pointFormat(Math.trunc(total))} ${unit}`,
    fromPromotions: promotional ? fromPromotions : undefined,
  };
}

function pointsRow(order: OrderRecord, setting: OrderSetting) {
  const { orderStatus, orderType } = order;
  const { texts, pointFormat } = setting;
  // An order that is under way or blocked shows the points it is expected to earn, any other the
  // points that were delivered.
  const isEstimate = isUnderWay(orderStatus) || orderStatus?.toLowerCase() === ORDER_STATUS.BLOCKED;
  // A missing figure becomes NaN and null becomes 0. Both are falsy, so the next check leaves the
  // row out for them as it does for a real 0.
  const points = Number(isEstimate ? order.estimatedPoints : order.deliveredPoints);
  if (!points || MatchPermissionRoles([permissions.DO], setting.permission)) return undefined;
  // Has to come before the check for negative points, which would drop a return whose points are
  // below zero: -12.7 is cut to -12 and shown. Returns are not held to the order types below
  // either.
  if (isReturn(orderStatus)) {
    return { kind: 'deducted' as const, value: `${pointFormat(Math.trunc(points))} ${texts.Order_Content_Pts}` };
  }

  const { ONLINE, E_ORDER, OFFLINE, SALESREP } = ORDER_MODE;
  // With tabs, only these four order types show points; without tabs the type does not matter.
  if (points < 0 || (setting.hasTabs && !isOneOf(orderType?.toUpperCase(), ONLINE, E_ORDER, OFFLINE, SALESREP))) {
    return undefined;
  }
  return useFeatureFlags(setting.siteId).isPoland
    ? polishPoints(points, Number(order.promotionalPoint ?? 0), setting)
    : { kind: 'earned' as const, value: `${pointFormat(points)} ${texts.Order_Content_Pts}` };
}

/**
 * A return that is no credit note keeps the sign it was sent with. Other amounts go through
 * removeNegativeSign, and a credit note then gets its minus as text, unless the formatted amount
 * is empty.
 */
function totalOf({ orderStatus, deliveryPrice }: OrderRecord, isCreditNote: boolean, { currencyFormat }: OrderSetting) {
  const keepsSign = isReturn(orderStatus) && !isCreditNote;
  const amount = currencyFormat(keepsSign ? deliveryPrice : removeNegativeSign(deliveryPrice));
  return isCreditNote && amount ? `- ${amount}` : amount;
}

/** What stands above an order's lines. A row that is left out has no value. */
export function orderSummary(order: OrderRecord, setting: OrderSetting) {
  const { texts, tab, hasTabs, languageCode } = setting;
  const features = useFeatureFlags(setting.siteId);
  // A return counts as a credit note only where the site has isReturnOrder on. Elsewhere it keeps
  // the wording of a normal order, and totalOf keeps its sign.
  const isCreditNote = isReturn(order.orderStatus) && features.isReturnOrder;
  const title =
    isCreditNote && features.isShowCreditFromLabel
      ? texts.Order_Content_Your_Credit_From
      : texts.Order_Content_Your_Order_From;
  // The delivered tab dates an order by its delivery, any other view by the day it was placed.
  const date = getFormattedDateString(tab === ORDER_STATUS.DELIVERED ? order.deliveryDate : order.orderDate);
  // Without tabs the id does not depend on the feature flag, but in both cases the row needs a
  // sourceOrderId.
  const showsId = features.showOrderIDInOrderDetail || !hasTabs;
  const idLabel = isCreditNote ? texts.Order_Content_Credit_Note_Id : texts.Order_Content_Order_Id;

  // A missing date becomes an empty text, so that the title does not end in "undefined". The facts
  // from routeTypeFacts are spread last in entry, so a key of the same name there would win.
  return {
    isCreditNote,
    title: `${title} ${date ?? ''}`,
    isCancelled: order.orderStatus?.toLowerCase() === ORDER_STATUS.CANCELLED,
    cancellationReason: order.cancellationReason?.[languageCode] ?? undefined,
    status: statusOf(order, setting),
    delivery: deliveryRow(order, setting),
    entry: {
      totalProducts: productCountOf(order, texts),
      onlineOrder: isCreditNote ? texts.Order_Content_Credit_Note : onlineOrderStatus(order.orderType, texts),
      ...routeTypeFacts(order, setting),
    },
    hasReturnsHeading: isCreditNote && features.isShowReturnViewOnOrderDetails,
    id: showsId && order.sourceOrderId ? { label: `${idLabel}:`, value: order.sourceOrderId } : undefined,
    payment: paymentRow(order, setting),
    total: totalOf(order, isCreditNote, setting),
    points: pointsRow(order, setting),
  };
}
