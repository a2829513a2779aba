/*
 * Draws the sheet in a window of its own and moves it with one shared value, the offset: the
 * window's height puts it below the lower edge, 0 puts it in place. Becoming visible slides it up.
 * The system's back and the app going to the background share one way out, which starts the slide
 * down and tells the owner.
 */
import { type ReactNode, useCallback, useEffect } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { identified } from '@/components/atoms/identified';
import { useAppInBackground } from '@/components/atoms/useAppInBackground';
import { WindowToasts } from '@/components/WindowToasts';
import { Window } from '@/platform/window';
import { share } from '@/theme';

import { styles } from './styles';

export interface BottomSheetProps {
  visible: boolean;
  /** Called with false when the sheet closes itself. */
  setVisible: (isVisible: boolean) => void;
  /** Called when the sheet that closed itself has left the screen. */
  onDismiss?: () => void;
  /**
   * Applied after the sheet's own padding, so it can replace the room kept for the bottom inset; a
   * transform in it would lose to the slide.
   */
  bottomSheetContainer?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Sheet({ visible, setVisible, onDismiss, bottomSheetContainer, children }: BottomSheetProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const offset = useSharedValue(height);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));

  useEffect(() => {
    // Only opening is handled here. When the owner sets visible to false by itself, no slide down
    // starts and onDismiss isn't called.
    if (visible) offset.value = withTiming(0, { duration: 300 });
  }, [visible, offset]);

  const handleDismiss = useCallback(() => {
    offset.value = withTiming(height, { duration: 500 }, () => {
      // The callback of withTiming runs on the UI thread, so a function of the JavaScript side has
      // to be scheduled back there.
      if (onDismiss) scheduleOnRN(onDismiss);
    });
    // Runs while the slide has only just begun. Work that must wait until the sheet is gone
    // belongs in onDismiss.
    setVisible(false);
  }, [offset, height, onDismiss, setVisible]);
  useAppInBackground(visible, handleDismiss);

  return (
    <Window
      {...identified('bottom_sheet_modal')}
      visible={visible}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={handleDismiss}
    >
      <View style={styles.overlay}>
        <Animated.View style={[styles.sheet, { paddingBottom: bottom + share(3) }, bottomSheetContainer, moved]}>
          {children}
        </Animated.View>
      </View>
      <WindowToasts />
    </Window>
  );
}
