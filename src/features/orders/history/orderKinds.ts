import { ORDER_MODE, ORDER_STATUS, TARGET_ORDER_TYPE } from '@/config/codes/orderVocabulary';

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

/** Whether a target's orders are online ones (true) or offline ones (false); null for both and for neither. */
export function checkOrderTypes(orderTypes: readonly string[] | null | undefined): boolean | null {
  const types = orderTypes?.map(type => type.toLowerCase()) ?? [];
  const online = types.includes(TARGET_ORDER_TYPE.ONLINE);
  return online === types.includes(TARGET_ORDER_TYPE.OFFLINE) ? null : online;
}
