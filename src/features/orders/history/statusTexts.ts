/*
 * Turns an order's status into the text shown to the user, by way of a map from status to text
 * name, so the texts themselves stay with the caller.
 */
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import type { Translations } from '@/translations/useTranslation';

/**
 * Limits the map to these text names, so a name outside them fails to compile.
 */
type Texts = Pick<
  Translations['Translate'],
  Extract<keyof Translations['Translate'], `OrderHistory_${string}` | `Order_Content_${string}` | 'stepper_failed'>
>;

const textNames = new Map<string | undefined, keyof Texts>([
  [ORDER_STATUS.INPROGRESS, 'OrderHistory_order_history_in_progress'],
  [ORDER_STATUS.DELIVERED, 'OrderHistory_delivered'],
  [ORDER_STATUS.CANCELLED, 'OrderHistory_cancelled'],
  [ORDER_STATUS.PARTIALLYACCEPTED, 'OrderHistory_partially_accepted'],
  [ORDER_STATUS.PARTIALLY_DELIVERED, 'OrderHistory_partially_delivered'],
  [ORDER_STATUS.REJECTED, 'OrderHistory_rejected'],
  [ORDER_STATUS.IN_TRANSIT, 'OrderHistory_in_transit'],
  [ORDER_STATUS.OUT_OF_STOCK, 'Order_Content_Out_Of_Stock'],
  [ORDER_STATUS.NOT_CREATED, 'OrderHistory_not_created'],
  [ORDER_STATUS.NOT_DELIVERED, 'OrderHistory_not_delievered'],
  [ORDER_STATUS.RETURN, 'Order_Content_Returned'],
  [ORDER_STATUS.BLOCKED, 'OrderHistory_blocked'],
  [ORDER_STATUS.FAILED, 'stepper_failed'],
]);

/** What the user is told of an order's status; some statuses have no text. */
export function GetStatusTranslate(status: string | null | undefined, Translate: Partial<Texts>): string | undefined {
  // Lower case makes "Delivered" and "delivered" one key; null becomes undefined, which the map's
  // key type admits.
  const name = textNames.get(status?.toLowerCase());
  // The result is undefined both for an unlisted status and for a text missing from the partial
  // Translate.
  return name && Translate[name];
}
