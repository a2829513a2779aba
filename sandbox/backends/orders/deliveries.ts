/*
 * Tells a store when its next order arrives, in the shapes of two APIs. Both read the world's
 * delivery rounds, which they take as sorted from the nearest on, and share `entryOf` for the
 * details of a round and a store. The first API lists the rounds as they are; the second picks one
 * by route and by the trouble that a store may be in.
 */
import { forStore } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { routesOf } from '@sandbox/world/catalogue/marketTerms';
import { cutOffOf, type DeliveryRound, deliveryDay, routeIdOf } from '@sandbox/world/orders/deliveries';
import { hasOrderForNextDelivery, minimumOrderOf } from '@sandbox/world/orders/orders';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import { troubleAt } from '@sandbox/world/stores/troubledStores';

import { ROUTE_TYPE_VAN_SALES } from '@/config/constants/stores';
import type { DeliveryDateEntry, DeliveryEstimate } from '@/features/orders/types';
import type { Store } from '@/features/session/types';

/**
 * Only the first location counts. A null route type becomes undefined, so that JSON leaves the key
 * out.
 */
const entryOf = (round: DeliveryRound, store: Store): DeliveryDateEntry => ({
  orderCutOffTime: cutOffOf(round).toISOString(),
  leadTime: round.leadTime,
  deliveryDate: deliveryDay(round),
  routeType: store.routeType ?? undefined,
  routeId: routeIdOf(store.storeId),
  locationId: store.location?.[0]?.locationId,
});

/** When a store gets what it orders now, as the aggregation back end tells it. */
export const deliveryServices = backend().get('/delivery-services', forStore, context => {
  const { market, deliveryRounds } = context.get('site').world;
  const deliveryDates = deliveryRounds.map(round => entryOf(round, context.get('store')));
  return context.json({ deliveryDate: { deliveryDates }, moa: { minAmount: minimumOrderOf(market) } });
});

/** The same from the main API. The external warehouse comes a round later. */
export const deliveryEstimates = backend()
  .get('/order/deliveryEstimate', forStore, context => {
    const { world } = context.get('site');
    const store = context.get('store');
    const trouble = troubleAt(world.market, ownerAndPlace(store.storeId))?.delivery;
    const hasMissedVan = trouble === 'cut-off passed';
    // Each route has a round of its own, as the categories say.
    const route = routesOf(world.market).findIndex(({ id }) => id === context.req.query('routeTypeId'));
    // An unknown or absent route gives -1, which counts as the first. The route at index 1 with a
    // missed van skips two rounds: `next` is the third and `later` the fourth, or the third again
    // if it is the last.
    const [next, later = next] = world.deliveryRounds.slice(Math.max(route, 0) + (hasMissedVan ? 1 : 0));
    // With no round left, or for a store without deliveries, the answer is an empty object with
    // status 200, not an error.
    if (!next || !later || trouble === 'none') return context.json({});

    const dayOf = (round: DeliveryRound) => ({
      deliveryDate: deliveryDay(round),
      cutoffTime: hasMissedVan ? '00:00' : cutOffOf(round).format('HH:mm'),
    });
    const { routeType, routeId, locationId } = entryOf(next, store);
    // A van sells to a store once on each round.
    const hasOrderPlaced = routeType === ROUTE_TYPE_VAN_SALES && hasOrderForNextDelivery(world, store.storeId);
    // `external` stays undefined, and so out of the JSON, unless one of the store's locations is
    // an external one.
    const estimate: DeliveryEstimate = {
      internal: { ...dayOf(next), routeType, routeId, locationId, hasOrderPlaced },
      external: store.location?.some(({ locationType }) => locationType === 'External') ? dayOf(later) : undefined,
    };
    return context.json(estimate);
  })
  .get('/order/delivery-data', forStore, context => {
    // The criteria count as met once the store has an order for the next delivery; no amount is
    // compared here.
    const criteriaMet = hasOrderForNextDelivery(context.get('site').world, context.get('store').storeId);
    return context.json({ deliveryData: [{ moa: { orderCriteria: { criteriaMet } } }] });
  });
