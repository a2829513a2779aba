/*
 * Asks which points an order with given totals would earn and puts the reply in the store, through
 * one action that carries the points and one that marks failure. The thunk sends its request by
 * way of withNewToken, gets an answer that is either ok or not, and drops it without any dispatch
 * when the caller no longer wants it. A reply whose three figures are all null is treated like a
 * failed request.
 */
import { outcome } from '@/api/outcome';
import { OrderEstimatedPointsApi } from '@/api/services/orderPreparation';
import { anyRecord } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import { ESTIMATED_POINTS_ERROR, ESTIMATED_POINTS_SUCCESS } from './actionTypes';

interface Points {
  pointsEarned?: number | null;
  internalPointsEarned?: number | null;
  externalPointsEarned?: number | null;
}

const loaded = (points: Points) => ({ type: ESTIMATED_POINTS_SUCCESS, payload: points });
const failed = () => ({ type: ESTIMATED_POINTS_ERROR });

export type EstimatedPointsAction = ReturnType<typeof loaded | typeof failed>;

/**
 * The comparison is strict, so a field that is left out does not count as null: an empty record is
 * still stored as loaded, and so is one with a single 0.
 */
const isRefusal = ({ pointsEarned, internalPointsEarned, externalPointsEarned }: Points) =>
  pointsEarned === null && internalPointsEarned === null && externalPointsEarned === null;

interface Totals {
  internalTotalPrice?: number | null;
  externalTotalPrice?: number | null;
  productIds?: readonly Id[];
}

/** Loads the points that an order of these totals would earn. */
export const getEstimatedPointsAction =
  (
    { internalTotalPrice = null, externalTotalPrice = null, productIds }: Totals,
    config: RequestConfig,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Handed over as a function, so nothing is sent before withNewToken calls it.
    const send = () =>
      OrderEstimatedPointsApi.getEstimatedPoints<Points>(config, internalTotalPrice, externalTotalPrice, productIds);
    const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
    if (!isStillWanted(config, getState())) return;
    if (answer.ok && !isRefusal(answer.data)) {
      dispatch(loaded(answer.data));
      return;
    }
    dispatch(failed());
    dispatch(showOverlayAction());
  };
