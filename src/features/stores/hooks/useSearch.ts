/*
 * Joins the search state in Redux with the functions that change it and with the recent phrases
 * kept under 'RecentSearch', so a screen needs just one hook.
 */
import { useRecentPhrases } from '@/features/catalogue/hooks/search/useRecentPhrases';
import { useAppSelector } from '@/state/hooks';

import { useRecentSearchGlobal } from './useRecentSearchGlobal';

/** For the screen that searches the user's stores. */
export function useSearch() {
  const { searchedList, searchText, recentSearchText } = useAppSelector(state => state.search);
  return {
    ...useRecentSearchGlobal(),
    ...useRecentPhrases('RecentSearch'),
    searchedData: searchedList,
    searchText,
    recentSearchText,
  };
}
