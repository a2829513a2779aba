/*
 * Gives the search screen its results, phrases and actions. Results live in the store's search
 * state, apart from the stored notifications, so each load of the latter repeats the current
 * search to bring the results up to date.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';

import { useRecentPhrases } from '@/features/catalogue/hooks/search/useRecentPhrases';
import { useAppSelector } from '@/state/hooks';
import { getTotalNotificationCount } from '@/state/notifications/notificationGroups';

import { useRecentNotificationSearch } from './useRecentNotificationSearch';
import { useStoredNotifications } from './useStoredNotifications';

export function useSearchNotification() {
  const { days: stored } = useStoredNotifications();
  const search = useRecentNotificationSearch();
  const { searchedNotificationList: found, searchText, recentSearchText } = useAppSelector(state => state.search);
  // Days left without a match are dropped, and a search that has not run yet counts as an empty
  // list.
  const searchedNotifications = useMemo(() => found?.filter(({ data }) => data.length > 0) ?? [], [found]);

  // Reads the newest phrase without making the effect depend on it, so typing alone does not
  // trigger this.
  const searchAgain = useEffectEvent(() => {
    if (searchText) search.getSearchedNotificationList(searchText);
  });
  // What was found and opened has been read since.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each load.
  useEffect(() => searchAgain(), [stored]);

  return {
    ...search,
    ...useRecentPhrases('RecentNotificationSearch'),
    searchText,
    recentSearchText,
    searchedNotifications,
    totalNotificationCount: getTotalNotificationCount(searchedNotifications),
  };
}
