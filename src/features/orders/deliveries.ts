import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { OrderDeliveryDataApi, OrderDeliveryEstimateApi } from '@/api/services/orderPreparation';
import { anyRecord, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import {
  DELIVERY_DATE_UPDATE,
  DELIVERY_ESTIMATE_ERROR,
  DELIVERY_ESTIMATE_SUCCESS,
  EMPTY_DELIVERY_DATES,
} from './actionTypes';
import type { DeliveryDateEntry, DeliveryEstimate, MinimumOrder } from './types';

/** What an answer leaves out, the slice no longer holds. */
interface Deliveries {
  deliveryDate?: DeliveryEstimate;
  deliveryDates?: DeliveryDateEntry[];
  deliveryDateExpiration?: string;
  moa?: MinimumOrder;
}

const loaded = (deliveries: Deliveries) => ({ type: DELIVERY_ESTIMATE_SUCCESS, payload: deliveries });
const failed = () => ({ type: DELIVERY_ESTIMATE_ERROR });

/** The delivery that the user chose. */
export const updateDeliverEstimate = (entry?: DeliveryDateEntry | null) => ({
  type: DELIVERY_DATE_UPDATE,
  payload: { internal: entry ?? null },
});

/** For what stood before a load that failed, or null when it no longer does. */
export const setDeliveryEstimate = (estimate: DeliveryEstimate | null) => ({
  type: DELIVERY_DATE_UPDATE,
  payload: estimate,
});

export const emptyDeliveryDatesAction = () => ({ type: EMPTY_DELIVERY_DATES });

export type DeliveriesAction = ReturnType<
  | typeof loaded
  | typeof failed
  | typeof updateDeliverEstimate
  | typeof setDeliveryEstimate
  | typeof emptyDeliveryDatesAction
>;

/** The main API names one day, the aggregation back end lists several. */
interface EstimateAnswer extends Omit<DeliveryEstimate, 'deliveryDate'> {
  deliveryDate?: string | { deliveryDates?: DeliveryDateEntry[] } | null;
}

const estimateShape = recordOf({
  deliveryDate: v.nullish(v.union([v.string(), recordOf({ deliveryDates: v.optional(listOf()) })])),
  moa: v.nullish(anyRecord),
});

function deliveriesIn({ deliveryDate, ...rest }: EstimateAnswer, isBFFEnabled: boolean): Deliveries | undefined {
  const moa = (isBFFEnabled && rest.moa) || undefined;
  if (deliveryDate && typeof deliveryDate === 'object') {
    return { deliveryDates: deliveryDate.deliveryDates, deliveryDateExpiration: new Date().toISOString(), moa };
  }
  // Some markets order by the cut-off alone.
  const isKnown = [rest.internal, rest.external].some(each => each?.deliveryDate || each?.cutoffTime);
  const isUsable = isKnown || deliveryDate || rest.moa;
  return isUsable ? { deliveryDate: { ...rest, ...(deliveryDate && { deliveryDate }) }, moa } : undefined;
}

interface EstimateRequest {
  params: { storeId: string; routeTypeId?: Id };
  isBFFEnabled?: boolean;
}

/** The dates that the aggregation back end listed, or the status of a refusal. */
export type EstimateResult = DeliveryDateEntry[] | typeof responseStatus.UNAUTHORIZED | undefined;

export const getDeliveryEstimateDateAction =
  ({ params, isBFFEnabled = false }: EstimateRequest, config: RequestConfig): AppThunk<Promise<EstimateResult>> =>
  async (dispatch, getState) => {
    const call = OrderDeliveryEstimateApi.getDeliveryEstimate<EstimateAnswer>(config, params, isBFFEnabled);
    const answer = await outcome(call, estimateShape);
    if (!isStillWanted(config, getState())) return undefined;
    // Whatever it is about: the main API may still know.
    if (!answer.ok && answer.status === responseStatus.UNAUTHORIZED) return answer.status;

    const deliveries = answer.ok ? deliveriesIn(answer.data, isBFFEnabled) : undefined;
    dispatch(deliveries ? loaded(deliveries) : failed());
    if (!answer.ok && answer.rejected) dispatch(showOverlayAction());
    return deliveries?.deliveryDates;
  };

interface DeliveryData {
  deliveryData: { moa?: { orderCriteria?: { criteriaMet?: boolean | null } | null } | null }[];
}

/** Resolves whether the store has met its minimum order for the next delivery already; null when that is not known. */
export const getDeliveryDataAction =
  ({ storeId }: { storeId: string }, config: RequestConfig): AppThunk<Promise<boolean | null>> =>
  async (dispatch, getState) => {
    // The way to the checkout ends without it.
    const send = () => OrderDeliveryDataApi.getDeliveryData<DeliveryData>(config, storeId);
    const answer = await outcome(dispatch(withNewToken(config, send)), recordOf({ deliveryData: listOf() }));
    if (!isStillWanted(config, getState())) return null;
    const criteriaMet = answer.ok ? (answer.data.deliveryData[0]?.moa?.orderCriteria?.criteriaMet ?? null) : null;
    if (criteriaMet === null) dispatch(showOverlayAction());
    return criteriaMet;
  };
