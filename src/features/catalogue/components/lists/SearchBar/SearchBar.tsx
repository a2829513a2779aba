import { type ComponentProps, useEffect, useState } from 'react';

import { Icon } from '@/components/atoms/Icon';
import { SearchNavigationBar } from '@/components/organisms/SearchNavigationBar';

type Look = Pick<
  ComponentProps<typeof SearchNavigationBar>,
  'searchBarPlaceHolder' | 'placeholderTextColor' | 'crossIconColor' | 'containerStyle'
>;

interface SearchBarProps extends Look {
  /** What every search screen's hook gives. */
  search: {
    searchText: string;
    recentSearchText: string | undefined;
    getRecentSearchedText: (term: string) => void;
    addToRecentSearches: (phrase: string) => void;
  };
  onSearch: (phrase: string) => void;
  onClear: () => void;
}

/** The top of a search screen. It holds what is typed, so that a key draws nothing else again. */
export function SearchBar({ search, onSearch, onClear, ...look }: SearchBarProps) {
  const [inputVal, setInputVal] = useState('');
  // The cross comes with the first key, whose findings its font would hold up. Should this fail, the cross asks again.
  useEffect(() => {
    Icon.Types.Entypo.loadFont().catch(() => {});
  }, []);

  return (
    <SearchNavigationBar
      {...look}
      isLeftContainer
      inputVal={inputVal}
      setInputVal={setInputVal}
      searchText={search.searchText}
      recentSearchText={search.recentSearchText}
      getRecentSearchedText={search.getRecentSearchedText}
      addToRecentSearches={search.addToRecentSearches}
      getSearchedProductsList={onSearch}
      clearSearchedListAndRecentSearchInputText={onClear}
    />
  );
}
