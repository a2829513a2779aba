/*
 * Wraps the activity API's calls in thunks that resolve to the body of an answer, or to undefined
 * when the outcome isn't ok or the request is no longer wanted. Reads pass their running call to
 * `bodyOf`. Writes hand `withNewToken` a function instead, and its result then takes the same
 * path. Loading the points also puts them in the store; the other thunks leave their body to the
 * caller.
 */
import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { ActivityAPI } from '@/api/services/ActivityAPI';
import { anyList, anyRecord, listOf, recordOf } from '@/api/shapes';
import type { ApiOutcome, RequestConfig } from '@/api/types';
import type { ActivityGame, GameId, LeaderBoardResponse } from '@/features/activities/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { type Points, rewardPointsLoaded } from '@/features/session/stores/points';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

/** The body of a good answer that is still wanted; the screens keep it themselves. */
const bodyOf =
  <Body>(
    call: Promise<ApiOutcome<Body>>,
    shape: v.GenericSchema,
    config: RequestConfig,
    none?: Body,
  ): AppThunk<Promise<Body | undefined>> =>
  async (_dispatch, getState) => {
    const answer = await outcome(call, shape, none);
    // The state is read after the wait, so a change made while the call was running counts.
    return answer.ok && isStillWanted(config, getState()) ? answer.data : undefined;
  };

/** The same for what the user does. */
const bodyOfWrite =
  <Body>(
    send: () => Promise<ApiOutcome<Body>>,
    shape: v.GenericSchema,
    config: RequestConfig,
  ): AppThunk<Promise<Body | undefined>> =>
  dispatch =>
    dispatch(bodyOf(dispatch(withNewToken(config, send)), shape, config));

/**
 * Null and a missing list both pass, so whoever reads one has to supply the empty list.
 */
const records = v.nullish(listOf());
const questions = v.nullish(listOf({ answers: v.nullish(anyList) }));
const gamesShape = recordOf({
  data: listOf({
    DaysOfTheWeekUnavailable: v.nullish(anyList),
    GameSettings: v.nullish(recordOf({ SliceSettings: records, Quiz: v.nullish(v.record(v.string(), questions)) })),
  }),
});
const ranking = v.nullish(listOf({ storeName: v.nullish(v.string()) }));
/**
 * These are the same keys that the leader board hook lists in its `sections`.
 */
const leaderBoardShape = recordOf({
  WeeklyPrizes: records,
  MonthlyPrizes: records,
  WeeklyRanking: ranking,
  MonthlyRanking: ranking,
  WinnerOfPreviousWeek: ranking,
  WinnerOfPreviousMonth: ranking,
});

export const getGamesListData = (_: undefined, config: RequestConfig) =>
  bodyOf(ActivityAPI.getGamesListData<{ data: ActivityGame[] }>(config), gamesShape, config, { data: [] });

export const getLeaderBoardData = (id: GameId, config: RequestConfig) =>
  bodyOf(ActivityAPI.getGameLeaderBoardData<LeaderBoardResponse>(id, config), leaderBoardShape, config, {});

/** `sliceWon` is counted from 1. */
export const getGameWOFSpinResultAction = (id: GameId, config: RequestConfig) =>
  bodyOfWrite(
    () => ActivityAPI.getGameWOFSpinResult<{ success?: boolean; data?: { sliceWon?: unknown } | null }>(id, config),
    anyRecord,
    config,
  );

/** Any body that is not empty says that the score counts. */
export const submitGameScore = (result: { id: GameId; score: unknown }, config: RequestConfig) =>
  bodyOfWrite(() => ActivityAPI.submitGameScore(result, config), v.custom(Boolean), config);

/**
 * `anyRecord` doesn't look at `success`. The claim hook tests it for `true` itself, so a body from
 * here is not yet an accepted win.
 */
export const submitQuizRedemption = (result: { id: GameId; quizPassed: boolean }, config: RequestConfig) =>
  bodyOfWrite(() => ActivityAPI.submitQuizPoint<{ success?: boolean }>(result, config), anyRecord, config);

export const getPointsAction =
  (storeId: string, config: RequestConfig): AppThunk<Promise<{ points?: Points } | undefined>> =>
  async dispatch => {
    const body = await dispatch(bodyOf(ActivityAPI.getPoints<{ points?: Points }>(storeId, config), anyRecord, config));
    // Without a body the stored points stay as they were.
    if (body) dispatch(rewardPointsLoaded(body));
    return body;
  };
