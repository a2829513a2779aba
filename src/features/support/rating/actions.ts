/*
 * Loads the rating choices, posts a user's feedback, and makes the actions that set or clear the
 * ticket waiting for a rating. Both calls take the same path: await the outcome, stop if the
 * sign-in is no longer the one that asked, then dispatch success or failure. The reducer keeps the
 * ratings and the pending ticket.
 */
import { noBody, outcome } from '@/api/outcome';
import { CustomerServiceApi } from '@/api/services/CustomerServiceApi';
import { listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import {
  CUSTOMER_SERVICE_GET_RATINGS_ERROR,
  CUSTOMER_SERVICE_GET_RATINGS_SUCCESS,
  CUSTOMER_SERVICE_HAS_PENDING_FEEDBACK,
  CUSTOMER_SERVICE_INVALIDATE_PENDING_TICKET,
  CUSTOMER_SERVICE_POST_FEEDBACK_ERROR,
  CUSTOMER_SERVICE_POST_FEEDBACK_SUCCESS,
  type CUSTOMER_SERVICE_POST_FEEDBACK_USER_ACK,
} from '@/features/support/actionTypes';
import type { SupportRating, TicketFeedback } from '@/features/support/types';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import type { AppThunk } from '@/state/types';

interface RatingsAnswer {
  data: SupportRating[];
}

/**
 * Names no shape for the entries of the list.
 */
const ratingsShape = recordOf({ data: listOf() });

const ratingsLoaded = (payload: RatingsAnswer) => ({ type: CUSTOMER_SERVICE_GET_RATINGS_SUCCESS, payload });
const ratingsFailed = () => ({ type: CUSTOMER_SERVICE_GET_RATINGS_ERROR });
/**
 * The reducer has no case for this or for notPosted, so the pending ticket stays until it is
 * acknowledged or dismissed.
 */
const posted = () => ({ type: CUSTOMER_SERVICE_POST_FEEDBACK_SUCCESS });
const notPosted = () => ({ type: CUSTOMER_SERVICE_POST_FEEDBACK_ERROR });

export const pendingTicketFound = (pendingTicketId: Id) => ({
  type: CUSTOMER_SERVICE_HAS_PENDING_FEEDBACK,
  payload: { pendingTicketId },
});
export const pendingTicketDismissed = () => ({ type: CUSTOMER_SERVICE_INVALIDATE_PENDING_TICKET, payload: null });

/**
 * The acknowledgement has no creator here, so its type is written out; the others follow from
 * their creators.
 */
export type RatingAction =
  | { type: typeof CUSTOMER_SERVICE_POST_FEEDBACK_USER_ACK }
  | ReturnType<
      | typeof ratingsLoaded
      | typeof ratingsFailed
      | typeof posted
      | typeof notPosted
      | typeof pendingTicketFound
      | typeof pendingTicketDismissed
    >;

export const getRatingsAction =
  (_params: undefined, config: RequestConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await outcome(CustomerServiceApi.getAllRatings<RatingsAnswer>(config), ratingsShape);
    // Must come after the await and read the state afresh, or a late answer would land in the next
    // user's state.
    if (!isStillWanted(config, getState(), 'signIn')) return;
    dispatch(answer.ok ? ratingsLoaded(answer.data) : ratingsFailed());
  };

/** Resolves whether the service took the rating. */
export const postFeedbackAction =
  (feedback: TicketFeedback, config: RequestConfig): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await outcome(CustomerServiceApi.postFeedback(feedback, config), noBody);
    // So false can also mean that the answer came too late, not only that the service refused the
    // rating.
    if (!isStillWanted(config, getState(), 'signIn')) return false;
    dispatch(answer.ok ? posted() : notPosted());
    return answer.ok;
  };
