/*
 * Draws the controls at the right of the header in a fixed order: register link, search, close,
 * bell, download. The caller's props switch each one on, and the bell also depends on the
 * `pushNotifications` flag and on the `KitSlots` context providing a component for it. A tap on
 * search dispatches one action and then navigates, with both the payload and the view picked by
 * the same two props. The other taps go straight back to the caller's optional callbacks, so a
 * missing callback makes the tap do nothing.
 */
import { useContext } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { KitSlots } from '@/components/KitSlots';
import { RegisterLink } from '@/components/molecules/RegisterLink';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppDispatch } from '@/state/hooks';
import { EMPTY_SEARCH_RESULTS } from '@/state/sharedActionTypes';

import { styles } from './styles';
import type { HeaderProps } from './types';

export function RightGroup(props: HeaderProps) {
  const { NotificationBellIcon } = useContext(KitSlots);
  // The flag counts against the bell: when it is true no bell is drawn, and the group and the
  // search button take their own right margins instead.
  const { pushNotifications: hasNoBell } = useLocalFeatureFlag();
  const { notificationConf } = props;

  return (
    <View
      {...identified('vw_header_right_inner_container')}
      style={[styles.group, hasNoBell && styles.groupWithoutBell, props.isRegisterLink && styles.registerGroup]}
    >
      {props.isRegisterButtonActive && (
        <RegisterLink btnLinkTitle={props.registerButtonText} onClick={() => props.onRegisterButtonClick?.()} />
      )}
      {props.isSearchActive && <SearchButton {...props} hasNoBell={hasNoBell} />}
      {props.isCloseButtonActive && (
        <TouchableOpacity
          {...identified('btn_header_Close_right')}
          style={styles.close}
          hitSlop={12}
          onPress={() => props.onCloseButton?.()}
        >
          <Icon
            type={Icon.Types.Octicons}
            name="x"
            style={[styles.icon, props.headerBackIconStyle]}
            testID="icon_header_close"
          />
        </TouchableOpacity>
      )}
      {notificationConf?.enabled && !hasNoBell && !props.isNotificationBellIconDisabled && NotificationBellIcon && (
        <NotificationBellIcon callApi={notificationConf.callApi} />
      )}
      {props.isShowDownloadIcon && (
        <TouchableOpacity
          {...identified('download_btn_right')}
          hitSlop={12}
          onPress={() => props.handleDownloadClick?.()}
        >
          <Icon
            type={Icon.Types.Octicons}
            name="download"
            style={[styles.downloadIcon, props.headerDownloadIcon]}
            testID="icon_header_download"
          />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * Takes the whole header props by spread, plus `hasNoBell`, so that the flag is read once in the
 * parent.
 */
function SearchButton({
  searchNotification,
  searchData,
  headerSearchContainer,
  headerBackIconStyle,
  hasNoBell,
}: HeaderProps & { hasNoBell: boolean }) {
  const dispatch = useAppDispatch();
  const { RedirectToView } = useNavigate();

  const search = () => {
    // The order of the tests matters: with both props set, `searchNotification` wins and the pair
    // is 'notifications' with its view. `as const` keeps each pair a tuple, so payload and view
    // don't blur into one array type.
    const [payload, view] = searchNotification
      ? (['notifications', views.searchNotification] as const)
      : searchData
        ? (['stores', views.searchStore] as const)
        : (['products', views.searchProduct] as const);
    // Dispatched before navigating, so the store has already been told to empty this kind of
    // results when the view is requested.
    dispatch({ type: EMPTY_SEARCH_RESULTS, payload });
    RedirectToView(view);
  };

  return (
    <TouchableOpacity
      {...identified('btn_header_Search_right')}
      style={[styles.search, hasNoBell && styles.searchWithoutBell, headerSearchContainer]}
      onPress={search}
    >
      <Icon
        type={Icon.Types.Octicons}
        name="search"
        style={[styles.icon, headerBackIconStyle]}
        testID="icon_header_right"
      />
    </TouchableOpacity>
  );
}
