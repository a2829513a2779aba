/*
 * Turns a market's orders and card authorisations into rows of plain text for the bench. Both
 * kinds share name, amount and about, so the page can draw them in one list; openId is there only
 * for an order that can still be settled.
 */
import { isOpen } from '@sandbox/world/orders/orderRecords';
import type { World } from '@sandbox/world/world';

/** What has been ordered and what is held on cards, newest first. */
export function ordersOn({ orders, pastOrders, payments, ordering, splitRules, featureFlags }: World) {
  const money = (amount: unknown) => `${amount} ${featureFlags['Config.CurrencyCode']}`;
  // Drops the past orders that are closed, but keeps the pairs of store id and orders, so the
  // result can be spread next to orders and flattened in the same way.
  const stillOpen = [...pastOrders].map(([storeId, ofStore]) => [storeId, ofStore.filter(isOpen)] as const);
  return {
    placed: [...orders, ...stillOpen]
      .flatMap(([storeId, ofStore]) => ofStore.map(order => ({ storeId, ...order })))
      .sort((a, b) => String(b.id).localeCompare(String(a.id)))
      .slice(0, 20)
      .map(({ id, storeId, totalPrice, itemCount, orderStatus }) => ({
        openId: isOpen({ orderStatus }) ? id : undefined,
        name: `Order ${id}`,
        amount: money(totalPrice),
        about: `store ${storeId}, ${itemCount} items, ${orderStatus}`,
      })),
    authorisations: [...payments.authorisations].reverse().map(({ paymentId, amount, cardLast4Digits, orderId }) => ({
      name: `Card ${cardLast4Digits}`,
      amount: money(amount),
      about: `${paymentId}, ${orderId ? `pays for order ${orderId}` : 'held without an order'}`,
    })),
    canSplit: splitRules.length > 0,
    losesNextSecondPart: ordering.losesNextSecondPart,
  };
}
