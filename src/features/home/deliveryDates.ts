import { OrderDeliveryEstimateApi } from '@/api/OrderDeliveryEstimateApi';
import { outcome } from '@/api/outcome';
import type { RequestConfig } from '@/api/types';
import type { DeliveryDateEntry } from '@/features/orders/types';
import type { AppThunk } from '@/state/types';

interface DeliveryServices {
  deliveryDate?: { deliveryDates?: DeliveryDateEntry[] };
}

/** Resolves the deliveries that the store can order for, soonest first; none when they can't be had. */
export const getDeliveryDates =
  (_: undefined, config: RequestConfig): AppThunk<Promise<DeliveryDateEntry[]>> =>
  async () => {
    const store = { storeId: config.STOREID };
    const answer = await outcome(OrderDeliveryEstimateApi.getDeliveryEstimate<DeliveryServices>(config, store, true));
    return (answer.ok && answer.data.deliveryDate?.deliveryDates) || [];
  };
