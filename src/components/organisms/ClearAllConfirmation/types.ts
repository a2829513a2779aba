import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconSet } from '@/components/atoms/Icon';
import type { TextLook } from '@/components/atoms/textLook';
import type { WindowProps } from '@/platform/window';

export interface ClearAllConfirmationProps extends Pick<WindowProps, 'isNews' | 'onLeave'> {
  show?: boolean;
  /** Ends the names under which tests find the card's parts. */
  testID?: string;
  title?: string;
  /** Draws the title as a heading. */
  titleWithHeading?: boolean;
  description?: string;
  isDescriptionHtml?: boolean;
  /** Puts an HTML description in a box that scrolls. */
  isScrollableDescription?: boolean;
  /** Called with the address of a link in an HTML description. */
  onLinkPress?: (address: string) => void;

  iconName?: string;
  iconType?: IconSet<string>;
  /** Wins over the glyph. */
  renderIcon?: () => ReactNode;
  /** Without a name and a set there is no close button. */
  closeIconName?: string;
  closeIconType?: IconSet<string>;

  /** Of the close button, and of the primary one unless `isCallHelpLine`. */
  onClose?: () => void;
  /** Puts the buttons below each other in every market. */
  isColumn?: boolean;
  primaryBtnTitle?: string;
  /** Draws the primary button in red outline. */
  isDestructive?: boolean;
  isCallHelpLine?: boolean;
  /** Of the primary button with `isCallHelpLine`. */
  onPrimaryPress?: () => void;
  orderBtnTitle?: string;
  goToOrder?: () => void;
  rewardsBtnTitle?: string;
  goToRewards?: () => void;
  secondaryBtnTitle?: string;
  onContinue?: () => void;

  isShowWarningView?: boolean;
  warningIconType?: IconSet<string>;
  warningIconName?: string;
  warningTitle?: string;
  warningSecondaryTitle?: string;
  showHelpLineBanner?: boolean;
  helplineRouteTypeErrorText?: boolean;

  mainContainerStyle?: StyleProp<ViewStyle>;
  titleSectionContainerStyle?: StyleProp<ViewStyle>;
  /** Of the title's frame; of the text when it is a heading. */
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  descriptionTextStyle?: TextLook;
  desContainerStyle?: StyleProp<ViewStyle>;
  scrollViewConatiner?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  closeIconStyle?: StyleProp<TextStyle>;
  bottomButtonRow?: StyleProp<ViewStyle>;
  firstBtnStyle?: StyleProp<ViewStyle>;
  firstBtnTextStyle?: StyleProp<TextStyle>;
  secondBtnStyle?: StyleProp<ViewStyle>;
  secondaryBtnTextStyle?: StyleProp<TextStyle>;
  rewardsBtnTextStyle?: StyleProp<TextStyle>;
  warningIconStyle?: StyleProp<TextStyle>;
  warningStyle?: StyleProp<ViewStyle>;
  warningSecondaryTitleStyle?: StyleProp<TextStyle>;
  helplineContainer?: StyleProp<ViewStyle>;
}
