import type { RequestConfig } from '@/api/types';
import { type PointsTransferRequest, transferPointAction } from '@/features/rewards/pointsTransfer';
import { updateRewardPointsAction } from '@/features/session/stores/points';
import { updateAllStoresData } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import type { AppThunk } from '@/state/types';

/** The user's other stores; where the law asks for it, only those of the same taxpayer. */
export const receiversOf = (current: Partial<Store>, stores: readonly Store[], isWithinTaxId: boolean) =>
  stores.filter(store => store.storeId !== current.storeId && (!isWithinTaxId || store.taxId === current.taxId));

/** The name of the text that says what is wrong with a typed amount. */
export function amountFault(amount: string, balance: number) {
  if (amount === '') return 'pointsRequired';
  // "1.000" is a thousand to some users and one to the back end.
  if (!/^[0-9]+$/.test(amount) || Number(amount) === 0) return 'min_points_error';
  return Number(amount) > balance ? 'max_points_error' : undefined;
}

/** Moves the points and notes both new balances, which it resolves. */
export const movePointsAction =
  (
    request: PointsTransferRequest,
    config: RequestConfig,
  ): AppThunk<Promise<{ from: number; to: number } | undefined>> =>
  async (dispatch, getState) => {
    const result = await dispatch(transferPointAction(request, config));
    if (!result) return undefined;
    const { fromAccountPoints: from, toAccountPoints: to } = result;
    const balances = [
      { storeId: request.fromAccountId, points: from },
      { storeId: request.toAccountId, points: to },
    ];
    dispatch(updateAllStoresData(balances));
    // Read only now: the user can have changed the store meanwhile.
    const current = balances.find(({ storeId }) => storeId === getState().store.currentStore.storeId);
    if (current) dispatch(updateRewardPointsAction(current.points));
    return { from, to };
  };
