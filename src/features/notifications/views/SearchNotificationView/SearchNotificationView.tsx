/*
 * Lets the user search notifications and shows either the matches or a message in their place. One
 * call of `useSearchNotification` feeds the search bar, `Results` and `NoResults`, so the three
 * work on the same text and count. `Backstage` chooses between the last two.
 */
import { SafeView } from '@/components/atoms';
import { Backstage } from '@/components/atoms/Backstage';
import { NothingFound } from '@/features/catalogue/components/lists/NothingFound';
import { SearchBar } from '@/features/catalogue/components/lists/SearchBar';
import { useStandIns } from '@/features/catalogue/hooks/search/useStandIns';
import { findNotifications } from '@/features/catalogue/search/actions';
import { NotificationDays } from '@/features/notifications/components/NotificationDays';
import { useSearchNotification } from '@/features/notifications/hooks/useSearchNotification';
import { useTranslate } from '@/hooks';
import { useAppSelector } from '@/state/hooks';
import { theme } from '@/theme';

import { styles } from './styles';

/**
 * Derived from the hook, so a change to what it returns is checked in both components below.
 */
type Search = ReturnType<typeof useSearchNotification>;

function Results({ searchedNotifications: found, totalNotificationCount: count, searchText }: Search) {
  const { Translate } = useTranslate();
  const stored = useAppSelector(state => state.global.notificationData);
  // Works from three things: the days the search found, the notifications in the store, and the
  // action that finds them.
  const days = useStandIns(found, stored, findNotifications);
  // A count of 1 takes the singular text and other counts the plural. The headings are the dates
  // in capitals, without the wording for today that the notification list uses.
  return (
    <NotificationDays
      foundBy={searchText}
      days={days}
      headingOf={date => date.toUpperCase()}
      count={count}
      countText={count === 1 ? Translate.SearchProduct_result : Translate.SearchProduct_results}
    />
  );
}

function NoResults(search: Search) {
  const { NotificationTranslation: texts } = useTranslate();
  // `NothingFound` comes from the catalogue and expects a product search, so the notification
  // search is passed under the name `getSearchedProductsList`. It gets both the invitation to
  // start and the texts for a miss, as this component serves an empty search bar too.
  return (
    <NothingFound
      {...search}
      getSearchedProductsList={search.getSearchedNotificationList}
      invitation={texts.NotificationSearch_StartSearch_Message}
      miss={{
        title: texts.Push_Notification_Search_No_Result_Text,
        subTitle: texts.Push_Notification_Search_No_Result_Subtext,
      }}
      pictureStyle={styles.picture}
      ground={theme.PRIMARY_BG_COLOR}
    />
  );
}

/** Finds notifications by the words in them. */
export function SearchNotificationView() {
  const { NotificationTranslation: texts } = useTranslate();
  const search = useSearchNotification();
  // Results need both a text and a match. An empty text with 5 matches left over shows
  // `NoResults`, as does a text with 0 matches.
  return (
    <SafeView testID="vw_searched_product" style={styles.screen}>
      <SearchBar
        search={search}
        onSearch={search.getSearchedNotificationList}
        onClear={search.setClearSearchedNotificationList}
        searchBarPlaceHolder={texts.Notification_Search_SearchBar_Placeholder}
      />
      <Backstage isShown={!!search.searchText && search.totalNotificationCount > 0} instead={<NoResults {...search} />}>
        <Results {...search} />
      </Backstage>
    </SafeView>
  );
}
