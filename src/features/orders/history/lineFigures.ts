/*
 * Picks the signed amount and the quantity for one line of an order, given its status, its type
 * and the rules of the market.
 */
import { useFeatureFlags } from '@/config/featureFlags';
import { excludeVAT } from '@/config/marketRules';
import type { SiteId } from '@/config/markets';
import { getQuantity } from '@/config/orderLines';
import type { OrderRecord } from '@/features/orders/types';

import { isReturn } from './orderFacts';
import type { OrderHistoryProduct } from './orderLines';

/** Which of a line's prices and quantities its card shows. */
export function lineFigures(
  line: OrderHistoryProduct,
  { orderStatus, orderType }: Pick<OrderRecord, 'orderStatus' | 'orderType'>,
  siteId: SiteId,
) {
  const isReturned = isReturn(orderStatus) || line.isReturn;
  // With VAT excluded, a line with subtotal 9 and net price 12 shows 9; one without a subtotal
  // falls back to 12.
  const amount = excludeVAT(siteId) && line.hasSubTotal ? line.subTotal : line.finalNetPrice;
  const { isMexico } = useFeatureFlags(siteId);
  // getQuantity compares exact strings, so the status must go in lower case and the type in upper
  // case.
  return {
    isReturned,
    price: isReturned || line.isDeposit ? `- ${amount}` : amount,
    quantity: getQuantity(line, orderStatus?.toLowerCase(), orderType?.toUpperCase(), isMexico),
  };
}
