import { CustomerSupportStatus } from '@/config/constants/account';
import { session } from '@/features/session/session';
import { listTicketsAction } from '@/features/support/tickets/actions';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import { currentStoreId } from '@/state/currentStoreId';
import { StorageService } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import { pendingTicketFound } from './actions';

const lastCheckKey = 'CUSTOMER_SERVICE_PENDING_FEEDBACK_LAST_CHECK';
const minute = 60_000;

/** Once a minute at most. A time that can't be read holds nothing up; one ahead of the clock does. */
export function isCheckDue(lastCheck: string | null, now: number): boolean {
  const last = Date.parse(lastCheck ?? '');
  return Number.isNaN(last) || now - last >= minute;
}

/** Looks for a closed ticket of the current store that has not been rated yet. */
export const checkForPendingTicketAction = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The same return to the app renews a session after a long absence: the old token would be refused.
  await new Promise(resolve => setTimeout(resolve));
  await session.runningRenewal();

  const config = requestConfig(getState());
  const customerId = currentStoreId(getState());
  if (!getState().user.loginstatus || !customerId) return;
  if (!isCheckDue(StorageService.getLocalItem(lastCheckKey), Date.now())) return;

  const query = {
    customerId,
    feedbackSubmitted: false,
    ticketStatus: CustomerSupportStatus.CLOSE,
    pageNumber: 0,
    pageSize: 1,
  };
  const [ticket] = await dispatch(listTicketsAction(query, config));
  const ticketId = ticket?.ticketId ?? '';
  if (ticketId !== '' && isStillWanted(config, getState())) dispatch(pendingTicketFound(ticketId));
  await StorageService.setLocalItem(lastCheckKey, new Date().toISOString());
};
