/*
 * Moves points between two stores and finds out the balances that result. The transfer is handed
 * to `sendOnce` together with `sentTransfers`, which can read back from the points history what
 * has left the account. Both sides describe a transfer by the same key of receiver and amount, so
 * a typed request and a history entry can be compared. Where the answer brings no usable balances,
 * they are asked for store by store. The end is dispatched only while the sign-in that started it
 * is still wanted.
 */
import * as v from 'valibot';

import { ending } from '@/api/ending';
import { outcome } from '@/api/outcome';
import { RewardAPI } from '@/api/services/RewardAPI';
import { amountShape, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { onceRenewed } from '@/features/session/renewal/onceRenewed';
import { whileLoading } from '@/features/session/whileLoading';
import { Sorting } from '@/filters/sorting';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showOverlayAction } from '@/state/popups/overlay';
import { HOUR, type Sending, type SentList, sendOnce } from '@/state/sending/sendOnce';
import type { AppThunk } from '@/state/types';

import { TRANSFER_POINT_ERROR, TRANSFER_POINT_SUCCESS } from './actionTypes';
import {
  type PointsBreakdownEntry,
  type PointsBreakdownPage,
  type PointsTransfer,
  pointsBreakdownShape,
  transferVerdicts,
} from './types';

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

/**
 * The sign is dropped because the history holds sent points as negative, while the user types a
 * positive number. Typed "50" for store B and an entry of -50 to B both give "B:50"; going through
 * Number also makes "050" the same. Both callers must keep using this one function, or equal
 * transfers would get different keys.
 */
const contentOf = (receiverId: string | undefined, points: number | string | undefined) =>
  receiverId ? `${receiverId}:${Math.abs(Number(points))}` : '';

/** What left the current store's account. */
export const sentTransfers: SentList<PointsBreakdownEntry, PointsTransfer> = {
  name: 'transfers',
  // The way to the form leads past the points history, so the user may have seen it there.
  lifetime: HOUR,
  // Reads from offset 0 in descending order and at most `limit` entries, for the store that the
  // sending belongs to rather than the one selected by now.
  async load(config, limit) {
    const request = {
      storeId: config.sentFor.storeId,
      args: { type: 'all', offset: 0, order: Sorting.DESC, limit },
    };
    const call = RewardAPI.getPointsBreakdown<Partial<PointsBreakdownPage>>(request, config);
    const answer = await outcome(call, pointsBreakdownShape, {});
    // Undefined says that the list could not be read; an empty list would say that nothing was
    // sent.
    if (!answer.ok) return undefined;
    return (answer.data.data ?? []).map(entry => ({
      id: String(entry.id),
      content: contentOf(entry.metadata?.ToStoreUser, entry.points),
      date: entry.created,
      entry,
    }));
  },
  underWay: new Set(),
};

/**
 * Both balances must fit: with one missing, both are asked for anew.
 */
const balancesShape = recordOf({ fromAccountPoints: amountShape, toAccountPoints: amountShape });

/** For a transfer whose answer was lost, or lacks the balances. What can't be asked for stays as the app has it. */
const balanceOf =
  (storeId: string, config: RequestConfig): AppThunk<Promise<number>> =>
  async (_, getState) => {
    const call = RewardAPI.getPoints<{ points: number | string }>({ storeId }, config);
    const answer = await outcome(call, recordOf({ points: amountShape }));
    // Read after the wait, so the fallback is what the state holds by then. If the request fails
    // and the state has 120 points, the result is 120; for a store that isn't in the list it is 0.
    const held = getState().store.allStores.find(store => store.storeId === storeId);
    return answer.ok ? Number(answer.data.points) : (held?.points ?? 0);
  };

/** Moves points between two stores of the user. Resolves the new balances, or false. */
export const transferPointAction = whileLoading(
  (request: PointsTransferRequest, config) =>
    async (dispatch, getState): Promise<PointsTransfer | false> => {
      const { fromAccountId, toAccountId, points } = request;
      const content = contentOf(toAccountId, points);
      async function withBalances(): Promise<PointsTransfer> {
        // Both requests run side by side, and Promise.all keeps the order of the ids, so the
        // sender's balance comes first whichever answers sooner.
        const balances = [fromAccountId, toAccountId].map(storeId => dispatch(balanceOf(storeId, config)));
        const [fromAccountPoints = 0, toAccountPoints = 0] = await Promise.all(balances);
        return { success: true, fromAccountPoints, toAccountPoints };
      }
      const sending: Sending<PointsBreakdownEntry, PointsTransfer> = {
        parts: [{ chosen: [content], content }],
        async send() {
          const call = RewardAPI.transferPoints<PointsTransfer>(request, config);
          const end = await onceRenewed(ending(call, transferVerdicts));
          // A refusal or any other end goes back unchanged; only an accepted transfer has balances
          // to work out.
          if (end.kind !== 'done') return end;
          const { fromAccountPoints, toAccountPoints } = end.data;
          // Balances may come as text, so they are made numbers before they reach the state.
          const data = v.is(balancesShape, end.data)
            ? { ...end.data, fromAccountPoints: Number(fromAccountPoints), toAccountPoints: Number(toAccountPoints) }
            : await withBalances();
          return { kind: 'done', data };
        },
        answerOf: withBalances,
      };
      const end = await dispatch(sendOnce(sentTransfers, sending, config));
      // Comes before both dispatches, so neither a result nor a popup reaches a later sign-in.
      // False here means only that the answer is no longer wanted, not that no points moved.
      if (!isStillWanted(config, getState(), 'signIn')) return false;
      if (end.kind !== 'done') {
        // Clears the balances of an earlier transfer before the popup opens.
        dispatch(failed());
        dispatch(showOverlayAction({ msg: end.code }, true));
        return false;
      }
      dispatch(transferred(end.data.answer));
      return end.data.answer;
    },
);
