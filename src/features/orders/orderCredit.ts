import { OrderCreditApi } from '@/api/OrderCreditApi';
import { outcome } from '@/api/outcome';
import type { RequestConfig } from '@/api/types';
import type { CreditData } from '@/config/credit';
import { currentStoreId } from '@/state/currentStoreId';
import { ORDER_CREDIT_UPDATE } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';

/** Loads the credit of the current store. Resolves it, nothing when it is not known. */
export const getOrderCreditAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<CreditData | null>> =>
  async (dispatch, getState) => {
    const answer = await outcome(OrderCreditApi.getOrderCredit<{ credit?: CreditData }>(config));
    const credit = (answer.ok && answer.data.credit) || null;
    if (config.STOREID !== currentStoreId(getState())) return null; // another store is current by now
    dispatch({ type: ORDER_CREDIT_UPDATE, payload: { credit } });
    return credit;
  };
