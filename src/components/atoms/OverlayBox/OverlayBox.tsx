import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { Window, type WindowProps } from '@/platform/window';

import { styles } from './styles';

interface OverlayBoxProps extends Pick<WindowProps, 'isCover' | 'isNews' | 'onLeave'> {
  show?: boolean;
  /** Of the box round the children. */
  overlayStyle?: StyleProp<ViewStyle>;
  /** The phone's back button. Without it, nothing but the caller's `show` takes the children away. */
  onBack?: () => void;
  children?: ReactNode;
}

/** Lays its children over the dimmed screen. Where they are higher than that, they scroll. */
export function OverlayBox({ show = false, overlayStyle, onBack, children, ...others }: OverlayBoxProps) {
  return (
    <Window
      {...others}
      visible={show}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={() => onBack?.()}
    >
      <View style={styles.overlay}>
        <ScrollView bounces={false} style={styles.scrolling} contentContainerStyle={styles.scrolled}>
          <View style={overlayStyle}>{children}</View>
        </ScrollView>
      </View>
    </Window>
  );
}
