/*
 * Lays out what a popup shows: a ground, a close button, content that scrolls and a footer that
 * does not. It opens and closes nothing itself but only calls `onCloseModal`, so it works in a
 * window as well as in a route. The colour of `overlayStyle` also sets the status bar, whose text
 * turns dark or light with `popUpBackgroundColor`.
 */
import type { ReactNode } from 'react';
import {
  type ColorValue,
  KeyboardAvoidingView,
  ScrollView,
  StatusBar,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { RadialGradient } from '@/components/atoms/RadialGradient';
import { SafeView } from '@/components/atoms/SafeView';
import { isIPhone } from '@/platform/isIPhone';
import { color } from '@/theme';

import { styles } from './styles';

export interface ModalWrapperProps {
  children?: ReactNode;
  /** Without it there is no close button. */
  onCloseModal?: () => void;
  /** Draws something in place of the close button. */
  renderCloseButton?: () => ReactNode;
  /** Its background colour is the status bar's too. */
  overlayStyle?: StyleProp<ViewStyle>;
  /** A flat ground in place of the gradient. */
  popUpBackgroundColor?: string | false;
  /** Of the area that scrolls. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  closeIconContainerStyle?: StyleProp<ViewStyle>;
  closeIconStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  /**
   * False stops the user's scrolling, but the content still lies in the scroll view.
   */
  scrollEnabled?: boolean;
  /** Stays in sight below what scrolls. */
  footer?: ReactNode;
  /** Keeps the content clear of the keyboard. */
  dismissKeyboard?: boolean;
}

/**
 * Compared as exact strings, so the same colour in another spelling gets light status bar text. So
 * does the default `false`, which stands for the gradient.
 */
const lightGrounds: readonly unknown[] = [color._f2f8fd, color._F2F8FD];

/** Of one plain style record; with anything else the status bar stays as the screen left it. */
function statusBarColor(style: StyleProp<ViewStyle>): ColorValue | undefined {
  // An array is an object too but has no `backgroundColor` key, so a list of styles gives
  // undefined.
  return style && typeof style === 'object' && 'backgroundColor' in style ? style.backgroundColor : undefined;
}

export function ModalWrapper({
  children,
  onCloseModal,
  renderCloseButton,
  overlayStyle,
  popUpBackgroundColor = false,
  contentContainerStyle,
  closeIconContainerStyle,
  closeIconStyle,
  iconStyle,
  scrollEnabled = true,
  footer,
  dismissKeyboard = false,
}: ModalWrapperProps) {
  // Read through the hook so that the gradient's centre follows a rotation or resize: a window of
  // 400 by 800 puts it at 200, 320.
  const { width, height } = useWindowDimensions();
  // Applied as padding before `overlayStyle`, so a `paddingTop` given there replaces the inset.
  const { top } = useSafeAreaInsets();
  const barColor = statusBarColor(overlayStyle);

  // Built once here because it goes either inside the keyboard view or straight into the page.
  // "handled" lets a button in the content take its tap while the keyboard is open, instead of the
  // tap only closing the keyboard.
  const scrolled = (
    <ScrollView
      scrollEnabled={scrollEnabled}
      keyboardShouldPersistTaps="handled"
      style={contentContainerStyle}
      contentContainerStyle={styles.scrolled}
    >
      {children}
    </ScrollView>
  );
  // The chosen colour is passed twice so that the gradient runs between equal ends and looks flat.
  return (
    <RadialGradient
      center={[width / 2, height * 0.4]}
      colors={popUpBackgroundColor ? [popUpBackgroundColor, popUpBackgroundColor] : undefined}
    >
      {!!barColor && (
        <StatusBar
          barStyle={lightGrounds.includes(popUpBackgroundColor) ? 'dark-content' : 'light-content'}
          backgroundColor={barColor}
        />
      )}
      <SafeView fsClass="fs-unmask" style={[styles.fill, { paddingTop: top }, overlayStyle]}>
        {onCloseModal && !renderCloseButton && (
          <View {...identified('modal_close_container')} style={[styles.closeRow, closeIconContainerStyle]}>
            <TouchableOpacity
              {...identified('btn_modal_close')}
              style={[styles.close, closeIconStyle]}
              hitSlop={12}
              onPress={() => onCloseModal()}
            >
              <Icon type={Icon.Types.Ionicons} name="close" size={24} style={[styles.closeIcon, iconStyle]} />
            </TouchableOpacity>
          </View>
        )}
        {renderCloseButton?.()}
        {dismissKeyboard ? (
          <KeyboardAvoidingView behavior={isIPhone() ? 'padding' : 'height'} style={styles.fill}>
            {scrolled}
          </KeyboardAvoidingView>
        ) : (
          scrolled
        )}
        {footer}
      </SafeView>
    </RadialGradient>
  );
}
