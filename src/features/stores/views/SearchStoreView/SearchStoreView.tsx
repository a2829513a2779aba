import { useState } from 'react';

import { SafeView } from '@/components/atoms';
import { SearchNavigationBar, SearchStoreInfoCard } from '@/components/organisms';
import { NothingFound } from '@/features/catalogue/components/lists/NothingFound';
import { useSearch } from '@/features/stores/hooks/useSearch';
import { useTranslate } from '@/hooks';
import { color } from '@/theme';

import { styles } from './styles';

/** Finds one of the user's stores by its name, number or address. */
export function SearchStoreView() {
  const { Translate: texts } = useTranslate();
  const { searchedData, getSearchedList, ...search } = useSearch();
  const [inputVal, setInputVal] = useState('');

  return (
    <SafeView testID="vw_searched_store" style={styles.screen}>
      <SearchNavigationBar
        isLeftContainer
        inputVal={inputVal}
        setInputVal={setInputVal}
        searchText={search.searchText}
        recentSearchText={search.recentSearchText}
        getSearchedProductsList={getSearchedList}
        getRecentSearchedText={search.getRecentSearchedText}
        addToRecentSearches={search.addToRecentSearches}
        clearSearchedListAndRecentSearchInputText={search.setClearSearchedList}
        searchBarPlaceHolder={texts.MyStoreView_store_search_searchBar_placeholder}
        placeholderTextColor={color._6C767F}
        crossIconColor={color._171717}
        containerStyle={styles.header}
      />
      {searchedData.length > 0 ? (
        <SearchStoreInfoCard searchedStore={searchedData} searchStore />
      ) : (
        <NothingFound
          {...search}
          getSearchedProductsList={getSearchedList}
          invitation={texts.MyStoreView_Store_Search_StartSearch_Message}
        />
      )}
    </SafeView>
  );
}
