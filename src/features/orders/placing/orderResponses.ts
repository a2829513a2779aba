/** The numbers of the orders that one checkout made, as "123,124". */
export function getResponseOrderIds(
  orders: readonly { orderId?: string | number | null }[] | null | undefined,
): string {
  return orders?.map(order => order.orderId).join(',') ?? '';
}
