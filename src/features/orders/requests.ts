import { type Outcome, outcome } from '@/api/outcome';
import { AllOrdersAPI, UpdateOrderAPI } from '@/api/services/orderHistory';
import { AddStoreAPI } from '@/api/services/stores';
import { anyRecord } from '@/api/shapes';
import type { ApiOutcome, RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';
import { isRecord } from '@/utils/isRecord';

import { orderPageShape } from './history/actions';
import type { RewardOrderPage } from './types';

// Single calls that change no slice: their callers decide what the answer means.

type Body = Readonly<Record<string, unknown>>;

/** A failure has the body of the refusal, which holds its `errorCode`, or else the words for what went wrong. */
type RequestResult<Data = Body> = { success: true; data: Data } | { success: false; data: Body | string };

const resultOf =
  <Data>(call: Promise<Outcome<Data>>, config: RequestConfig): AppThunk<Promise<RequestResult<Data>>> =>
  async (_, getState) => {
    const answer = await call;
    if (!isStillWanted(config, getState(), 'signIn')) return { success: false, data: '' };
    if (answer.ok) return { success: true, data: answer.data };
    return { success: false, data: isRecord(answer.data) ? answer.data : answer.message };
  };

export const getRewardOrderDetailAction = (query: { orderNumber: string }, config: RequestConfig) =>
  resultOf(outcome(AllOrdersAPI.getOrder<RewardOrderPage>(query, config), orderPageShape), config);

const resultOfWrite =
  (send: () => Promise<ApiOutcome<Body>>, config: RequestConfig): AppThunk<Promise<RequestResult>> =>
  dispatch =>
    dispatch(resultOf(outcome(dispatch(withNewToken(config, send)), anyRecord), config));

/**
 * Ends a reserved order. A session can run out on the payment page, and nobody else would ever finish the order. Whoever
 * waits there for the news of it stays signed in, because the app itself asks.
 */
export const updateRewardOrderAction = ({ request }: { request: object }, config: RequestConfig) =>
  resultOfWrite(() => UpdateOrderAPI.updateOrder<Body>(request, { ...config, isUnasked: true }), config);

interface NewStore {
  userIdType: string;
  userId: string;
  erpId: string;
  taxId: string;
}

export const addNewStoreAction = ({ request }: { request: NewStore }, config: RequestConfig) =>
  resultOfWrite(() => AddStoreAPI.AddNewStore<Body>(request, config), config);
