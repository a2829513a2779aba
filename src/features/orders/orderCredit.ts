/*
 * Loads the order credit, puts it in the state and resolves it to the caller, while creditLoads
 * follows the running load.
 */
import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { OrderCreditApi } from '@/api/services/orderPreparation';
import { anyRecord, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { creditLoads } from '@/features/session/stores/creditLoads';
import type { CreditData } from '@/features/session/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { ORDER_CREDIT_UPDATE } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';

const creditShape = recordOf({ credit: v.nullish(anyRecord) });

/** Loads the credit of the current store. Resolves it, nothing when it is not known. */
export const getOrderCreditAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<CreditData | null>> =>
  (dispatch, getState) => {
    async function load() {
      const answer = await outcome(OrderCreditApi.getOrderCredit<{ credit?: CreditData }>(config), creditShape);
      // A failed call and an answer without credit both become null, and that null is dispatched
      // like a credit.
      const credit = (answer.ok && answer.data.credit) || null;
      // Checked after the wait, since the state may have changed meanwhile; a late answer then
      // leaves it untouched.
      if (!isStillWanted(config, getState())) return null;
      dispatch({ type: ORDER_CREDIT_UPDATE, payload: { credit } });
      return credit;
    }
    return creditLoads.follow(load());
  };
