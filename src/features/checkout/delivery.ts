/*
 * Judges a delivery estimate for the checkout: whether it lets a store order at all, which cut-off
 * times apply, and whether one has passed. The opening load asks for the date again on an obstacle
 * or an estimate that is over, and the guards in usePlacing turn an obstacle into a refusal.
 * Cut-offs are HH:mm strings read in the device's local time.
 */
import { useEnv } from '@/config/build';
import { hasDeliveryDate, salesRouteTypeBrazil } from '@/config/byMarket/delivery';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { routeTypeOf } from '@/features/basket/lines/oneOrder';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import type { DeliveryEstimate } from '@/features/orders/types';
import type { Store, StoreLocation } from '@/features/session/types';
import type { RootState } from '@/state/types';
import { getEligibleDeliveryDate } from '@/utils/dates';

type Estimate = DeliveryEstimate | null | undefined;

export type Obstacle = 'noDeliveryDate' | 'noRouteType';

/** What keeps a store with this estimate from ordering. */
export function obstacleOf(estimate: Estimate): Obstacle | undefined {
  const { API_SITE_ID: siteId } = useEnv();
  // The missing date is looked for first, so an estimate that lacks both date and route type gives
  // 'noDeliveryDate'.
  if (!useFeatureFlags(siteId).isNotRequiredDeliveryDate && !hasDeliveryDate(siteId, estimate)) return 'noDeliveryDate';
  return salesRouteTypeBrazil(estimate?.internal?.routeType, siteId).isRouteTypeNull ? 'noRouteType' : undefined;
}

/** HH:mm by warehouse. A store with one warehouse has one time for all. */
export function cutOffTimes(estimate: Estimate, location: Store['location']) {
  const locations = location ?? [];
  const timeAt = (type: StoreLocation['locationType']) => {
    // With a single location its own type picks the estimate's part, so a store with only an
    // External one gets the external time under both keys.
    const serving = locations.length === 1 ? locations[0] : locations.find(each => each.locationType === type);
    return serving && estimate?.[serving.locationType === 'Internal' ? 'internal' : 'external']?.cutoffTime;
  };
  return { Internal: timeAt('Internal'), External: timeAt('External') };
}

function hasPassed(time: string | undefined, now: Date): boolean {
  if (!time) return false;
  const [hours = Number.NaN, minutes = 0] = time.split(':').map(Number);
  // The copy keeps setHours from changing the caller's date. A time that is no number gives NaN,
  // and the comparison is then false: not passed.
  return now.getTime() > new Date(now).setHours(hours, minutes, 0, 0);
}

function hasPassedSince(time: string | undefined, since: Date, now: Date): boolean {
  if (!time) return false;
  const [hours = Number.NaN, minutes = 0] = time.split(':').map(Number);
  const next = new Date(since);
  next.setHours(hours, minutes, 0, 0);
  // The first cut-off after loading counts: for 18:00 and an estimate loaded at 19:00 that is
  // tomorrow's, so at 20:00 nothing has passed yet.
  if (next <= since) next.setDate(next.getDate() + 1);
  return next < now;
}

/** Whether a cut-off has passed since the estimate was loaded, so that an order would come with a later delivery. */
export function isEstimateOver(estimate: Estimate, loadedAt: Date, now = new Date()): boolean {
  const { internal, external } = estimate ?? {};
  // With an orderCutOffTime the internal part decides alone, and the external cut-off is not
  // looked at.
  if (internal?.orderCutOffTime) return !getEligibleDeliveryDate([internal]);
  return [internal, external].some(warehouse => hasPassedSince(warehouse?.cutoffTime, loadedAt, now));
}

/** After today's cut-off the basket's route may come on another day than its category says: the categories with that day. */
export function withMovedDelivery(
  { order, product, productCart }: Pick<RootState, 'order' | 'product' | 'productCart'>,
  now = new Date(),
): RouteTypeCategory[] | undefined {
  const { internal, external } = order.estimatedDeliveryDate ?? {};
  const nextVisitDate = internal?.deliveryDate;
  if (!nextVisitDate || !hasPassed(internal.cutoffTime ?? external?.cutoffTime, now)) return undefined;

  const categories = product.categoriesLoadedFromAPI ?? [];
  const routeTypeId = routeTypeOf(productCart.productsData);
  const ordered = categories.find(category => category.routeTypeId === routeTypeId);
  // Compares moments, not spellings. A category without a date parses to NaN, which equals
  // nothing, so it goes on to get the new date.
  if (Date.parse(ordered?.nextVisitDate ?? '') === Date.parse(nextVisitDate)) return undefined;
  return categories.map(category => (category === ordered ? { ...category, nextVisitDate } : category));
}
