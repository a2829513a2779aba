/*
 * Bundles the rating calls over one store's dispatch and dispatchApi. The memo hands back the same
 * object on each render, so useShareFeedback can name it as an effect dependency without asking
 * for the ratings again every time.
 */
import { useMemo } from 'react';

import { getRatingsAction, pendingTicketDismissed, postFeedbackAction } from '@/features/support/rating/actions';
import { checkForPendingTicketAction } from '@/features/support/rating/pendingTicket';
import { listTicketsAction } from '@/features/support/tickets/actions';
import type { TicketFeedback, TicketQuery } from '@/features/support/types';
import { createReduxApi } from '@/state/calls/reduxApi';
import { useAppStore } from '@/state/hooks';

/** The calls around rating a ticket. They stay the same when the store changes, so that such a change starts none. */
export function useCustomerService() {
  // The store object itself, not a value from its state, is the memo's sole dependency.
  const store = useAppStore();
  return useMemo(() => {
    const { dispatch, dispatchApi } = createReduxApi(store);
    return {
      getAllRatings: () => dispatchApi(getRatingsAction),
      listTickets: (query: TicketQuery) => dispatchApi(listTicketsAction, query),
      postFeedback: (feedback: TicketFeedback) => dispatchApi(postFeedbackAction, feedback),
      checkForCustomerServiceTickets: () => dispatch(checkForPendingTicketAction()),
      // The braces drop dispatch's result; the four calls above return theirs.
      invalidatePendingTicket: () => {
        dispatch(pendingTicketDismissed());
      },
    };
  }, [store]);
}
