import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { FastImage } from '@/components/atoms/FastImage';
import type { Icon } from '@/components/atoms/Icon';
import type { ModalProps } from '@/components/atoms/Modal';
import type { RichTextProps } from '@/components/atoms/RichText';
import type { Recorded } from '@/components/atoms/recorded';
import type { TextLook } from '@/components/atoms/textLook';

/** What the message shows; what the popup around it takes is among it too. */
export interface ConfirmationModalProps extends Omit<ModalProps, 'children'> {
  headerText?: string;
  /** Follows the title in the same text. */
  decoratedTitle?: string;
  /** The most lines that both take; two without it. */
  titleLines?: number;
  /** A picture's address; wins over `source`. */
  imgSourceUrl?: string;
  /** A picture of the app's own. */
  source?: ComponentProps<typeof FastImage>['source'];
  messageText?: string;
  secondryMessageText?: string;
  /** Both messages are HTML, drawn as one text. */
  richText?: boolean;
  /** Whether session recordings hide the second message. */
  secondaryFsClass?: Recorded['fsClass'];
  /** The second message is HTML. */
  textWithRichText?: boolean;
  /** Stands in place of both messages. */
  htmlContent?: ReactNode;
  confirmationText?: string;
  onConfirm?: () => void;
  buttonWithRightArrow?: boolean;
  /** The title of a second button, which is a text alone. */
  footerText?: string;
  onFooterLinkBtnPress?: () => void;
  buttonWithLeftArrow?: boolean;
  leftBtnIconName?: keyof typeof Icon.Types.AntDesign.glyphMap;
  leftBtnIconSize?: number;
  showHelpLineBanner?: boolean;
  /** Throws confetti when the popup opens. */
  enableConfetti?: boolean;

  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  decoratedTitleStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  messageStyle?: StyleProp<TextStyle>;
  secondaryMessageStyle?: TextLook;
  /** A plain record: markup reads no style sheets. */
  richTextStyle?: RichTextProps['textStyle'];
  tryAgainBtnStyle?: StyleProp<ViewStyle>;
  tryAgainBtnTxt?: StyleProp<TextStyle>;
  tryAgainArrowBtnStyle?: StyleProp<ViewStyle>;
  tryAgainTitleStyle?: StyleProp<TextStyle>;
  tryAgainArrowStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  cancelBtnStyle?: StyleProp<ViewStyle>;
  cancelBtnTextStyle?: StyleProp<TextStyle>;
  arrowLeftContainerStyle?: StyleProp<ViewStyle>;
  leftBtnIconStyle?: StyleProp<TextStyle>;
  footerContainer?: StyleProp<ViewStyle>;
  helpBannerStyle?: StyleProp<ViewStyle>;
  helplineMainContainerStyle?: StyleProp<ViewStyle>;
}
