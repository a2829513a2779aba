/*
 * Picks the price and the quantity that the card of an order line shows, from a line whose amounts
 * are already text.
 */
import { excludeVAT } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { isReturn } from '@/features/orders/history/orderFacts';
import { getQuantity } from '@/features/orders/history/orderKinds';
import type { OrderRecord } from '@/features/orders/types';

import type { OrderHistoryProduct } from './orderLines';

/** Which of a line's prices and quantities its card shows. */
export function lineFigures(
  line: OrderHistoryProduct,
  { orderStatus, orderType }: Pick<OrderRecord, 'orderStatus' | 'orderType'>,
  siteId: SiteId,
) {
  // A returned order makes all its lines returned, whatever their own flags say.
  const isReturned = isReturn(orderStatus) || line.isReturn;
  const amount = excludeVAT(siteId) && line.hasSubTotal ? line.subTotal : line.finalNetPrice;
  const { isMexico } = useFeatureFlags(siteId);
  // GetOrderHistoryProduct drops the sign of the net price, so it is put back here as text: "12"
  // on a deposit line becomes "- 12".
  return {
    isReturned,
    price: isReturned || line.isDeposit ? `- ${amount}` : amount,
    quantity: getQuantity(line, orderStatus?.toLowerCase(), orderType?.toUpperCase(), isMexico),
  };
}
