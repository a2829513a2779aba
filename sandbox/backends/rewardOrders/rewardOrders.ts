/*
 * Takes orders from the reward bag, closes those that wait for a payment and shows a single order
 * again. Placing runs in a fixed order: refusalOf may stop the request, then accepted terms are
 * stored, then the order is placed. The update call ends a reservation as paid or unpaid. The
 * detail route is a back end of its own that answers when the order number is known and otherwise
 * passes the request on.
 */
import { forStore, signedIn } from '@sandbox/access/credentials';
import { acceptTerms } from '@sandbox/backends/session/accounts';
import { backend } from '@sandbox/serving/backend';
import { locationsIn, vendorsOf } from '@sandbox/world/rewards/delivery';
import { endReservation, placeRewardOrder, refusalOf } from '@sandbox/world/rewards/placing';

import type { RewardOrderRequest, RewardOrderUpdateRequest } from '@/pricing/loyalty/rewardOrder';

/** Orders of the reward bag, and what their screens look up. */
export const rewardOrders = backend()
  .get('/vendorList', signedIn, context => context.json(vendorsOf(context.get('site').market)))
  .get('/locations', signedIn, context => context.json(locationsIn(context.req.query())))
  .post('/order', forStore, async context => {
    const { world } = context.get('site');
    const store = context.get('store');
    // The body is a list, but it must hold exactly one order: an empty list and a list of two both
    // get 400.
    const [request, ...more] = await context.req.json<RewardOrderRequest[]>();
    if (!request || more.length > 0) return context.json({ msg: 'Rewards come as a list of one order.' }, 400);
    // Asked before anything changes, so a refused order leaves neither accepted terms nor a
    // booking behind.
    const refusal = refusalOf(world, store, request);
    if (refusal) return context.json(refusal.body, refusal.status);
    // The request is tied to a store, so the user is looked up as the one whose contacts contain
    // this same store object.
    const user = world.users.find(({ customer }) => customer.contact.includes(store));
    if (user && request.termsAccepted) acceptTerms(user, request.termsAccepted);
    return context.json({ Internal: [placeRewardOrder(world, store, request)] });
  })
  .post('/order/update', forStore, async context => {
    const { orderId, status } = await context.req.json<RewardOrderUpdateRequest>();
    // 'Success' and 'SUCCESS' both count as paid. Any other status, or none, ends the reservation
    // as unpaid.
    const isPaid = status?.toLowerCase() === 'success';
    return endReservation(context.get('site').world, context.get('store'), String(orderId), isPaid)
      ? context.json({ success: true })
      : context.json({ msg: 'No such order waits for its payment.' }, 404);
  });

/** An order of rewards by its number. Other questions go on to the histories. */
export const rewardOrderDetail = backend().get('/order', forStore, async (context, next) => {
  const store = context.get('store');
  const order = context
    .get('site')
    .world.rewardOrders.get(store.storeId)
    ?.find(({ orderNumber }) => orderNumber === context.req.query('orderNumber'));
  // An unknown number is not an error here, because the same address also serves questions without
  // an order number.
  if (!order) return next();
  // Later fields win over those of the address, so the name is the store's. A store without
  // addresses still gets a customerAddress, with the name and an undefined tax area.
  const customerAddress = { ...store.addresses, customerName: store.name, taxAreaCode: store.addresses?.province };
  return context.json({ orders: [{ ...order, orderDateTime: order.orderDate, customerAddress }] });
});
