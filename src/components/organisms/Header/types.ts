import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native';

import type { Icon } from '@/components/atoms/Icon';
import type { StorePickerProps } from '@/components/KitSlots';

export interface HeaderProps {
  /** Draws the control on the left: the way back, or with `isHome` the one to the account. */
  isLeftContainer?: boolean;
  isHome?: boolean;
  /** Of the way back. */
  leftIconName?: keyof typeof Icon.Types.Octicons.glyphMap;
  /** In place of going back one screen. */
  onBackClick?: () => void;

  /** Draws `headerText` in place of the market's logo. */
  isTextContainer?: boolean;
  headerText?: string;
  /** 0 is no limit. */
  numberOfLines?: number;
  onLogoClick?: () => void;

  /** Draws the controls on the right that are named below. */
  isRightContainer?: boolean;
  /** Drawn before them, and also without them. */
  rightContainer?: ReactNode;
  isRegisterButtonActive?: boolean;
  registerButtonText?: string;
  onRegisterButtonClick?: () => void;
  /** Keeps the right group clear of the edge. */
  isRegisterLink?: boolean;
  /** Searches products, unless one of the next two says otherwise. */
  isSearchActive?: boolean;
  searchNotification?: boolean;
  searchData?: boolean;
  isCloseButtonActive?: boolean;
  onCloseButton?: () => void;
  /** `callApi` lets the bell load the notifications. */
  notificationConf?: { enabled: boolean; callApi: boolean };
  isNotificationBellIconDisabled?: boolean;
  isShowDownloadIcon?: boolean;
  handleDownloadClick?: () => void;

  /** Draws the current store below. */
  showStoreSelector?: boolean;
  storeProps?: StorePickerProps;

  hideHeaderShadow?: boolean;
  onLayout?: ViewProps['onLayout'];
  containerStyle?: StyleProp<ViewStyle>;
  headerInfoContainerStyle?: StyleProp<ViewStyle>;
  leftContainerStyle?: StyleProp<ViewStyle>;
  centerContainerStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  /** Of all icons but the download's. */
  headerBackIconStyle?: StyleProp<TextStyle>;
  headerSearchContainer?: StyleProp<ViewStyle>;
  headerDownloadIcon?: StyleProp<TextStyle>;
}
