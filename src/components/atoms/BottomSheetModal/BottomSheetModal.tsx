import { type ReactNode, useContext, useEffect } from 'react';
import { KeyboardAvoidingView, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useAppInBackground } from '@/components/atoms/useAppInBackground';
import { WindowToasts } from '@/components/WindowToasts';
import { recorder } from '@/platform/recorder';
import { Window, type WindowProps } from '@/platform/window';

import { styles } from './styles';

interface BottomSheetModalProps extends Omit<WindowProps, 'visible' | 'children' | 'transparent' | 'onRequestClose'> {
  isVisible?: boolean;
  children?: ReactNode;
  /** The system's back, or the app going to the background. */
  onBackButtonPress?: () => void;
  /** A tap beside the sheet. */
  onBackdropPress?: () => void;
  /** Of the area that holds the sheet. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Keeps the sheet clear of the keyboard. */
  avoidKeyboard?: boolean;
}

/** A sheet over the dimmed screen, clear of the navigation bar, that tells its owner when the user wants it gone. */
export function BottomSheetModal({
  isVisible = false,
  children,
  onBackButtonPress,
  onBackdropPress,
  modalStyle,
  avoidKeyboard = false,
  testID = 'ev_bottom_sheet_modal',
  ...others
}: BottomSheetModalProps) {
  useEffect(() => {
    if (isVisible) recorder.event('bottom_sheet_opened', {});
  }, [isVisible]);
  useAppInBackground(isVisible, onBackButtonPress);
  const insets = useContext(SafeAreaInsetsContext);

  return (
    <Window
      accessible
      accessibilityLabel={testID}
      animationType="fade"
      {...others}
      testID={testID}
      visible={isVisible}
      transparent
      onRequestClose={() => onBackButtonPress?.()}
    >
      <View style={styles.dimmed} />
      <Animated.View entering={SlideInDown} style={styles.fill}>
        <Pressable testID={`${testID}_backdrop`} style={StyleSheet.absoluteFill} onPress={() => onBackdropPress?.()} />
        <KeyboardAvoidingView enabled={avoidKeyboard} behavior="padding" style={[styles.content, modalStyle]}>
          {children}
        </KeyboardAvoidingView>
        <View style={[styles.underNavigationBar, { height: insets?.bottom }]} />
      </Animated.View>
      <WindowToasts />
    </Window>
  );
}
