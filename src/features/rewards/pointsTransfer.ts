import { outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import { whileLoading } from '@/features/session/whileLoading';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';

import { TRANSFER_POINT_ERROR, TRANSFER_POINT_SUCCESS } from './actionTypes';
import { acceptedTransferShape, type PointsTransfer } from './types';

const transferred = (payload: PointsTransfer) => ({ type: TRANSFER_POINT_SUCCESS, payload });
const failed = () => ({ type: TRANSFER_POINT_ERROR });

export type PointsTransferAction = ReturnType<typeof transferred | typeof failed>;

export interface PointsTransferRequest {
  fromAccountId: string;
  toAccountId: string;
  /** As typed. */
  points: string;
  identifier?: string;
  tags?: string | readonly string[];
  metadata?: string;
}

/** Moves points between two stores of the user. Resolves the new balances, or false. */
export const transferPointAction = whileLoading(
  (request: PointsTransferRequest, config) =>
    async (dispatch, getState): Promise<PointsTransfer | false> => {
      const answer = await outcome(RewardAPI.transferPoints<PointsTransfer>(request, config), acceptedTransferShape);
      if (!isStillWanted(config, getState(), 'signIn')) return false;
      if (!answer.ok) {
        dispatch(failed());
        dispatch(showOverlayAction());
        return false;
      }
      dispatch(transferred(answer.data));
      return answer.data;
    },
);
