/*
 * Loads a store's sales targets, joins a campaign, and keeps the products of the campaign being
 * opened. Both calls go through outcome and drop an answer that isStillWanted rejects. Joining
 * also switches the global loading state and passes its request through withNewToken.
 */
import { outcome } from '@/api/outcome';
import { TargetAPI } from '@/api/services/TargetAPI';
import type { RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import type { AppThunk } from '@/state/types';

import {
  CAMPAIGN_TARGET_PRODUCTS_CLEAR,
  CAMPAIGN_TARGET_PRODUCTS_SUCCESS,
  JOIN_CAMPAIGN_ERROR,
  JOIN_CAMPAIGN_SUCCESS,
  TARGETS_ERROR,
  TARGETS_SUCCESS,
} from './actionTypes';
import { type JoinCampaignResult, joinShape, type SalesTarget, type TargetsAnswer, targetsShape } from './types';

const loaded = (targets: SalesTarget[]) => ({ type: TARGETS_SUCCESS, payload: targets });
const notLoaded = (message: string) => ({ type: TARGETS_ERROR, payload: message });
const joined = (result: JoinCampaignResult) => ({ type: JOIN_CAMPAIGN_SUCCESS, payload: result });
const notJoined = (message: string) => ({ type: JOIN_CAMPAIGN_ERROR, payload: message });

/** The products of the campaign whose screen opens. */
export const fetchCampaignTargetProductsAction = (ids: readonly Id[]) => ({
  type: CAMPAIGN_TARGET_PRODUCTS_SUCCESS,
  payload: ids,
});
export const clearCampaignTargetProductsAction = () => ({ type: CAMPAIGN_TARGET_PRODUCTS_CLEAR });

/**
 * The actions for a campaign's products are left out here and form the next union.
 */
export type TargetAction = ReturnType<typeof loaded | typeof notLoaded | typeof joined | typeof notJoined>;
export type CampaignProductsAction = ReturnType<
  typeof fetchCampaignTargetProductsAction | typeof clearCampaignTargetProductsAction
>;

/** Resolves the store's targets, and nothing when the call failed or its answer came too late. */
export const getSalesTargets =
  ({ storeId }: { storeId: string }, config: RequestConfig): AppThunk<Promise<SalesTarget[] | undefined>> =>
  async (dispatch, getState) => {
    const answer = await outcome(TargetAPI.getTargets<TargetsAnswer>(config, storeId), targetsShape, {});
    // Dispatches nothing, not even an error, for an answer that came too late.
    if (!isStillWanted(config, getState())) return undefined;
    if (!answer.ok) {
      dispatch(notLoaded(answer.message));
      return undefined;
    }
    // Missing data becomes an empty list and null entries are dropped. So an empty list means a
    // store without targets, while undefined means that no usable answer came.
    const targets = (answer.data.data ?? []).filter(target => !!target);
    dispatch(loaded(targets));
    return targets;
  };

export const setJoinCampaign =
  (campaign: { storeId: string; targetId: Id }, config: RequestConfig): AppThunk<Promise<JoinCampaignResult>> =>
  async (dispatch, getState) => {
    dispatch(apiLoadingStart());
    // A function, not a running request, so withNewToken receives the request before it has been
    // sent.
    const send = () => TargetAPI.setJoinCampaign<JoinCampaignResult | null>(config, campaign);
    const answer = await outcome(dispatch(withNewToken(config, send)), joinShape);
    const isWanted = isStillWanted(config, getState());
    // An unwanted, failed or null answer gives {}, so callers get an object in each case.
    const result = (isWanted && answer.ok && answer.data) || {};
    // A successful answer of null still counts as joined, with {} as its payload.
    if (isWanted) dispatch(answer.ok ? joined(result) : notJoined(answer.message));
    // Runs for an unwanted answer too. An early return, as in getSalesTargets, would skip it and
    // leave the loading started above without its stop.
    dispatch(apiLoadingStop());
    return result;
  };
