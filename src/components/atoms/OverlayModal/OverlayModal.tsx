import { type ReactNode, useContext } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useCloseInBackground } from '@/components/atoms/useAppInBackground';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { WindowToasts } from '@/components/WindowToasts';
import { Window, type WindowProps } from '@/platform/window';

import { betweenBars, styles } from './styles';

interface OverlayModalProps extends Omit<WindowProps, 'children' | 'transparent'> {
  renderBody: () => ReactNode;
  /** The body has a list or a scroll view of its own. Any other scrolls where the card is higher than the screen. */
  isBodyScrolling?: boolean;
  renderFooter?: () => ReactNode;
  title?: string;
  /** Draws the wavy line under the title. */
  showTitleBorder?: boolean;
  /** Without it there is no close button. */
  onCloseModal?: () => void;
  /** False keeps the card open when the user leaves the app or the page, which closes it otherwise. */
  enableAppStatesBackgroundHandling?: boolean;
  overlayStyle?: StyleProp<ViewStyle>;
  /** Of the card. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  closeIconStyle?: StyleProp<TextStyle>;
  /** Of the body. */
  containerStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
}

/**
 * A white card in the middle of the dimmed screen. The caller's `visible` alone opens and closes it. The phone's back
 * button does what its cross does.
 */
export function OverlayModal({
  visible = false,
  renderBody,
  isBodyScrolling = false,
  renderFooter,
  title,
  showTitleBorder = false,
  onCloseModal,
  enableAppStatesBackgroundHandling = true,
  overlayStyle,
  contentContainerStyle,
  headerStyle,
  titleStyle,
  closeIconStyle,
  containerStyle,
  footerStyle,
  ...others
}: OverlayModalProps) {
  const insets = useContext(SafeAreaInsetsContext);
  useCloseInBackground(visible && enableAppStatesBackgroundHandling, onCloseModal);

  const body = (
    <View {...identified('vw_overlay_modal_container')} style={[styles.body, containerStyle]}>
      {renderBody()}
    </View>
  );
  return (
    <Window
      animationType="fade"
      statusBarTranslucent
      onRequestClose={() => onCloseModal?.()}
      onLeave={enableAppStatesBackgroundHandling ? undefined : null}
      {...others}
      visible={visible}
      transparent
      accessible
      testID="overlay_rn_modal"
      accessibilityLabel="overlay_rn_modal"
    >
      {/* A popup's window does not get smaller by itself when the keyboard opens. */}
      <KeyboardAvoidingView behavior="padding" style={[styles.overlay, overlayStyle]}>
        <View
          {...identified('vw_overlay_modal_content_container')}
          style={[styles.card, betweenBars(insets), contentContainerStyle]}
        >
          <View {...identified('vw_overlay_modal_header')} style={[styles.header, headerStyle]}>
            <View {...identified('overlay_modal_internal_container')} style={styles.headerRow}>
              <View {...identified('overlay_text_container')} style={styles.titleBox}>
                {!!title && (
                  <Text testID="vw_overlay_modal_header_text" style={[styles.title, titleStyle]}>
                    {title}
                  </Text>
                )}
              </View>
              {onCloseModal && (
                <View {...identified('overlay_modal_close_container')}>
                  <TouchableOpacity
                    {...identified('btn_overlay_modal_close')}
                    hitSlop={12}
                    onPress={() => onCloseModal()}
                  >
                    <Icon
                      type={Icon.Types.Ionicons}
                      name="close"
                      style={[styles.closeIcon, closeIconStyle]}
                      testID="ic_cross_icon"
                    />
                  </TouchableOpacity>
                </View>
              )}
            </View>
            {showTitleBorder && <WavyBorder style={styles.border} />}
          </View>
          {isBodyScrolling ? (
            body
          ) : (
            <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.scrolling}>
              {body}
            </ScrollView>
          )}
          {renderFooter && (
            <View {...identified('vw_overlay_modal_footer')} style={[styles.footer, footerStyle]}>
              {renderFooter()}
            </View>
          )}
        </View>
      </KeyboardAvoidingView>
      <WindowToasts />
    </Window>
  );
}
