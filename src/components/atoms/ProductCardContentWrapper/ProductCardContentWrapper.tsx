import { Animated } from 'react-native';

import type { ProductFrameProps } from '@/components/atoms/ProductCardWrapper/ProductCardWrapper';

import { styles } from './styles';

/** The row inside a product's line: picture and texts at one end, controls at the other. */
export function ProductCardContentWrapper({ wrapperStyle, children }: ProductFrameProps) {
  return <Animated.View style={[styles.row, wrapperStyle]}>{children}</Animated.View>;
}
