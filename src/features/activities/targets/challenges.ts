/*
 * Loads the three challenge parts of a store: the first position, the must-have products, and the
 * racks and coolers. Each loader announces its start, waits for an answer checked against a shape,
 * and gives up silently if that is no longer wanted. Otherwise it dispatches a success or an error
 * and resolves whether the answer was good. With isUnanswered the reducer tells a failed request
 * from an answer that had nothing in it.
 */
import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { ActivityAPI } from '@/api/services/ActivityAPI';
import { anyList, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import {
  GET_FIRST_POSITION_ERROR,
  GET_FIRST_POSITION_SUCCESS,
  INIT_FIRST_POSITION,
  INIT_MUST_HAVE_PRODUCTS,
  INIT_RACKS_AND_COOLERS,
  MUST_HAVE_PRODUCTS_ERROR,
  MUST_HAVE_PRODUCTS_SUCCESS,
  RACKS_AND_COOLERS_ERROR,
  RACKS_AND_COOLERS_SUCCESS,
  RESET_ACTIVITY_DATA,
} from '@/features/activities/actionTypes';
import type { ActivityState, DisplayTarget, FirstPositionChallenge, MustHaveTarget } from '@/features/activities/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

import { failedPart } from './failedPart';

export type ChallengeAction =
  | {
      type:
        | typeof RESET_ACTIVITY_DATA
        | typeof INIT_FIRST_POSITION
        | typeof INIT_MUST_HAVE_PRODUCTS
        | typeof INIT_RACKS_AND_COOLERS;
    }
  | {
      type: typeof GET_FIRST_POSITION_SUCCESS | typeof GET_FIRST_POSITION_ERROR;
      payload: ActivityState['firstPositionData'];
      isUnanswered?: boolean;
    }
  | {
      type: typeof MUST_HAVE_PRODUCTS_SUCCESS | typeof MUST_HAVE_PRODUCTS_ERROR;
      payload: ActivityState['mustHaveProducts'];
      isUnanswered?: boolean;
    }
  | {
      type: typeof RACKS_AND_COOLERS_SUCCESS | typeof RACKS_AND_COOLERS_ERROR;
      payload: ActivityState['racksAndCoolersData'];
      isUnanswered?: boolean;
    };

/** Resolves whether there was a good answer, and nothing when it is no longer wanted. */
type Load = (params: { storeId: string }, config: RequestConfig) => AppThunk<Promise<boolean | undefined>>;

/**
 * The list may be null or left out.
 */
const records = v.nullish(listOf());
const firstPositionShape = recordOf({ data: listOf({ store: v.nullish(recordOf({ visits: records })) }) });
/**
 * Products come at two depths, directly under a target and under its groups, and either may be
 * missing.
 */
const mustHaveShape = recordOf({
  data: listOf({
    tierTable: records,
    productList: v.nullish(anyList),
    productGroupList: v.nullish(listOf({ productList: v.nullish(anyList) })),
  }),
});
const displaysShape = recordOf({ data: listOf({ monthList: records, rackList: records }) });

export const resetActivityDataAction = () => ({ type: RESET_ACTIVITY_DATA });

export const getFirstPositionData: Load =
  ({ storeId, ...query }, config) =>
  async (dispatch, getState) => {
    // An entry carries challenge fields both at its top and under store.
    type Body = { data: (FirstPositionChallenge & { store?: FirstPositionChallenge })[] };
    dispatch({ type: INIT_FIRST_POSITION });
    const answer = await outcome(ActivityAPI.getFirstPosition<Body>(storeId, query, config), firstPositionShape, {
      data: [],
    });
    // This has to come after the wait, as the store may have been replaced meanwhile. The reducer
    // lowers the loading flags itself at that change, so ending here leaves none of them up.
    if (!isStillWanted(config, getState())) return;
    // An empty list gives undefined here and ends in the error action, but with isUnanswered
    // false, so the part is marked as answered and the loader resolves true.
    const first = answer.ok ? answer.data.data[0] : undefined;
    if (first) {
      const { targetName, targetImage, targetDescription, store } = first;
      // The fields under store are lifted to the top level and win over the three named before
      // them. An entry with targetName and store.visits becomes one object that holds both.
      dispatch({ type: GET_FIRST_POSITION_SUCCESS, payload: { targetName, targetImage, targetDescription, ...store } });
    } else dispatch({ type: GET_FIRST_POSITION_ERROR, payload: failedPart(answer), isUnanswered: !answer.ok });
    return answer.ok;
  };

export const getMustHaveProductsData: Load =
  ({ storeId, ...query }, config) =>
  async (dispatch, getState) => {
    dispatch({ type: INIT_MUST_HAVE_PRODUCTS });
    const call = ActivityAPI.getMustHaveProduct<{ data: MustHaveTarget[] }>(storeId, query, config);
    const answer = await outcome(call, mustHaveShape, { data: [] });
    if (!isStillWanted(config, getState())) return;
    // An empty list is a success here, unlike for the first position, where the first entry is
    // needed.
    if (answer.ok) dispatch({ type: MUST_HAVE_PRODUCTS_SUCCESS, payload: answer.data });
    else dispatch({ type: MUST_HAVE_PRODUCTS_ERROR, payload: failedPart(answer), isUnanswered: true });
    return answer.ok;
  };

export const getRacksAndCoolersData: Load =
  ({ storeId, ...query }, config) =>
  async (dispatch, getState) => {
    dispatch({ type: INIT_RACKS_AND_COOLERS });
    const call = ActivityAPI.getRacksAndCoolersData<{ data: DisplayTarget[] }>(storeId, query, config);
    const answer = await outcome(call, displaysShape, { data: [] });
    if (!isStillWanted(config, getState())) return;
    if (answer.ok) dispatch({ type: RACKS_AND_COOLERS_SUCCESS, payload: answer.data });
    else {
      // Only a rejected answer leaves content for the part; after any other failure the payload is
      // undefined. The mark becomes failed in both cases.
      const payload = answer.rejected ? failedPart(answer) : undefined;
      dispatch({ type: RACKS_AND_COOLERS_ERROR, payload, isUnanswered: true });
    }
    return answer.ok;
  };
