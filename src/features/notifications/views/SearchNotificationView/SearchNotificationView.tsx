import { useState } from 'react';

import { SafeView } from '@/components/atoms';
import { SearchNavigationBar } from '@/components/organisms';
import { NothingFound } from '@/features/catalogue/components/lists/NothingFound';
import { NotificationDays } from '@/features/notifications/components/NotificationDays';
import { useSearchNotification } from '@/features/notifications/hooks/useSearchNotification';
import { useTranslate } from '@/hooks';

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
  return (
    <NothingFound
      {...search}
      searchText={searchText}
      getSearchedProductsList={search.getSearchedNotificationList}
      invitation={texts.NotificationSearch_StartSearch_Message}
      miss={{
        title: texts.Push_Notification_Search_No_Result_Text,
        subTitle: texts.Push_Notification_Search_No_Result_Subtext,
      }}
      pictureStyle={styles.picture}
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
