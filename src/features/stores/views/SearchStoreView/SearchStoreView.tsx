/*
 * Joins a search bar to the results for the user's stores. useSearch owns the query and its
 * outcome; the view passes the same state to the bar and to the empty screen, so both act on one
 * search.
 */
import { SafeView } from '@/components/atoms';
import { SearchStoreInfoCard } from '@/components/organisms';
import { NothingFound } from '@/features/catalogue/components/lists/NothingFound';
import { SearchBar } from '@/features/catalogue/components/lists/SearchBar';
import { useSearch } from '@/features/stores/hooks/useSearch';
import { useTranslate } from '@/hooks';
import { color } from '@/theme';

import { styles } from './styles';

/** Finds one of the user's stores by its name, number or address. */
export function SearchStoreView() {
  const { Translate: texts } = useTranslate();
  // The results and the search function are taken out because they are passed under other names;
  // what remains is handed on whole.
  const { searchedData, getSearchedList, ...search } = useSearch();

  // An empty result covers both the time before a search and a search without a match, so
  // NothingFound receives the search state along with the invitation to start.
  return (
    <SafeView testID="vw_searched_store" style={styles.screen}>
      <SearchBar
        search={search}
        onSearch={getSearchedList}
        onClear={search.setClearSearchedList}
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
