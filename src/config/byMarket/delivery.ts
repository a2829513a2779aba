import { ROUTE_TYPE_PRE_SALES, ROUTE_TYPE_VAN_SALES } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { marketOf, type SiteId } from '@/config/markets';

interface WarehouseEstimate {
  cutoffTime?: string | null;
  deliveryDate?: string | null;
}

interface DeliveryEstimate {
  internal?: WarehouseEstimate | null;
  external?: WarehouseEstimate | null;
}

/** Whether a delivery estimate holds what the market's checkout needs. */
export function hasDeliveryDate(siteId: SiteId, estimate: DeliveryEstimate | null | undefined): boolean {
  const { internal, external } = estimate ?? {};
  switch (marketOf(siteId)) {
    case 'Spain':
      return Boolean(internal?.cutoffTime || external?.cutoffTime);
    case 'Turkey':
      return Boolean(internal?.deliveryDate || external?.deliveryDate);
    default:
      return Boolean(internal?.deliveryDate);
  }
}

/** What a store's route type says, in markets that tell van sales and pre-sales apart; all false elsewhere. */
export function salesRouteTypeBrazil(routeType: string | null | undefined, siteId: SiteId) {
  const applies = useFeatureFlags(siteId).vanSalesOrPreSalesRouteType;
  const code = routeType?.toUpperCase();
  const isRouteTypeNull = applies && !code;
  const isRouteTypeVanSales = applies && code === ROUTE_TYPE_VAN_SALES;
  return {
    isRouteTypeNull,
    isRouteTypeVanSales,
    isRouteTypePreSales: applies && code === ROUTE_TYPE_PRE_SALES,
    isRouteTypeVanSalesOrNull: isRouteTypeVanSales || isRouteTypeNull,
  };
}
