import { useState } from 'react';

import { addToRecentSearches } from '@/features/catalogue/search/recentSearches';
import { StorageService } from '@/state/storage/StorageService';

/** A search screen's last phrases, as they were when it opened: what is searched now joins them for the next visit. */
export function useRecentPhrases(key: 'RecentSearch' | 'RecentNotificationSearch') {
  const [recentSearchResult, setRecentSearchResult] = useState<string[]>(() => {
    const stored = StorageService.getLocalItem(key);
    return Array.isArray(stored) ? stored : [];
  });

  return {
    recentSearchResult,
    addToRecentSearches: (text: string) => addToRecentSearches(text, key, recentSearchResult),
    clearRecentSearchResult() {
      StorageService.removeLocalItem(key);
      setRecentSearchResult([]);
    },
  };
}
