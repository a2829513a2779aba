import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { styles } from './styles';

export interface ProductFrameProps {
  /** May hold animated values. */
  wrapperStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  children?: ReactNode;
}

/** The frame of one line in a list of products, with the separator under it. */
export function ProductCardWrapper({ wrapperStyle, children }: ProductFrameProps) {
  return <Animated.View style={[styles.frame, wrapperStyle]}>{children}</Animated.View>;
}
