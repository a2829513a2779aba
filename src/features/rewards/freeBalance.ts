import type { RequestConfig } from '@/api/types';
import { getRewardPointsAction } from '@/features/session/stores/points';
import type { AppThunk, RootState } from '@/state/types';

/** Gives back what the last order held that was not paid. A balance from before its end is too low. */
let release: Promise<unknown> | undefined;

export function releasePoints<Result>(work: Promise<Result>): Promise<Result> {
  release = work;
  return work;
}

export const isBalanceFree = ({ user }: Pick<RootState, 'user'>) => user.userRewardPointsCalled && !release;

/** Loads the balance once all points are free. Resolves whether it came. */
export const loadFreeBalanceAction =
  (request: { storeId: string }, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const awaited = release;
    await awaited;
    const isLoaded = await dispatch(getRewardPointsAction(request, config));
    if (isLoaded && release === awaited) release = undefined;
    return isLoaded;
  };
