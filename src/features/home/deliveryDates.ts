/*
 * Asks the delivery estimate service for a store's delivery dates, as a thunk that resolves to a
 * plain list. The list keeps the order in which the service gave it.
 */
import * as v from 'valibot';

import { OrderDeliveryEstimateApi } from '@/api/OrderDeliveryEstimateApi';
import { outcome } from '@/api/outcome';
import { listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import type { DeliveryDateEntry } from '@/features/orders/types';
import { isStillWanted } from '@/state/isStillWanted';
import type { AppThunk } from '@/state/types';

interface DeliveryServices {
  deliveryDate?: { deliveryDates?: DeliveryDateEntry[] };
}

/**
 * Null and missing are both accepted at either level, so a store without deliveries still counts
 * as a valid answer.
 */
const deliveryServicesShape = recordOf({ deliveryDate: v.nullish(recordOf({ deliveryDates: v.nullish(listOf()) })) });

/** Resolves the deliveries that the store can order for, soonest first; none when they can't be had. */
export const getDeliveryDates =
  (_: undefined, config: RequestConfig): AppThunk<Promise<DeliveryDateEntry[]>> =>
  async (_dispatch, getState) => {
    const store = { storeId: config.STOREID };
    const answer = await outcome(
      OrderDeliveryEstimateApi.getDeliveryEstimate<DeliveryServices>(config, store, true),
      deliveryServicesShape,
    );
    // The state is read again after the wait, since it may have changed meanwhile; an answer that
    // is no longer wanted is dropped.
    if (!isStillWanted(config, getState())) return [];
    return (answer.ok && answer.data.deliveryDate?.deliveryDates) || [];
  };
