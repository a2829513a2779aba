/*
 * Feeds one tab of the ticket list and its detail popup. The tickets live in the store, where one
 * request fills them for both tabs, and each tab picks out its own status. First loads and retries
 * run under the global loader, while a pull to refresh sends the same request with its own waiting
 * flag. A refresh mark in the store makes the loading tab empty its list and load again.
 */
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { getAllCustomerSupportListAction, setRefreshTicketsAction } from '@/features/support/tickets/actions';
import { getIssueNameFromReasonId } from '@/features/support/tickets/issueTypes';
import { detailOf, type TicketStatus, ticketsWithStatus } from '@/features/support/tickets/ticketLists';
import type { SupportTicket } from '@/features/support/types';
import { useLoad } from '@/hooks/loading/useLoad';
import { useWaiting } from '@/hooks/timing/useWaiting';
import { useReduxApi } from '@/hooks/useReduxApi';
import { currentStoreId } from '@/state/currentStoreId';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useIssueTypes } from './useIssueTypes';

export interface TicketTab {
  status: TicketStatus;
  /** One tab asks for the tickets of both, the other only after a failure. */
  loads: boolean;
}

/** The last tickets that came for this store: a reload that fails or brings none leaves them on screen. */
function useLastTickets(storeId: string) {
  const answer = useAppSelector(state => state.customerService.customerSupportData);
  const [last, setLast] = useState({ storeId, answer, tickets: answer });
  // Setting state while rendering makes React render again at once, before anything stale is
  // shown. The new state holds the same store and answer, so the condition is then false and the
  // loop ends.
  if (last.storeId !== storeId || last.answer !== answer) {
    // After three tickets, an empty answer for the same store keeps the three. For another store
    // even an empty answer is taken over, so no tickets cross from store to store.
    setLast({ storeId, answer, tickets: answer.length > 0 || last.storeId !== storeId ? answer : last.tickets });
  }
  // Keeps the current answer as the one already seen, so the list stays empty until a different
  // answer arrives.
  return { tickets: last.tickets, clear: () => setLast({ storeId, answer, tickets: [] }) };
}

export function useTicketList({ status, loads }: TicketTab) {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const { CUSTOMER_SERVICE_DEFAULT_PAGE_SIZE: pageSize } = useEnv();
  const { issueTypes, currentLanguageCode } = useIssueTypes();
  const { isWaiting: isRefreshing, waitFor } = useWaiting();
  const customerId = useAppSelector(currentStoreId);
  const isMarked = useAppSelector(state => state.customerService.refreshTickets);
  const haveFailed = useAppSelector(state => state.customerService.haveTicketsFailed);
  const { tickets, clear } = useLastTickets(customerId);
  const [selectedItem, setSelectedItem] = useState<SupportTicket>();
  const [isPopupShown, setPopupShown] = useState(false);

  const request = useCallback(
    () => dispatchApi(getAllCustomerSupportListAction, { customerId, pageSize }),
    [dispatchApi, customerId, pageSize],
  );
  const loadUnderLoader = useCallback(async () => {
    // Lowered before the request, not after it, so that a mark set while the request runs is not
    // lost.
    dispatch(setRefreshTicketsAction(false));
    dispatch(apiLoadingStart());
    const isLoaded = await request();
    dispatch(apiLoadingStop());
    return isLoaded;
  }, [dispatch, request]);
  // The tab that doesn't load gets a loader only once the shared request has failed; this also
  // gives it a way to try again.
  const { reload } = useLoad(loads || haveFailed ? loadUnderLoader : undefined);

  const answerMark = useEffectEvent(() => {
    // A mark that the tab found at its start has gone with the first load.
    if (!getState().customerService.refreshTickets) return;
    clear();
    reload();
  });
  useEffect(() => {
    if (loads && isMarked) answerMark();
  }, [loads, isMarked]);

  const customerSupportList = useMemo(() => ticketsWithStatus(tickets, status), [tickets, status]);
  return {
    customerSupportList,
    loadState: haveFailed ? { tryAgain: reload } : ('loaded' as const),
    currentLanguageCode,
    titleOf: (ticket: SupportTicket) => getIssueNameFromReasonId(issueTypes, ticket.reason),
    isRefreshing,
    // Goes past loadUnderLoader, so the global loader stays away and the mark is left as it is.
    handlePullToRefresh: () => waitFor(request()),
    isPopupShown,
    /** Stays while the popup fades out. */
    detail: selectedItem ? detailOf(selectedItem, issueTypes) : {},
    openTicket(ticket: SupportTicket) {
      setSelectedItem(ticket);
      setPopupShown(true);
    },
    closeTicket: () => setPopupShown(false),
  };
}
