/*
 * Lists the coming delivery dates of one of the user's stores, one entry for each delivery round
 * of the market. A store outside the user's contacts gets 404.
 */
import { backend } from '@sandbox/backend';
import { signedIn } from '@sandbox/credentials';
import dayjs from 'dayjs';

import type { DeliveryDateEntry } from '@/features/orders/types';

/** When a store gets what it orders now. */
export const deliveryServices = backend().get('/delivery-services', signedIn, context => {
  const { contact } = context.get('user').customer;
  const store = contact.find(({ storeId }) => storeId === context.req.query('storeId'));
  if (!store) return context.json({ message: 'This store is not one of the user.' }, 404);

  // Days are counted from midnight. With cutOffIn at 2, orders close at 18:00 the day after
  // tomorrow and arrive one day later; leadTime is passed on without entering the sum.
  const today = dayjs().startOf('day');
  const deliveryDates = context.get('site').world.deliveryRounds.map(
    ({ cutOffIn, leadTime }): DeliveryDateEntry => ({
      orderCutOffTime: today.add(cutOffIn, 'day').hour(18).toISOString(),
      leadTime,
      deliveryDate: today.add(cutOffIn + 1, 'day').format('YYYY-MM-DD'),
      routeType: store.routeType ?? undefined,
      routeId: `R${store.storeId.slice(-3)}`,
      locationId: store.location?.[0]?.locationId,
    }),
  );
  return context.json({ deliveryDate: { deliveryDates } });
});
