import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';

interface OrderLine {
  quantity?: number;
  acceptedQuantity?: number;
  quantityFulfilled?: number;
  isReturn?: boolean;
  rejected?: boolean;
  rejectedQuantity?: number;
  isOutOfStock?: boolean;
  outOfStockQuantity?: number;
}

/** The quantity that a line of the order history shows. The order type comes in upper case. */
export function getQuantity(
  line: OrderLine,
  orderStatus: string | undefined,
  orderType: string | undefined,
  isMexico: boolean,
): number | undefined {
  if (line.isOutOfStock) return line.outOfStockQuantity;
  if (line.rejected) return line.rejectedQuantity;
  if (orderStatus === ORDER_STATUS.RETURN || line.isReturn) return line.quantity;
  if (isMexico && (orderType === ORDER_MODE.SALESREP || orderType === ORDER_MODE.OFFLINE)) {
    return line.quantityFulfilled;
  }
  return line.acceptedQuantity || line.quantity;
}
