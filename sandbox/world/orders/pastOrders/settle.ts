import { notifyOfOrder } from '@sandbox/world/notifications/notifications';
import { cancellationReason, isOpen } from '@sandbox/world/orders/orderRecords';
import { adjustment, changePoints } from '@sandbox/world/points/points';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

/** Ends an order that is under way. Its delivery is invoiced at once and brings the store its points. */
export function settleOrder(world: World, id: string, outcome: 'delivered' | 'cancelled'): void {
  const [storeId, order] =
    [...world.orders, ...world.pastOrders]
      .flatMap(([ofStore, orders]) => orders.map(each => [ofStore, each] as const))
      .find(([, each]) => String(each.id) === id && isOpen(each)) ?? [];
  const store = world.users.flatMap(({ customer }) => customer.contact).find(each => each.storeId === storeId);
  if (!order || !store) return;

  notifyOfOrder(world, store.storeId, id, outcome);
  if (outcome === 'cancelled') {
    order.orderStatus = 'Cancelled';
    order.cancellationReason = cancellationReason(world.market);
    return;
  }
  order.orderStatus = 'Delivered';
  order.deliveryDate = dayjs().format('YYYY-MM-DD');
  order.deliveredPoints = order.estimatedPoints;
  order.invoiceDownload = true;
  const points = (order.estimatedPoints ?? 0) + (order.promotionalPoint ?? 0);
  if (points > 0) changePoints(world, store, adjustment(world.market, points, 'order'));
}
