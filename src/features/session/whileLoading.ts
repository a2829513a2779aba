/*
 * Turns a thunk creator into one with the same signature that dispatches the loader's start before
 * the call and its stop afterwards.
 */
import type { RequestConfig } from '@/api/types';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import type { AppThunk } from '@/state/types';

type Call<Params, Result> = (params: Params, config: RequestConfig) => AppThunk<Promise<Result>>;

/** The same action, with the app's loader shown until it ends. */
export const whileLoading =
  <Params, Result>(call: Call<Params, Result>): Call<Params, Result> =>
  (params, config) =>
  async dispatch => {
    dispatch(apiLoadingStart());
    try {
      // The `await` matters: without it `finally` would stop the loader while the call still runs.
      return await dispatch(call(params, config));
    } finally {
      // Runs on a throw too, and the error still reaches the caller.
      dispatch(apiLoadingStop());
    }
  };
