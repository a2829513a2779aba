/*
 * Chooses which of an order's amounts the lists show and writes it to deliveryPrice on a copy.
 * Markets that exclude VAT use the subtotal or an amount with the sugar levy; the others switch
 * from the total to the net price once the order is dispatched.
 */
import { excludeVAT, showsNetPriceOnceDispatched } from '@/config/byMarket/marketRules';
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { OrderRecord } from '@/features/orders/types';

/**
 * Written in lower case, like the status it is compared with.
 */
const dispatched: readonly (string | undefined)[] = [
  ORDER_STATUS.DELIVERED,
  ORDER_STATUS.REJECTED,
  ORDER_STATUS.PARTIALLYACCEPTED,
  ORDER_STATUS.PARTIALLY_DELIVERED,
  ORDER_STATUS.IN_TRANSIT,
];

/** Whether an order has left the warehouse in a market that shows net prices from then on. */
export const isOrderDispatched = (status: string | undefined, siteId: SiteId, enableNetPrice = false) =>
  (enableNetPrice || showsNetPriceOnceDispatched(siteId)) && dispatched.includes(status?.toLowerCase());

function deliveryPriceOf(order: OrderRecord, siteId: SiteId, enableNetPrice: boolean): OrderRecord['deliveryPrice'] {
  const { orderStatus, subtotal, totalNetPrice, totalPrice } = order;
  // A subtotal that is missing, zero or not a number sends the order down the ordinary path, even
  // where VAT is excluded.
  if (!excludeVAT(siteId) || !Number(subtotal)) {
    return isOrderDispatched(orderStatus, siteId, enableNetPrice) ? totalNetPrice : totalPrice;
  }
  return useFeatureFlags(siteId).includeSugarLevy ? Number(totalNetPrice) || Number(totalPrice ?? 0) : subtotal;
}

/** The orders, each with the amount that lists show for it. */
export const UpdateDeliveryPrice = (
  orders: readonly OrderRecord[] | null | undefined,
  siteId: SiteId,
  enableNetPrice = false,
): OrderRecord[] =>
  (orders ?? []).map(order => ({ ...order, deliveryPrice: deliveryPriceOf(order, siteId, enableNetPrice) }));

/**
 * Only null or undefined falls back to the plain subtotal; a levy total of zero is kept.
 */
export const getSubTotalWithSugarLevy = <Value>(includeSugarLevy: boolean, subTotal: Value, withLevy?: Value | null) =>
  includeSugarLevy ? (withLevy ?? subTotal) : subTotal;
