/*
 * Draws the notification centre from what `useNotificationList` returns; the screen keeps no state
 * of its own. The hook's days, texts, filter state and handlers flow down into the header, the
 * list and the filter sheet. With days to show or a filter on, `NotificationDays` takes the middle
 * of the screen, and otherwise `EmptyList` does, with `NoNotifications` as the message in both
 * cases. The filter button only opens the sheet, and the choices made there go back to the hook
 * through `list.sheet`.
 */
import { View } from 'react-native';

import { SafeView, WavyBorder } from '@/components/atoms';
import { EmptyList, EmptyResult, FilterSelector } from '@/components/molecules';
import { Header, MultiFilterBottomSheet } from '@/components/organisms';
import { RedirectFrom } from '@/config/constants/account';
import { AppImagesId } from '@/config/constants/images';
import { NotificationDays } from '@/features/notifications/components/NotificationDays';
import { useNotificationList } from '@/features/notifications/hooks/useNotificationList';
import { useAppImage } from '@/hooks';
import { getFormattedDate } from '@/state/notifications/notificationGroups';

import { styles } from './styles';

/**
 * Shared by two empty states. The list under a filter passes a `subTitle`, while the plain empty
 * list leaves it out and shows the title alone.
 */
function NoNotifications({ title, subTitle }: { title: string; subTitle?: string }) {
  const { getAppImagesById } = useAppImage();
  return (
    <View testID="vw_emptyResult_reward_history_inner_container">
      <EmptyResult
        imageSource={getAppImagesById(AppImagesId.NoNotificationImage)}
        imageContainerStyle={styles.picture}
        noResultTitle={title}
        noResultSubTitle={subTitle}
      />
    </View>
  );
}

/** The notification centre: what the current store was told, by day. */
export function NotificationListView() {
  // The texts are taken out by name and the rest stays together as `list`, so a new field of the
  // hook is reachable here without a change to this line.
  const { Translate, NotificationTranslation: texts, ...list } = useNotificationList();
  // Picks the wording as well as the number: 1 takes the singular text, while 0 and 2 take the
  // plural one.
  const count = list.totalNotificationCount;

  // A filter that matches nothing must stay in the first branch, because the filter button is
  // drawn only there. With 0 days and a filter on, the user sees the empty message and can still
  // reopen the sheet; with 0 days and no filter, `EmptyList` gets the load state instead. The
  // sheet stands outside both branches, so a switch from one to the other while it is open does
  // not unmount it.
  return (
    <SafeView testID="vw_notificationList_container" style={styles.screen}>
      <Header
        isLeftContainer
        onBackClick={list.leave}
        isTextContainer
        headerText={Translate.AccountView_notifications}
        isRightContainer
        isSearchActive
        searchNotification
        showStoreSelector
      />
      {list.days.length > 0 || list.isNotificationsFiltered ? (
        <NotificationDays
          days={list.days}
          headingOf={date => getFormattedDate(date, texts.Today_date_notification_text)}
          count={count}
          countText={
            count === 1
              ? texts.Settings_Unread_notification_count_item_text
              : texts.Settings_Unread_notification_count_items_text
          }
          besideCount={
            <View testID="vw_notifications_orderFilterSort_container">
              <View testID="notifications_selectionCard_type">
                <FilterSelector
                  title={Translate.OrderHistory_Filter_button}
                  badgeCount={list.showBadgeCount ? '1' : undefined}
                  onShowFilterContainer={list.onShowFilterModal}
                />
              </View>
            </View>
          }
          belowCount={
            <View testID="vw_wavy_border_container" style={styles.borderBox}>
              <WavyBorder style={styles.border} />
            </View>
          }
          empty={
            <NoNotifications
              title={
                list.showBadgeCount ? Translate.SearchProduct_noResult_text : texts.Settings_No_new_notification_text
              }
              subTitle={Translate.Pointsbreakdown_search_result_subtitle}
            />
          }
          refreshing={list.fetchNotification}
          onRefresh={list.handlePullToRefresh}
          redirectFrom={RedirectFrom.NotificationCenter}
        />
      ) : (
        <EmptyList loadState={list.loadState}>
          <NoNotifications title={texts.Settings_No_new_notification_text} />
        </EmptyList>
      )}
      <View testID="vw_MultiFilterBottomSheet_notification_list">
        <MultiFilterBottomSheet
          {...list.sheet}
          title={Translate.EasyOrders_FilterBy_button}
          showButtonTitle={texts.NotificationScreen_FilterBy_ShowNotification_ConfirmBtn}
          clearButtonTitle={Translate.EasyOrders_clear_filter}
        />
      </View>
    </SafeView>
  );
}
