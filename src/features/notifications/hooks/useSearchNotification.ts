import { useMemo } from 'react';

import { useRecentPhrases } from '@/features/catalogue/hooks/search/useRecentPhrases';
import { useAppSelector } from '@/state/hooks';
import { getTotalNotificationCount } from '@/state/notifications/notificationGroups';

import { useRecentNotificationSearch } from './useRecentNotificationSearch';
import { useStoredNotifications } from './useStoredNotifications';

export function useSearchNotification() {
  useStoredNotifications();
  const { searchedNotificationList: found, searchText, recentSearchText } = useAppSelector(state => state.search);
  const searchedNotifications = useMemo(() => found?.filter(({ data }) => data.length > 0) ?? [], [found]);

  return {
    ...useRecentNotificationSearch(),
    ...useRecentPhrases('RecentNotificationSearch'),
    searchText,
    recentSearchText,
    searchedNotifications,
    totalNotificationCount: getTotalNotificationCount(searchedNotifications),
  };
}
