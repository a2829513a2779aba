/*
 * Draws a toast from its look: a row with an icon, the texts and a close button, then the optional
 * buttons and the progress bar. It neither times nor hides itself. Its own close and action
 * buttons go through the shared `toasts.hide`, and the host decides when it slides in and out.
 */
import { TouchableOpacity, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { ToastLook } from '@/hooks/toasts/toastOptions';
import { toasts } from '@/hooks/toasts/toasts';

import { ProgressBar } from './ProgressBar';
import { styles } from './styles';

interface ToastBannerProps extends ToastLook {
  /**
   * Does not hide the banner; it only tells the progress bar whether to run, so the content stays
   * in place while the toast slides out.
   */
  isVisible: boolean;
  /** Another value starts the progress bar anew. */
  showing?: unknown;
}

/** The banner over the upper edge of the screen. */
export function ToastBanner({ isVisible, showing, ...look }: ToastBannerProps) {
  // What else a toast's props hold ends up in `look` too, so its members are read by name and not
  // spread onto a view.
  const { title, message, backgroundColor } = look;
  // Its length picks the button's width: `Undo` has 4 letters and keeps the narrow one, while a
  // title of 7 gets `wideUndo`.
  const { Reward_Beneficiary_Remove_Phone_Undo_Title: undo } = useTranslate().RewardsViewTranslation;

  // Hides before it acts, so that a toast raised by the action is not the one hidden. Without an
  // action the press only closes.
  const closeAnd = (action: (() => void) | undefined) => () => {
    toasts.hide();
    action?.();
  };

  // A `leftIcon` name wins over `checkIcon`, while `leftIconResource` is drawn in addition to
  // either. A look without `borderBackgroundColor` gets a track in the banner's own colour.
  return (
    <View style={[styles.banner, { backgroundColor }]}>
      <View {...identified('promotion-toast-banner')} style={styles.row}>
        <View {...identified('circle-checkmark-container')} style={[styles.iconSlot, look.iconContainerStyle]}>
          {look.leftIcon ? (
            <Icon
              type={Icon.Types.Ionicons}
              name={look.leftIcon}
              style={[styles.leftIcon, look.leftIconStyle]}
              testID="circle-checkmark"
            />
          ) : (
            look.checkIcon
          )}
          {look.leftIconResource}
        </View>
        <View {...identified('circle-checkmark-container')} style={styles.texts}>
          {!!title && <Text style={[styles.title, look.textTitleStyle]}>{title}</Text>}
          {!!message && <Text style={[styles.message, look.textMessageStyle]}>{message}</Text>}
        </View>
        <TouchableOpacity {...identified('btn_circle_checkmark')} hitSlop={8} onPress={toasts.hide}>
          <View {...identified('circle-checkmark-container')} style={[styles.iconSlot, look.crossIconCheckMark]}>
            {look.crossIcon ?? (
              <Icon
                type={Icon.Types.Ionicons}
                name="close-sharp"
                style={[styles.closeIcon, look.rightIconStyle]}
                testID="circle-close"
              />
            )}
          </View>
        </TouchableOpacity>
      </View>
      {look.undoBtn && (
        <Button
          title={undo}
          onPress={closeAnd(look.undoBtnOnPress)}
          mainContainer={[styles.undo, undo.length > 4 && styles.wideUndo]}
          style={styles.button}
          textStyle={styles.buttonText}
          testID="undo-Beneficiary-Phone-Number"
        />
      )}
      {look.showButton && (
        <Button
          title={look.buttonTitle}
          onPress={closeAnd(look.showButtonOnPress)}
          mainContainer={styles.action}
          style={[styles.button, styles.pill]}
          textStyle={styles.buttonText}
          testID="toast_button"
        />
      )}
      {!look.hideProgressbar && (
        <ProgressBar
          isRunning={isVisible}
          showing={showing}
          color={look.borderBottomColor}
          trackColor={look.borderBackgroundColor ?? backgroundColor}
        />
      )}
    </View>
  );
}
