/*
 * Lays the platform's blur under the children, in a box that takes the caller's style.
 */
import { BlurView as PlatformBlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { styles } from './styles';

interface BlurViewProps {
  blurType?: 'dark' | 'light';
  /**
   * Multiplied by 20 to give the platform's intensity, which ends at 100: the default of 2 becomes
   * 40, and 5 is already the strongest blur.
   */
  blurAmount?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Blurs what lies behind its children. Android only tints it. */
export function BlurView({ blurType = 'dark', blurAmount = 2, style, children }: BlurViewProps) {
  return (
    <View style={style}>
      <PlatformBlurView tint={blurType} intensity={blurAmount * 20} style={styles.blur} />
      {children}
    </View>
  );
}
