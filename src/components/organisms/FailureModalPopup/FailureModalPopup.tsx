/*
 * Lays out a failure message in a modal: a title, an optional picture, the text, and a footer with
 * up to two answers and a helpline card. Each optional part appears only when its text, address or
 * flag is given. Both answers pass through one shared guard tied to the popup's visibility.
 * Whatever isn't taken out by name goes on to `Modal`, including `visible` and its own closing
 * props.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Modal, type ModalProps } from '@/components/atoms/Modal';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { Text } from '@/components/atoms/Text';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { useOneAnswer } from '@/hooks/timing/useOneAnswer';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * `isNews`, the background colour and `iconStyle` are set before the spread, so a caller can
 * replace them. The other styles are merged, with the caller's last, so they override single
 * properties.
 */
interface FailureModalPopupProps extends Omit<ModalProps, 'children'> {
  headerText?: string;
  /**
   * It is placed inside a `Text`, so it may hold nested text with its own styles. That `Text` and
   * its margins stay even when nothing is given.
   */
  messageText?: ReactNode;
  /**
   * An empty string counts as no picture.
   */
  imageSourceUrl?: string;
  /** Without it there is no main button. */
  tryAgainText?: string;
  /**
   * Optional even when the button is shown; the label alone decides whether there is a button.
   */
  onTryAgain?: () => void;
  /** Without it there is no link under the button. */
  cancelButtonText?: string;
  /**
   * Belongs to the link in the footer. Closing the window in other ways is handled by the props
   * passed to `Modal`.
   */
  onCancel?: () => void;
  showHelpLineBanner?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  /**
   * Styles the wrapper around the picture, hence a view style and not an image style.
   */
  imageStyle?: StyleProp<ViewStyle>;
  messageTextStyle?: StyleProp<TextStyle>;
  tryAgainBtnStyle?: StyleProp<ViewStyle>;
  tryAgainBtnTextStyle?: StyleProp<TextStyle>;
}

/** A failure that the user can't mend here, over the whole screen. What else is given goes to the popup's window. */
export function FailureModalPopup({
  headerText,
  messageText,
  imageSourceUrl,
  tryAgainText = '',
  onTryAgain,
  cancelButtonText,
  onCancel,
  showHelpLineBanner = false,
  contentContainerStyle,
  closeIconStyle,
  containerStyle,
  bodyStyle,
  headerTextStyle,
  imageStyle,
  messageTextStyle,
  tryAgainBtnStyle,
  tryAgainBtnTextStyle,
  testID,
  ...others
}: FailureModalPopupProps) {
  // One `answer` wraps both handlers, so the button and the link share its state. A missing
  // `visible` counts as closed.
  const answer = useOneAnswer(others.visible ?? false);
  return (
    <Modal
      isNews
      popUpBackgroundColor={color._f2f8fd}
      iconStyle={styles.closeIcon}
      {...others}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      closeIconStyle={[styles.close, closeIconStyle]}
    >
      <Modal.Container testId={testID} containerStyle={[styles.container, containerStyle]}>
        <Modal.Header title={headerText} titleStyle={[styles.title, headerTextStyle]} />
        <Modal.Body bodyStyle={bodyStyle}>
          {!!imageSourceUrl && (
            <FastImage
              imagePath={imageSourceUrl}
              imageWrapperStyle={[styles.image, imageStyle]}
              testID="password_recovery_fail_image"
            />
          )}
          <Text style={[styles.message, messageTextStyle]} testID="password_recovery_modal_help_text">
            {messageText}
          </Text>
        </Modal.Body>
        <Modal.Footer footerStyle={styles.footer}>
          {!!tryAgainText && (
            <Button
              title={tryAgainText}
              onPress={answer(onTryAgain)}
              style={[styles.tryAgain, tryAgainBtnStyle]}
              textStyle={[styles.tryAgainText, tryAgainBtnTextStyle]}
              testID="password_recovery_modal_try_again"
            />
          )}
          {!!cancelButtonText && (
            <SecondaryLinkButton
              title={cancelButtonText}
              onPress={answer(onCancel)}
              style={styles.cancel}
              propTextStyle={styles.cancelText}
              testID="btn_cancel"
            />
          )}
          {showHelpLineBanner && <HelplineCard containerStyle={styles.helpline} />}
        </Modal.Footer>
      </Modal.Container>
    </Modal>
  );
}
