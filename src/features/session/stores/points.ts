import { outcome } from '@/api/outcome';
import { AuthAPI } from '@/api/services/AuthAPI';
import { RewardAPI } from '@/api/services/RewardAPI';
import { anyRecord } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import {
  GET_REWARD_POINT_ERROR,
  GET_REWARD_POINT_SUCCESS,
  LOGIN_POINTS_EARNED_USER,
  UPDATE_ALL_STORE_POINT,
  UPDATE_REWARD_SUCCESS,
  WATCHED_SUCCESS,
} from '@/features/session/actionTypes';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { authAnswer } from '@/features/session/signIn/authAnswer';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { currentStoreId } from '@/state/currentStoreId';
import type { AppThunk } from '@/state/types';

/** As back ends send them: with fractions, as text, or not at all. */
export type Points = number | string | null | undefined;

interface EarnedPoints {
  loginPointsEarned?: number;
  loginPointsEarnedFlag?: boolean;
  /** The store's balance afterwards. */
  rewardPoints?: Points;
}

export const rewardPointsLoaded = (payload: { points?: Points }) => ({ type: GET_REWARD_POINT_SUCCESS, payload });
export const rewardPointsFailed = () => ({ type: GET_REWARD_POINT_ERROR });
const activityRewarded = (payload: { point?: Points }) => ({ type: WATCHED_SUCCESS, payload });
const loginRewarded = (payload: EarnedPoints) => ({ type: LOGIN_POINTS_EARNED_USER, payload });
export const updateRewardPointsAction = (points: number) => ({ type: UPDATE_REWARD_SUCCESS, payload: points });
export const updateAllStorePoints = (payload: { storeId: string; rewardPoints?: Points }) => ({
  type: UPDATE_ALL_STORE_POINT,
  payload,
});

export type PointsAction = ReturnType<
  | typeof rewardPointsLoaded
  | typeof rewardPointsFailed
  | typeof activityRewarded
  | typeof loginRewarded
  | typeof updateRewardPointsAction
>;

let newestLoad: Promise<boolean> | undefined;

/** Resolves whether the balance came. An older answer can be from before points were spent: only the newest counts. */
export const getRewardPointsAction =
  (request: { storeId: string }, config: RequestConfig): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    async function load(): Promise<boolean> {
      const answer = await outcome(RewardAPI.getPoints<{ points?: Points }>(request, config), anyRecord);
      if (!isStillWanted(config, getState())) return false;
      if (newestLoad && newestLoad !== running) return newestLoad;
      dispatch(answer.ok ? rewardPointsLoaded(answer.data) : rewardPointsFailed());
      return answer.ok;
    }
    const running = load();
    newestLoad = running;
    return running;
  };

interface UserActivity {
  storeId: string;
  activityType: 'login';
  isLogin?: true;
}

/** Tells the back end for which store the user works, which can earn points. */
export const logUserActivityAction =
  (activity: UserActivity, config: RequestConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const send = () => AuthAPI.logUserActivity(activity, config);
    const { hasFailed, body } = await authAnswer<EarnedPoints>(dispatch(withNewToken(config, send)));
    if (hasFailed || !isStillWanted(config, getState(), 'signIn')) return;
    // The balance is that of the current store, which another one can be by now, or none.
    if (activity.storeId === currentStoreId(getState())) dispatch(loginRewarded(body));
    dispatch(updateAllStorePoints({ storeId: activity.storeId, rewardPoints: body.rewardPoints }));
  };

interface WatchedActivityRequest {
  activitySlug: string;
  /** "videoActivity" or "surveyActivity". */
  tag: string;
}

interface WatchedActivity {
  success?: boolean;
  /** The balance afterwards. */
  point?: Points;
  pointsAwarded?: Points;
}

/** Resolves what a video or survey earned, nothing when it earned nothing. */
export const handleWatchedActivityAction =
  (request: WatchedActivityRequest, config: RequestConfig): AppThunk<Promise<WatchedActivity | undefined>> =>
  async (dispatch, getState) => {
    const send = () => AuthAPI.watchedActivity<WatchedActivity>(request, config);
    const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
    if (!answer.ok || !answer.data.success || !isStillWanted(config, getState())) return undefined;
    dispatch(activityRewarded(answer.data));
    return answer.data;
  };
