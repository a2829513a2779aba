import type { ReactNode } from 'react';
import { Modal, type StyleProp, View, type ViewStyle } from 'react-native';

import { styles } from './styles';

interface OverlayBoxProps {
  show?: boolean;
  /** Of the box round the children. */
  overlayStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lays its children over the dimmed screen. Nothing but the caller's `show` takes them away. */
export function OverlayBox({ show = false, overlayStyle, children }: OverlayBoxProps) {
  return (
    <Modal visible={show} transparent statusBarTranslucent animationType="fade">
      <View style={styles.overlay}>
        <View style={[styles.box, overlayStyle]}>{children}</View>
      </View>
    </Modal>
  );
}
