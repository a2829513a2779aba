/*
 * Wraps the search actions for notifications as three plain functions. They read the store when
 * called instead of subscribing to it, so a new load does not rerender the caller through this
 * hook.
 */
import { useMemo } from 'react';

import {
  clearSearchedNotificationsAction,
  fetchRecentSearchedNotificationTextAction,
  fetchSearchedNotificationsAction,
} from '@/features/catalogue/search/actions';
import { useAppStore } from '@/state/hooks';

/** The search among the stored notifications. */
export function useRecentNotificationSearch() {
  const { dispatch, getState } = useAppStore();
  return useMemo(
    () => ({
      getSearchedNotificationList(searchPhrase: string): void {
        // An empty phrase is still dispatched, but with no notifications to look through, so
        // nothing can be found.
        const notificationsList = searchPhrase ? getState().global.notificationData : [];
        dispatch(fetchSearchedNotificationsAction({ searchPhrase, notificationsList }));
      },
      getRecentSearchedText(recentSearchPhrase: string): void {
        dispatch(fetchRecentSearchedNotificationTextAction({ recentSearchPhrase }));
      },
      setClearSearchedNotificationList(): void {
        dispatch(clearSearchedNotificationsAction());
      },
    }),
    [dispatch, getState],
  );
}
