import type { RequestConfig } from '@/api/types';
import { accessToken } from '@/state/storage/accessToken';
import type { AppStore } from '@/state/store';
import type { AppThunk } from '@/state/types';

import { type CallOptions, requestConfig } from './requestConfig';

type Call<Params, Result> = (params: Params, config: RequestConfig) => AppThunk<Result>;

/** The way from a screen to the back ends and the state store. */
export function createReduxApi({ dispatch, getState }: AppStore) {
  /**
   * Dispatches an action that asks a back end. Token and store are read now, not when the caller was drawn, so a call
   * that follows a change of store in the same turn goes out for the new one.
   */
  function dispatchApi<Result>(action: Call<undefined, Result>): Promise<Awaited<Result>>;
  function dispatchApi<Params, Result>(
    action: Call<Params, Result>,
    params: NoInfer<Params> & CallOptions,
  ): Promise<Awaited<Result>>;
  async function dispatchApi<Params, Result>(
    action: Call<Params | undefined, Result>,
    params?: Params & CallOptions,
  ): Promise<Awaited<Result>> {
    return await dispatch(action(params, requestConfig(getState(), params)));
  }

  /** The header for a download that goes past the API clients. */
  async function getToken() {
    const token = accessToken.get();
    return { Authorization: token ? `Bearer ${token}` : '' };
  }

  return { dispatch, dispatchApi, getToken };
}
