import { useState } from 'react';

import { SafeView } from '@/components/atoms';
import { EmptyResult } from '@/components/molecules';
import { RecentSearch, SearchNavigationBar } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { NotificationDays } from '@/features/notifications/components/NotificationDays';
import { useSearchNotification } from '@/features/notifications/hooks/useSearchNotification';
import { useAppImage, useGlobal, useTranslate } from '@/hooks';

import { styles } from './styles';

type Search = ReturnType<typeof useSearchNotification>;

/** Holds what is typed, so that a key draws nothing else again. */
function Bar(search: Search) {
  const { NotificationTranslation: texts } = useTranslate();
  const [inputVal, setInputVal] = useState('');
  return (
    <SearchNavigationBar
      isLeftContainer
      inputVal={inputVal}
      setInputVal={setInputVal}
      searchText={search.searchText}
      recentSearchText={search.recentSearchText}
      getSearchedProductsList={search.getSearchedNotificationList}
      getRecentSearchedText={search.getRecentSearchedText}
      addToRecentSearches={search.addToRecentSearches}
      clearSearchedListAndRecentSearchInputText={search.setClearSearchedNotificationList}
      searchBarPlaceHolder={texts.Notification_Search_SearchBar_Placeholder}
    />
  );
}

function Findings({ searchText, totalNotificationCount: count, ...search }: Search) {
  const { Translate, NotificationTranslation: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { UseMemoFlatListRenderItem } = useGlobal();

  if (searchText && count > 0) {
    return (
      <NotificationDays
        days={search.searchedNotifications}
        headingOf={date => date.toUpperCase()}
        count={count}
        countText={count === 1 ? Translate.SearchProduct_result : Translate.SearchProduct_results}
      />
    );
  }
  if (!searchText && search.recentSearchResult.length > 0) {
    return (
      <RecentSearch
        searchTitle={Translate.SearchProduct_recent_searches}
        clearButtonTitle={Translate.SearchProduct_clear_search}
        recentSearchResult={search.recentSearchResult}
        getSearchedProductsList={search.getSearchedNotificationList}
        getRecentSearchedText={search.getRecentSearchedText}
        clearRecentSearchResult={search.clearRecentSearchResult}
        UseMemoFlatListRenderItem={UseMemoFlatListRenderItem}
      />
    );
  }
  return (
    <EmptyResult
      imageSource={getAppImagesById(AppImagesId.EmptySearchImage)}
      imageContainerStyle={styles.picture}
      noResultTitle={
        searchText ? texts.Push_Notification_Search_No_Result_Text : texts.NotificationSearch_StartSearch_Message
      }
      noResultSubTitle={searchText ? texts.Push_Notification_Search_No_Result_Subtext : undefined}
    />
  );
}

/** Finds notifications by the words in them. */
export function SearchNotificationView() {
  const search = useSearchNotification();
  return (
    <SafeView testID="vw_searched_product" style={styles.screen}>
      <Bar {...search} />
      <Findings {...search} />
    </SafeView>
  );
}
