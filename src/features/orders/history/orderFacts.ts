import { ORDER_MODE, ORDER_STATUS } from '@/config/codes/orderVocabulary';
import type { OrderRecord } from '@/features/orders/types';
import type { Translations } from '@/translations/useTranslation';

// What a row and the detail say alike of an order.

export type OrderTexts = Translations['Translate'];

export const isReturn = (status: string | undefined) => status?.toLowerCase() === ORDER_STATUS.RETURN;

export const isFromSalesRep = (orderType: string | undefined) => orderType?.toUpperCase() === ORDER_MODE.SALESREP;

export const isUnderWay = (status: string | undefined) =>
  status?.toLowerCase() === ORDER_STATUS.INPROGRESS || status?.toLowerCase() === ORDER_STATUS.IN_TRANSIT;

/** Only Poland follows the orders that a sales representative took; elsewhere they are known once they have arrived. */
export const shownStatus = (
  { orderStatus, orderType }: OrderRecord,
  { isPoland, isOnDeliveredTab }: { isPoland: boolean; isOnDeliveredTab: boolean },
) => (isOnDeliveredTab || (isFromSalesRep(orderType) && !isPoland) ? ORDER_STATUS.DELIVERED : orderStatus);

/** An order that is under way names the day on which it is expected. */
export const deliveryOf = (
  status: string | undefined,
  { deliveryDate, estimatedDeliveryDate }: Pick<OrderRecord, 'deliveryDate' | 'estimatedDeliveryDate'>,
  texts: OrderTexts,
) =>
  isUnderWay(status)
    ? { label: `${texts.Order_Content_Expected_Delivery}:`, date: estimatedDeliveryDate }
    : { label: `${texts.Order_Content_Delivery_Date}:`, date: deliveryDate };

export const onlineOrderStatus = (orderType: string | undefined, texts: OrderTexts) =>
  orderType === ORDER_MODE.ONLINE || orderType?.toUpperCase() === ORDER_MODE.E_ORDER
    ? texts.Order_Content_Online_Mode
    : texts.Order_Content_Sales_Rep;

export function productCountOf({ itemCount }: OrderRecord, texts: OrderTexts): string {
  const count = Math.abs(itemCount ?? 0);
  return `${count} ${count > 1 ? texts.Order_Content_Products : texts.product_label}`;
}
