/*
 * Loads the points history of a store page by page and turns the answers into actions for the
 * reward reducer. One loader serves first and further pages; both go through the shared `pages`,
 * which a reset starts over at the moment the rows are emptied. Rows are dispatched only after
 * three checks: the list gave an answer, the caller still wants it, and it is a good one. The
 * platform in the request then picks the mobile or the web action.
 */
import { outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import type { RequestConfig } from '@/api/types';
import { constants } from '@/config/constants/account';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { PagedList } from '@/state/calls/pagedList';
import { showFailureAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';

import {
  INITIAL_POINTS_BREAKDOWN_SUCCESS,
  INITIAL_POINTS_BREAKDOWN_SUCCESS_WEB,
  POINTS_BREAKDOWN_COUNT_RESET,
  POINTS_BREAKDOWN_ERROR,
  POINTS_BREAKDOWN_RESET,
  POINTS_BREAKDOWN_SORT,
  POINTS_BREAKDOWN_SUCCESS,
  POINTS_BREAKDOWN_SUCCESS_WEB,
} from './actionTypes';
import { type PointsBreakdownEntry, type PointsBreakdownPage, pointsBreakdownShape } from './types';

const pageTypes = {
  first: { mobile: INITIAL_POINTS_BREAKDOWN_SUCCESS, web: INITIAL_POINTS_BREAKDOWN_SUCCESS_WEB },
  further: { mobile: POINTS_BREAKDOWN_SUCCESS, web: POINTS_BREAKDOWN_SUCCESS_WEB },
};

type Place = keyof typeof pageTypes;

/**
 * The place picks the pair and the platform one of the two: 'further' with `isWeb` true gives
 * POINTS_BREAKDOWN_SUCCESS_WEB.
 */
const pageLoaded = (place: Place, isWeb: boolean, payload: PointsBreakdownPage) => ({
  type: pageTypes[place][isWeb ? 'web' : 'mobile'],
  payload,
});
const pageEmpty = () => ({ type: POINTS_BREAKDOWN_COUNT_RESET });
const failed = () => ({ type: POINTS_BREAKDOWN_ERROR });

const emptied = () => ({ type: POINTS_BREAKDOWN_RESET });

export const sortingBreakdownPointsData = ({ sortedPointsList }: { sortedPointsList: PointsBreakdownEntry[] }) => ({
  type: POINTS_BREAKDOWN_SORT,
  payload: sortedPointsList,
});

export type PointsHistoryAction = ReturnType<
  typeof pageLoaded | typeof pageEmpty | typeof failed | typeof emptied | typeof sortingBreakdownPointsData
>;

export interface PointsHistoryQuery {
  type?: string;
  offset?: number;
  order?: string;
  limit?: number;
  date?: string;
  endDate?: string;
  platform?: string;
}

interface PageRequest {
  storeId: string;
  args: PointsHistoryQuery;
}

const pages = new PagedList();

export const resetBreakdownPointsData = (): AppThunk => dispatch => {
  // Paging lives outside the store, so emptying the rows alone would leave it where the old list
  // ended.
  pages.startOver();
  dispatch(emptied());
};

/**
 * The loader resolves whether the page came, also an empty one. It tells the user only of a further page that failed:
 * a list tells of its first one itself.
 */
const pageLoader =
  (place: Place) =>
  (request: PageRequest, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isFirst = place === 'first';
    // Wrapped in a function so that the request starts only when `pages` runs it.
    const call = () => RewardAPI.getPointsBreakdown<Partial<PointsBreakdownPage>>(request, config);
    const answer = await pages.page(isFirst, () => outcome(call(), pointsBreakdownShape, {}));
    // Nothing is dispatched here, so rows and counts stay as they were.
    if (!answer || !isStillWanted(config, getState())) return false;
    if (!answer.ok) {
      // After a further page the rows and their count stay, so that it can be asked for again.
      dispatch(isFirst ? failed() : showFailureAction(answer));
      return false;
    }
    const { data, ...totals } = answer.data;
    const isWeb = request.args.platform === constants.Web;
    // The shape also lets `data` be null or missing, which counts as an empty page. An empty
    // mobile page sets the mobile count to 0; an empty web page changes no state.
    if (data?.length) dispatch(pageLoaded(place, isWeb, { data, ...totals }));
    else if (!isWeb) dispatch(pageEmpty());
    return true;
  };

export const getInitialPointsBreakdownAction = pageLoader('first');
export const getAllPointsBreakdownAction = pageLoader('further');
