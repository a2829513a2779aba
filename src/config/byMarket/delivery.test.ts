/*
 * Runs the delivery rules over the markets: which date or cut-off time satisfies a checkout, and
 * which flags a route type raises.
 */
import { CountrySiteId, type Market, markets } from '@/config/markets';

import { hasDeliveryDate, salesRouteTypeBrazil } from './delivery';

test.each<[string, object | undefined, Market[] | 'the others']>([
  ['an external cut-off time', { external: { cutoffTime: '10:00' } }, ['Spain']],
  ['an external date', { external: { deliveryDate: '2024-05-17' } }, ['Turkey']],
  ['an internal date', { internal: { deliveryDate: '2024-05-17' } }, markets.filter(market => market !== 'Spain')],
  ['no estimate', undefined, []],
])('%s is enough for %p', (_, estimate, expected) => {
  // The filter keeps the order of markets, so an expected list has to follow that order too.
  expect(markets.filter(market => hasDeliveryDate(CountrySiteId[market], estimate))).toEqual(expected);
});

test.each([
  ['b05', 'isRouteTypeVanSales isRouteTypeVanSalesOrNull'],
  ['B07', 'isRouteTypePreSales'],
  ['', 'isRouteTypeNull isRouteTypeVanSalesOrNull'],
  ['B01', ''],
])('route type %p in Brazil: %s', (routeType, expected) => {
  // Joins the names of the raised flags in the order of the returned object, so one text pins all
  // four.
  const trueFlags = (siteId: number) =>
    Object.entries(salesRouteTypeBrazil(routeType, siteId))
      .filter(([, flag]) => flag)
      .map(([name]) => name)
      .join(' ');
  expect(trueFlags(CountrySiteId.Brazil)).toBe(expected);
  // Spain does not tell route types apart, so even b05 raises nothing there.
  expect(trueFlags(CountrySiteId.Spain)).toBe('');
});
